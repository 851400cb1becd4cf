/** Every event that the app reports, by subject. */
export const GA4_EVENTS = {
  AUTH: {
    SIGN_IN: 'sign_in',
    SIGN_IN_SUCCESS: 'sign_in_success',
    SIGN_IN_FAILURE: 'sign_in_failed',
    SIGN_UP: 'sign_up',
    SIGN_UP_SUCCESS: 'sign_up_success',
    SIGN_UP_FAILURE: 'sign_up_failed',
  },
  MARKET: {
    SET_TARGET_PRICE_SUCCESS: 'set_target_price_alert_success',
    NOTIFICATION_OPEN: 'push_notification_open',
  },
  ORDER: {
    CREATE_ORDER_SUCCESS: 'create_order_success',
    CREATE_ORDER_FAILURE: 'create_order_failed',
  },
  BANK: {
    UPDATE_BANK: 'update_bank',
  },
  KYC: {
    UPLOAD_SUCCESS: 'upload_success',
    UPLOAD_FAILURE: 'upload_failed',
    NOTIFICATION_OPEN: 'push_notification_open',
    SUBMIT_PROFILE_INFO_SUCCESS: 'submit_profile_info_success',
  },
  ZUVIO: {
    PAY_SUBMIT: 'zuvio_pay_submit',
    PAY_SEND_OTP: 'zuvio_pay_send_otp',
    PAY_SEND_OTP_SUCCESS: 'zuvio_pay_send_otp_success',
    PAY_SEND_OTP_FAILURE: 'zuvio_pay_send_otp_failure',
    PAY: 'zuvio_pay',
    PAY_SUCCESS: 'zuvio_pay_success',
    PAY_FAILURE: 'zuvio_pay_failure',
    PENDING_NOTIFICATION: 'zuvio_pending_notification',
    CREATE_PAYMENT_AMOUNT: 'zuvio_create_payment_amount',
    CREATE_PAYMENT_AMOUNT_SUCCESS: 'zuvio_create_payment_amount_success',
    CREATE_PAYMENT_AMOUNT_FAIL: 'zuvio_create_payment_amount_fail',
  },
  NFT_MARKET: {
    NFT_MINT_SEND_OTP_SUCCESS: 'nft_mint_send_otp_success',
    NFT_MINT_SEND_OTP_FAILURE: 'nft_mint_send_otp_failure',
    NFT_MINT_SEND_OTP: 'nft_mint_send_otp',
    NFT_MINT_SUCCESS: 'nft_mint_success',
    NFT_MINT_FAILURE: 'nft_mint_failure',
    NFT_MINT: 'nft_mint',
  },
  CONTACT: {
    SEND_OTP_SUCCESS: 'contact_send_otp_success',
    SEND_OTP_FAILURE: 'contact_send_otp_failure',
    ADD_CONTACT_SUCCESS: 'contact_add_contact_success',
    ADD_CONTACT_FAILURE: 'contact_add_contact_failure',
  },
  NFT_CONTACT: {
    SEND_OTP_SUCCESS: 'nft_contact_send_otp_success',
    SEND_OTP_FAILURE: 'nft_contact_send_otp_failure',
    ADD_CONTACT_SUCCESS: 'nft_contact_add_contact_success',
    ADD_CONTACT_FAILURE: 'nft_contact_add_contact_failure',
  },
  CAMPAIGN: {
    CAMPAIGN_CLICK: 'campaign_click',
  },
} as const;

type Groups = typeof GA4_EVENTS;

export type EventName = {
  [Group in keyof Groups]: Groups[Group][keyof Groups[Group]];
}[keyof Groups];
