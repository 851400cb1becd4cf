import { Text } from 'kestrova-native-ui';
import { StyleSheet, View } from 'react-native';
import { NftImage } from '@/widgets/nft/NftImage';

type ItemLineProps = {
  item: Record<'name' | 'imgUrl' | 'imgMimeType', string | null | undefined>;
};

/** What a confirmation is about. */
export const ItemLine = ({ item }: ItemLineProps) => (
  <View style={styles.line}>
    <NftImage {...item} style={styles.picture} />
    <Text size="heading" style={styles.name}>
      {item.name}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  picture: { width: 65, height: 65, borderRadius: 8 },
  name: { flex: 1, minWidth: 0, textAlign: 'right' },
});
