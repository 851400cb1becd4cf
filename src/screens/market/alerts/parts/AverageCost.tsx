import { readNumber, Text } from 'kestrova-native-ui';
import { FIAT_CURRENCY, type FiatCurrency } from '@/api/currency';
import { useStreamPrice } from '@/api/stream/StreamProvider';
import { useTranslate } from '@/services/i18n';
import { useAverageCost } from '../operations';
import { averageCost } from '../rules';

/** What the member has paid for the coin so far, to compare a target with. */
export function AverageCost({ currency, fiat }: { currency: string; fiat: FiatCurrency }) {
  const t = useTranslate();
  const { data } = useAverageCost('', { currency });
  const { avgPrice } = useStreamPrice('USD');
  const cost = averageCost(data, readNumber(avgPrice), currency, fiat);
  if (!cost) return null;
  return (
    <Text size="small">{`${t('roi:avg_cost')} ≈ ${FIAT_CURRENCY[fiat].dollarSymbol} ${cost}`}</Text>
  );
}
