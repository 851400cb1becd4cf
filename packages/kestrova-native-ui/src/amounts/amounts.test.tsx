import { fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Amount } from '../numbers/Amount';
import { AmountCalculator, SingleAmountCalculator } from '.';

const PAIR = { base: 'BTC', quote: 'TWD', basePrecision: 8, quotePrecision: 0, price: '300' };

const field = (unit: string) => screen.getByLabelText(new RegExp(`${unit}$`));

test('the side that was typed stands, whatever has the cursor', async () => {
  const onType = jest.fn();
  function Form() {
    const [typed, setTyped] = useState(new Amount('0', 'BTC', 8));
    return (
      <AmountCalculator
        pair={{ ...PAIR, isBuyOrSend: true }}
        pricePrecision={0}
        typed={typed}
        onType={(amount) => {
          onType(amount.toStringWithUnit());
          setTyped(amount);
        }}
        openCurrencySelector={() => {}}
        openQuoteCurrencySelector={() => {}}
        tips={[]}
      />
    );
  }
  await render(<Form />);
  await fireEvent.changeText(field('BTC'), '12.345');
  expect(field('TWD')).toHaveDisplayValue('3,704');
  await fireEvent(field('TWD'), 'focus');
  expect(field('TWD')).toHaveDisplayValue('3704');
  expect(onType).toHaveBeenCalledTimes(1);
  await fireEvent.changeText(field('TWD'), '37045');
  expect(onType).toHaveBeenLastCalledWith('37,045 TWD');
  expect(field('BTC')).toHaveDisplayValue('123.48333333');
});

test.each([
  ['0', true],
  ['0.', true],
  ['', true],
  ['0.5', false],
])('an amount of "%s" is kept from being sent: %s', async (amount, isDisabled) => {
  const onChange = jest.fn();
  await render(
    <SingleAmountCalculator
      title="Balance"
      balance="12.345678"
      currency="USD"
      precision={2}
      amount={amount}
      onChange={onChange}
      tips={[]}
      submitTitle="Send"
      onSubmit={() => {}}
    />,
  );
  screen.getByRole('button', { name: 'SEND', disabled: isDisabled });
  await fireEvent.press(screen.getByText('Max'));
  expect(onChange).toHaveBeenCalledWith('12.34');
});
