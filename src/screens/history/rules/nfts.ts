import { Amount, BigNumber } from 'kestrova-native-ui';
import type { TextKey } from '@/texts/texts';
import type { Side } from '@/widgets/history/SideLabel';

type Kind = { side: Side; title: TextKey; isIncoming: boolean };

const KINDS: Record<string, Kind> = {
  BUY: { side: 'buy', title: 'history:bought', isIncoming: true },
  SELL: { side: 'sell', title: 'history:sold', isIncoming: false },
  deposit: { side: 'receive', title: 'history:received', isIncoming: true },
  withdraw: { side: 'withdraw', title: 'history:sent', isIncoming: false },
};

export const nftKindOf = (type: string | null | undefined): Kind | undefined => KINDS[type ?? ''];

/** As many decimals as anybody could charge. */
const EXACT = 20;

type Order = Record<'price' | 'amount' | 'serviceFee' | 'currency', string | null | undefined>;

/** What an order comes to, with the fee. */
export const nftTotal = ({ price, amount, serviceFee, currency }: Order) =>
  new Amount(
    new BigNumber(price ?? NaN)
      .times(amount ?? NaN)
      .plus(serviceFee ?? NaN)
      .toFixed(),
    currency ?? '',
    EXACT,
  );

/** The price of one piece. */
export const nftPrice = ({ price, currency }: Order) =>
  new Amount(price ?? 'NaN', currency ?? '', EXACT);
