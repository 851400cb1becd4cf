import { Text } from 'kestrova-native-ui';
import {
  cloneElement,
  Fragment,
  type ComponentProps,
  type ReactElement,
  type ReactNode,
} from 'react';
import { fillText, readText, useLanguage, type Values } from '@/services/i18n';
import type { TextKey } from '@/texts/texts';

type Span = ReactElement<{ children?: ReactNode }> | ((text: string) => ReactNode);

type RichTextProps = Omit<ComponentProps<typeof Text>, 'children'> & {
  textKey: TextKey;
  values?: Values;
  /** What draws the span of each tag, by the tag's number: an element to put it into, or a function of its text. */
  components: Record<number, Span>;
};

const draw = (span: Span, text: string) =>
  typeof span === 'function' ? span(text) : cloneElement(span, undefined, text);

/** A translated text with spans of another kind in it, like `Read the <0>terms</0>`. */
export function RichText({ textKey, values, components, ...props }: RichTextProps) {
  const language = useLanguage();
  // Gives plain text, a tag's number and what the tag holds, over and over. Values come last: they hold no tags.
  const pieces = readText(textKey, language).split(/<(\d)>(.*?)<\/\1>/s);
  return (
    <Text {...props}>
      {pieces.map((piece, index) => {
        if (index % 3 === 1) return null;
        const span = index % 3 === 2 ? components[Number(pieces[index - 1])] : undefined;
        const text = fillText(piece, values);
        // Plain text stays a string, so that `Text` keeps its amounts and units in one line.
        return span ? <Fragment key={index}>{draw(span, text)}</Fragment> : text;
      })}
    </Text>
  );
}
