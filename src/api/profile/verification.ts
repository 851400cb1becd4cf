/** The server's overall state of a member's verification. */
export const KYC_STATE = {
  UNVERIFIED: 'unverified',
  VERIFYING: 'verifying',
  /** The identity data are under review, the documents are not. */
  PROFILE_VERIFYING: 'profile_verifying',
  VERIFIED: 'verified',
  REJECTED: 'rejected',
} as const;

/** The server's states of a bank account, in TWD or USD. */
export const BANK_ACCOUNT_STATUS = {
  DISABLED: 'DISABLED',
  ENABLED: 'ENABLED',
  SUBMITTED: 'SUBMITTED',
  PROCESSING: 'PROCESSING',
  REJECTED: 'REJECTED',
  VERIFIED: 'VERIFIED',
  UNVERIFIED: 'UNVERIFIED',
} as const;

/** The state of one item of the verification. Each value is also the key of its text. */
export const VERIFY_STATUS = {
  UNVERIFIED: 'unverified',
  VERIFYING: 'verifying',
  VERIFIED: 'verified',
  SUBMITTED: 'submitted',
  REJECTED: 'rejected',
} as const;

export type VerifyStatus = (typeof VERIFY_STATUS)[keyof typeof VERIFY_STATUS];

type Item = {
  isApproved?: boolean | null;
  isKycVerifying: boolean;
  /** Present, even if empty, when the item was rejected. */
  rejectedReason?: string | null;
  isSubmitted?: boolean | null;
};

export function getVerifyStatus(item: Item): VerifyStatus {
  if (item.isApproved) return VERIFY_STATUS.VERIFIED;
  if (item.isKycVerifying) return VERIFY_STATUS.VERIFYING;
  if (typeof item.rejectedReason === 'string') return VERIFY_STATUS.REJECTED;
  return item.isSubmitted ? VERIFY_STATUS.SUBMITTED : VERIFY_STATUS.UNVERIFIED;
}

const BANK_VERIFY_STATUS: Record<string, VerifyStatus> = {
  [BANK_ACCOUNT_STATUS.VERIFIED]: VERIFY_STATUS.VERIFIED,
  [BANK_ACCOUNT_STATUS.SUBMITTED]: VERIFY_STATUS.SUBMITTED,
  [BANK_ACCOUNT_STATUS.PROCESSING]: VERIFY_STATUS.VERIFYING,
  [BANK_ACCOUNT_STATUS.REJECTED]: VERIFY_STATUS.REJECTED,
};

export const getBankAccountStatus = (bankStatus = ''): VerifyStatus =>
  BANK_VERIFY_STATUS[bankStatus] ?? VERIFY_STATUS.UNVERIFIED;

/** Whether the member has done their part of an item. */
export const isSubmitted = (status: VerifyStatus) =>
  status !== VERIFY_STATUS.UNVERIFIED && status !== VERIFY_STATUS.REJECTED;
