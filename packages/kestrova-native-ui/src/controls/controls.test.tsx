import { fireEvent, render, screen } from '@testing-library/react-native';
import { setStringAsync } from 'expo-clipboard';
import { getPatterns } from '../forms/patterns';
import { CopyableLink, SearchBar, TextInput } from '.';
import { cutAtWords } from './HighlightText';

jest.mock('expo-clipboard', () => ({ setStringAsync: jest.fn() }));

test.each([
  ['Taiwan, Taipei', ['tai'], ['', 'Tai', 'wan, ', 'Tai', 'pei']],
  ['a.b (c)', ['.', '(c'], ['a', '.', 'b ', '(c', ')']],
  ['Taiwan', [''], ['Taiwan']],
])('"%s" is cut at %j', (text, words, pieces) => {
  expect(cutAtWords(text, words)).toEqual(pieces);
});

test('a copy is reported only when the clipboard took it', async () => {
  const onCopy = jest.fn();
  await render(
    <CopyableLink copyableText="" onCopy={onCopy}>
      0x12
    </CopyableLink>,
  );
  jest.mocked(setStringAsync).mockRejectedValueOnce(new Error('denied'));
  await fireEvent.press(screen.getByText('0x12'));
  expect(onCopy).not.toHaveBeenCalled();
  jest.mocked(setStringAsync).mockResolvedValueOnce(true);
  await fireEvent.press(screen.getByText('0x12'));
  expect(onCopy).toHaveBeenCalledWith('0x12');
});

test('a field says what is wrong once it has been left', async () => {
  const { email } = getPatterns((key: string) => key);
  await render(<TextInput label="E-mail" value=" a@b " trim pattern={email} />);
  expect(screen.queryByRole('alert')).toBeNull();
  await fireEvent(screen.getByLabelText('E-mail'), 'blur');
  expect(screen.getByRole('alert')).toHaveTextContent('validation:email_wrong_format');
  // Who comes back to the field on a phone hears it there.
  expect(screen.getByHintText('validation:email_wrong_format')).toHaveDisplayValue(' a@b ');
  await screen.rerender(<TextInput label="E-mail" value=" a@b.tw " trim pattern={email} />);
  expect(screen.queryByRole('alert')).toBeNull();
});

test.each([
  ['a number', { keyboardType: 'number-pad' }, '１２３', '123'],
  ['a code', { autoCapitalize: 'characters' }, 'Ａ１２', 'A12'],
  ['an e-mail address', { keyboardType: 'email-address' }, 'ａ＠ｂ．ｔｗ', 'a@b.tw'],
  ['a name', {}, '王１', '王１'],
] as const)('%s typed on a Chinese keyboard', async (_, hints, typed, told) => {
  const onChangeText = jest.fn();
  await render(<TextInput label="Field" {...hints} onChangeText={onChangeText} />);
  await fireEvent.changeText(screen.getByLabelText('Field'), typed);
  expect(onChangeText).toHaveBeenCalledWith(told);
});

test('clearing a search tells onClear only', async () => {
  const [onChangeText, onClear] = [jest.fn(), jest.fn()];
  await render(<SearchBar placeholder="Search" onChangeText={onChangeText} onClear={onClear} />);
  await fireEvent.changeText(screen.getByLabelText('Search'), 'ab');
  await fireEvent.press(screen.getByLabelText('common:clear'));
  expect(onChangeText.mock.calls).toEqual([['ab']]);
  expect(onClear).toHaveBeenCalledTimes(1);
  expect(screen.getByLabelText('Search')).toHaveDisplayValue('');
});
