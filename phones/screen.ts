/** A view, a text or a field, as React Native hands it to the phone. */
interface Part {
  tag: number;
  kind: string;
  props: { text?: string; [name: string]: unknown };
  /** Whom its events are for. */
  handle: object;
  inner: Part[];
}

type Dispatch = (handle: object, event: string, payload: object) => void;

export const SIZE = { width: 390, height: 844 };

const changed = (part: Part, props = {}, inner: Part[] = []): Part => ({
  ...part,
  props: { ...part.props, ...props },
  inner: [...inner],
});

function* shown(parts: Part[]): Generator<Part> {
  for (const part of parts) {
    if (part.props.display === 'none') continue;
    yield part;
    yield* shown(part.inner);
  }
}

const textOf = ({ props, inner }: Part): string => (props.text ?? '') + inner.map(textOf).join('');

const namesOf = (part: Part) =>
  [part.props.accessibilityLabel, part.props.placeholder, part.kind === 'RCTText' && textOf(part)]
    .filter(Boolean)
    .map(String);

/** Holds what a phone would paint, and touches it. */
export class Screen {
  #parts: Part[] = [];
  #measured = new Set<number>();
  #dispatch: Dispatch = () => {};

  /** What React Native draws with. */
  renderer = {
    createNode: (tag: number, kind: string, _root: number, props: object, handle: object): Part =>
      changed({ tag, kind, props: {}, handle, inner: [] }, props),
    cloneNode: (part: Part) => changed(part, {}, part.inner),
    cloneNodeWithNewProps: (part: Part, props: object) => changed(part, props, part.inner),
    cloneNodeWithNewChildren: (part: Part) => changed(part),
    cloneNodeWithNewChildrenAndProps: (part: Part, props: object) => changed(part, props),
    appendChild: (parent: Part, part: Part) => parent.inner.push(part),
    createChildSet: (): Part[] => [],
    appendChildToSet: (set: Part[], part: Part) => set.push(part),
    completeRoot: (_root: number, set: Part[]) => {
      this.#parts = set;
      setImmediate(this.#tellSizes);
    },
    registerEventHandler: (dispatch: Dispatch) => (this.#dispatch = dispatch),
  };

  /** Everything is as large as the screen, which is enough for what waits to be measured. */
  #tellSizes = () => {
    for (const { tag, props, handle } of shown(this.#parts)) {
      if (!props.onLayout || this.#measured.has(tag)) continue;
      this.#measured.add(tag);
      this.#dispatch(handle, 'topLayout', { layout: { x: 0, y: 0, ...SIZE } });
    }
  };

  /** Where an event goes next. */
  parentOf = ({ tag }: Part) =>
    [...shown(this.#parts)].find(({ inner }) => inner.some((part) => part.tag === tag))?.handle;

  /** The topmost part of a kind with a name, which may be in capitals. */
  find(name: string, kind = /./) {
    const pattern = new RegExp(`^${name}$`, 'i');
    const parts = [...shown(this.#parts)].filter((part) => kind.test(part.kind));
    const found = parts.findLast((part) => namesOf(part).some((own) => pattern.test(own)));
    if (found) return found;
    throw new Error(`No ${name}, but ${parts.flatMap(namesOf).slice(-40).join(' | ')}`);
  }

  press(name: string) {
    const { tag: target, handle } = this.find(name);
    const touch = { identifier: 0, target, pageX: 0, pageY: 0, timestamp: performance.now() };
    const event = { ...touch, changedTouches: [touch] };
    this.#dispatch(handle, 'topTouchStart', { ...event, touches: [touch] });
    this.#dispatch(handle, 'topTouchEnd', { ...event, touches: [] });
  }

  type(field: string, text: string) {
    const { props, handle } = this.find(field, /TextInput/);
    this.#dispatch(handle, 'topFocus', {});
    const eventCount = Number(props.mostRecentEventCount) + 1;
    this.#dispatch(handle, 'topChange', { text, eventCount });
  }
}
