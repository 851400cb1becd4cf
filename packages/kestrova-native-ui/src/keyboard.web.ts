import type * as native from './keyboard';

const PRESSED_BY: Record<string, string> = {
  Enter: '[role=link]',
  ' ': '[role=checkbox], [role=radio], [role=switch], [role=tab], [role=combobox]',
};

const STEPS: Record<string, number> = { ArrowLeft: -1, ArrowRight: 1 };

function press(event: KeyboardEvent) {
  const { key, repeat, target } = event;
  if (!(target instanceof HTMLElement)) return;
  const step = STEPS[key];
  const pressed = PRESSED_BY[key];
  if (step && target.matches('[role=tab]')) {
    const tabs = [...target.closest('[role=tablist]')!.querySelectorAll<HTMLElement>('[role=tab]')];
    tabs.at((tabs.indexOf(target) + step) % tabs.length)?.focus();
  } else if (pressed && target.matches(pressed) && !target.matches('a, input')) {
    if (!repeat) target.click();
  } else return;
  event.preventDefault();
}

/** Gives the elements that stand for links, boxes, choices and tabs the keys that one expects of them. */
export const pressByKeys: typeof native.pressByKeys = () =>
  // In the capturing phase, because what can be pressed keeps its key events to itself.
  document.addEventListener('keydown', press, true);

/** Puts a touch screen's keyboard away. Whoever types on a real one stays in the field. */
export const ENTER: typeof native.ENTER = matchMedia('(pointer: coarse)').matches
  ? {}
  : { blurOnSubmit: false };
