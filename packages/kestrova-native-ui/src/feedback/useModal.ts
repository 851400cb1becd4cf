import { useEffect, useEffectEvent, useRef, type RefObject } from 'react';
import { BackHandler, type HostInstance } from 'react-native';

/**
 * Makes the view that gets the returned reference the only one in use while it is mounted. Android's back key
 * dismisses it; without `onDismiss` the key does nothing.
 */
export function useModal(onDismiss?: () => void, _firstFocus?: RefObject<HostInstance | null>) {
  const modal = useRef<HostInstance>(null);
  const dismiss = useEffectEvent(() => onDismiss?.());
  useEffect(() => {
    const subscription = BackHandler.addEventListener('hardwareBackPress', () => {
      dismiss();
      return true;
    });
    return () => subscription.remove();
  }, []);
  return modal;
}
