import { colourOf, tag, type Values } from './markup.ts';
import type { Part } from './screen.ts';

const PLACES = ['d', 'cx', 'cy', 'r', 'rx', 'ry', 'x', 'y', 'x1', 'x2', 'y1', 'y2'];

const BRUSHES = [
  ({ payload }: Values) => colourOf(payload),
  ({ brushRef }: Values) => `url(#${brushRef})`,
  () => 'currentColor',
];

const LINE_ENDS = ['butt', 'round', 'square'];

function shapeOf({ kind, props, inner }: Part): string {
  const { propList = [], name, matrix, fillRule, gradient = [], ...own }: Values = props;
  const paint = (key: string) =>
    propList.includes(key) ? (BRUSHES[own[key]?.type]?.(own[key]) ?? 'none') : undefined;
  const stops = gradient.map((offset: number, index: number) =>
    index % 2 ? '' : tag('stop', { offset, 'stop-color': colourOf(gradient[index + 1]) }),
  );
  const values = {
    ...Object.fromEntries(PLACES.map((key) => [key, own[key]])),
    id: name,
    fill: paint('fill'),
    stroke: paint('stroke'),
    'stroke-width': propList.includes('strokeWidth') ? own.strokeWidth : undefined,
    opacity: own.opacity,
    'stroke-linecap': LINE_ENDS[own.strokeLinecap],
    'fill-rule': propList.includes('fillRule') && fillRule === 0 ? 'evenodd' : undefined,
    transform: matrix && `matrix(${matrix})`,
    gradientUnits: own.gradientUnits === 1 ? 'userSpaceOnUse' : undefined,
  };
  const [, first = '', rest = ''] = /^RNSVG(.)(.*)/.exec(kind) ?? [];
  const shape = kind === 'RNSVGGroup' ? 'g' : first.toLowerCase() + rest;
  return tag(shape, values, stops.join('') + inner.map(shapeOf).join(''));
}

export function drawingOf({ props, inner }: Part) {
  const { minX, minY, vbWidth, vbHeight, color }: Values = props;
  const viewBox = vbWidth && `${minX} ${minY} ${vbWidth} ${vbHeight}`;
  const size = { width: '100%', height: '100%' };
  return tag('svg', { viewBox, ...size, color: colourOf(color) }, inner.map(shapeOf).join(''));
}
