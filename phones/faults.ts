import type { Device } from './layout.ts';
import { ignores, isScroller, middleOf, pathOf, restOf, type Place } from './places.ts';
import { namesOf, type Screen } from './screen.ts';

/** Whether its middle is beneath the phone's own bars or off the screen, and can't be scrolled into sight. */
function isLost(place: Place, device: Device) {
  let { x, y } = middleOf(place);
  let right = device.width;
  let bottom = device.height - device.bottom;
  for (const scroller of pathOf(place.around).filter(isScroller)) {
    const { gone } = scroller.part;
    const rest = restOf(scroller);
    x += gone.x;
    y += gone.y;
    right += rest.x;
    bottom += rest.y;
  }
  return x < 0 || x > right || y < device.top || y > bottom;
}

/** What can't be read or pressed on a screen that has just been opened. */
export function faultsOf(screen: Screen) {
  const named = screen.places().filter(
    (place) =>
      namesOf(place)[0]?.trim() &&
      // What takes no touch may be off the screen on purpose, like a title until the page is scrolled.
      !pathOf(place).some((outer) => ignores(outer, 'none')),
  );
  const empty = named.filter(({ part: { at } }) => at!.width < 1 || at!.height < 1);
  // An element without a size displaces others, which are no faults of their own.
  const lost = empty.length > 0 ? [] : named.filter((place) => isLost(place, screen.device));
  const tell = (fault: string) => (place: Place) => `${fault}: ${namesOf(place)[0]}`;
  return new Set([
    ...empty.map(tell('Without width or height')),
    ...lost.map(tell('Beneath a bar of the phone or beyond its edge')),
  ]);
}
