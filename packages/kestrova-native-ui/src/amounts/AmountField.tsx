import { useState, type Ref } from 'react';
import type { HostInstance } from 'react-native';
import { TextInput, type TextInputProps } from '../controls/TextInput';
import { amountEntry } from '../numbers/amountEntry';
import { formatDecimal, getFractionDigits } from '../numbers/decimalText';
import { useTranslate } from '../setup';
import { keepSelection } from './keepSelection';

type AmountFieldProps = Omit<TextInputProps, 'value' | 'onChange' | 'onChangeText'> & {
  ref?: Ref<HostInstance>;
  /** Plain decimal text, which may still end with a point. */
  amount: string;
  onChange: (amount: string) => void;
  precision: number;
  /** The most digits, those before and after the point together. */
  maxDigits?: number;
};

const grouped = (amount: string) => amount && formatDecimal(amount, getFractionDigits(amount));

/** A field to type an amount in. It groups the digits while nobody types, and stays empty over a 0. */
export function AmountField({
  amount,
  onChange,
  precision,
  maxDigits = 12,
  ...props
}: AmountFieldProps) {
  const translate = useTranslate();
  const [isFocused, setIsFocused] = useState(false);
  const typed = amount === '0' ? '' : amount;
  const { editText } = amountEntry({
    amount: typed,
    onChange,
    precision,
    maxDigits,
    wrongInputMessage: translate('trade:wrong_input'),
  });
  return (
    <TextInput
      keyboardType="decimal-pad"
      autoComplete="off"
      placeholder="0"
      {...props}
      value={isFocused ? typed : grouped(typed)}
      onChangeText={editText}
      onFocus={(event) => {
        setIsFocused(true);
        keepSelection(event);
        props.onFocus?.(event);
      }}
      onBlur={(event) => {
        setIsFocused(false);
        props.onBlur?.(event);
      }}
    />
  );
}
