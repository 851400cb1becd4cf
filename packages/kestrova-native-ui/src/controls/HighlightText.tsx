import { Text, type TextProps } from 'react-native';
import type { Size } from '../theme/sizes';
import { useTheme, useVariant } from '../theme/theme';

/** Cuts a text so that every second piece is one of the words, in whatever case. */
export function cutAtWords(text: string, words: readonly string[]) {
  const literal = words.filter(Boolean).map((word) => word.replace(/[\\^$.*+?()[\]{}|]/g, '\\$&'));
  return literal.length ? text.split(new RegExp(`(${literal.join('|')})`, 'i')) : [text];
}

type HighlightTextProps = Omit<TextProps, 'children'> & {
  words: readonly string[];
  children?: string;
  size?: Size;
  variant?: string;
};

export function HighlightText({
  words,
  children = '',
  size = 'M',
  variant,
  style,
  ...props
}: HighlightTextProps) {
  const { textFontSize } = useTheme().sizes;
  const { styles } = useVariant('HighlightText', variant);
  return (
    <Text {...props} style={[{ fontSize: textFontSize[size] }, styles.root, style]}>
      {cutAtWords(children, words).map((piece, index) =>
        index % 2 ? (
          <Text key={index} style={styles.highlightText}>
            {piece}
          </Text>
        ) : (
          piece
        ),
      )}
    </Text>
  );
}
