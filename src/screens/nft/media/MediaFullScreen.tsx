import { MeasureLayout, useResponsive } from 'kestrova-native-ui';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { NavigationService } from '@/services/navigation';
import type { ScreenProps } from '@/services/routes';
import { NftImage } from '@/widgets/nft/NftImage';
import { isVector } from '@/widgets/nft/vector';
import { ZoomArea } from '@/widgets/page/ZoomArea';
import { RoundBackButton } from '../parts/RoundBackButton';
import { kindOf } from './kinds';
import { ModelViewer } from './parts/ModelViewer';

/** One medium alone, on black and as large as the screen. */
export function MediaFullScreen({ route }: ScreenProps<'MediaFullScreenModal'>) {
  const { address, mimeType, cover } = route.params;
  const { isDesktop } = useResponsive();
  const { top } = useSafeAreaInsets();
  // Drawings leave out their ground, and most of their lines are dark.
  const ground = !isVector(address, mimeType) && styles.dark;
  return (
    <View style={[styles.screen, styles.dark]}>
      {kindOf(mimeType) === 'model' ? (
        <ModelViewer src={address} poster={cover ?? null} />
      ) : (
        <MeasureLayout>
          {(size) => (
            <ZoomArea onTap={NavigationService.back}>
              <NftImage imgUrl={address} imgMimeType={mimeType} style={[size, ground]} />
            </ZoomArea>
          )}
        </MeasureLayout>
      )}
      <View style={[styles.back, { top: isDesktop ? 20 : Math.max(top + 4, 15) }]}>
        <RoundBackButton />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  dark: { backgroundColor: 'black' },
  back: { position: 'absolute', left: 0 },
});
