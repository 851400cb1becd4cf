import { useResponsive } from 'kestrova-native-ui';
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { DarkStatusBar } from '@/widgets/page/DarkStatusBar';
import type { Media } from '../media/kinds';
import { NftMedia } from '../media/NftMedia';
import { OverlayPage } from './OverlayPage';
import { wide, WidePage } from './WidePage';

type MediaPageProps = {
  title: string;
  media: Media;
  /** What there is to read about it. */
  children: ReactNode;
  /** Stays at the bottom: what can be done with it. */
  foot?: ReactNode;
  onBack?: () => void;
  onRefresh: () => unknown;
};

/** One NFT, with its media as large as the page allows. */
export const MediaPage = (props: MediaPageProps) =>
  useResponsive().isDesktop ? <DesktopPage {...props} /> : <PhonePage {...props} />;

function PhonePage({ media, children, ...page }: MediaPageProps) {
  const { width } = useWindowDimensions();
  return (
    <OverlayPage {...page}>
      <DarkStatusBar />
      <View style={[styles.square, { height: width + OVERLAP }]}>
        <NftMedia {...media} />
      </View>
      <View style={styles.card}>{children}</View>
    </OverlayPage>
  );
}

const DesktopPage = ({ title, media, children, foot, onBack }: MediaPageProps) => (
  <WidePage title={title} onBack={onBack}>
    <View style={[wide, styles.columns]}>
      <View style={styles.media}>
        <NftMedia {...media} />
      </View>
      <ScrollView style={styles.fill} contentContainerStyle={styles.texts}>
        {children}
      </ScrollView>
    </View>
    {foot && (
      <View style={styles.bar}>
        <View style={wide}>
          <View style={styles.action}>{foot}</View>
        </View>
      </View>
    )}
  </WidePage>
);

/** How far the text lies over the foot of the picture. */
const OVERLAP = 6;

const styles = StyleSheet.create({
  fill: { flex: 1 },
  square: { paddingBottom: OVERLAP, backgroundColor: '#f2f2f2' },
  card: {
    minHeight: 600,
    marginTop: -OVERLAP,
    padding: 16,
    borderTopLeftRadius: OVERLAP,
    borderTopRightRadius: OVERLAP,
    backgroundColor: 'white',
  },
  columns: { flex: 1, flexDirection: 'row', gap: 48, minHeight: 0, paddingTop: 24 },
  media: {
    alignSelf: 'flex-start',
    width: 504,
    maxWidth: '45%',
    maxHeight: '100%',
    aspectRatio: 1,
    borderRadius: 9,
    overflow: 'hidden',
    backgroundColor: '#f2f2f2',
  },
  texts: { paddingBottom: 24 },
  bar: { paddingVertical: 16, borderTopWidth: 1, borderColor: '#ebebeb' },
  action: { alignSelf: 'flex-end', width: 580, maxWidth: '100%' },
});
