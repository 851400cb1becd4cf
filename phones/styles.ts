import {
  Align,
  Display,
  Edge,
  FlexDirection,
  Gutter,
  Justify,
  Overflow,
  PositionType,
  Wrap,
} from 'yoga-layout';

type Setter = (node: any, value: any) => void;

/** Hands a style on to the layout engine, by the style's name. */
export const setters: Record<string, Setter> = {
  gap: (node, value) => node.setGap(Gutter.All, value),
  columnGap: (node, value) => node.setGap(Gutter.Column, value),
  rowGap: (node, value) => node.setGap(Gutter.Row, value),
};

const CHOICES = {
  AlignContent: Align,
  AlignItems: Align,
  AlignSelf: Align,
  Display,
  FlexDirection,
  FlexWrap: Wrap,
  JustifyContent: Justify,
  Overflow,
  PositionType,
};
const NUMBERS = ['Flex', 'FlexGrow', 'FlexShrink', 'FlexBasis', 'AspectRatio', 'Width', 'Height'];
const LIMITS = ['MinWidth', 'MinHeight', 'MaxWidth', 'MaxHeight'];
const SIDES = ['Left', 'Top', 'Right', 'Bottom', 'Start', 'End', 'Horizontal', 'Vertical'] as const;

const small = (name: string) => name[0]!.toLowerCase() + name.slice(1);

for (const [name, choices] of Object.entries(CHOICES)) {
  // As `FlexStart` here, and as `flex-start` in styles.
  const known = Object.entries(choices).map(([choice, value]) => [
    small(choice).replace(/[A-Z]/g, (letter) => `-${letter.toLowerCase()}`),
    value,
  ]);
  const values = Object.fromEntries(known);
  setters[small(name)] = (node, value) => value in values && node[`set${name}`](values[value]);
}
setters.position = setters.positionType!;
for (const name of [...NUMBERS, ...LIMITS])
  setters[small(name)] = (node, value) => node[`set${name}`](value);
for (const side of ['', ...SIDES] as const) {
  const edge = Edge[side || 'All'];
  setters[`margin${side}`] = (node, value) => node.setMargin(edge, value);
  setters[`padding${side}`] = (node, value) => node.setPadding(edge, value);
  setters[`border${side}Width`] = (node, value) => node.setBorder(edge, value);
  if (!side.endsWith('al'))
    setters[small(side || 'Inset')] = (node, value) => node.setPosition(edge, value);
}
