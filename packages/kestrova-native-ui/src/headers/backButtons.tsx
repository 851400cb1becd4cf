import { use } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { goBack, useTranslate } from '../setup';
import { HeaderIcon, HeaderVariant } from './HeaderButtons';

type BackButtonProps = { onPress?: () => void; buttonStyle?: StyleProp<ViewStyle> };

export const HeaderBackButton = ({ onPress = goBack, buttonStyle }: BackButtonProps) => (
  <HeaderIcon
    name="icon-evil-chevron-left"
    aria-label={useTranslate()('common:back')}
    size={use(HeaderVariant) === 'default' ? 34 : 48}
    onPress={onPress}
    buttonStyle={buttonStyle}
  />
);

export const HeaderCloseButton = ({ onPress = goBack, buttonStyle }: BackButtonProps) => (
  <HeaderIcon
    name="icon-evil-close"
    aria-label={useTranslate()('common:close')}
    onPress={onPress}
    buttonStyle={buttonStyle}
  />
);
