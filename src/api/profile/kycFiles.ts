/**
 * The kinds of documents to upload, as they are called in a screen's address. Two of them stand for a company's forms:
 * SELFIE_WITH_ID for its registration, HEALTH_ID_CARD for its application.
 */
export const KYC_FILE_TYPE = [
  'TAIWAN_ID',
  'TAIWAN_ID_BACK',
  'PASSPORT',
  'ARC',
  'ARC_BACK',
  'TAX_ID',
  'HEALTH_ID_CARD',
  'DRIVERS_LICENSE',
  'PHONE_BILL',
  'SELFIE_WITH_ID',
] as const;

export type KycFileType = (typeof KYC_FILE_TYPE)[number];
