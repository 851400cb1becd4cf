import { SvgIcon } from '../icons/SvgIcon';
import { palette } from '../theme/palette';

const ICONS = {
  disclosureIndicator: {
    name: 'back',
    width: 8,
    height: 13,
    rotate: 180,
    color: palette.tabBarItemColor,
  },
  checkmark: { name: 'ion-ios-checkmark', size: 32, color: palette.highlightedTextColor },
  copy: { name: 'copy', color: '#464646' },
};

/** The sign at the right end of a row. */
export const Accessory = ({ type, color }: { type: keyof typeof ICONS; color?: string }) => (
  <SvgIcon {...ICONS[type]} {...(color && { color })} />
);
