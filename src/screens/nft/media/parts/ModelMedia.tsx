import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { NavigationService } from '@/services/navigation';
import { NftPlaceholder } from '@/widgets/nft/NftPlaceholder';
import { showFailure } from '../failure';
import type { ViewerProps } from '../kinds';
import { ModelViewer } from './ModelViewer';

/** A model that turns by itself; a press enlarges it. */
export function ModelMedia({ address, mimeType, cover: { imgUrl: cover } }: ViewerProps) {
  const [hasFailed, setHasFailed] = useState(false);
  if (hasFailed && !cover) return <NftPlaceholder style={styles.fill} />;
  return (
    <ModelViewer
      src={address}
      poster={cover ?? null}
      onPress={() =>
        NavigationService.navigate('MediaFullScreenModal', { address, mimeType, cover })
      }
      onError={() => {
        setHasFailed(true);
        showFailure();
      }}
    />
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
