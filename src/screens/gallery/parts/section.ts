import { themes } from 'kestrova-native-ui';
import type { ReactNode } from 'react';
import type { Translate } from '@/services/i18n';

/** What a section shows, by caption. */
export type Section = Record<string, (t: Translate) => ReactNode>;

/** A themed control in each of its variants. */
export const inVariants = (
  control: string,
  draw: (variant: string, t: Translate) => ReactNode,
): Section =>
  Object.fromEntries(
    Object.keys(themes.light.overrides[control] ?? {}).map((variant) => [
      `${control}, ${variant}`,
      (t) => draw(variant, t),
    ]),
  );

export const nothing = () => {};
