import {
  Amount,
  AmountCalculator,
  AmountInput,
  Bib,
  bothSides,
  CryptoSelector,
  SingleAmountCalculator,
} from 'kestrova-native-ui';
import { View } from 'react-native';
import { Held } from '../parts/Held';
import { nothing, type Section } from '../parts/section';

const PAIR = {
  base: 'BTC',
  quote: 'TWD',
  basePrecision: 8,
  quotePrecision: 0,
  price: '3123456',
  isBuyOrSend: true,
};

const START = new Amount('10000', 'TWD', 0);

export const amounts: Section = {
  'AmountCalculator, Bib': (t) => (
    <Held start={START}>
      {(typed, setTyped) => (
        <View>
          <Bib />
          <AmountCalculator
            pair={PAIR}
            pricePrecision={0}
            typed={typed}
            onType={setTyped}
            openCurrencySelector={nothing}
            openQuoteCurrencySelector={nothing}
            tips={[t('trade:market_price_footnote')]}
            onMax={nothing}
          />
        </View>
      )}
    </Held>
  ),
  AmountInput: () => (
    <Held start={START}>
      {(typed, setTyped) => {
        const { roundedBase, roundedQuote } = bothSides(typed, PAIR);
        return (
          <AmountInput
            base={typed.currency === PAIR.base ? typed : roundedBase}
            quote={typed.currency === PAIR.quote ? typed : roundedQuote}
            typedUnit={typed.currency}
            onType={setTyped}
          />
        );
      }}
    </Held>
  ),
  SingleAmountCalculator: (t) => (
    <Held start="1250">
      {(amount, setAmount) => (
        <SingleAmountCalculator
          title={t('asset:spot_balance')}
          balance="98765.4"
          amount={amount}
          onChange={setAmount}
          currency="USD"
          precision={2}
          estimate="40,125"
          tips={[{ text: t('trade:market_price_footnote'), showBullet: true }]}
          submitTitle={t('next')}
          onSubmit={nothing}
        />
      )}
    </Held>
  ),
  CryptoSelector: () => <CryptoSelector currency="ETH" openSelector={nothing} />,
};
