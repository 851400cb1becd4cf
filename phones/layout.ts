import Yoga, { Edge, Errata, MeasureMode, type Node } from 'yoga-layout';
import type { Part } from './screen.ts';
import { setters } from './styles.ts';
import { sizeOfText } from './text.ts';

/** The phones' screens, and what their own bars take of them. */
export const DEVICES = {
  android: { width: 360, height: 640, top: 24, bottom: 48 },
  ios: { width: 390, height: 844, top: 47, bottom: 34 },
};
export type Device = (typeof DEVICES)['ios'];
/** To a point, on the phones as in their pictures, which show the thinnest lines, too. */
export const PIXELS = 2;

const config = Yoga.Config.create();
config.setPointScaleFactor(PIXELS);
config.setErrata(Errata.All);

/** A screen that another one covers is taken away. */
export const isHidden = ({ props }: Part) => props.display === 'none' || props.activityState === 0;

/** Parts whose contents aren't laid out. */
export const isLeaf = ({ kind }: Part) => kind === 'RCTText' || /TextInput/.test(kind);

/** Styles that the native side adds. */
function ownStyle({ kind, props }: Part, { top, bottom }: Device): Record<string, unknown> {
  if (kind.endsWith('ScrollView')) return { overflow: 'scroll' };
  if (kind === 'AndroidHorizontalScrollContentView') return { flexDirection: 'row' };
  // An iPhone's has its height from the library's style.
  if (kind === 'RNCSlider') return { minHeight: 32 };
  if (kind.endsWith('Switch')) return { width: 51, height: 31 };
  if (kind !== 'RNCSafeAreaView') return {};
  const edges = (props.edges ?? {}) as { top?: string; bottom?: string };
  return {
    paddingTop: edges.top === 'off' ? 0 : top,
    paddingBottom: edges.bottom === 'off' ? 0 : bottom,
  };
}

function build(part: Part, device: Device): Node {
  const node = Yoga.Node.create(config);
  for (const style of [part.props, ownStyle(part, device)])
    for (const name in style) if (style[name] != null) setters[name]?.(node, style[name]);

  if (isHidden(part)) return node;
  if (isLeaf(part)) {
    node.setMeasureFunc((width, mode) => {
      const size = sizeOfText(part, mode === MeasureMode.Undefined ? Infinity : width);
      return mode === MeasureMode.Exactly ? { ...size, width } : size;
    });
  } else {
    part.inner.forEach((inner, index) => node.insertChild(build(inner, device), index));
  }
  return node;
}

const SIDES = [Edge.Top, Edge.Right, Edge.Bottom, Edge.Left];

function read(part: Part, node: Node) {
  const { left: x, top: y, width, height } = node.getComputedLayout();
  part.at = { x, y, width, height };
  if (isHidden(part)) return;
  const insetOf = (side: Edge) => node.getComputedPadding(side) + node.getComputedBorder(side);
  if (isLeaf(part)) part.padding = SIDES.map(insetOf);
  else part.inner.forEach((inner, index) => read(inner, node.getChild(index)));
}

/** Gives every part its place in the one around it, by the rules that React Native itself has. */
export function layOut(parts: Part[], device: Device) {
  const root = Yoga.Node.create(config);
  root.setWidth(device.width);
  root.setHeight(device.height);
  parts.forEach((part, index) => root.insertChild(build(part, device), index));
  root.calculateLayout(device.width, device.height);
  parts.forEach((part, index) => read(part, root.getChild(index)));
  root.freeRecursive();
}
