import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { hasNewOTAUpdates } from '@/device/updates/overTheAir';
import { hasNewStoreUpdate } from '@/device/updates/store';
import { changeLanguage } from '@/services/i18n';
import { useWhileInView } from '../useWhileInView';
import { Updates } from './Updates';

jest.mock('@/device/updates/overTheAir', () => ({ hasNewOTAUpdates: jest.fn() }));
jest.mock('@/device/updates/store', () => ({ hasNewStoreUpdate: jest.fn() }));
jest.mock('../useWhileInView', () => ({ useWhileInView: jest.fn() }));

beforeAll(() => changeLanguage('en'));

/** Lets the few seconds pass after which the page looks again. */
const look = () => act(async () => jest.mocked(useWhileInView).mock.lastCall?.[0]());

test.each([
  ['the store', true, false],
  ['the air', false, true],
])('an update from %s stays on offer, and comes with a press', async (_, inStore, overTheAir) => {
  jest.mocked(hasNewStoreUpdate).mockResolvedValue(false);
  jest.mocked(hasNewOTAUpdates).mockResolvedValue(false);
  await render(<Updates />);
  const update = () => screen.getByRole('button', { name: 'UPDATE NOW' });
  await look();
  expect(screen.getByText('Your Kestrova is up-to-date!')).toBeTruthy();
  expect(update()).toBeDisabled();

  jest.mocked(hasNewStoreUpdate).mockResolvedValueOnce(inStore);
  jest.mocked(hasNewOTAUpdates).mockResolvedValueOnce(overTheAir);
  await look();
  await look();
  expect(screen.getByText(/A new version is available/)).toBeTruthy();
  await fireEvent.press(update());
  expect(hasNewStoreUpdate).toHaveBeenLastCalledWith(expect.any(String), true);
});
