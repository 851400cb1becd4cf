/**
 * Words redeeming a code for crypto. `to_redeem_desc1` opens a sentence that `to_redeem_desc2` or
 * its web variant finishes, the web one leaving out scanning, so the halves have to be reworded
 * together.
 */
export const redemption = {
  apply_code: 'Apply Code',
  redeem_now: 'Redeem Now',
  enter_code: 'Enter code',
  to_redeem_desc1: 'To redeem crypto, please',
  to_redeem_desc2: 'enter or scan your code',
  to_redeem_desc2_web: 'enter your code',
  press_redeem_now: 'Press "Redeem Now" to receive',
  event_name: 'Event name:',
  scan_redemption_code: 'Scan redemption code',
  currency_worth_nt_dollar: '{{currency}} worth NT$ {{fiatValue}}',
  verification_required: 'Verification Required',
  verification_required_desc:
    'You need to complete at least Level 1 verification before proceeding.',
  continue_to_verify: 'Continue to ID Verification',
  redemption_successful: 'Redemption Successful',
};
