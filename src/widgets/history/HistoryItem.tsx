import { CryptoIcon, QoxListItem, Text, useTheme } from 'kestrova-native-ui';
import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Outcome } from './outcomes';
import { SideLabel, type Side } from './SideLabel';

export type HistoryItemProps = Pick<ComponentProps<typeof QoxListItem>, 'accessoryType'> & {
  side?: Side;
  /** In place of the side's own word. */
  label?: string | false;
  time: string;
  /** The currency whose mark stands before the title. */
  coin?: string;
  title: string;
  amount?: string;
  status: string;
  /** Unknown for a status that the server has added since. */
  outcome?: Outcome;
  /** Stands beside the status. */
  detail?: string | false;
  /** For what has come to nothing. */
  isDimmed?: boolean;
  /** Keeps the texts as they are where the system's letters are larger. */
  allowFontScaling?: boolean;
  onPress?: () => void;
  /** A button in the upper corner, which is pressed apart from the row. */
  action?: ReactNode;
};

/** One record of any kind in a list: when, what and how much, and how it stands. */
export function HistoryItem({
  side,
  label,
  time,
  coin,
  title,
  amount,
  status,
  outcome,
  detail,
  isDimmed = false,
  allowFontScaling = true,
  action,
  ...row
}: HistoryItemProps) {
  const { palette } = useTheme();
  const small = { size: 'small', allowFontScaling } as const;
  const large = { tone: 'strong', bold: true, allowFontScaling } as const;
  return (
    <View>
      <QoxListItem {...row} allowsSelection={!!row.onPress}>
        <View style={[styles.content, isDimmed && styles.dimmed]}>
          <View style={styles.line}>
            {side && <SideLabel side={side} word={label} />}
            <Text {...small}>{time}</Text>
          </View>
          <View style={styles.line}>
            {coin && <CryptoIcon name={coin.toLowerCase()} size="XS" />}
            <Text
              {...large}
              // An NFT may have any name. What a product pays stands at the end of its own, and is never cut off.
              numberOfLines={coin ? undefined : 1}
              style={[styles.large, styles.fill]}
            >
              {title}
            </Text>
            <Text {...large} style={[styles.large, styles.amount]}>
              {amount}
            </Text>
          </View>
          <View style={styles.line}>
            <View
              style={[styles.dot, outcome && { backgroundColor: palette[`${outcome}Color`] }]}
            />
            <Text {...small}>{status}</Text>
            <Text {...small} numberOfLines={1} style={[styles.fill, styles.atEnd]}>
              {detail}
            </Text>
          </View>
        </View>
      </QoxListItem>
      {action && <View style={styles.action}>{action}</View>}
    </View>
  );
}

const styles = StyleSheet.create({
  dimmed: { opacity: 0.4 },
  content: { gap: 6, paddingVertical: 12 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  large: { fontSize: 16 },
  fill: { flex: 1, minWidth: 0 },
  amount: { maxWidth: '70%', textAlign: 'right' },
  atEnd: { textAlign: 'right' },
  dot: { width: 8, height: 8, borderRadius: 4 },
  action: { position: 'absolute', top: 9, right: 16 },
});
