import { Kestrova, useTheme } from 'kestrova-native-ui';
import { StyleSheet, View } from 'react-native';
import { LinkTo } from '@/widgets/links/LinkTo';

/** A bar with the logo, for pages that a partner's site leads to. */
export const SimpleHeader = () => (
  <View style={[styles.header, { borderTopColor: useTheme().palette.primaryColor }]}>
    <LinkTo routeName="Landing" aria-label="Kestrova">
      <Kestrova width={141} height={24} />
    </LinkTo>
  </View>
);

const styles = StyleSheet.create({
  header: {
    alignItems: 'center',
    justifyContent: 'center',
    height: 48 + StyleSheet.hairlineWidth,
    borderTopWidth: 4,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: '#eaeaea',
    backgroundColor: 'white',
    zIndex: 9000,
  },
});
