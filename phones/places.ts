import { isHidden, isLeaf } from './layout.ts';
import type { Part } from './screen.ts';

/** A part, the one around it, and where it is on the screen. */
export interface Place {
  part: Part;
  around?: Place;
  left: number;
  top: number;
  width: number;
  height: number;
  /** How much larger it is shown than it was laid out. */
  scale: number;
}

/** How a part is moved and enlarged from where it was laid out. What turns stays where it is. */
function changeOf({ props }: Part) {
  const change = { x: 0, y: 0, scale: 1 };
  for (const step of Array.isArray(props.transform) ? props.transform : []) {
    change.x += (Number(step.translateX) || 0) * change.scale;
    change.y += (Number(step.translateY) || 0) * change.scale;
    change.scale *= step.scale ?? 1;
  }
  return change;
}

const layerOf = ({ props }: Part) => Number(props.zIndex ?? 0);

export const inLayers = (parts: Part[]) =>
  parts.toSorted((one, other) => layerOf(one) - layerOf(other));

/** Whatever can be seen, from the back to the front. */
export function* placesOf(parts: Part[], around?: Place): Generator<Place> {
  const { left, top, scale } = around ?? { left: 0, top: 0, scale: 1 };
  const gone = around?.part.gone ?? { x: 0, y: 0 };
  for (const part of inLayers(parts)) {
    if (isHidden(part) || !part.at) continue;
    const { x, y, width, height } = part.at;
    const change = changeOf(part);
    // It grows from its middle.
    const grown = (1 - change.scale) / 2;
    const place = {
      part,
      around,
      left: left + scale * (x + change.x + width * grown - gone.x),
      top: top + scale * (y + change.y + height * grown - gone.y),
      width: width * scale * change.scale,
      height: height * scale * change.scale,
      scale: scale * change.scale,
    };
    yield place;
    if (!isLeaf(part)) yield* placesOf(part.inner, place);
  }
}

/** A place and all those around it. */
export const pathOf = (place?: Place): Place[] => (place ? [place, ...pathOf(place.around)] : []);

export const isScroller = ({ part }: Place) => part.kind.endsWith('ScrollView');

/** How much more there is than a scroller shows at once. */
export function restOf({ part: { inner }, width, height }: Place) {
  const content = inner.at(-1)?.at ?? { width: 0, height: 0 };
  return { x: Math.max(0, content.width - width), y: Math.max(0, content.height - height) };
}

const cuts = (place: Place) => isScroller(place) || place.part.props.overflow === 'hidden';

const holds = ({ left, top, width, height }: Place, x: number, y: number) =>
  x >= left && x < left + width && y >= top && y < top + height;

export const ignores = ({ part }: Place, ...what: unknown[]) =>
  what.includes(part.props.pointerEvents);

export const middleOf = ({ left, top, width, height }: Place) => ({
  x: left + width / 2,
  y: top + height / 2,
});

/** What a finger meets at a point. */
export const touchedAt = (x: number, y: number, places: Place[]) =>
  places.findLast(
    (place) =>
      holds(place, x, y) &&
      !ignores(place, 'none', 'box-none') &&
      pathOf(place.around).every(
        (outer) => !ignores(outer, 'none', 'box-only') && (!cuts(outer) || holds(outer, x, y)),
      ),
  );
