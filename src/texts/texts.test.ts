import * as en from './en';
import * as zhTW from './zh-TW';

/** The bot check's notice stays English; the term that the Chinese answer links has no English page. */
const IN_ONE_LANGUAGE = [
  'form:reCaptcha.privacy_policy',
  'form:reCaptcha.term_of_service',
  'form:reCaptcha.terms_and_policies',
  'yield:eth2_staking.faq.not_renewal',
];

/** Values and links that only one of the two sentences has a use for. */
const ONE_SIDED = {
  'asset:daily_payout_quota_alert': ['{{currency}}'],
  'asset:monthly_payout_quota_alert': ['{{currency}}'],
  'asset:only_supports': ['{{currency}}'],
  'yield:eth2_staking.faq.a3': ['<0>', '{{touUrl}}'],
  'yield:eth2_staking.faq.a4': ['<0>', '{{notRenewal}}'],
};

function leaves(tree: object, path: string): [key: string, text: string][] {
  return Object.entries(tree).flatMap(([key, value]) =>
    typeof value === 'string' ? [[path + key, value]] : leaves(value, `${path}${key}.`),
  );
}

const read = (language: object) =>
  new Map(Object.entries(language).flatMap(([name, tree]) => leaves(tree, `${name}:`)));

const english = read(en);
const chinese = read(zhTW);

const references = (text: string) => text.match(/(?<=\$t\()[^)]+/g) ?? [];

/** What the caller has to fill: values, tagged spans and texts within the text. */
const slots = (text: string) =>
  new Set(text.replace(/\s/g, '').match(/\{\{\w+\}\}|<\d>|%\{\w+\}|\$t\(.*?\)/g));

test('both languages hold the same keys', () => {
  const alone = new Set(english.keys()).symmetricDifference(new Set(chinese.keys()));
  expect([...alone].sort()).toEqual(IN_ONE_LANGUAGE);
});

test('both languages have a place for the same values and links', () => {
  const oneSided = [...english]
    .filter(([key]) => chinese.has(key))
    .map(([key, text]) => [key, slots(text).symmetricDifference(slots(chinese.get(key)!))] as const)
    .filter(([, difference]) => difference.size > 0)
    .map(([key, difference]) => [key, [...difference]]);
  expect(Object.fromEntries(oneSided)).toEqual(ONE_SIDED);
});

test.each([
  ['English', english],
  ['Chinese', chinese],
])('%s texts close their tags and find the texts they refer to', (_, texts) => {
  const broken = [...texts].filter(
    ([, text]) =>
      /<\/?\d/.test(text.replace(/<(\d)>[^<]*<\/\1>/g, '')) ||
      references(text).some((key) => !texts.has(key)),
  );
  expect(broken).toEqual([]);
});
