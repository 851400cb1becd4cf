import type { ConfirmActions } from './Dialog';

export type Answers = {
  /** Without them the buttons say "OK" and "Cancel". */
  yes?: string;
  no?: string;
  /** Yes deletes, discards or signs out: its button is red. */
  isDestructive?: boolean;
};

/** An awaited yes or no, made of a platform's `confirm`. */
export const asking =
  (confirm: (title: string, message: string, actions: ConfirmActions) => void) =>
  (title: string, message = '', { yes, no, isDestructive }: Answers = {}) =>
    new Promise<boolean>((resolve) =>
      confirm(title, message, {
        positive: {
          text: yes,
          style: isDestructive ? 'destructive' : 'default',
          onPress: () => resolve(true),
        },
        negative: { text: no, onPress: () => resolve(false) },
      }),
    );
