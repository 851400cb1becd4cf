import { asking } from './ask';
import { showDialog, toButtons, type ConfirmActions, type DialogAction } from './Dialog';

/** Browsers have no message box that fits here: the app's own dialog stands in. Only its buttons close it. */
export const Alert = {
  alert(title: string, message?: string, button: DialogAction = {}) {
    showDialog({ title, body: message, buttons: [button] });
  },

  confirm(title: string, message: string, actions: ConfirmActions) {
    showDialog({ title, body: message, buttons: toButtons(actions) });
  },

  ask: asking((...question) => Alert.confirm(...question)),
};
