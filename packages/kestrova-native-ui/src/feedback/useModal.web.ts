import { useEffect, useEffectEvent, useRef } from 'react';
import type { HostInstance } from 'react-native';
import { isOnTop, moveFocus, openModal } from './modalFocus';
import type { ModalOptions } from './useModal';

const STEPS: Record<string, number> = { Tab: 1, ArrowDown: 1, ArrowUp: -1 };

/**
 * Makes the view that gets the returned reference the only one in use while it is open: it takes the focus, keeps it,
 * and gives it back. Escape dismisses it.
 */
export function useModal(onDismiss?: () => void, { isOpen = true, firstFocus }: ModalOptions = {}) {
  const ref = useRef<HostInstance>(null);
  const dismiss = useEffectEvent(() => onDismiss?.());

  useEffect(() => {
    if (!isOpen) return;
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

    const close = openModal(modal, firstFocus?.current as HTMLElement | null | undefined);
    // In the capturing phase, because text fields keep their key events to themselves.
    document.addEventListener('keydown', onKeyDown, true);
    return () => {
      document.removeEventListener('keydown', onKeyDown, true);
      close();
    };
  }, [isOpen, firstFocus]);

  return ref;
}
