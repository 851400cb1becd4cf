import { fireEvent, render, screen } from '@testing-library/react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Overlays } from '../feedback/Overlays';
import { DatePickerSelect } from './DatePickerSelect';

async function choose(field: RegExp, choice: string) {
  await fireEvent.press(screen.getByLabelText(field));
  await fireEvent.press(await screen.findByRole('radio', { name: choice }));
}

test('a date is reported while it exists', async () => {
  const onChange = jest.fn();
  await render(
    <SafeAreaProvider>
      <DatePickerSelect
        showROCYear
        startYear={2005}
        endYear={2026}
        defaultYear={113}
        defaultMonth={1}
        monthPlaceholder="Month"
        dayPlaceholder="Day"
        onChange={onChange}
      />
      <Overlays />
    </SafeAreaProvider>,
  );
  expect(onChange).toHaveBeenLastCalledWith({});
  await choose(/^Day/, '31');
  expect(onChange).toHaveBeenLastCalledWith({ year: 113, month: 1, day: 31 });
  await choose(/^Month/, '2');
  expect(onChange).toHaveBeenLastCalledWith({});
  await choose(/^Day/, '29');
  expect(onChange).toHaveBeenLastCalledWith({ year: 113, month: 2, day: 29 });
});
