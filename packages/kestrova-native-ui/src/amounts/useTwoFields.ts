import { useRef } from 'react';
import type { HostInstance } from 'react-native';
import { Amount } from '../numbers/Amount';

export type TwoFields = {
  /** Both amounts as they are to be shown: the typed one as typed, the other one rounded. */
  base: Amount;
  quote: Amount;
  /** The unit that was typed last. The other amount follows from it, and is dimmed. */
  typedUnit: string;
  onType: (amount: Amount) => void;
};

/** The properties of the two fields of an entry, and what moves the cursor from one to the other. */
export function useTwoFields({ base, quote, onType }: TwoFields) {
  const baseRef = useRef<HostInstance>(null);
  const quoteRef = useRef<HostInstance>(null);
  const isInQuote = useRef(false);
  const toField = ({ value, currency, precision }: Amount) => ({
    'aria-label': currency,
    amount: value,
    precision,
    onChange: (text: string) => onType(new Amount(text, currency, precision)),
  });
  return {
    baseField: {
      ...toField(base),
      ref: baseRef,
      autoFocus: true,
      onFocus: () => {
        isInQuote.current = false;
      },
    },
    quoteField: {
      ...toField(quote),
      ref: quoteRef,
      onFocus: () => {
        isInQuote.current = true;
      },
    },
    switchFields: () => (isInQuote.current ? baseRef : quoteRef).current?.focus(),
  };
}
