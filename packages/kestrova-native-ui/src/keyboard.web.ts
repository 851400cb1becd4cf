import type * as native from './keyboard';

const PRESSED_BY: Record<string, string> = {
  Enter: '[role=link]',
  ' ': '[role=checkbox], [role=radio], [role=switch], [role=tab], [role=combobox]',
};

function press(event: KeyboardEvent) {
  const { key, repeat, target } = event;
  const pressed = PRESSED_BY[key];
  if (!pressed || !(target instanceof HTMLElement)) return;
  if (!target.matches(pressed) || target.matches('a, input')) return;
  event.preventDefault();
  if (!repeat) target.click();
}

/** Gives the elements that stand for links, boxes and choices the keys that a browser's own ones have. */
export const pressByKeys: typeof native.pressByKeys = () =>
  // In the capturing phase, because what can be pressed keeps its key events to itself.
  document.addEventListener('keydown', press, true);
