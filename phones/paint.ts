import { readFileSync } from 'node:fs';
import { drawingOf } from './drawings.ts';
import { isHidden } from './layout.ts';
import { colourOf, escape, tag, type Values } from './markup.ts';
import { inLayers } from './places.ts';
import type { Part, Screen } from './screen.ts';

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
  'line-height': px(props.lineHeight),
});

const spanOf = ({ props, inner }: Part): string =>
  styled('span', fontOf(props), escape(props.text ?? '') + inner.map(spanOf).join(''));

function textOf({ props, inner }: Part) {
  const {
    text,
    placeholder,
    numberOfLines,
    textAlign,
    paddingHorizontal,
    paddingVertical,
  }: Values = props;
  const padding = SIDES.map((side, index) => {
    const both = index % 2 ? paddingHorizontal : paddingVertical;
    return px(Number(props[`padding${side}`] ?? both ?? props.padding ?? 0));
  });
  const style = {
    ...fontOf(props),
    padding: padding.join(' '),
    'text-align': textAlign,
    'white-space': numberOfLines === 1 ? 'nowrap' : undefined,
  };
  return styled(
    'p',
    style,
    inner.length ? inner.map(spanOf).join('') : escape(text || placeholder || ''),
  );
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
  if (/^RCTText$|TextInput/.test(part.kind)) return textOf(part);
  if (part.kind === 'RCTImageView') return imageOf(part.props);
  return inLayers(part.inner)
    .map((inner) => boxOf(inner, part.gone))
    .join('');
}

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
  body { margin: 0; font: 14px Roboto, sans-serif }
  div, i { position: absolute; box-sizing: border-box }
  i { inset: 0 }
  p { margin: 0; white-space: pre-wrap; overflow-wrap: anywhere }
  .bar { left: 0; right: 0; padding: 4px 24px; background: #8883 }
</style>`;

/** A page that looks like the screen, with its clock, and grey strips where the phone's own bars are. */
export const paint = ({ parts, device, clock }: Screen) =>
  STYLE +
  parts.map((part) => boxOf(part, { x: 0, y: 0 })).join('') +
  tag('div', { class: 'bar', style: `top:0;height:${device.top}px;color:${clock}` }, '9:41') +
  tag('div', { class: 'bar', style: `bottom:0;height:${device.bottom}px` });
