import { act, render, screen } from '@testing-library/react-native';
import { Text } from 'kestrova-native-ui';
import { changeLanguage } from '@/services/i18n';
import { RichText } from '@/widgets/links/RichText';

beforeAll(() => changeLanguage('en'));

/** What is drawn, with the test id of the element around each span. */
const spans = () =>
  screen.getAllByTestId(/./).map(({ props }) => [props.testID, [props.children].flat().join('')]);

test('each span is drawn by what its tag names, with texts and values in place', async () => {
  await render(
    <>
      <RichText
        textKey="tou:tou_update_description"
        components={{
          0: <Text testID="terms" />,
          1: (text) => <Text testID="privacy">({text})</Text>,
        }}
      />
      <RichText
        textKey="asset:xlm_memo_highlight"
        values={{ highlight: 'memo' }}
        components={{ 1: <Text testID="highlight" /> }}
      />
    </>,
  );
  expect(spans()).toEqual([
    ['terms', 'Terms of Use'],
    ['privacy', '(Privacy Policy)'],
    ['highlight', 'memo'],
  ]);
});

test('a value is text, whatever it holds', async () => {
  const name = '<0>x</0> {{email}} $t(common:cancel) $& <b>';
  await render(
    <RichText
      textKey="bank_verification:warning"
      values={{ phone: name, email: 'e' }}
      components={{ 0: <Text testID="phone" />, 1: <Text testID="email" /> }}
    />,
  );
  expect(spans()).toEqual([
    ['phone', name],
    ['email', 'e'],
  ]);
});

test('a change of language is drawn at once', async () => {
  await render(<RichText textKey="fees:minimum_buy" components={{ 0: <Text testID="side" /> }} />);
  expect(spans()).toEqual([['side', 'Buy']]);
  await act(() => changeLanguage('zh-TW'));
  expect(spans()).toEqual([['side', '買單']]);
});
