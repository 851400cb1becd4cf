import { IconButton, useTheme } from 'kestrova-native-ui';
import { Platform, Share } from 'react-native';
import { useTranslate } from '@/services/i18n';
import { WEB_APP_URI } from '@/services/settings';

const SIGN_IN_PAGE = `${WEB_APP_URI}/sign_in`;

/** Opens the share sheet, where password managers find the password by the page's address. */
const share = () =>
  // Android shares texts only.
  Share.share(Platform.OS === 'android' ? { message: SIGN_IN_PAGE } : { url: SIGN_IN_PAGE }).catch(
    () => {},
  );

export const PasswordManagerButton = () => (
  <IconButton
    name="icon-pw-mgr"
    color={useTheme().palette.textColor}
    aria-label={useTranslate()('form:password_manager')}
    onPress={() => void share()}
  />
);
