import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { createNavigationContainerRef, createStaticNavigation } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useEffect, useState } from 'react';
import { Text } from 'kestrova-native-ui';
import { DeviceEventEmitter, Platform } from 'react-native';
import { Frozen } from './Frozen';

// Animations would outlive the test.
jest.useFakeTimers();

const drawn = jest.fn();

function Prices() {
  const [prices, setPrices] = useState(['100']);
  useEffect(() => {
    const add = (price: string) => setPrices((known) => [...known, price]);
    const subscription = DeviceEventEmitter.addListener('price', add);
    return () => subscription.remove();
  }, []);
  drawn();
  return <Text>{prices.join(', ')}</Text>;
}

const Tabs = createBottomTabNavigator({
  screenLayout: ({ children }) => <Frozen>{children}</Frozen>,
  screens: { Market: Prices, Wallet: () => null },
});

const App = createStaticNavigation(
  createStackNavigator({ screens: { Tabs, Receipt: () => null } }),
);

const choose = (tab: string) => fireEvent.press(screen.getByRole('button', { name: RegExp(tab) }));

test('a hidden tab keeps its state, and is not drawn until it is chosen again', async () => {
  await render(<App />);
  await choose('Wallet');
  drawn.mockClear();
  await act(async () => DeviceEventEmitter.emit('price', '101'));
  expect(drawn).not.toHaveBeenCalled();

  await choose('Market');
  expect(screen.getByText('100, 101')).toBeVisible();
});

test('a tab stays in sight while something opens above all tabs', async () => {
  const navigation = createNavigationContainerRef<{ Receipt: undefined }>();
  await render(<App ref={navigation} />);
  await act(async () => navigation.navigate('Receipt'));
  const prices = screen.getByText('100', { includeHiddenElements: true });
  expect(prices).not.toHaveStyle({ display: 'none' });
});

const beneath = () => screen.queryByText('100', { includeHiddenElements: true });

test.each([
  ['until somebody goes there', 'android'],
  ['until that has opened, as a finger may draw it aside', 'ios'],
] as const)('a tab beneath what an address opens waits %s', async (_, system) => {
  jest.replaceProperty(Platform, 'OS', system);
  const navigation = createNavigationContainerRef();
  const initialState = { routes: [{ name: 'Tabs' }, { name: 'Receipt' }] };
  await render(<App ref={navigation} initialState={initialState} />);
  expect(beneath()).toBeNull();
  await act(async () => jest.runAllTimers());
  expect(Boolean(beneath())).toBe(system === 'ios');
  await act(async () => {
    navigation.goBack();
    jest.runAllTimers();
  });
  expect(screen.getByText('100')).toBeVisible();
});
