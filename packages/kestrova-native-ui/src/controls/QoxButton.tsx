import {
  Image,
  StyleSheet,
  View,
  type ImageSourcePropType,
  type StyleProp,
  type TextProps,
  type TextStyle,
  type ViewStyle,
} from 'react-native';
import { Text } from './Text';
import { Touchable, type TouchableProps } from './Touchable';
import { palette } from '../theme/palette';

type QoxButtonProps = Omit<TouchableProps, 'style'> & {
  title?: string;
  noUpperCase?: boolean;
  /** For the lesser one of two buttons. */
  outlined?: boolean;
  /** Makes it a picture with a small caption. */
  image?: ImageSourcePropType;
  style?: StyleProp<ViewStyle>;
  buttonStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  textProps?: TextProps;
};

const doNothing = () => {};

export const QoxButton = ({
  title = '',
  noUpperCase,
  outlined,
  image,
  disabled,
  onPress = doNothing,
  style,
  buttonStyle,
  textStyle,
  textProps,
  ...props
}: QoxButtonProps) => (
  <View style={[disabled && styles.disabled, style]}>
    <Touchable
      {...props}
      disabled={disabled}
      onPress={onPress}
      style={[styles.button, !image && styles.filled, outlined && styles.outlined, buttonStyle]}
    >
      {image && (
        <Image
          source={image}
          resizeMode="contain"
          tintColor={palette.highlightedTextColor}
          style={styles.image}
        />
      )}
      <Text
        style={[image ? styles.caption : styles.title, outlined && styles.accent, textStyle]}
        {...textProps}
      >
        {noUpperCase ? title : title.toUpperCase()}
      </Text>
    </Touchable>
  </View>
);

const styles = StyleSheet.create({
  disabled: { opacity: 0.3 },
  button: {
    minHeight: 42,
    alignItems: 'center',
    justifyContent: 'center',
    paddingVertical: 4,
    paddingHorizontal: 12,
    borderRadius: 4,
  },
  filled: {
    backgroundColor: palette.buttonBgColor,
    boxShadow: `0 1px 2px ${palette.buttonBgColor}4d`,
  },
  outlined: {
    borderWidth: 1,
    borderColor: palette.primaryColor,
    backgroundColor: 'white',
    boxShadow: 'none',
  },
  image: { height: 30, aspectRatio: 1 },
  title: { color: palette.buttonTextColor, fontSize: 16, textAlign: 'center' },
  accent: { color: palette.primaryColor },
  caption: { color: palette.highlightedTextColor, fontSize: 10 },
});
