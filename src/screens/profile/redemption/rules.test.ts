import { groupCode, isWhole } from './rules';

test.each([
  ['abcd1234', 'abcd-1234', false],
  ['abcd-1234-', 'abcd-1234', false],
  ['ab cd_12・34!5', 'abcd-1234-5', false],
  ['abcd1234567', 'abcd-1234-567', false],
  ['abcd12345678', 'abcd-1234-5678', true],
  ['ABCD-1234-56789-0', 'ABCD-1234-56789', true],
  ['ＳＰＲＩＮＧ２０２６００', 'SPRI-NG20-2600', true],
  ['', '', false],
])('%j is shown as %j', (text, shown, isComplete) => {
  expect([groupCode(text), isWhole(groupCode(text))]).toEqual([shown, isComplete]);
});
