import { createContext, use, type ComponentProps, type ReactNode } from 'react';
import { StyleSheet, Text as NativeText } from 'react-native';
import { useAnnounced } from '../feedback/announce';
import { unbroken } from '../numbers/text';
import { ERROR_COLOR, palette } from '../theme/palette';

type TextProps = ComponentProps<typeof NativeText> & {
  /**
   * - `title`: what the screen or the card is about; a heading
   * - `heading`: stands over a section; a heading
   * - `figure`: the one amount, price or time that a screen is about
   * - `body`: what is to be read; the usual one
   * - `small`: notes and descriptions beneath something
   * - `tiny`: captions of columns, charts and icons, and the small print
   */
  size?: keyof typeof sizes;
  /**
   * - `plain`: running text; the usual one
   * - `strong`: what matters most: titles, names, values; usual for headings and figures
   * - `quiet`: what could be missing; never what has to be read
   * - `accent`: the brand's colour, for what is chosen and for warnings
   * - `link`: leads somewhere; underlined within a sentence
   * - `success`, `error`: how something went
   * - `light`: on a coloured ground
   */
  tone?: keyof typeof tones;
  bold?: boolean;
  centred?: boolean;
};

const IsInside = createContext(false);

/**
 * A text by size and tone; the rest goes to the platform's text, and `style` wins. A text inside of another one has the
 * looks of that one, but for what it says itself.
 */
export function Text({ size, tone, bold, centred, style, children, ...props }: TextProps) {
  const isInside = use(IsInside);
  const shownSize = size ?? (isInside ? undefined : 'body');
  const isHeading = shownSize === 'title' || shownSize === 'heading';
  const shownTone =
    tone ?? (isHeading || shownSize === 'figure' ? 'strong' : isInside ? undefined : 'plain');
  const text = (
    <NativeText
      {...(isHeading && props.role !== 'none' && { role: 'heading', 'aria-level': 2 })}
      {...props}
      style={[
        !isInside && styles.text,
        shownSize && sizes[shownSize],
        shownTone && tones[shownTone],
        isInside && tone === 'link' && styles.underlined,
        bold && styles.bold,
        centred && styles.centred,
        style,
        ownLine(style),
      ]}
    >
      {Array.isArray(children) ? children.map(withUnits) : withUnits(children)}
    </NativeText>
  );
  return (
    <>
      {isInside ? text : <IsInside value>{text}</IsInside>}
      {isLive(props) && typeof children === 'string' && <Announced text={children} />}
    </>
  );
}

/** What screen readers announce in a browser when it appears or changes. */
const isLive = ({ role, 'aria-live': live = 'off' }: TextProps) =>
  role === 'alert' || live !== 'off';

function Announced({ text }: { text: string }) {
  useAnnounced(text);
  return null;
}

const withUnits = (child: ReactNode) => (typeof child === 'string' ? unbroken(child) : child);

/** The line of a size is too low or too high for letters of another one. */
function ownLine(style: TextProps['style']) {
  const { fontSize, lineHeight } = StyleSheet.flatten(style) ?? {};
  return fontSize && !lineHeight ? { lineHeight: Math.round(fontSize * 1.4) } : undefined;
}

// The lines leave room for Chinese characters, which fill them from top to bottom.
const sizes = StyleSheet.create({
  title: { fontSize: 22, lineHeight: 30, fontWeight: '500' },
  heading: { fontSize: 18, lineHeight: 26, fontWeight: '500' },
  figure: { fontSize: 24, lineHeight: 32, fontWeight: '500' },
  body: { fontSize: 15, lineHeight: 22 },
  small: { fontSize: 13, lineHeight: 20 },
  tiny: { fontSize: 12, lineHeight: 18 },
});

const tones = StyleSheet.create({
  plain: { color: palette.textColor },
  strong: { color: palette.highlightedTextColor },
  quiet: { color: palette.tipTextColor },
  accent: { color: palette.primaryColor },
  link: { color: palette.linkColor },
  success: { color: palette.successColor },
  error: { color: ERROR_COLOR },
  light: { color: 'white' },
});

const styles = StyleSheet.create({
  // Most texts here hold amounts, and these stand beneath each other.
  text: { fontVariant: ['tabular-nums'] },
  underlined: { textDecorationLine: 'underline' },
  bold: { fontWeight: '500' },
  centred: { textAlign: 'center' },
});
