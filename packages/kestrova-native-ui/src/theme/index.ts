export { ERROR_COLOR, type ThemePalette } from './palette';
export { Size } from './sizes';
export { ThemeContext, themes, ThemeMode, useTheme, useVariant, type Theme } from './theme';
