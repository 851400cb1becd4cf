import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import WebView from 'react-native-webview';
import type { PictureProps } from './RasterPicture';
import { picturePage, readVector } from './vector';

/** No script, no request, no way out. */
const HEAD = `<!doctype html>
<meta http-equiv="Content-Security-Policy" content="default-src 'none'; img-src data:; style-src 'unsafe-inline'">
<meta name="viewport" content="width=device-width">`;

/**
 * A drawing from anybody, shown by the browser's engine as an image, in which scripts, links and requests are dead.
 * react-native-svg would end the whole app on Android at the first path that it can't read.
 */
export function VectorPicture({ address, onError }: PictureProps) {
  const [read, setRead] = useState({ address: '', picture: '' });
  const fail = useEffectEvent(onError);
  useEffect(() => {
    let isWanted = true;
    readVector(address).then(
      (picture) => isWanted && setRead({ address, picture }),
      () => isWanted && fail(),
    );
    return () => {
      isWanted = false;
    };
  }, [address]);

  if (read.address !== address) return null;
  return (
    <View aria-hidden style={[StyleSheet.absoluteFill, styles.untouched]}>
      <WebView
        source={{ html: HEAD + picturePage(read.picture) }}
        javaScriptEnabled={false}
        scrollEnabled={false}
        style={styles.page}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  untouched: { pointerEvents: 'none' },
  // Android's web views can end the app where they are drawn without a layer of their own.
  page: { backgroundColor: 'transparent', opacity: 0.99 },
});
