import { Separator, Text } from 'kestrova-native-ui';
import { StyleSheet, View } from 'react-native';
import { HistoryStatusIcon } from './HistoryStatusIcon';
import { SideLabel, type Side } from './SideLabel';

type ReceiptHeadProps = {
  status: string | null | undefined;
  title: string;
  /** What went wrong. */
  warning?: string | false;
  badge?: string | false;
};

/** How the matter stands. */
export const ReceiptHead = ({ status, title, warning, badge }: ReceiptHeadProps) => (
  <View style={styles.head}>
    <HistoryStatusIcon status={status} />
    <Text size="title" centred>
      {title}
    </Text>
    {!!warning && (
      <Text tone="accent" centred>
        {warning}
      </Text>
    )}
    {!!badge && (
      <View style={styles.badge}>
        <Text size="small" tone="success" bold>
          {badge}
        </Text>
      </View>
    )}
  </View>
);

type AmountLineProps = {
  /** Nothing is known of a kind that the server has added since. */
  side?: Side;
  /** In place of the side's own word. */
  label?: string | false;
  amount: string | null | undefined;
};

/** What moved, and which way. */
export const AmountLine = ({ side, label, amount }: AmountLineProps) => (
  <>
    <Separator />
    <View style={styles.line}>
      {side && <SideLabel side={side} word={label} />}
      <Text tone="strong" bold style={styles.amount}>
        {amount}
      </Text>
    </View>
  </>
);

const styles = StyleSheet.create({
  head: { alignItems: 'center', gap: 8 },
  badge: {
    paddingVertical: 4,
    paddingHorizontal: 8,
    borderRadius: 4,
    backgroundColor: 'rgba(0, 185, 118, 0.08)',
  },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingVertical: 4 },
  amount: { flex: 1, minWidth: 0, fontSize: 19, textAlign: 'right' },
});
