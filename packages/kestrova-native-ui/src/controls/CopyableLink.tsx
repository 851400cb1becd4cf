import { StyleSheet, Text, View, type ColorValue } from 'react-native';
import { Touchable } from './Touchable';
import { openUrl, useTranslate } from '../setup';
import { useVariant } from '../theme/theme';
import { copyText } from './clipboard';
import { IconButton } from './IconButton';

type CopyableLinkProps = {
  children: string;
  url?: string;
  /** In place of opening the address outside of the app. */
  onOpenURL?: (url: string) => void;
  copyableText?: string;
  /** Runs when the clipboard has taken the text. */
  onCopy?: (text: string) => void;
  iconColor?: ColorValue;
  variant?: string;
};

export function CopyableLink({
  children,
  url,
  onOpenURL = openUrl,
  copyableText,
  onCopy,
  iconColor = 'rgb(140, 140, 140)',
  variant,
}: CopyableLinkProps) {
  const { styles: own } = useVariant('CopyableLink', variant);
  const translate = useTranslate();

  async function copy() {
    const text = copyableText || children;
    if (await copyText(text)) onCopy?.(text);
  }

  return (
    <View style={[styles.root, !url && styles.plainRoot, own.root]}>
      <View style={[styles.wrapper, own.wrapper]}>
        <Touchable
          role={url ? 'link' : 'button'}
          onPress={() => (url ? onOpenURL(url) : void copy())}
          style={[styles.fill, !url && styles.plainText, own.textContainer]}
        >
          <Text style={[styles.text, url ? own.link : own.text]}>{children}</Text>
        </Touchable>
        <IconButton
          name="copy"
          color={iconColor}
          aria-label={translate('common:copy')}
          onPress={() => void copy()}
          style={[!!url && styles.apart, own.icon]}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  root: {
    alignItems: 'center',
    paddingVertical: 12,
    paddingHorizontal: 12,
    borderRadius: 4,
    backgroundColor: '#327bdd0d',
  },
  plainRoot: { paddingVertical: 16 },
  wrapper: { flexDirection: 'row', alignItems: 'center', maxWidth: '100%' },
  fill: { flexGrow: 1, flexShrink: 1 },
  plainText: { paddingHorizontal: 16 },
  text: { fontSize: 13, color: '#327bdd' },
  apart: { marginLeft: 2 },
});
