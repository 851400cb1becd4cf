/**
 * Words setting up, unlocking with and removing the PIN, including the biometric alternatives.
 * `unlock` and `remove` share one wording but are separate keys, so either can change alone.
 * `attempt` takes the number left, so 3 gives “3 attempts remaining”.
 */
export const passcode = {
  passcode_setup: 'Passcode Setup',
  lockscreen_title: 'Unlock',
  create: 'Enter a new PIN',
  confirm: 'Confirm new PIN',
  unlock: 'Unlock with your PIN',
  touchid_unlock: 'Unlock with your fingerprint or use your PIN',
  attempt: '{{count}} attempts remaining',
  remove: 'Unlock with your PIN',
  warning:
    "Setup passcode first to enable unlocking with Touch ID / Face ID. If you forget your passcode, you'll need to sign in again. The passcode will be cleared after logout.",
  unlock_with_fingerprint: 'Unlock with fingerprint',
  unlock_with_touchid: 'Unlock with Touch ID / Face ID',
  retry_warning: 'Unable to recognize your fingerprint or face',
  pin_confirmation_error: 'The PIN you entered did not match. Please try again.',
  unlock_pin_error: 'You entered your PIN incorrectly too many times. Please sign in again',
};
