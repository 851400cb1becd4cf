import { Text } from 'kestrova-native-ui';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

type NoticeProps = { picture: ReactNode; title: string; children?: ReactNode };

/** How something stands: a picture, a word, and what follows from it. A change of the word is read out. */
export const Notice = ({ picture, title, children }: NoticeProps) => (
  <View style={styles.notice}>
    <View style={styles.picture}>{picture}</View>
    <Text size="title" centred aria-live="polite">
      {title}
    </Text>
    {children}
  </View>
);

const styles = StyleSheet.create({
  notice: { alignItems: 'center', gap: 12, paddingVertical: 24, paddingHorizontal: 8 },
  picture: { alignItems: 'center', justifyContent: 'center', minHeight: 112, marginBottom: 12 },
});
