import { Label, Separator, useTheme } from 'kestrova-native-ui';
import { StyleSheet, Text, View } from 'react-native';
import { useTranslate } from '@/services/i18n';
import type { TextKey } from '@/texts/texts';
import { HistoryStatusIcon } from '@/widgets/orders/HistoryStatusIcon';

type ReceiptHeadProps = {
  status: string | null;
  title: string;
  /** What went wrong. */
  warning?: string | false;
  badge?: string | false;
};

/** How the matter stands. */
export function ReceiptHead({ status, title, warning, badge }: ReceiptHeadProps) {
  const { palette } = useTheme();
  return (
    <View style={styles.head}>
      <HistoryStatusIcon status={status ?? ''} />
      <Text role="heading" style={[styles.title, { color: palette.highlightedTextColor }]}>
        {title}
      </Text>
      {!!warning && (
        <Text style={[styles.warning, { color: palette.primaryColor }]}>{warning}</Text>
      )}
      {!!badge && (
        <View style={styles.badge}>
          <Text style={[styles.badgeText, { color: palette.successColor }]}>{badge}</Text>
        </View>
      )}
    </View>
  );
}

const SIDES = {
  buy: { label: 'history:label.buy', isIncoming: true },
  sell: { label: 'history:label.sell', isIncoming: false },
  receive: { label: 'history:label.receive', isIncoming: true },
  send: { label: 'history:label.send', isIncoming: false },
  withdraw: { label: 'history:label.withdraw', isIncoming: false },
} satisfies Record<string, { label: TextKey; isIncoming: boolean }>;

type AmountLineProps = {
  /** Nothing is known of a kind that the server has added since. */
  side?: keyof typeof SIDES;
  /** In place of the side's own word. */
  label?: string | false;
  amount: string;
};

/** What moved, and which way. */
export function AmountLine({ side, label, amount }: AmountLineProps) {
  const t = useTranslate();
  const { palette } = useTheme();
  const { isIncoming, label: word } = SIDES[side ?? 'buy'];
  return (
    <>
      <Separator />
      <View style={styles.line}>
        {side && (
          <Label color={isIncoming ? palette.bullColor : palette.bearColor}>
            {label || t(word)}
          </Label>
        )}
        <Text style={[styles.amount, { color: palette.highlightedTextColor }]}>{amount}</Text>
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  head: { alignItems: 'center', gap: 8 },
  title: { fontSize: 22, fontWeight: '500', textAlign: 'center' },
  warning: { fontSize: 15, textAlign: 'center' },
  badge: {
    paddingVertical: 4,
    paddingHorizontal: 8,
    borderRadius: 4,
    backgroundColor: 'rgba(0, 185, 118, 0.08)',
  },
  badgeText: { fontSize: 13, fontWeight: '500' },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingVertical: 4 },
  amount: { flex: 1, fontSize: 19, fontWeight: '500', textAlign: 'right' },
});
