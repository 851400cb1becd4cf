import WebView from 'react-native-webview';
import { MODEL_VIEWER } from '@/services/settings';

type ModelViewerProps = {
  src: string;
  /** Shown until the model is there. */
  poster: string | null;
  onPress?: () => void;
  onError?: () => void;
};

const { address, digest } = MODEL_VIEWER;

const PAGE = `<!doctype html>
<html lang="en">
<meta charset="utf-8">
<meta name="viewport" content="initial-scale=1.0, maximum-scale=1.0">
<meta http-equiv="Content-Security-Policy" content="default-src 'none'; script-src ${address} 'unsafe-eval'; worker-src blob:; style-src 'unsafe-inline'; img-src https: data: blob:; connect-src https: data: blob:">
<style>html, body, model-viewer { width: 100%; height: 100%; margin: 0 }</style>
<script type="module" src="${address}" integrity="${digest}" crossorigin="anonymous"></script>
<model-viewer auto-rotate autoplay camera-controls loading="eager"></model-viewer>`;

/** The addresses are strangers' texts: they reach the viewer as what they are, and never as a part of its page. */
const show = (media: { src: string; poster: string | null }) => `
  const viewer = document.querySelector('model-viewer');
  const tell = ({ type }) => window.ReactNativeWebView.postMessage(type);
  viewer.addEventListener('error', tell);
  window.addEventListener('click', tell);
  Object.assign(viewer, ${JSON.stringify(media)});
  true;`;

/** A 3D model on a page that can't be left. */
export const ModelViewer = ({ src, poster, onPress, onError }: ModelViewerProps) => (
  <WebView
    source={{ html: PAGE }}
    injectedJavaScript={show({ src, poster })}
    // Addresses that aren't listed would be opened outside of the app.
    originWhitelist={['*']}
    onShouldStartLoadWithRequest={({ url }) => url === 'about:blank'}
    setSupportMultipleWindows={false}
    scrollEnabled={false}
    onMessage={({ nativeEvent }) => {
      if (nativeEvent.data === 'click') onPress?.();
      if (nativeEvent.data === 'error') onError?.();
    }}
    style={{ flex: 1, backgroundColor: 'transparent', opacity: 0.99 }}
  />
);
