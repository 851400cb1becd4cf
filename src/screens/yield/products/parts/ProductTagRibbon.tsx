import { CryptoIcon, SvgIcon, Text } from 'kestrova-native-ui';
import { StyleSheet, View } from 'react-native';
import type { ribbonOf } from '../rules';

type Ribbon = NonNullable<ReturnType<typeof ribbonOf>>;

/** How far the ribbon reaches beyond the edge of its card, around which it seems to fold. */
const FOLD = 8;

/** A coloured ribbon over the upper right corner of a card. */
export const ProductTagRibbon = ({ text, icon, color, dark }: Ribbon) => (
  <View style={styles.ribbon}>
    <View style={[styles.band, { backgroundColor: color }]}>
      {icon === 'icon-tag-qox' ? (
        <CryptoIcon name="qox" size="XS" />
      ) : (
        <View style={[styles.icon, { backgroundColor: dark }]}>
          <SvgIcon name={icon} size={24} color="white" />
        </View>
      )}
      <Text size="small" tone="light" bold allowFontScaling={false} numberOfLines={1}>
        {text}
      </Text>
    </View>
    <View style={[styles.fold, { borderTopColor: dark }]} />
  </View>
);

const styles = StyleSheet.create({
  ribbon: { position: 'absolute', top: 0, right: -FOLD, zIndex: 1 },
  band: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 5,
    height: 28,
    paddingLeft: 3,
    paddingRight: FOLD,
    borderTopLeftRadius: 16,
    borderBottomLeftRadius: 16,
  },
  icon: { width: 24, height: 24, borderRadius: 12 },
  fold: {
    alignSelf: 'flex-end',
    borderTopWidth: FOLD,
    borderRightWidth: FOLD,
    borderRightColor: 'transparent',
  },
});
