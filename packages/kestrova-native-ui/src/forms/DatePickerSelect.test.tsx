import { fireEvent, screen } from '@testing-library/react-native';
import { renderWithOverlays } from '../feedback/renderWithOverlays';
import { DatePickerSelect } from './DatePickerSelect';

async function choose(field: RegExp, choice: string) {
  await fireEvent.press(screen.getByLabelText(field));
  await fireEvent.press(await screen.findByRole('radio', { name: choice }));
}

test('a date is reported while it exists', async () => {
  const onChange = jest.fn();
  await renderWithOverlays(
    <DatePickerSelect
      showROCYear
      startYear={2005}
      endYear={2026}
      defaultYear={113}
      defaultMonth={1}
      defaultDay={31}
      monthPlaceholder="Month"
      dayPlaceholder="Day"
      onChange={onChange}
    />,
  );
  expect(onChange).toHaveBeenLastCalledWith({ year: 113, month: 1, day: 31 });
  await choose(/^Month/, '2');
  expect(onChange).toHaveBeenLastCalledWith({});
  await choose(/^Day/, '9');
  expect(onChange).toHaveBeenLastCalledWith({ year: 113, month: 2, day: 9 });
});
