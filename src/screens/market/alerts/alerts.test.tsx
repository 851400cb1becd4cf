import { ApolloProvider } from '@apollo/client/react';
import { useNavigation } from '@react-navigation/native';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { hideSnackBar } from 'kestrova-native-ui';
import type { ReactElement } from 'react';
import { graphQLClient } from '@/api/client/client';
import { serve } from '@/api/client/testServer';
import { useNotification } from '@/device/push';
import { changeLanguage } from '@/services/i18n';
import { NavigationService } from '@/services/navigation';
import { AllPriceAlertScreen } from './AllPriceAlertScreen';
import { PriceAlertScreen } from './PriceAlertScreen';

jest.mock('react-native-safe-area-context', () => ({
  ...jest.requireActual('react-native-safe-area-context'),
  useSafeAreaInsets: () => ({ bottom: 0 }),
}));
jest.mock('@react-navigation/native', () => {
  const navigation = { goBack: jest.fn(), isFocused: () => true, setOptions: jest.fn() };
  return {
    ...jest.requireActual('@react-navigation/native'),
    useIsFocused: () => true,
    useNavigation: () => navigation,
  };
});
jest.mock('@/device/push', () => ({ useNotification: jest.fn(() => 'device') }));
jest.mock('@/api/stream/StreamProvider', () => ({ useStreamPrice: () => ({}) }));

const { goBack } = useNavigation();
const navigate = jest.spyOn(NavigationService, 'navigate').mockReturnValue(undefined);
const mutate = jest.spyOn(graphQLClient, 'mutate');

const ticker = {
  data: { ticker: { __typename: 'Ticker', price: '31', buyPrice: '32.1239', sellPrice: '30' } },
};

const alert = (id: string, type: string, price: string) => ({
  __typename: 'TargetPriceAlert',
  id,
  type,
  price,
  baseCurrency: 'USDT',
  quoteCurrency: 'TWD',
  createdAt: 1,
});

const open = (element: ReactElement) =>
  render(<ApolloProvider client={graphQLClient}>{element}</ApolloProvider>);

async function openForm(params: object) {
  await open(<PriceAlertScreen route={{ key: '', name: 'PriceAlert', params }} />);
  await screen.findByText(/^Current \w+ Price NT\$\s\d/);
}

const entry = () => screen.getByLabelText('Target Price');
const sent = () => mutate.mock.calls.at(-1)?.[0].variables?.targetPriceAlertInput;

beforeAll(() => changeLanguage('en'));
// The message of a refusal would outlive the test.
afterAll(hideSnackBar);
beforeEach(() => jest.clearAllMocks());

test('a new alert starts at the price of its side, and is set at what was chosen', async () => {
  serve(({ name }) =>
    name === 'Ticker' ? ticker : { data: { createTargetPriceAlert: alert('1', 'SELL', '33') } },
  );
  await openForm({ currency: 'USDT' });
  expect(entry().props.value).toBe('32.124');
  await fireEvent.press(screen.getByText('Sell price hits'));
  expect(entry().props.value).toBe('30');
  await fireEvent.press(screen.getByText('+10%'));
  await fireEvent.press(screen.getByText('SAVE'));
  expect(sent()).toEqual({
    pushToken: 'device',
    baseCurrency: 'USDT',
    quoteCurrency: 'TWD',
    type: 'SELL',
    price: '33',
  });
  await screen.findByText('SAVE');
  expect(goBack).toHaveBeenCalled();
});

test('an alert of the list keeps its price until somebody changes it, and stays when refused', async () => {
  jest.spyOn(console, 'warn').mockReturnValueOnce(undefined);
  serve(({ name }) => (name === 'Ticker' ? ticker : { data: { updateTargetPriceAlert: null } }));
  await openForm({ id: '7', currency: 'USDT', price: '29.5', type: 'SELL', fiatCurrency: 'TWD' });
  expect(entry().props.value).toBe('29.5');
  await fireEvent.changeText(entry(), '29.25');
  await fireEvent.press(screen.getByText('SAVE'));
  expect(sent()).toEqual({ pushToken: 'device', id: '7', type: 'SELL', price: '29.25' });
  expect(entry().props.value).toBe('29.25');
  expect(goBack).not.toHaveBeenCalled();
});

test('without a push token nothing can be set', async () => {
  jest.mocked(useNotification).mockReturnValue('');
  serve(() => ticker);
  await openForm({ currency: 'USDT' });
  await fireEvent.press(screen.getByText('SAVE'));
  expect(mutate).not.toHaveBeenCalled();
  jest.mocked(useNotification).mockReturnValue('device');
});

test('the list has buy alerts before sell alerts, and one note at its end', async () => {
  const allTargetPriceAlert = [alert('1', 'SELL', '1234.5'), alert('2', 'BUY', '20')];
  serve(() => ({ data: { allTargetPriceAlert } }));
  await open(<AllPriceAlertScreen />);
  await screen.findByText('Buy Alerts');
  const texts = screen.getAllByText(/Alerts$|NT\$|^ⓘ/).map(({ props }) => props.children);
  expect(texts).toEqual([
    'Buy Alerts',
    expect.stringMatching(/^NT\$\s20$/),
    'Sell Alerts',
    expect.stringMatching(/^NT\$\s1,234\.5$/),
    expect.stringContaining('up to 20 alerts'),
  ]);
  await fireEvent.press(screen.getByText(/1,234\.5/));
  expect(navigate).toHaveBeenCalledWith('PriceAlertModal', {
    screen: 'PriceAlert',
    params: { id: '1', currency: 'USDT', price: '1234.5', type: 'SELL', fiatCurrency: 'TWD' },
  });
});
