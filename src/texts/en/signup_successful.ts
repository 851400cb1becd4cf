/**
 * Tells the user what happens after identity details (tier 1) or bank details (tier 2) are sent.
 * The waiting times, 5-10 and 1-2 business days, are fixed wording and must follow any change in
 * practice.
 */
export const signup_successful = {
  tier1: 'Identity Verification',
  tier1_title: 'ID Information Submitted',
  tier1_desc:
    'Good job! You’ve submitted all information for LV1 application. It will take 5-10 business days for verification. We will inform you the result via e-mail.\n\nGo ahead to apply for LV2 and start trading with TWD.',
  tier1_next_action: 'Continue to Lv2 Verification',
  tier2: 'Bank Verification',
  tier2_title: 'Bank Information Submitted',
  tier2_desc:
    'You are all catch up! It will take 1-2 business days to verify your application. We will inform you the result via SMS and e-mail.',
};
