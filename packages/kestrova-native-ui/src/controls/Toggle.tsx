import type { ComponentProps } from 'react';
import { Switch } from 'react-native';
import { palette } from '../theme/palette';

// Only the web has this property; its own colour for the thumb belongs to another palette.
const THUMB = { activeThumbColor: 'white' };

/** The platform's switch in our colours. */
export const Toggle = ({ style, ...props }: ComponentProps<typeof Switch>) => (
  <Switch
    {...THUMB}
    trackColor={{ false: '#d5d8dc', true: palette.successColor }}
    // React Native's switch ignores `aria-label`.
    accessibilityLabel={props['aria-label']}
    {...props}
    // An iPhone's switch would stand at the top of its row.
    style={[{ alignSelf: 'center' }, style]}
  />
);
