import { HeaderBackButton } from 'kestrova-native-ui';
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Screen } from '@/widgets/page/Screen';

type WidePageProps = { title: string; onBack?: () => void; children: ReactNode };

/** A desktop's page that shows its name itself: the title is for the browser's tab alone. */
export const WidePage = ({ title, onBack, children }: WidePageProps) => (
  <Screen
    kind="list"
    header={{
      title,
      titleStyle: styles.hidden,
      style: wide,
      ...(onBack && { headerLeft: () => <HeaderBackButton onPress={onBack} /> }),
    }}
    style={styles.ground}
  >
    {children}
  </Screen>
);

const styles = StyleSheet.create({
  hidden: { display: 'none' },
  ground: { backgroundColor: 'white' },
  wide: { width: '100%', maxWidth: 1248, marginHorizontal: 'auto', paddingHorizontal: 24 },
});

/** The column in the middle. */
export const { wide } = styles;
