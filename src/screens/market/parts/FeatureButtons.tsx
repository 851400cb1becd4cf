import {
  IconCalendar,
  IconCollectPayment,
  IconZuvioScan,
  Text,
  useTheme,
} from 'kestrova-native-ui';
import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { useTranslate } from '@/services/i18n';
import { useFeatureActions } from './featureActions';

/** Shortcuts to recurring orders and to scan-to-pay. */
export function FeatureButtons() {
  const t = useTranslate();
  const { isAgent, openRecurringOrders, scanToPay, collectPayment } = useFeatureActions();
  return (
    <View style={styles.row}>
      <FeatureButton
        icon={<IconCalendar />}
        iconTitle={t('recurring_requests:banner_title')}
        isTall={isAgent}
        onPress={openRecurringOrders}
      />
      <FeatureButton
        icon={<IconZuvioScan />}
        iconTitle={t('zuvio:banner_title')}
        isTall={isAgent}
        onPress={scanToPay}
      />
      {isAgent && (
        <FeatureButton
          icon={<IconCollectPayment />}
          iconTitle={t('zuvio:collect_payment.title')}
          isTall
          onPress={collectPayment}
        />
      )}
    </View>
  );
}

type FeatureButtonProps = {
  icon: ReactNode;
  iconTitle: string;
  /** With the icon above its title: three of them share the row. */
  isTall: boolean;
  onPress: () => void;
};

function FeatureButton({ icon, iconTitle, isTall, onPress }: FeatureButtonProps) {
  const { palette } = useTheme();
  return (
    <Pressable
      role="button"
      onPress={onPress}
      style={[styles.tile, { backgroundColor: palette.secondaryBgColor }, isTall && styles.tall]}
    >
      <View style={styles.icon}>{icon}</View>
      <Text
        size="small"
        tone="strong"
        bold
        allowFontScaling={false}
        numberOfLines={2}
        style={[styles.title, isTall && styles.centred]}
      >
        {iconTitle}
      </Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 15, padding: 16 },
  tile: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 56,
    padding: 10,
    borderRadius: 8,
    boxShadow: '0 1px 4px rgba(0, 0, 0, 0.06)',
  },
  tall: { flexDirection: 'column', justifyContent: 'center', height: 106 },
  icon: { width: 36, height: 36, alignItems: 'center', justifyContent: 'center' },
  title: { flexShrink: 1, marginLeft: 8, lineHeight: 17 },
  centred: { marginLeft: 0, marginTop: 8, textAlign: 'center' },
});
