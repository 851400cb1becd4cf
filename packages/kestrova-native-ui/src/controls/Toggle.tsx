import type { ComponentProps } from 'react';
import { Switch } from 'react-native';
import { palette } from '../theme/palette';

// Only the web has this property; its own colour for the thumb belongs to another palette.
const THUMB = { activeThumbColor: 'white' };

/** The platform's switch in our colours. */
export const Toggle = (props: ComponentProps<typeof Switch>) => (
  <Switch {...THUMB} trackColor={{ false: '#d5d8dc', true: palette.successColor }} {...props} />
);
