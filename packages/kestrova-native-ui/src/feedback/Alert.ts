import { Alert as NativeAlert, Platform } from 'react-native';
import { asking } from './ask';
import { declineDialogs, toButtons, type ConfirmActions, type DialogAction } from './Dialog';

const BUTTONS_ONLY = { cancelable: false };

/** What declines each question that is still open. */
const open = new Set<() => void>();

/** Of a question only the first answer counts: its box can't be closed when it is declined, and is pressed later. */
function answeredOnce(buttons: DialogAction[]): DialogAction[] {
  const answer = ({ onPress }: DialogAction) => {
    if (open.delete(decline)) onPress?.();
  };
  const decline = () => answer(buttons[0]!);
  open.add(decline);
  return buttons.map((button) => ({ ...button, onPress: () => answer(button) }));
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

/**
 * Answers every open question with no: whoever asked is no longer in front, or the app is locked. Messages, which have
 * one button, stay.
 */
export function declineQuestions() {
  declineDialogs();
  Array.from(open).forEach((decline) => decline());
}
