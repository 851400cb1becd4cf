import { Text, useTheme, UNKNOWN } from 'kestrova-native-ui';
import { View, type StyleProp, type TextStyle } from 'react-native';
import { useErrorMessage } from '@/widgets/page/useErrorMessage';
import { useTicker } from '../../operations';
import type { Plan } from '../operations';
import { changeText, moneyText, valueChange } from '../rules';

type ValueChangeProps = {
  plan: Plan;
  /** Whether the change is told in money, too. */
  hasGain?: boolean;
  style?: StyleProp<TextStyle>;
};

/** How the worth of what a plan has bought has changed, by live prices. */
export function ValueChange({ plan, hasGain, style }: ValueChangeProps) {
  const { palette } = useTheme();
  const { ticker, error } = useTicker(plan.baseCurrency, plan.quoteCurrency);
  useErrorMessage(error);
  const change = valueChange(plan, ticker);
  const { text, sign } = change ? changeText(change.percent) : { text: UNKNOWN, sign: 0 };
  const color = { [-1]: palette.bearColor, 1: palette.bullColor }[sign];
  return (
    <View>
      <Text tone="strong" style={[style, color && { color }]}>
        {text}
      </Text>
      {hasGain && change && (
        <Text size="small" style={style}>
          {moneyText(change.gain, plan.quoteCurrency)}
        </Text>
      )}
    </View>
  );
}
