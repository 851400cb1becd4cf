import { Fragment, type ReactNode } from 'react';
import { Text, type TextProps } from 'react-native';

type TaggedTextProps = Omit<TextProps, 'children'> & {
  text: string;
  /** Each draws the piece that is tagged with its place in this list. */
  spans: ((piece: string) => ReactNode)[];
};

/** A translated text with pieces of another kind in it, like `Read the <0>terms</0>`. */
export function TaggedText({ text, spans, ...props }: TaggedTextProps) {
  // Gives plain text, a tag's number and what the tag holds, over and over.
  const pieces = text.split(/<([01])>(.*?)<\/\1>/s);
  return (
    <Text {...props}>
      {pieces.map((piece, index) => {
        if (index % 3 === 1) return null;
        const span = index % 3 === 2 ? spans[Number(pieces[index - 1])] : undefined;
        return <Fragment key={index}>{span ? span(piece) : piece}</Fragment>;
      })}
    </Text>
  );
}
