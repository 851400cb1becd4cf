import { BigNumber, Card, formatDecimal, Text, useTheme } from 'kestrova-native-ui';
import { StyleSheet, View } from 'react-native';
import { useTranslate } from '@/services/i18n';
import { Loaded } from '@/widgets/page/Loaded';
import { useOnReturn } from '@/widgets/page/useOnReturn';
import { aprText, STAKE_POWER } from '@/widgets/staking/memberMetrics';
import { usePlatformApr } from '../operations';

/** What staking does for the QOX that the member still has at hand. */
export function StakeDescCard({ balance }: { balance: string }) {
  const t = useTranslate();
  const { palette } = useTheme();
  const metrics = usePlatformApr('');
  useOnReturn(() => void metrics.refetch());
  return (
    <Card backgroundColor={palette.secondaryBgColor}>
      <View style={styles.card}>
        <Loaded query={metrics}>
          {({ apr }) => <Text>• {t('stake:APR_changes_daily', { amount: aprText(apr) })}</Text>}
        </Loaded>
        <Text>
          • {t('stake:stake_now_first').trim()}{' '}
          <Text tone="success" bold>
            {formatDecimal(balance, 0, BigNumber.ROUND_DOWN)}
          </Text>{' '}
          {t('stake:stake_now_second').trim()}{' '}
          <Text tone="success" bold>
            {STAKE_POWER}X
          </Text>{' '}
          {t('stake:stake_now_third').trim()}
        </Text>
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({ card: { gap: 8, padding: 16 } });
