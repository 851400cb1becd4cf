import { Pressable, StyleSheet, View } from 'react-native';
import { useTranslate } from '@/services/i18n';
import { openUrl } from '@/widgets/links/openUrl';
import type { ViewerProps } from '../kinds';

const MODEL_VIEWER_HTML = '/model_viewer.html';

/** A model on a page of its own, which knows nothing of ours. It turns by itself; a press opens it in a window. */
export function ModelMedia({ address, cover }: ViewerProps) {
  const t = useTranslate();
  const asked = new URLSearchParams({
    'model-view-src': address,
    'poster-src': cover.imgUrl ?? '',
  });
  // Servers refuse long addresses, such as those of pictures that hold themselves. Behind a # they don't see them.
  const mark = asked.toString().length > 4000 ? '#' : '?';
  const page = `${window.location.origin}${MODEL_VIEWER_HTML}${mark}${asked}`;
  return (
    <View style={styles.fill}>
      <iframe
        title="Viewer"
        sandbox="allow-scripts"
        allow="accelerometer; autoplay; encrypted-media; gyroscope; picture-in-picture;"
        src={page}
        style={{ border: 0, width: '100%', height: '100%' }}
      />
      <Pressable
        role="link"
        aria-label={t('nft:full_screen')}
        onPress={() => void openUrl(page)}
        style={StyleSheet.absoluteFill}
      />
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
