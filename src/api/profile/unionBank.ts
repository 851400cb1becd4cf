/** The partner bank, at which all USD accounts are; it stands in where an account names no bank or branch. */
export const UNION_BANK_CODE = '803';
export const UNION_BANK_NAME = '聯邦商業銀行';
export const UNION_BANK_BRANCH_CODE = '0054';
export const UNION_BANK_BRANCH_NAME = '南京東路分行';
