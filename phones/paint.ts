import { readFileSync } from 'node:fs';
import { drawingOf } from './drawings.ts';
import { isHidden, isLeaf, PIXELS } from './layout.ts';
import { colourOf, escape, tag, type Values } from './markup.ts';
import { inLayers } from './places.ts';
import type { Part, Screen } from './screen.ts';
import { heightOf, linesOf, widthOf, type Letter, type Style } from './text.ts';

const SIDES = ['Top', 'Right', 'Bottom', 'Left'];
const CORNERS = ['TopLeft', 'TopRight', 'BottomRight', 'BottomLeft'];

function styled(name: string, style: Values, inner = '') {
  const known = Object.entries(style).filter(([, value]) => value != null);
  return tag(name, { style: known.map(([rule, value]) => `${rule}:${value}`).join(';') }, inner);
}

const px = (value?: number) => (typeof value === 'number' ? `${value}px` : undefined);

const fontOf = (props: Values) => ({
  color: colourOf(props.color),
  'font-size': px(props.fontSize),
  'font-weight': /Medium/.test(props.fontFamily) ? 500 : props.fontWeight,
  'letter-spacing': px(props.letterSpacing),
  'text-decoration': props.textDecorationLine,
});

const spanOf = (style: Style, letters: Letter[]) =>
  styled('span', fontOf(style), escape(letters.map(({ letter }) => letter).join('')));

function textOf(part: Part) {
  const { props, kind, at, padding = [] } = part;
  const [, right = 0, , left = 0] = padding;
  const width = at!.width - left - right;
  // What the layout rounded away mustn't start another line.
  const lines = linesOf(part, width + 0.5).map((line) => {
    const isTooLong = widthOf(line) > width + 1;
    const style = {
      'line-height': px(heightOf(line)),
      zoom: isTooLong && props.adjustsFontSizeToFit ? width / widthOf(line) : undefined,
      // With this it ends in an ellipsis.
      overflow: isTooLong ? 'clip' : undefined,
    };
    const spans = Map.groupBy(line, (letter) => letter.style);
    return styled('p', style, [...spans].map((span) => spanOf(...span)).join(''));
  });
  const style = {
    ...fontOf(props),
    padding: padding.map(px).join(' '),
    'text-align': props.textAlign,
    'align-content': kind === 'RCTText' ? undefined : 'center',
  };
  return styled('section', style, lines.join(''));
}

function imageOf(props: Values) {
  const [source] = [props.source ?? props.src].flat();
  const size = props.resizeMode === 'stretch' ? '100% 100%' : (props.resizeMode ?? 'cover');
  const image = `url('${source?.uri}') center / ${size} no-repeat`;
  const tint = colourOf(props.tintColor);
  return styled('i', tint ? { background: tint, mask: image } : { background: image });
}

function contentsOf(part: Part) {
  if (/Switch|Slider|WebView/.test(part.kind)) return styled('i', { background: '#8884' });
  if (part.kind.startsWith('RNSVG')) return drawingOf(part);
  if (isLeaf(part)) return textOf(part);
  if (part.kind === 'RCTImageView') return imageOf(part.props);
  return inLayers(part.inner)
    .map((inner) => boxOf(inner, part.gone))
    .join('');
}

const shadowOf = ({ offsetX, offsetY, blurRadius, color }: Values) =>
  [px(offsetX), px(offsetY), px(blurRadius), colourOf(color)].join(' ');

function boxOf(part: Part, gone: Part['gone']): string {
  const { props, kind, at }: { props: Values; kind: string; at?: Part['at'] } = part;
  if (isHidden(part) || !at) return '';
  const steps: Values[] = Array.isArray(props.transform) ? props.transform : [];
  const moves = steps.flatMap((step) =>
    Object.entries(step).map(
      ([name, value]) => `${name}(${name.startsWith('trans') ? px(value) : value})`,
    ),
  );
  const corners = CORNERS.map((corner) =>
    px(props[`border${corner}Radius`] ?? props.borderRadius ?? 0),
  );
  const borders = SIDES.map((side) => [
    `border-${side.toLowerCase()}`,
    `${props[`border${side}Width`] ?? props.borderWidth ?? 0}px solid ${colourOf(props[`border${side}Color`] ?? props.borderColor)}`,
  ]);
  const shape = { 'border-radius': corners.join(' ') };
  const style = {
    ...shape,
    left: px(at.x - gone.x),
    top: px(at.y - gone.y),
    width: px(at.width),
    height: px(at.height),
    background: colourOf(props.backgroundColor),
    'box-shadow': props.boxShadow?.map(shadowOf),
    opacity: props.opacity,
    overflow: kind.endsWith('ScrollView') || props.overflow === 'hidden' ? 'hidden' : undefined,
    transform: moves.join(' '),
  };
  return styled(
    'div',
    style,
    styled('i', { ...shape, ...Object.fromEntries(borders) }) + contentsOf(part),
  );
}

const fontFace = (name: string, weight: number) => {
  const file = readFileSync(new URL(`../src/assets/fonts/${name}.ttf`, import.meta.url), 'base64');
  return `@font-face { font-family: Roboto; font-weight: ${weight}; src: url(data:font/ttf;base64,${file}) }`;
};
const STYLE = `<!doctype html><style>
  ${fontFace('Roboto-Regular', 400)} ${fontFace('Roboto-Medium', 500)}
  body { margin: 0; zoom: ${PIXELS}; font: 14px Roboto, sans-serif;
    font-kerning: none; font-synthesis: none; text-rendering: geometricPrecision;
    text-autospace: no-autospace; text-spacing-trim: space-all }
  div, section, i { position: absolute; box-sizing: border-box }
  section, i { inset: 0 }
  p { margin: 0; white-space: pre; text-overflow: ellipsis }
  span { line-height: 0 }
  .bar { left: 0; right: 0; padding: 4px 24px; background: #8883 }
</style>`;

/** A page that looks like the screen, with its clock, and grey strips where the phone's own bars are. */
export const paint = ({ parts, device, clock }: Screen) =>
  STYLE +
  parts.map((part) => boxOf(part, { x: 0, y: 0 })).join('') +
  tag('div', { class: 'bar', style: `top:0;height:${device.top}px;color:${clock}` }, '9:41') +
  tag('div', { class: 'bar', style: `bottom:0;height:${device.bottom}px` });
