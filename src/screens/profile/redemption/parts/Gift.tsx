import { Text } from 'kestrova-native-ui';
import { useTranslate } from '@/services/i18n';
import type { RedemptionInfo } from '../operations';

type GiftProps = { gift: RedemptionInfo; problem: string };

/** What a code brings: an amount of a coin, or as much of it as is worth a sum of TWD. */
export function Gift({
  gift: { name, valueType, currency, amount, amountTwd },
  problem,
}: GiftProps) {
  const t = useTranslate();
  const values = { currency: currency ?? '', fiatValue: amountTwd ?? '' };
  return (
    <>
      <Text size="heading" centred>
        {t('redemption:press_redeem_now')}
      </Text>
      <Text size="figure" tone="accent" centred>
        {valueType === 'fix_coin_value_type' ? (
          <>
            {amount} {currency}
          </>
        ) : (
          t('redemption:currency_worth_nt_dollar', values)
        )}
      </Text>
      <Text centred>
        {t('redemption:event_name')} {name}
      </Text>
      {!!problem && (
        <Text role="alert" tone="error" centred>
          {problem}
        </Text>
      )}
    </>
  );
}
