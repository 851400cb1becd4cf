import { useNavigation } from '@react-navigation/native';
import { HeaderCloseButton, MLoadingSpinner } from 'kestrova-native-ui';
import { useLayoutEffect, useRef, useState } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import WebView, { type WebViewNavigation } from 'react-native-webview';
import { NavigationService } from '@/services/navigation';
import type { ScreenProps } from '@/services/routes';
import { DOCUMENT_VIEWER } from '@/services/settings';
import { isWebAddress } from '@/services/webAddress';

/** The viewer at times answers with an empty page; then asking again helps. */
const MOST_RELOADS = 10;

/** A web page inside the app. */
export function WebViewScreen({ route }: ScreenProps<'WebViewModal'>) {
  const { title, url, onClose } = route.params;
  const navigation = useNavigation();
  const webView = useRef<WebView<object>>(null);
  const emptyLoads = useRef(0);
  // Android shows no PDF by itself.
  const needsViewer = Platform.OS === 'android' && /\.pdf$/i.test(url);
  const [source, setSource] = useState(
    needsViewer
      ? `${DOCUMENT_VIEWER}/viewerng/viewer?embedded=true&url=${encodeURIComponent(url)}`
      : url,
  );

  useLayoutEffect(() => {
    const close = () => {
      NavigationService.back();
      onClose?.();
    };
    navigation.setOptions({ title, headerLeft: () => <HeaderCloseButton onPress={close} /> });
  }, [navigation, title, onClose]);

  function checkPage({ nativeEvent }: { nativeEvent: WebViewNavigation | { title: string } }) {
    if (!needsViewer || nativeEvent.title) return;
    if (emptyLoads.current < MOST_RELOADS) webView.current?.reload();
    else setSource(url);
    emptyLoads.current += 1;
  }

  return (
    <SafeAreaView edges={['bottom']} style={{ flex: 1 }}>
      {isWebAddress(url) && (
        <WebView<object>
          ref={webView}
          source={{ uri: source }}
          startInLoadingState
          renderLoading={() => (
            <View style={StyleSheet.absoluteFill}>
              <MLoadingSpinner />
            </View>
          )}
          onLoadEnd={checkPage}
        />
      )}
    </SafeAreaView>
  );
}
