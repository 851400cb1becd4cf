import { kindsOf, latestBirthday, toMarkDate, toProfileInput } from './rules';

const draft = {
  fullName: 'Amy',
  identityNumber: 'A123456789',
  birthday: '1990-01-02',
  gender: 'F',
  arcNumber: 'FA12345689',
  idMarkDate: '1120503',
  idIssueArea: '63000',
  idMarkType: '1',
};

test('a citizen sends no residence permit, and the gender of the number', () => {
  const { arcNumber, gender, idMarkDate } = {
    idMarkDate: '',
    ...toProfileInput('TW', false, draft),
  };
  expect([arcNumber, gender, idMarkDate]).toEqual(['', 'M', '1120503']);
  const woman = { ...draft, identityNumber: 'A223456781' };
  expect(toProfileInput('TW', true, woman)).toEqual({
    fullName: 'Amy',
    identityNumber: 'A223456781',
    birthday: '1990-01-02',
    nationality: 'TW',
    identityType: 'taiwan_id',
    gender: 'F',
    arcNumber: '',
  });
});

test('a foreigner sends passport and residence permit, and nothing of an ID card', () => {
  expect(toProfileInput('JP', false, draft)).toEqual({
    fullName: 'Amy',
    identityNumber: 'A123456789',
    birthday: '1990-01-02',
    nationality: 'JP',
    identityType: 'passport',
    gender: 'F',
    arcNumber: 'FA12345689',
  });
  expect(kindsOf('JP', false)).toMatchObject({ arcNumber: 'identityARC', idMarkDate: '' });
});

test.each([
  [{ year: 112, month: 5, day: 3 }, '1120503'],
  [{ year: 94, month: 1, day: 1 }, '0940101'],
  [{}, ''],
])('%j is issued on %s', (day, expected) => expect(toMarkDate(day)).toBe(expected));

test('whoever was born on 29 February comes of age on 1 March', () => {
  expect(latestBirthday(new Date(2028, 1, 29))).toBe('2010-03-01');
});
