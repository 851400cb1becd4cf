/** The places that issue ID cards, by their codes, as the cards call them. */
export const ID_ISSUE_AREAS = [
  ['63000', '北市'],
  ['10001', '北縣'],
  ['65000', '新北市'],
  ['10002', '宜縣'],
  ['10017', '基市'],
  ['10003', '桃縣'],
  ['68000', '桃市'],
  ['10004', '竹縣'],
  ['10018', '竹市'],
  ['10005', '苗縣'],
  ['10006', '中縣'],
  ['66000', '中市'],
  ['10007', '彰縣'],
  ['10008', '投縣'],
  ['10009', '雲縣'],
  ['10010', '嘉縣'],
  ['10020', '嘉市'],
  ['10011', '南縣'],
  ['67000', '南市'],
  ['10012', '高縣'],
  ['64000', '高市'],
  ['10013', '屏縣'],
  ['10014', '東縣'],
  ['10015', '花縣'],
  ['10016', '澎縣'],
  ['09007', '連江'],
  ['09020', '金門'],
].map(([value = '', label = '']) => ({ value, label }));

/** How a card was issued, and what the texts call that. */
export const ID_MARK_TYPES = { 1: 'initial', 2: 'reissue', 3: 'replace' } as const;

const ADULT_AGE = 18;

/** Nobody alive is older. While a year is being typed it is: the field then has no date. */
export const EARLIEST_BIRTHDAY = '1900-01-01';

/** The latest birthday of whoever may have an account today. */
export function latestBirthday(today = new Date()) {
  const date = new Date(today.getFullYear() - ADULT_AGE, today.getMonth(), today.getDate());
  return [date.getFullYear(), date.getMonth() + 1, date.getDate()]
    .map((part) => String(part).padStart(2, '0'))
    .join('-');
}

/** The rules that the fields have to follow. A card's issue is asked for with the first number that a citizen tells. */
export function kindsOf(nationality: string, hasNumber: boolean) {
  const isCitizen = nationality === 'TW';
  const isIssued = isCitizen && !hasNumber;
  return {
    fullName: 'name',
    identityNumber: isCitizen ? 'identityTW' : 'identityPassport',
    arcNumber: isCitizen ? '' : 'identityARC',
    birthday: 'birthday',
    gender: isCitizen ? '' : 'gender',
    idMarkDate: isIssued ? 'idMarkDate' : '',
    idIssueArea: isIssued ? 'idIssueArea' : '',
    idMarkType: isIssued ? 'idMarkType' : '',
  } as const;
}

export type Draft = Record<keyof ReturnType<typeof kindsOf>, string>;

/** What is sent: nothing that was typed under another nationality goes along. */
export function toProfileInput(nationality: string, hasNumber: boolean, draft: Draft) {
  const { fullName, identityNumber, birthday, gender, arcNumber, ...issue } = draft;
  const person = { fullName, identityNumber, birthday, nationality };
  if (nationality !== 'TW') return { ...person, identityType: 'passport', gender, arcNumber };
  return {
    ...person,
    identityType: 'taiwan_id',
    gender: identityNumber[1] === '1' ? 'M' : 'F',
    arcNumber: '',
    ...(!hasNumber && issue),
  };
}

type Day = { year?: number; month?: number; day?: number };

/** A day of Taiwan's calendar as the card has it: 3 May 112 is 1120503. Empty while a part is missing. */
export const toMarkDate = ({ year, month, day }: Day) =>
  year && month && day
    ? String(year).padStart(3, '0') + String(month).padStart(2, '0') + String(day).padStart(2, '0')
    : '';
