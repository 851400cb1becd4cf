import { createContext, use } from 'react';
import { defaultNavigationOptions, transparentNavigationOptions } from './navigationOptions';
import { overrides, type Variant } from './overrides';
import { palette } from './palette';
import { sizes } from './sizes';
import { styles } from './styles';

const light = {
  name: 'light',
  palette,
  sizes,
  overrides,
  styles,
  defaultNavigationOptions,
  transparentNavigationOptions,
};

export type Theme = typeof light;

export const ThemeMode = { LIGHT: 'light' } as const;

export const themes: Record<(typeof ThemeMode)[keyof typeof ThemeMode], Theme> = { light };

export const ThemeContext = createContext(light);

export const useTheme = () => use(ThemeContext);

const NO_VARIANT: Variant = {};

/** How the theme changes the named control in the given variant; see `Variant`. */
export function useVariant(control: string, variant = 'default') {
  const {
    props = {},
    styles: parts = {},
    room = Infinity,
  } = useTheme().overrides[control]?.[variant] ?? NO_VARIANT;
  return { props, styles: parts, room };
}
