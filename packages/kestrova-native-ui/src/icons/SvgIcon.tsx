import { palette } from '../theme/palette';
import { Figure, type FigureLook } from './Figure';
import { registry } from './registry';

/** Draws an icon by its name. Names also come from the server: one that is not in the registry draws nothing. */
export function SvgIcon({ name, color, ...look }: FigureLook & { name: string }) {
  const place = registry.get(name);
  return place && <Figure {...place} {...look} name={name} color={color || palette.svgTintColor} />;
}
