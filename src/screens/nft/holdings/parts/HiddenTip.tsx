import { IconButton, ResponsiveView, Text, useTheme } from 'kestrova-native-ui';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslate } from '@/services/i18n';
import { storage } from '@/services/storage';
import { openUrl } from '@/widgets/links/openUrl';

const [KEY, CLOSED] = ['nft-hidden', 'CLOSED'];

/** Says why NFTs are hidden, until the member has closed it once on this device. */
export function HiddenTip() {
  const t = useTranslate();
  const { palette } = useTheme();
  const [isOpen, setIsOpen] = useState(false);

  useEffect(() => {
    storage.read(KEY).then(
      (read) => setIsOpen(read !== CLOSED),
      () => {},
    );
  }, []);

  function close() {
    setIsOpen(false);
    storage.write(KEY, CLOSED).catch(() => {});
  }

  if (!isOpen) return null;
  return (
    <View style={[styles.panel, { borderColor: palette.primaryColor }]}>
      <ResponsiveView style={styles.texts}>
        <View style={styles.title}>
          <Text size="heading" style={styles.fill}>
            {t('nft:hidden_tip.title')}
          </Text>
          <IconButton
            name="ion-ios-close"
            size={28}
            color={palette.textColor}
            aria-label={t('common:close')}
            onPress={close}
          />
        </View>
        <Text>{t('nft:hidden_tip.desc')}</Text>
        <Text
          tone="link"
          role="link"
          onPress={() => {
            void openUrl(t('nft:hidden_tip.link'));
            close();
          }}
        >
          {t('nft:hidden_tip.desc_more')}
        </Text>
      </ResponsiveView>
    </View>
  );
}

const styles = StyleSheet.create({
  panel: {
    borderTopWidth: 3,
    backgroundColor: 'white',
    boxShadow: '0 1px 20px rgba(0, 0, 0, 0.3)',
  },
  texts: { gap: 8, padding: 16 },
  title: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  fill: { flex: 1 },
});
