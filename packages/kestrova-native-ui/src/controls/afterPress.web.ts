import type * as native from './afterPress';

/** What waits while the mouse is down. Browsers tell a tap as a press of the mouse, too. */
let waiting: (() => void)[] | undefined;

document.addEventListener('mousedown', () => (waiting ??= []), true);
document.addEventListener(
  'mouseup',
  () => {
    waiting?.forEach((action) => action());
    waiting = undefined;
  },
  true,
);

/** A button that moves away while it is being pressed loses the press. */
export const afterPress: typeof native.afterPress = (action) => {
  if (waiting) waiting.push(action);
  else action();
};
