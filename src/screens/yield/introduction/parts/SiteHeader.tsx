import { Kestrova } from 'kestrova-native-ui';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { LinkTo } from '@/widgets/links/LinkTo';
import { DarkStatusBar } from '@/widgets/page/DarkStatusBar';

/** Stands on a narrow page of the web site, which has none of the app's own headers. */
export const SiteHeader = () => (
  <View style={[styles.header, { paddingTop: useSafeAreaInsets().top + 16 }]}>
    <DarkStatusBar />
    <LinkTo routeName="BottomTab" aria-label="Kestrova">
      <Kestrova width={141} height={24} />
    </LinkTo>
  </View>
);

const styles = StyleSheet.create({
  header: { padding: 16, backgroundColor: 'white' },
});
