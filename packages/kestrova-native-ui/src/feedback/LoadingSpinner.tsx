import { Animated, StyleSheet, View } from 'react-native';
import { useTranslate } from '../setup';
import { useTheme } from '../theme/theme';
import { singleton } from './singleton';
import { useModal } from './useModal';
import { useSpin } from './useSpin';

export const isLoading = singleton(false);

/** The one spinner that covers the app while something blocks it. Calls don't count: one `hide` ends it. */
export const LoadingSpinner = {
  show: () => isLoading.update(() => true),
  hide: () => isLoading.update(() => false),
};

export const SharedLoadingSpinner = () => isLoading.useShown() && <Cover />;

function Cover() {
  const modal = useModal();
  return (
    <View ref={modal} aria-modal tabIndex={-1} style={[StyleSheet.absoluteFill, styles.cover]}>
      <MLoadingSpinner />
    </View>
  );
}

/** Stands in place of content that is still loading, and takes the room that this would have. */
export function MLoadingSpinner() {
  const { palette } = useTheme();
  const translate = useTranslate();
  const spin = useSpin();
  return (
    <View
      accessible
      role="progressbar"
      aria-label={translate('common:please_wait')}
      style={styles.place}
    >
      <View style={styles.tile}>
        <Animated.View style={[styles.ring, { borderTopColor: palette.primaryColor }, spin]} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  cover: { outlineStyle: 'solid', outlineWidth: 0 },
  place: { flexGrow: 1, alignItems: 'center', justifyContent: 'center' },
  tile: { padding: 22, borderRadius: 8, backgroundColor: '#00000019' },
  ring: { width: 56, height: 56, borderRadius: 28, borderWidth: 5, borderColor: '#ee545733' },
});
