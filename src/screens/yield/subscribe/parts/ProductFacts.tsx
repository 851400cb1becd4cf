import { Text, UNKNOWN } from 'kestrova-native-ui';
import { View } from 'react-native';
import { gainText, hasFixedGain, leastRate, rateText } from '@/api/money/lending';
import { useTranslate } from '@/services/i18n';
import { timeText } from '../../rules';
import type { Product } from '../operations';

/** The terms of a product, and what an amount would gain by the least of its rates. */
export function ProductFacts({ product, amount }: { product: Product; amount: string }) {
  const t = useTranslate();
  const { currency, minFundingUnit, days } = product;
  const isFixed = hasFixedGain(product);
  return (
    <View>
      <Text>• {t('yield:lot_size', { amount: `${minFundingUnit ?? UNKNOWN} ${currency}` })}</Text>
      <Text>
        •{' '}
        {t(isFixed ? 'yield:annualized_return' : 'yield:estimate_annualized_return', {
          amount: rateText(product),
        })}
      </Text>
      <Text>• {t('yield:start_time', { time: timeText(product.runningAt) })}</Text>
      <Text>• {t('yield:maturity_time', { time: timeText(product.endedAt) })}</Text>
      {isFixed && (
        <Text>
          • {t('yield:gain_amount')}
          <Text tone="success" bold>
            {gainText(amount, leastRate(product), days)} {currency}
          </Text>
        </Text>
      )}
    </View>
  );
}
