import { Text, useTheme } from 'kestrova-native-ui';
import { Pressable, StyleSheet, View } from 'react-native';
import { useTranslate } from '@/services/i18n';
import { PRESETS, type Side } from '../rules';

const useSideColor = () => {
  const { palette } = useTheme();
  return { BUY: palette.buyColor, SELL: palette.sellColor };
};

/** Makes a colour of six digits nearly see-through. */
const tint = (color: string) => `${color}14`;

const SIDES = [
  { side: 'BUY', text: 'price_alert:buy_price_hit' },
  { side: 'SELL', text: 'price_alert:sell_price_hit' },
] as const;

/** Which price the alert watches. */
export function TypeButtons({ type, onPress }: { type: Side; onPress: (side: Side) => void }) {
  const t = useTranslate();
  const colors = useSideColor();
  const { palette } = useTheme();
  return (
    <View role="radiogroup" style={styles.row}>
      {SIDES.map(({ side, text }) => {
        const isChosen = side === type;
        const color = isChosen ? colors[side] : palette.textColor;
        return (
          <Pressable
            key={side}
            role="radio"
            aria-checked={isChosen}
            onPress={() => onPress(side)}
            style={[
              styles.button,
              {
                borderColor: isChosen ? color : palette.borderColor,
                backgroundColor: isChosen ? tint(color) : undefined,
              },
            ]}
          >
            <Text centred style={{ color }}>
              {t(text)}
            </Text>
          </Pressable>
        );
      })}
    </View>
  );
}

type PercentageButtonsProps = {
  type: Side;
  disabled?: boolean;
  onPress: (percent: number) => void;
};

/** Prices at a usual distance from today's. */
export function PercentageButtons({ type, disabled, onPress }: PercentageButtonsProps) {
  const color = useSideColor()[type];
  return (
    <View style={[styles.row, disabled && styles.disabled]}>
      {PRESETS[type].map((percent) => (
        <Pressable
          key={percent}
          role="button"
          disabled={disabled}
          onPress={() => onPress(percent)}
          style={[styles.button, { borderColor: color }]}
        >
          <Text size="small" style={{ color }}>
            {`${percent > 0 ? '+' : ''}${percent}%`}
          </Text>
        </Pressable>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 8 },
  button: {
    flex: 1,
    minHeight: 40,
    alignItems: 'center',
    justifyContent: 'center',
    padding: 4,
    borderWidth: 1,
    borderRadius: 4,
  },
  disabled: { opacity: 0.3 },
});
