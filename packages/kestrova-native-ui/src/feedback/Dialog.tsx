import { useRef, type Ref } from 'react';
import { Pressable, ScrollView, StyleSheet, Text, View, type HostInstance } from 'react-native';
import { Touchable } from '../controls/Touchable';
import { useTranslate } from '../setup';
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
  /** From the one that leaves everything as it is to the one that goes on; Escape presses the first. */
  buttons: DialogAction[];
  /** A tap beside the card closes the dialog and runs this; without it such a tap does nothing. */
  onTapOutside?: () => void;
};

const dialogs = singleton<(Dialog & { id: number })[]>([]);

let lastId = 0;

/** A dialog that is open already stays beneath the new one, so that no question is lost. */
export const showDialog = (dialog: Dialog) =>
  dialogs.update((open) => [...open, { ...dialog, id: (lastId += 1) }]);

export const hideDialog = () => dialogs.update((open) => open.slice(0, -1));

export const toButtons = ({ negative, neutral, positive }: ConfirmActions) =>
  [
    negative && { ...negative, style: 'cancel' as const },
    neutral && { ...neutral, style: 'default' as const },
    positive,
  ].filter((action) => action !== undefined);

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
    .map(({ id, ...dialog }, depth, { length }) => (
      <DialogCard key={id} {...dialog} isOnTop={depth === length - 1} />
    ));

function close(next?: () => void) {
  hideDialog();
  next?.();
}

function DialogCard({
  title,
  body,
  buttons,
  onTapOutside,
  isOnTop,
}: Dialog & { isOnTop: boolean }) {
  const preferred = useRef<HostInstance>(null);
  const modal = useModal(() => close(buttons[0]?.onPress), preferred);
  const isColumn = buttons.length > 2;
  // Enter must not delete anything before the question has been read.
  const preferredIndex = buttons.at(-1)?.style === 'destructive' ? 0 : buttons.length - 1;
  const drawn = buttons.map((action, index) => (
    <DialogButton
      key={index}
      ref={index === preferredIndex ? preferred : null}
      action={action}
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
      <Pressable
        accessible={false}
        tabIndex={-1}
        style={StyleSheet.absoluteFill}
        onPress={onTapOutside && (() => close(onTapOutside))}
      />
      <View style={styles.card}>
        <ScrollView style={styles.texts} contentContainerStyle={styles.textsContent}>
          {!!title && <Text style={[styles.text, styles.title]}>{title}</Text>}
          {!!body && <Text style={styles.text}>{body}</Text>}
        </ScrollView>
        <View style={!isColumn && styles.row}>{isColumn ? drawn.toReversed() : drawn}</View>
      </View>
    </View>
  );
}

type DialogButtonProps = {
  ref: Ref<HostInstance>;
  action: DialogAction;
  style: React.ComponentProps<typeof View>['style'];
};

function DialogButton({ ref, action: { text, style: kind, onPress }, style }: DialogButtonProps) {
  const translate = useTranslate();
  return (
    <Touchable ref={ref} onPress={() => close(onPress)} style={[styles.button, style]}>
      <Text style={[styles.label, kind === 'destructive' && styles.destructive]}>
        {text ?? translate(kind === 'cancel' ? 'common:cancel' : 'common:ok')}
      </Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  backdrop: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.5)',
  },
  card: {
    width: 270,
    maxHeight: 360,
    borderRadius: 4,
    backgroundColor: '#fff',
    boxShadow:
      '0 11px 15px -7px rgba(0, 0, 0, 0.2), 0 24px 38px 3px rgba(0, 0, 0, 0.14), 0 9px 46px 8px rgba(0, 0, 0, 0.12)',
  },
  texts: { flexGrow: 0 },
  textsContent: { gap: 10, paddingVertical: 20, paddingHorizontal: 24 },
  text: { textAlign: 'center', fontSize: 13, color: 'rgb(0, 0, 0)' },
  title: { fontSize: 17, fontWeight: '500' },
  row: { flexDirection: 'row' },
  share: { flex: 1 },
  next: { borderLeftWidth: 1 },
  button: {
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderTopWidth: 1,
    borderColor: 'rgb(224, 224, 224)',
    outlineOffset: -2,
  },
  label: { fontSize: 17, color: 'rgb(23, 124, 251)' },
  destructive: { color: 'rgb(255, 69, 58)' },
});
