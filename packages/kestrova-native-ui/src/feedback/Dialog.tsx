import { useRef, type Ref } from 'react';
import { StyleSheet, View, type HostInstance, type StyleProp, type ViewStyle } from 'react-native';
import { Text } from '../controls/Text';
import { Touchable } from '../controls/Touchable';
import { translate, useTranslate } from '../setup';
import { Backdrop } from './Backdrop';
import { Scroller } from './Scroller';
import { singleton } from './singleton';
import { useModal } from './useModal';

export type DialogAction = {
  text?: string;
  onPress?: () => void;
  style?: 'default' | 'cancel' | 'destructive';
};

export type ConfirmActions = {
  positive?: DialogAction;
  negative?: DialogAction;
  neutral?: DialogAction;
};

type Dialog = {
  title?: string;
  body?: string;
  /**
   * From the one that leaves everything as it is to the one that goes on; Escape presses the first. With two or more of
   * them the dialog is a question.
   */
  buttons: DialogAction[];
  /** A tap beside the card closes the dialog and runs this; without it such a tap does nothing. */
  onTapOutside?: () => void;
};

type OpenDialog = Dialog & { id: number };

export const dialogs = singleton<OpenDialog[]>([]);

let lastId = 0;

/** A dialog that is open already stays beneath the new one, so that no question is lost. */
export const showDialog = (dialog: Dialog) =>
  dialogs.update((open) => [...open, { ...dialog, id: (lastId += 1) }]);

export const hideDialog = () => dialogs.update((open) => open.slice(0, -1));

/** Closes the questions among the dialogs, each as if its first button had been pressed. */
export function declineDialogs() {
  const isQuestion = ({ buttons }: Dialog) => buttons.length > 1;
  let declined: Dialog[] = [];
  dialogs.update((open) => {
    declined = open.filter(isQuestion);
    return open.filter((dialog) => !isQuestion(dialog));
  });
  for (const { buttons } of declined) buttons[0]?.onPress?.();
}

/** Whoever is asked can always say no, by a button and by the keys that stand for it. */
export const toButtons = ({ negative, neutral, positive }: ConfirmActions): DialogAction[] => [
  { ...negative, text: negative?.text ?? translate('common:cancel'), style: 'cancel' },
  ...(neutral ? [{ ...neutral, style: 'default' as const }] : []),
  { ...positive, text: positive?.text ?? translate('common:ok') },
];

export const showAlertDialog = (title: string, body: string, action: DialogAction = {}) =>
  showDialog({ title, body, buttons: [action], onTapOutside: () => {} });

export const showConfirmDialog = (title: string, body: string, actions: ConfirmActions) =>
  showDialog({
    title,
    body,
    buttons: toButtons(actions),
    onTapOutside: () => actions.negative?.onPress?.(),
  });

export const MDialog = () =>
  dialogs
    .useShown()
    .map((dialog, depth, { length }) => (
      <DialogCard key={dialog.id} {...dialog} isOnTop={depth === length - 1} />
    ));

function DialogCard({
  id,
  title,
  body,
  buttons,
  onTapOutside,
  isOnTop,
}: OpenDialog & { isOnTop: boolean }) {
  const firstFocus = useRef<HostInstance>(null);

  function close(next?: () => void) {
    dialogs.update((open) => open.filter((other) => other.id !== id));
    next?.();
  }

  const modal = useModal(() => close(buttons[0]?.onPress), { firstFocus });
  const isColumn = buttons.length > 2;
  // Enter must not delete anything before the question has been read.
  const preferred = buttons.at(-1)?.style === 'destructive' ? 0 : buttons.length - 1;
  const drawn = buttons.map((action, index) => (
    <DialogButton
      key={index}
      ref={index === preferred ? firstFocus : null}
      action={action}
      onPress={() => close(action.onPress)}
      style={!isColumn && [styles.share, index > 0 && styles.next]}
    />
  ));
  return (
    <View
      ref={modal}
      role="alertdialog"
      aria-modal={isOnTop}
      aria-label={[title, body].filter(Boolean).join('\n')}
      tabIndex={-1}
      style={styles.backdrop}
    >
      <Backdrop onClose={onTapOutside && (() => close(onTapOutside))} />
      <View style={styles.card}>
        <Scroller contentContainerStyle={styles.texts}>
          {!!title && <Text style={[styles.text, styles.title]}>{title}</Text>}
          {!!body && <Text style={styles.text}>{body}</Text>}
        </Scroller>
        <View style={!isColumn && styles.row}>{isColumn ? drawn.toReversed() : drawn}</View>
      </View>
    </View>
  );
}

type DialogButtonProps = {
  ref: Ref<HostInstance>;
  action: DialogAction;
  onPress: () => void;
  style: StyleProp<ViewStyle>;
};

function DialogButton({ ref, action, onPress, style }: DialogButtonProps) {
  const translate = useTranslate();
  return (
    <Touchable ref={ref} onPress={onPress} style={[styles.button, style]}>
      <Text centred style={[styles.label, action.style === 'destructive' && styles.destructive]}>
        {action.text ?? translate('common:ok')}
      </Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  backdrop: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    paddingVertical: 16,
    backgroundColor: 'rgba(0, 0, 0, 0.5)',
  },
  card: {
    width: 270,
    maxHeight: 360,
    flexShrink: 1,
    borderRadius: 4,
    backgroundColor: '#fff',
    boxShadow:
      '0 11px 15px -7px rgba(0, 0, 0, 0.2), 0 24px 38px 3px rgba(0, 0, 0, 0.14), 0 9px 46px 8px rgba(0, 0, 0, 0.12)',
  },
  texts: { gap: 10, paddingVertical: 20, paddingHorizontal: 24 },
  text: { textAlign: 'center', fontSize: 13, color: 'rgb(0, 0, 0)' },
  title: { fontSize: 17, fontWeight: '500' },
  row: { flexDirection: 'row' },
  share: { flex: 1 },
  next: { borderLeftWidth: 1 },
  button: {
    minHeight: 44,
    alignItems: 'center',
    justifyContent: 'center',
    paddingVertical: 8,
    paddingHorizontal: 12,
    borderTopWidth: 1,
    borderColor: 'rgb(224, 224, 224)',
    outlineOffset: -2,
  },
  label: { fontSize: 17, color: 'rgb(23, 124, 251)' },
  destructive: { color: 'rgb(255, 69, 58)' },
});
