import { useEffect, useEffectEvent, useRef, useState, type RefObject } from 'react';
import type { HostInstance } from 'react-native';

const FOCUSABLE = 'button, a[href], input, textarea, select, [tabindex="0"]';

const STEPS: Record<string, number> = { Tab: 1, ArrowDown: 1, ArrowUp: -1 };

const open = new Set<HTMLElement>();

const isOver = (a: HTMLElement, b: HTMLElement) =>
  Boolean(b.compareDocumentPosition(a) & Node.DOCUMENT_POSITION_FOLLOWING);

/** What is later in the document is drawn over the rest, whichever was opened first. */
const isOnTop = (modal: HTMLElement) =>
  [...open].every((other) => other === modal || isOver(modal, other));

function moveFocus(modal: HTMLElement, step: number) {
  const places = [...modal.querySelectorAll<HTMLElement>(FOCUSABLE)].filter(
    (place) => !place.matches(':disabled, [aria-disabled=true]'),
  );
  const from = places.indexOf(document.activeElement as HTMLElement);
  places.at(from < 0 && step < 0 ? -1 : (from + step) % places.length)?.focus();
}

/**
 * Makes the view that gets the returned reference the only one in use while it is mounted: it takes the focus, first
 * to `firstFocus`, keeps it, and gives it back. Escape dismisses it.
 */
export function useModal(onDismiss?: () => void, firstFocus?: RefObject<HostInstance | null>) {
  const ref = useRef<HostInstance>(null);
  const dismiss = useEffectEvent(() => onDismiss?.());
  // Read before anything inside can take the focus by itself.
  const [before] = useState(() => document.activeElement as HTMLElement | null);

  useEffect(() => {
    const modal = ref.current as unknown as HTMLElement;

    function onKeyDown(event: KeyboardEvent) {
      if (!isOnTop(modal) || event.isComposing) return;
      const step = STEPS[event.key];
      const isList = modal.querySelector('[role=radio]');
      if (event.key === 'Escape') dismiss();
      else if (step && (event.key === 'Tab' || isList)) {
        moveFocus(modal, event.shiftKey ? -step : step);
      } else return;
      event.preventDefault();
    }

    open.add(modal);
    if (isOnTop(modal) && !modal.contains(document.activeElement)) {
      const chosen = modal.querySelector<HTMLElement>('[aria-checked=true]');
      (firstFocus?.current ?? chosen ?? modal).focus();
    }
    // In the capturing phase, because text fields keep their key events to themselves.
    document.addEventListener('keydown', onKeyDown, true);
    return () => {
      open.delete(modal);
      document.removeEventListener('keydown', onKeyDown, true);
      // A screen that was opened meanwhile may have put the focus where it wants it.
      if (document.activeElement === document.body) before?.focus({ preventScroll: true });
    };
  }, [before, firstFocus]);

  return ref;
}
