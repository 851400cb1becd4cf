import { isScroller, middleOf, pathOf, touchedAt, type Place } from './places.ts';
import { textOf, type Screen } from './screen.ts';

/** The button that a press on it reaches. */
const buttonOf = (place: Place) => pathOf(place).find(({ part }) => part.props.onClick)?.part;

/** Scrolls until it is in the middle, as far as that goes. */
function bring(screen: Screen, place: Place) {
  const middle = middleOf(place);
  for (const scroller of pathOf(place.around).filter(isScroller)) {
    const { x, y } = scroller.part.gone;
    const centre = middleOf(scroller);
    screen.scroll(scroller, x + middle.x - centre.x, y + middle.y - centre.y);
  }
}

/** The part that a finger touches where the name stands. If something covers it, this scrolls for the next try. */
function reach(screen: Screen, name: string, kind = /./) {
  const place = screen.find(name, (one) => buttonOf(one) && kind.test(one.part.kind));
  const { x, y } = middleOf(place);
  const { top, bottom, height } = screen.device;
  const isFree = y >= top && y < height - bottom;
  const met = isFree ? touchedAt(x, y, screen.places()) : undefined;
  if (met && buttonOf(met) === buttonOf(place)) return { part: met.part, x, y };
  bring(screen, place);
  const other = met ? textOf(met.part) || met.part.kind : 'a bar of the phone or nothing';
  throw new Error(`Who presses ${name} meets ${other}`);
}

export function press(screen: Screen, name: string) {
  const { part, x, y } = reach(screen, name);
  const point = { pageX: x, pageY: y, timestamp: performance.now() };
  const touch = { identifier: 0, target: part.tag, ...point };
  const event = { ...touch, changedTouches: [touch] };
  screen.tell(part, 'topTouchStart', { ...event, touches: [touch] });
  screen.tell(part, 'topTouchEnd', { ...event, touches: [] });
}

export function type(screen: Screen, field: string, text: string) {
  const { part } = reach(screen, field, /TextInput/);
  screen.tell(part, 'topFocus', {});
  const eventCount = Number(part.props.mostRecentEventCount) + 1;
  screen.tell(part, 'topChange', { text, eventCount });
}
