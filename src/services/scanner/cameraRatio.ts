/** The shapes that a preview can take on Android; every camera there has them. */
const RATIOS = ['4:3', '16:9', '1:1'] as const;

const shapeOf = (ratio: string) => {
  const [long, short] = ratio.split(':').map(Number) as [number, number];
  return long / short;
};

/** The ratio of a preview that comes closest to the shape of the screen. */
export function closestRatio({ width, height }: { width: number; height: number }) {
  const shape = Math.max(width, height) / Math.min(width, height);
  const distance = (ratio: string) => Math.abs(shapeOf(ratio) - shape);
  return RATIOS.reduce((best, ratio) => (distance(ratio) < distance(best) ? ratio : best));
}
