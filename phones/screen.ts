import { layOut, type Device } from './layout.ts';
import { placesOf, restOf, type Place } from './places.ts';

/** A view, a text or a field, as React Native hands it to the phone. */
export interface Part {
  tag: number;
  kind: string;
  props: { text?: string; placeholder?: string; numberOfLines?: number; [name: string]: unknown };
  /** Whom its events are for. */
  handle: object;
  inner: Part[];
  /** Its place in the part around it, once it is laid out. */
  at?: { x: number; y: number; width: number; height: number };
  /** What its border and padding take of a text's room, from the top clockwise. */
  padding?: number[];
  /** How far it has been scrolled. All that becomes of the part shares this one. */
  gone: { x: number; y: number };
}

type Dispatch = (handle: object, event: string, payload: object) => void;

const changed = (part: Part, props = {}, inner: Part[] = []): Part => ({
  ...part,
  props: { ...part.props, ...props },
  inner: [...inner],
});

export const textOf = ({ props, inner }: Part): string =>
  (props.text ?? '') + inner.map(textOf).join('');

export const namesOf = ({ part }: Place) =>
  [part.props.accessibilityLabel, part.props.placeholder, part.kind === 'RCTText' && textOf(part)]
    .filter(Boolean)
    .map(String);

/** Holds what a phone would paint, and knows where it is. */
export class Screen {
  device: Device;
  parts: Part[] = [];
  /** The colour of the phone's clock. */
  clock = 'black';
  #outer = new Map<number, object>();
  #told = new Map<number, string>();
  #dispatch: Dispatch = () => {};

  constructor(device: Device) {
    this.device = device;
  }

  /** What React Native draws with. */
  renderer = {
    createNode: (tag: number, kind: string, _root: number, props: object, handle: object): Part =>
      changed({ tag, kind, props: {}, handle, inner: [], gone: { x: 0, y: 0 } }, props),
    cloneNode: (part: Part) => changed(part, {}, part.inner),
    cloneNodeWithNewProps: (part: Part, props: object) => changed(part, props, part.inner),
    cloneNodeWithNewChildren: (part: Part) => changed(part),
    cloneNodeWithNewChildrenAndProps: (part: Part, props: object) => changed(part, props),
    appendChild: (outer: Part, part: Part) => {
      outer.inner.push(part);
      this.#outer.set(part.tag, outer.handle);
    },
    createChildSet: (): Part[] => [],
    appendChildToSet: (set: Part[], part: Part) => set.push(part),
    completeRoot: (_root: number, set: Part[]) => {
      this.parts = set;
      setImmediate(this.#tellSizes, set);
    },
    registerEventHandler: (dispatch: Dispatch) => (this.#dispatch = dispatch),
    dispatchCommand: (part: Part, name: string, [x, y]: number[]) => {
      if (name !== 'scrollTo') return;
      setImmediate(() => {
        // What has just been drawn may have no size yet.
        layOut(this.parts, this.device);
        const place = this.placeOf(part);
        if (place) this.scroll(place, x!, y!);
      });
    },
  };

  #tellSizes = (drawn: Part[]) => {
    if (drawn !== this.parts) return;
    layOut(drawn, this.device);
    for (const { part } of this.places()) {
      const size = Object.values(part.at!).join();
      if (!part.props.onLayout || this.#told.get(part.tag) === size) continue;
      this.#told.set(part.tag, size);
      this.tell(part, 'topLayout', { layout: part.at });
    }
  };

  tell({ handle }: Part, event: string, payload: object) {
    this.#dispatch(handle, event, payload);
  }

  /** Scrolls as near to a point as there is something to see. Where nothing moves, the app isn't told. */
  scroll(place: Place, x: number, y: number) {
    const { part, width, height } = place;
    const rest = restOf(place);
    const contentOffset = {
      x: Math.max(0, Math.min(x, rest.x)),
      y: Math.max(0, Math.min(y, rest.y)),
    };
    if (contentOffset.x === part.gone.x && contentOffset.y === part.gone.y) return;
    Object.assign(part.gone, contentOffset);
    this.tell(part, 'topScroll', {
      contentOffset,
      contentSize: { width: width + rest.x, height: height + rest.y },
      layoutMeasurement: { width, height },
    });
  }

  /** Where an event goes next. */
  parentOf = ({ tag }: Part) => this.#outer.get(tag);

  placeOf = ({ tag }: Part) => this.places().find(({ part }) => part.tag === tag);

  measure = (part: Part, tell: (...sizes: number[]) => void) => {
    const place = this.placeOf(part);
    if (!place) return;
    const { x, y, width, height } = place.part.at!;
    tell(x, y, width, height, place.left, place.top);
  };

  places = () => [...placesOf(this.parts)];

  /** The topmost part with a name, which may be in capitals. */
  find(name: string, fits: (place: Place) => unknown = () => true) {
    const pattern = new RegExp(`^${name}$`, 'i');
    const places = this.places().filter(fits);
    const found = places.findLast((place) => namesOf(place).some((own) => pattern.test(own)));
    if (found) return found;
    throw new Error(`No ${name}, but ${places.flatMap(namesOf).slice(-40).join(' | ')}`);
  }
}
