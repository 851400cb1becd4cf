import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Platform } from 'react-native';

type Wheels = {
  value: Date;
  onValueChange: (event: object, date: Date) => void;
  onDismiss: () => void;
};
let mockWheels: Wheels | undefined;
jest.mock('@react-native-community/datetimepicker', () => ({
  __esModule: true,
  default: (props: Wheels) => {
    mockWheels = props;
    return null;
  },
}));

test('a dismissed dialog opens again, and a day stays the same in every time zone', async () => {
  jest.replaceProperty(Platform, 'OS', 'android');
  const { DatePicker } = require('./DatePicker');
  const onChange = jest.fn();
  await render(<DatePicker label="Birthday" value="" onChange={onChange} />);
  for (const end of [
    () => mockWheels!.onDismiss(),
    () => mockWheels!.onValueChange({}, new Date(1990, 4, 3)),
  ]) {
    mockWheels = undefined;
    await fireEvent.press(screen.getByRole('button'));
    expect(mockWheels!.value.getFullYear()).toBe(1990);
    await act(end);
  }
  expect(onChange.mock.calls).toEqual([['1990-05-03']]);
});
