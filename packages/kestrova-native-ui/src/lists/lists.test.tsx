import { fireEvent, render, screen, within } from '@testing-library/react-native';
import { Text } from 'react-native';
import { MComboRow } from './MComboRow';
import { QoxList } from './QoxList';
import { QoxListItem } from './QoxListItem';

test('a row is pressed as a whole, unless it is disabled or plain', async () => {
  const onPress = jest.fn();
  const row = {
    text: 'Language',
    onPress,
    accessoryType: 'custom',
    accessoryView: <Text>sign</Text>,
  } as const;
  const { rerender } = await render(<QoxListItem {...row} />);
  await fireEvent.press(screen.getByRole('button', { name: /Language/ }));
  expect(onPress).toHaveBeenCalledTimes(1);

  await rerender(<QoxListItem {...row} disabled />);
  await fireEvent.press(screen.getByText('Language'));
  expect(onPress).toHaveBeenCalledTimes(1);

  await rerender(<QoxListItem {...row} allowsSelection={false} />);
  expect(screen.queryByRole('button')).toBeNull();
  expect(screen.queryByText('sign')).toBeNull();
});

test('a value of true or false is a switch with the name of its row', async () => {
  const onValueChange = jest.fn();
  await render(<QoxListItem text="Biometrics" value={false} onValueChange={onValueChange} />);
  await fireEvent(screen.getByRole('switch', { name: 'Biometrics' }), 'valueChange', true);
  expect(onValueChange).toHaveBeenCalledWith(true);
});

test('a choice says whether it is checked', async () => {
  await render(<MComboRow label="ATM" accessoryType="checkmark" checked onPress={jest.fn()} />);
  expect(screen.getByRole('radio', { name: /ATM/, checked: true })).toBeTruthy();
});

test('only its icon asks for help, the rest of a row chooses it', async () => {
  const [onPress, onLabelPress] = [jest.fn(), jest.fn()];
  const presses = { onPress, onLabelPress };
  await render(<MComboRow label="ATM" accessoryType="checkmark" {...presses} />);
  expect(within(screen.getByRole('radio')).queryByRole('button')).toBeNull();
  await fireEvent.press(screen.getByText('ATM'));
  expect([onPress, onLabelPress].map(({ mock }) => mock.calls.length)).toEqual([1, 0]);
  await fireEvent.press(screen.getByLabelText('ATM'));
  expect([onPress, onLabelPress].map(({ mock }) => mock.calls.length)).toEqual([1, 1]);
});

test.each([
  ['plain', ['A', 'one', 'two', 'view']],
  ['grouped', ['A', 'one', 'note', 'two', 'view']],
] as const)('a %s list shows %j', async (sectionType, shown) => {
  const sections = [
    { headerTitle: 'A', data: ['one'], footerTitle: 'note' },
    { data: ['two'], footerView: <Text>view</Text> },
  ];
  await render(
    <QoxList
      sections={sections}
      sectionType={sectionType}
      renderItem={({ item }) => <Text>{item}</Text>}
    />,
  );
  expect(screen.getAllByText(/./).map(({ props }) => props.children)).toEqual(shown);
});

test('a list without data shows nothing, an empty one its empty view', async () => {
  const list = { renderItem: () => null, ListEmptyComponent: <Text>empty</Text> };
  const { rerender } = await render(<QoxList {...list} />);
  expect(screen.toJSON()).toBeNull();
  await rerender(<QoxList {...list} data={[]} />);
  expect(screen.getByText('empty')).toBeTruthy();
});
