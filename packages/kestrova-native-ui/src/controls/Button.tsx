import type { Size } from '../theme/sizes';
import { useTheme, useVariant } from '../theme/theme';
import { QoxButton } from './QoxButton';

type ButtonProps = {
  title: string;
  onPress?: () => void;
  disabled?: boolean;
  allCapitals?: boolean;
  size?: Size;
  variant?: string;
};

/** `QoxButton` in the sizes and variants of the theme. */
export function Button({ size = 'M', variant, ...given }: ButtonProps) {
  const { buttonHeight, buttonFontSize } = useTheme().sizes;
  const { props, styles } = useVariant('Button', variant);
  const { allCapitals = true, ...button } = { ...given, ...props };
  return (
    <QoxButton
      {...button}
      noUpperCase={!allCapitals}
      style={styles.root}
      buttonStyle={[{ minHeight: buttonHeight[size] }, styles.button]}
      textStyle={[{ fontSize: buttonFontSize[size] }, styles.text]}
    />
  );
}
