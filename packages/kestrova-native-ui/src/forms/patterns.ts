import { hasValidCheckDigit } from './identityNumber';
import type { Rule, Values } from './validate';

type Test = RegExp | Rule['isMet'];
type Limits = { min?: number; max?: number; count?: number };

/** What a text has to be, and the message when it isn't: a key of the namespace `validation`. */
type Row = [test: Test, key: string, limits?: Limits];

const ADULT_AGE = 18;

const equals = (name: string) => (text: string, values: Values) => text === values[name];
const differsFrom = (name: string) => (text: string, values: Values) => text !== values[name];

function isAdult(birthday: string) {
  const [, year, monthAndDay] = /^(\d{4})(-\d\d-\d\d)$/.exec(birthday) ?? [];
  const today = new Date().toISOString().slice(0, 10);
  return !!year && `${Number(year) + ADULT_AGE}${monthAndDay}` <= today;
}

const isNumbered = (form: RegExp) => (text: string) => form.test(text) && hasValidCheckDigit(text);

const PASSWORD: Row[] = [
  [/^.{8,}$/, 'password_too_short', { count: 8 }],
  [/^(?=.*[a-z])(?=.*[A-Z])(?=.*\d)/, 'password_wrong_format'],
];

const ROWS = {
  email: [[/^[^\s@]+@[^\s@]+\.[^\s@]+$/, 'email_wrong_format']],
  referral: [[/^(.{8,})?$/, 'referral_wrong_length', { count: 8 }]],
  newPassword: [...PASSWORD, [differsFrom('oldPassword'), 'old_password_is_equal_to_new']],
  password: PASSWORD,
  passwordConfirmation: [[equals('password'), 'password_confirmation_not_match']],
  name: [[/^[^!@#$%^&*()"[\],.~`\d]+$/, 'name_wrong_format']],
  birthday: [[isAdult, 'birthday_too_small']],
  identityTW: [[isNumbered(/^[A-Z][12]\d{8}$/i), 'identity_number_wrong_format']],
  identityARC: [[isNumbered(/^[A-Z][A-D89]\d{8}$/i), 'arc_number_wrong_format']],
  identityPassport: [[/^[A-Z0-9]+$/i, 'identity_number_wrong_format']],
  phoneBarcode: [[/^\/[A-Z0-9+,.-]{7}$/i, 'phone_barcode_wrong_format']],
  employerId: [[/^\d{8}$/, 'employer_id_wrong_format']],
  npoCode: [[/^\d{3,7}$/, 'npo_code_wrong_format']],
  address: [[/\S/, 'address_required']],
  phone: [[/^\d{1,20}$/, 'phone_number_wrong_length', { min: 1, max: 20 }]],
  otpToken: [[/^.{6}$/, 'sms_code_wrong_length', { count: 6 }]],
  bankCode: [[/\S/, 'bank_code_required']],
  bankBranchCode: [[/\S/, 'bank_branch_code_required']],
  bankAccountNumber: [[/^\d{8,14}$/, 'bank_account_wrong_length', { min: 8, max: 14 }]],
  unionBankUsdAccountNumber: [
    [/^(?!888)/, 'union_bank_usd_account_usd_account'],
    [/^\d{12}$/, 'union_bank_usd_account_wrong_length'],
  ],
  nationality: [[/\S/, 'nationality_required']],
  gender: [[/\S/, 'gender_required']],
  idMarkDate: [[/^\d{7}$/, 'id_mark_date_required']],
  idIssueArea: [[/\S/, 'id_issue_area_required']],
  idMarkType: [[/\S/, 'id_mark_type_required']],
} satisfies Record<string, Row[]>;

type Field = keyof typeof ROWS;

/** The rules of one field: whole as the `pattern` of a `TextInput`, its `value` for `validate`. */
export type ValidationPattern = { value: readonly Rule[] };

/** The rules of every kind of field, with their messages in the language of the translate function. */
export function getPatterns<Key extends string>(
  translate: (key: Key, values?: Record<string, number>) => string,
) {
  const toRule = ([test, key, limits]: Row): Rule => ({
    isMet: test instanceof RegExp ? (text) => test.test(text) : test,
    message: translate(`validation:${key}` as Key, limits)
      .replace(/^\^/, '')
      .replace('%{count}', String(limits?.count)),
  });
  const patterns = {} as Record<Field, ValidationPattern>;
  for (const field of Object.keys(ROWS) as Field[]) {
    patterns[field] = { value: (ROWS[field] as Row[]).map(toRule) };
  }
  return patterns;
}
