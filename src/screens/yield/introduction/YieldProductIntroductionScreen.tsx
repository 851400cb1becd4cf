import { HeaderCloseButton, ResponsiveHeader, useResponsive, useTheme } from 'kestrova-native-ui';
import { useRef, useState } from 'react';
import { ScrollView, StyleSheet, View, type ScrollViewInstance } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useTranslate } from '@/services/i18n';
import type { ScreenProps } from '@/services/routes';
import { DesktopPageFooter } from '@/widgets/page/DesktopPageFooter';
import { GROUND } from './colors';
import { Eth2Page } from './eth2/Eth2Page';
import { CallToAction } from './parts/CallToAction';
import { SiteHeader } from './parts/SiteHeader';

/** Introduces a yield product: above the products of the app, or as a page of the web site. */
export function YieldProductIntroductionScreen({
  route,
}: ScreenProps<'YieldProductIntroductionModal'>) {
  const { pageId, productId } = route.params;
  const isEmbedded = route.params.isEmbedded === true;
  const t = useTranslate();
  const { palette } = useTheme();
  const { isMobile } = useResponsive();
  const { bottom } = useSafeAreaInsets();
  const scroller = useRef<ScrollViewInstance>(null);
  const [bodyTop, setBodyTop] = useState(0);
  const hasBody = pageId === 'eth2-staking';

  return (
    <View style={[styles.ground, { paddingBottom: bottom }]}>
      {isEmbedded && (
        <View style={{ backgroundColor: palette.primaryBgColor }}>
          <ResponsiveHeader title={t('tabs:yield')} headerLeft={() => <HeaderCloseButton />} />
        </View>
      )}
      <ScrollView ref={scroller} style={styles.fill}>
        {!isEmbedded && isMobile && <SiteHeader />}
        <View onLayout={({ nativeEvent }) => setBodyTop(nativeEvent.layout.y)}>
          {hasBody && (
            <Eth2Page scrollTo={(offset) => scroller.current?.scrollTo({ y: bodyTop + offset })} />
          )}
        </View>
        {!isEmbedded && hasBody && <CallToAction pageId={pageId} />}
        {!isEmbedded && <DesktopPageFooter />}
      </ScrollView>
      {isEmbedded && <CallToAction pageId={pageId} productId={productId} />}
    </View>
  );
}

const styles = StyleSheet.create({
  ground: { flex: 1, backgroundColor: GROUND },
  fill: { flex: 1 },
});
