import {
  copyText,
  IconButton,
  ProtocolIcon,
  showSnackBar,
  Text,
  useResponsive,
} from 'kestrova-native-ui';
import { Image, Pressable, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { getProtocolObj } from '@/api/currency/protocols';
import { useTranslate } from '@/services/i18n';
import { openUrl } from '@/widgets/links/openUrl';
import { NftImage } from '@/widgets/nft/NftImage';
import { isVector } from '@/widgets/nft/vector';

type CollectionHeadProps = {
  collection: Record<
    'name' | 'network' | 'token' | 'imgUrl' | 'imgMimeType',
    string | null | undefined
  >;
};

/** Whose collection it is, on a ground made of its picture. */
export function CollectionHead({ collection }: CollectionHeadProps) {
  const { isDesktop } = useResponsive();
  const { top } = useSafeAreaInsets();
  const { name, imgUrl, imgMimeType, token } = collection;
  // The way back lies below the status bar, and the picture below that.
  const height = Math.max(178, top + 160);
  return (
    <View style={[styles.head, { height }, isDesktop && styles.wideHead]}>
      {/* Phones can't blur a drawing, and one of a stranger's could stop a browser's page. */}
      {!!imgUrl && !isVector(imgUrl, imgMimeType) && (
        <Image source={{ uri: imgUrl }} blurRadius={18} style={[styles.cover, styles.blurred]} />
      )}
      <View style={[styles.cover, styles.shade]} />
      <NftImage {...collection} style={[styles.picture, isDesktop && styles.widePicture]} />
      <View style={styles.texts}>
        <Text
          size="title"
          aria-level={1}
          tone="light"
          numberOfLines={1}
          style={isDesktop && styles.wideName}
        >
          {name}
        </Text>
        {!!token && <Contract token={token} network={collection.network} />}
      </View>
    </View>
  );
}

type ContractProps = { token: string; network: string | null | undefined };

function Contract({ token, network }: ContractProps) {
  const t = useTranslate();
  const { key, explorerUrl } = getProtocolObj(network);
  const short = `${token.slice(0, 6)}...${token.slice(-3)}`;
  async function copy() {
    if (await copyText(token)) showSnackBar(t('nft_market:token_copy_successful'));
  }
  return (
    <View style={styles.contract}>
      <Pressable
        role="link"
        disabled={!explorerUrl}
        onPress={() => void openUrl(explorerUrl + encodeURIComponent(token))}
        style={styles.contract}
      >
        <ProtocolIcon name={key} size="XS" />
        <Text tone="light">{short}</Text>
      </Pressable>
      <IconButton
        name="copy"
        size={18}
        color="white"
        aria-label={t('common:copy')}
        onPress={() => void copy()}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  head: {
    flexDirection: 'row',
    alignItems: 'flex-end',
    gap: 16,
    padding: 16,
    overflow: 'hidden',
  },
  wideHead: { alignItems: 'center', gap: 32, height: 240, marginTop: 24, borderRadius: 9 },
  cover: { ...StyleSheet.absoluteFill },
  // Beyond its edges a blurred picture fades out.
  blurred: { top: -40, right: -40, bottom: -40, left: -40 },
  shade: { backgroundColor: 'rgba(25, 25, 25, 0.7)' },
  picture: { width: 88, height: 88, borderRadius: 16, boxShadow: '0 2px 12px rgba(0, 0, 0, 0.4)' },
  widePicture: { width: 208, height: 208 },
  texts: { flex: 1, gap: 8, paddingVertical: 8 },
  wideName: { fontSize: 40 },
  contract: { flexDirection: 'row', alignItems: 'center', gap: 8 },
});
