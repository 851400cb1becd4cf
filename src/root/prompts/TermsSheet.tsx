import { GroupKestrova, QoxButton, Sheet, Text, useTheme } from 'kestrova-native-ui';
import { Platform, StyleSheet, View } from 'react-native';
import { graphql } from '@/api/graphql';
import { mutation } from '@/api/operations/mutation';
import { RichText } from '@/widgets/links/RichText';
import { useTranslate } from '@/services/i18n';
import { NavigationService } from '@/services/navigation';

const agreeToTerms = mutation(
  '_updateTOU',
  graphql(`
    mutation updateTOU {
      updateTOU
    }
  `),
);

type TermsSheetProps = { isOpen: boolean; onClose: () => void; onReopen: () => void };

/** Skipping leaves everything as it is: the server keeps asking for an answer at every start. */
export function TermsSheet({ isOpen, onClose, onReopen }: TermsSheetProps) {
  const t = useTranslate();
  const { content } = useTheme().styles;

  function agree() {
    void agreeToTerms('TOUChecker', {});
    onClose();
  }

  const documentLink = (title: string, address: string) => (
    <Text
      role="link"
      tone="link"
      onPress={() => {
        NavigationService.navigateWebView(title, address, onReopen);
        // A phone shows the document where the sheet is, the web in a tab of its own.
        if (Platform.OS !== 'web') onClose();
      }}
    />
  );

  return (
    <Sheet isOpen={isOpen} onClose={onClose} title={t('tou:tou_update')}>
      <View style={styles.content}>
        <GroupKestrova />
        <RichText
          textKey="tou:tou_update_description"
          components={[
            documentLink(t('tou:tou'), t('footer:tos_link')),
            documentLink(t('tou:privacy_policy'), t('footer:privacy_policy_link')),
          ]}
          style={content}
        />
        <View style={styles.buttons}>
          <QoxButton outlined title={t('skip')} onPress={onClose} style={styles.button} />
          <QoxButton title={t('agree')} onPress={agree} style={styles.button} />
        </View>
      </View>
    </Sheet>
  );
}

const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: 16, padding: 24 },
  buttons: { flexDirection: 'row', alignSelf: 'stretch', gap: 16 },
  button: { flex: 1 },
});
