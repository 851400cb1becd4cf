import { Alert as NativeAlert, Platform } from 'react-native';
import { toButtons, type ConfirmActions, type DialogAction } from './Dialog';

const BUTTONS_ONLY = { cancelable: false };

/** The platform's own message box; only its buttons close it. */
export const Alert = {
  alert(title: string, message?: string, button?: DialogAction) {
    NativeAlert.alert(title, message, button && [button], BUTTONS_ONLY);
  },

  confirm(title: string, message: string, actions: ConfirmActions) {
    const buttons = toButtons(actions);
    // iOS draws a list of three from top to bottom, where the neutral one belongs under the positive one.
    if (Platform.OS === 'ios' && actions.neutral) buttons.push(...buttons.splice(-2, 1));
    NativeAlert.alert(title, message, buttons, BUTTONS_ONLY);
  },
};
