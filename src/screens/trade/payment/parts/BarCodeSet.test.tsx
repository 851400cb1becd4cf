import { act, render, screen } from '@testing-library/react-native';
import { changeLanguage } from '@/services/i18n';
import { BarCodeSet } from './BarCodeSet';

const NOW = Date.UTC(2026, 0, 1);
const EXPIRED = 'Barcode expired, please place order again.';

beforeAll(() => changeLanguage('en'));
beforeEach(() => jest.useFakeTimers({ now: NOW }));
afterEach(() => jest.useRealTimers());

const open = (paymentType: string, expireAt: string | null) =>
  render(
    <BarCodeSet code1="1" code2="2" code3="3" paymentType={paymentType} expireAt={expireAt} />,
  );

test('codes of 7-ELEVEN hold for the rest of their last minute', async () => {
  await open('SEVEN_ELEVEN', String(NOW - 30_000));
  await act(async () => jest.advanceTimersByTime(29_000));
  expect(screen.queryByText(EXPIRED)).toBeNull();
  await act(async () => jest.advanceTimersByTime(1000));
  expect(screen.getByText(EXPIRED)).toBeTruthy();
});

test.each([
  ['HILIFE', String(NOW - 3_600_000)],
  ['SEVEN_ELEVEN', null],
])('codes of %s that expire at %s stay', async (paymentType, expireAt) => {
  await open(paymentType, expireAt);
  expect(screen.queryByText(EXPIRED)).toBeNull();
});
