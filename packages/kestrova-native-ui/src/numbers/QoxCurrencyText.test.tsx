import { render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { QoxCurrencyText } from './QoxCurrencyText';

test.each([
  ['1234567.891', { precision: 2 }, '1,234,567.89'],
  [0.00000001234, {}, '0.00000001'],
  ['1234.5', { precision: 0, roundingDown: true }, '1,234'],
  ['12', { precision: 2, withSymbol: true }, '$12'],
  ['******', { precision: 2 }, '******'],
  [' - -', {}, ' - -'],
  ['', {}, ''],
])('%j with %j shows %j', async (value, format, shown) => {
  await render(
    <QoxCurrencyText testID="number" {...format}>
      {value}
    </QoxCurrencyText>,
  );
  expect(screen.getByTestId('number').props.children).toBe(shown);
});

test.each([
  ['500', 'Roboto-Medium'],
  ['bold', 'Roboto-Medium'],
  ['normal', 'Roboto'],
  [undefined, 'Roboto'],
] as const)('weight %s is set in %s', async (fontWeight, fontFamily) => {
  await render(
    <QoxCurrencyText style={[{ fontFamily: 'Other' }, { fontWeight }]}>1</QoxCurrencyText>,
  );
  const style = StyleSheet.flatten(screen.getByText('1').props.style);
  expect(style).toMatchObject({ fontFamily });
  expect(style.fontWeight).toBeUndefined();
});
