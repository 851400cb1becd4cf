import { use, useEffect, useEffectEvent, useRef, type RefObject } from 'react';
import { BackHandler, type HostInstance } from 'react-native';
import { IsCovered } from './IsCovered';

export type ModalOptions = {
  /** False while it is on its way out. */
  isOpen?: boolean;
  /** What gets the focus in a browser, in place of the whole. */
  firstFocus?: RefObject<HostInstance | null>;
};

/**
 * Makes the view that gets the returned reference the only one in use while it is open. Android's back key dismisses
 * it; without `onDismiss` the key does nothing.
 */
export function useModal(onDismiss?: () => void, { isOpen = true }: ModalOptions = {}) {
  const modal = useRef<HostInstance>(null);
  const dismiss = useEffectEvent(() => onDismiss?.());
  const isInUse = isOpen && !use(IsCovered);
  useEffect(() => {
    if (!isInUse) return;
    const subscription = BackHandler.addEventListener('hardwareBackPress', () => {
      dismiss();
      return true;
    });
    return () => subscription.remove();
  }, [isInUse]);
  return modal;
}
