/** One price, or one worth, at a time. */
export type TrendPoint = { x: Date; y: number };

export type Margin = { top: number; right: number; bottom: number; left: number };

type Box = { width: number; height: number; margin: Margin };

type Anchor = 'start' | 'middle' | 'end';

/** Maps a range of numbers onto a range of the drawing. A range without length lies in the middle. */
const scale = (from: [number, number], to: [number, number]) => (value: number) =>
  from[0] === from[1]
    ? (to[0] + to[1]) / 2
    : to[0] + ((value - from[0]) / (from[1] - from[0])) * (to[1] - to[0]);

/** Near the edges a point's label extends to the inside. */
export function getAnchorPosition(index: number, count: number): Anchor {
  if (index > count * 0.75) return 'end';
  return index < count * 0.25 ? 'start' : 'middle';
}

const round = (value: number) => Math.round(value * 100) / 100;

/** Where everything of a chart lies; nothing without two points or without room. */
export function layOut(data: TrendPoint[], { width, height, margin }: Box) {
  if (data.length < 2 || width === 0 || height === 0) return undefined;
  const times = data.map(({ x }) => x.getTime());
  const values = data.map(({ y }) => y);
  const start = Math.min(...times);
  const end = Math.max(...times);
  const lowest = Math.min(...values);
  const highest = Math.max(...values);
  const toX = scale([start, end], [margin.left, width - margin.right]);
  const toY = scale([lowest, highest], [height - margin.bottom, margin.top]);
  const places = data.map(({ x, y }) => ({ x: round(toX(x.getTime())), y: round(toY(y)) }));

  const mark = (value: number) => {
    const index = values.indexOf(value);
    return { ...places[index]!, value, anchor: getAnchorPosition(index, data.length) };
  };
  const line = places.map(({ x, y }, index) => `${index === 0 ? 'M' : 'L'}${x} ${y}`).join('');
  return {
    places,
    line,
    area: `${line}V${height}H${places[0]!.x}Z`,
    min: mark(lowest),
    max: mark(highest),
    start,
    end,
    toX,
  };
}

/** The point that lies nearest to a place on the chart's width. */
export const nearest = (places: { x: number }[], x: number) =>
  places.reduce(
    (best, place, index) => (Math.abs(place.x - x) < Math.abs(places[best]!.x - x) ? index : best),
    0,
  );
