/** What a member can choose between, and how the texts call it. */

/** The languages on offer, each in its own words; the first one follows the device and has a text. */
export const LANGUAGE = {
  default: 'preference:language.default',
  en: 'English',
  'zh-TW': '繁體中文',
} as const;

/** Where an e-invoice goes, and how the texts call it: `preference:invoice.phone_barcode`. */
export const CARRIER_TYPE = {
  PHONE_BARCODE: 'phone_barcode',
  EMPLOYER_ID: 'employer_id',
  NPO_CODE: 'npo_code',
  UNSET: 'unset',
} as const;

export const DEFAULT_CARRIER_TYPE = 'UNSET';

/** The carriers to choose from. */
export const DISPLAYED_CARRIER_TYPE = ['PHONE_BARCODE', 'EMPLOYER_ID', 'NPO_CODE'] as const;

/** The second factors, and how the texts call them: `preference:two_factor.sms`. */
export const TWO_FACTOR_TYPE = { SMS: 'sms', APP: 'app', NOT_ACTIVATED: 'unset' } as const;
