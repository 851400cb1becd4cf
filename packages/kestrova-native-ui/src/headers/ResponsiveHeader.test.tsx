import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Dimensions } from 'react-native';
import { setupKit } from '../setup';
import { HeaderButtons } from './HeaderButtons';
import { ResponsiveHeader } from './ResponsiveHeader';

const mockSetOptions = jest.fn();
jest.mock('@react-navigation/native', () => ({
  useNavigation: () => ({ setOptions: mockSetOptions }),
}));

const goBack = jest.fn();
const translate = (key: string) => key;
setupKit({ useTranslate: () => translate, translate, goBack, openUrl: () => {} });

const open = (width: number) =>
  act(async () => Dimensions.set({ window: { width, height: 800, scale: 1, fontScale: 1 } }));

const save = () => (
  <HeaderButtons>
    <HeaderButtons.Item title="Save" onPress={() => {}} />
  </HeaderButtons>
);

test('on a phone the navigator gets the header, and keeps its own way back', async () => {
  await open(390);
  await render(<ResponsiveHeader title="Orders" headerRight={save} />);
  expect(screen.toJSON()).toBeNull();
  expect(mockSetOptions).toHaveBeenLastCalledWith({
    headerShown: true,
    title: 'Orders',
    headerRight: save,
  });
});

test('on a wide page the header is a row with a way back', async () => {
  await open(1280);
  const { rerender } = await render(<ResponsiveHeader title="Orders" headerRight={save} />);
  expect(screen.getByRole('heading', { name: 'Orders' })).toBeTruthy();
  expect(screen.getByRole('button', { name: 'Save' })).toBeTruthy();
  await fireEvent.press(screen.getByRole('button', { name: 'common:back' }));
  expect(goBack).toHaveBeenCalledTimes(1);

  await rerender(<ResponsiveHeader title="Orders" headerLeft={null} />);
  expect(screen.queryByRole('button')).toBeNull();
});
