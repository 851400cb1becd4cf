import { palette } from '../theme/palette';
import { Figure, type FigureLook } from './Figure';
import { registry, type IconName } from './registry';

type SvgIconProps<Name extends string> = FigureLook & {
  /** One that stands in the code has to exist. Others come from the server, which may know more than this build. */
  name: string extends Name ? Name : IconName;
};

/** Draws an icon by its name, and nothing for one that is not in the registry. */
export function SvgIcon<Name extends string>({ name, color, ...look }: SvgIconProps<Name>) {
  const place = registry.get(name);
  return place && <Figure {...place} {...look} name={name} color={color || palette.svgTintColor} />;
}
