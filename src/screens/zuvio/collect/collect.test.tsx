import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Overlays } from 'kestrova-native-ui';
import type { ReactNode } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { changeLanguage } from '@/services/i18n';
import { NavigationService } from '@/services/navigation';
import { usePendingPayment } from '../usePendingPayment';
import { CollectPaymentScreen } from './CollectPaymentScreen';
import { requestPayment } from './operations';
import { PaymentQRCodeScreen } from './PaymentQRCodeScreen';

jest.mock('@/services/navigation', () => ({
  NavigationService: { navigate: jest.fn(), back: jest.fn() },
}));
jest.mock('@/widgets/page/Screen', () => ({
  Screen: ({ children, foot }: { children: ReactNode; foot?: ReactNode }) => (
    <>
      {children}
      {foot}
    </>
  ),
}));
jest.mock('@/widgets/page/useErrorMessage', () => ({ useErrorMessage: jest.fn() }));
const mockTicker: { sellPrice?: string } = { sellPrice: '31.5' };
jest.mock('@/api/money/useMarketTicker', () => ({
  useMarketTicker: () => ({ ticker: mockTicker }),
}));
jest.mock('./operations', () => ({ requestPayment: jest.fn() }));
jest.mock('../usePendingPayment', () => ({ usePendingPayment: jest.fn() }));

// Animations would outlive the test.
jest.useFakeTimers();

beforeAll(() => changeLanguage('en'));
beforeEach(() => jest.clearAllMocks());

const press = (name: string | RegExp) => fireEvent.press(screen.getByRole('button', { name }));

test('an agent collects what a sum of TWD is worth', async () => {
  jest.mocked(requestPayment).mockResolvedValue('new');
  const edges = { top: 0, right: 0, bottom: 0, left: 0 };
  const initialMetrics = { frame: { x: 0, y: 0, width: 390, height: 844 }, insets: edges };
  await render(
    <SafeAreaProvider initialMetrics={initialMetrics}>
      <Overlays>
        <CollectPaymentScreen />
      </Overlays>
    </SafeAreaProvider>,
  );
  await press('GENERATE PAYMENT CODE');
  expect(requestPayment).not.toHaveBeenCalled();

  await press('Currency Calculator >');
  // One answer without a price takes nothing away from whoever is typing.
  delete mockTicker.sellPrice;
  await fireEvent.changeText(screen.getByLabelText('TWD'), '1000');
  await press('APPLY PAY AMOUNT');
  await fireEvent.changeText(screen.getByLabelText('Order Description'), 'Tea');
  await press('GENERATE PAYMENT CODE');
  const asked = { amount: '31.74603175', currency: 'USDT', description: 'Tea' };
  expect(requestPayment).toHaveBeenCalledWith(asked);
  expect(NavigationService.navigate).toHaveBeenCalledWith('PaymentCode', {
    ...asked,
    id: 'new',
    currency: 'usdt',
  });

  await fireEvent.changeText(screen.getByLabelText('Pay Amount'), '5.');
  await press('GENERATE PAYMENT CODE');
  expect(requestPayment).toHaveBeenLastCalledWith({ ...asked, amount: '5' });
});

const route = {
  key: 'PaymentCode',
  name: 'PaymentCode',
  params: { id: '1', amount: '1250.5', currency: 'usdt', description: '' },
} as const;

const follow = (state: string, error?: unknown) =>
  jest.mocked(usePendingPayment).mockReturnValue({
    data: { state, createdAt: Date.now() },
    hasEnded: state !== 'PENDING',
    error,
  } as never);

test('a code waits for its payment, and leads to the receipt', async () => {
  follow('PENDING');
  const { rerender } = await render(<PaymentQRCodeScreen route={route} />);
  expect(screen.getByText('1,250.5 USDT')).toBeTruthy();
  expect(screen.queryByRole('button', { name: 'Refresh' })).toBeNull();
  expect(NavigationService.navigate).not.toHaveBeenCalled();

  follow('CUSTOMER_PAID');
  await rerender(<PaymentQRCodeScreen route={route} />);
  expect(NavigationService.navigate).toHaveBeenCalledWith(
    'HistoryZuvioAgentPaymentTransactionDetailModal',
    { transactionId: '1' },
  );
});

test('an expired code is renewed by a press, again when that failed', async () => {
  follow('OVERDUE');
  await render(<PaymentQRCodeScreen route={route} />);
  jest.mocked(requestPayment).mockResolvedValueOnce(undefined).mockResolvedValueOnce('2');
  await press('Refresh');
  await act(async () => {});
  expect(usePendingPayment).toHaveBeenLastCalledWith('1');
  await press('Refresh');
  await act(async () => {});
  expect(usePendingPayment).toHaveBeenLastCalledWith('2');
  expect(NavigationService.navigate).not.toHaveBeenCalled();
});
