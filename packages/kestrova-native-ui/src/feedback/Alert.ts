import { Alert as NativeAlert, Platform } from 'react-native';
import { asking } from './ask';
import { toButtons, type ConfirmActions, type DialogAction } from './Dialog';
import { openQuestion } from './questions';

const BUTTONS_ONLY = { cancelable: false };

/** Of a question only the first answer counts: its box can't be closed when it is declined, and is pressed later. */
function answeredOnce(buttons: DialogAction[]): DialogAction[] {
  const end = openQuestion(() => buttons[0]?.onPress?.());
  return buttons.map((button) => ({ ...button, onPress: () => end() && button.onPress?.() }));
}

/** The platform's own message box; only its buttons close it. */
export const Alert = {
  alert(title: string, message?: string, button?: DialogAction) {
    NativeAlert.alert(title, message, button && [button], BUTTONS_ONLY);
  },

  confirm(title: string, message: string, actions: ConfirmActions) {
    const buttons = answeredOnce(toButtons(actions));
    // iOS draws a list of three from top to bottom, where the neutral one belongs under the positive one.
    if (Platform.OS === 'ios' && actions.neutral) buttons.push(...buttons.splice(-2, 1));
    NativeAlert.alert(title, message, buttons, BUTTONS_ONLY);
  },

  /** An awaited yes or no. */
  ask: asking((...question) => Alert.confirm(...question)),
};
