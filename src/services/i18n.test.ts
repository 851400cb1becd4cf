import { changeLanguage, currentLanguage, getAcceptLanguage, hasText, translate } from './i18n';

const read = translate as (key: string, values?: Record<string, string | number>) => string;

test.each([
  ['cancel', 'Cancel', '取消'],
  ['common:cancel', 'Cancel', '取消'],
  ['preference:language:default', 'System Language', '系統預設'],
  ['preference:language.default', 'System Language', '系統預設'],
  ['form:reCaptcha.privacy_policy', 'Privacy Policy', 'Privacy Policy'],
  ['currency:BSCETH', 'BSCETH', 'BSCETH'],
  ['yield:eth2_staking:faq:not_renewal', 'eth2_staking.faq.not_renewal', '不續購'],
  ['submission_progress:stage_title_', '', ''],
  ['2', '2', '2'],
])('%s reads %j in English and %j in Chinese', async (key, english, chinese) => {
  await changeLanguage('en');
  expect(read(key)).toBe(english);
  await changeLanguage('zh-TW');
  expect(read(key)).toBe(chinese);
});

test('values are put in as they are', async () => {
  await changeLanguage('en');
  expect(read('passcode:attempt', { count: 1 })).toBe('1 attempts remaining');
  expect(
    read('validation:phone_number_wrong_length', { min: '{{max}}', max: '$t(cancel) $&' }),
  ).toBe('^Mobile phone number must be between {{max}} ~ $t(cancel) $& digits');
  expect(read('validation:password_too_short')).toContain('%{count}');
});

test('a text may be missing', () => {
  expect([hasText('asset:send_desc.xlm'), hasText('asset:send_desc.nothing')]).toEqual([
    true,
    false,
  ]);
});

test('the language chosen last wins, whichever texts come first', async () => {
  await Promise.all([changeLanguage('en'), changeLanguage('zh-TW'), changeLanguage('en')]);
  expect(currentLanguage()).toBe('en');
});

test.each([
  ['zh_TW', 'zh-TW'],
  ['zh-Hant-HK', 'zh-TW'],
  ['zh-CN', 'en'],
  ['zh', 'en'],
  ['ja-JP', 'en'],
])('a device in %s reads %s', (locale, language) => {
  expect(getAcceptLanguage(locale)).toBe(language);
});
