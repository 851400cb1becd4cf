import { useIsFocused } from '@react-navigation/native';
import { HeaderIcon, MLoadingSpinner, showSnackBar, Text } from 'kestrova-native-ui';
import { useEffect, useEffectEvent, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useTranslate } from '@/services/i18n';
import { NavigationService } from '@/services/navigation';
import { useCameraPermission, useSelfieCamera, type CameraSide } from '@/services/selfieCamera';
import { useSubmit } from '@/widgets/form/useSubmit';
import { Screen } from '@/widgets/page/Screen';
import { askForAccess } from '../documents/pictures';
import { Border } from './parts/Border';
import { FocusSquare, type Point } from './parts/FocusSquare';
import { WatermarkBar } from './parts/WatermarkBar';

/** The camera for a selfie with an ID in hand: a friend's side of the phone, or one's own. */
export function OpenSelfieCameraScreen() {
  const t = useTranslate();
  const isFocused = useIsFocused();
  const { bottom } = useSafeAreaInsets();
  const [side, setSide] = useState<CameraSide>('back');
  const { hasPermission, canRequestPermission, requestPermission } = useCameraPermission();
  const request = useEffectEvent(() => {
    if (canRequestPermission) void requestPermission();
  });
  useEffect(() => request(), []);

  const turn = () => setSide(side === 'front' ? 'back' : 'front');
  return (
    <Screen
      kind="list"
      style={[styles.page, { paddingBottom: bottom }]}
      header={{
        headerRight: () => (
          <HeaderIcon
            name="icon-evil-refresh"
            aria-label={t('camera:switch_camera')}
            onPress={turn}
          />
        ),
      }}
    >
      {hasPermission ? (
        // The camera rests while the photo is looked at.
        isFocused && <SelfieCamera side={side} />
      ) : (
        <Text
          tone="light"
          role="button"
          onPress={() => void askForAccess('camera')}
          style={styles.notice}
        >
          {t('error:no_access_to_camera')}
        </Text>
      )}
    </Screen>
  );
}

function SelfieCamera({ side }: { side: CameraSide }) {
  const t = useTranslate();
  const { view, focusTo, takePhoto } = useSelfieCamera(side);
  const [focus, setFocus] = useState<Point>();
  const { submit, isSubmitting } = useSubmit(async () => {
    const uri = await takePhoto().catch(() =>
      showSnackBar(t('camera:photo_failed'), { status: 'error' }),
    );
    if (uri) NavigationService.navigate('PreviewSelfie', { photo: { uri } });
  });
  if (!view) return <MLoadingSpinner />;
  return (
    <View style={styles.camera}>
      <Border />
      <Pressable
        accessible={false}
        tabIndex={-1}
        style={styles.preview}
        onPress={({ nativeEvent: { locationX: x, locationY: y } }) => {
          setFocus({ x, y });
          void focusTo(x, y);
        }}
      >
        {view}
        {focus && <FocusSquare at={focus} />}
      </Pressable>
      <WatermarkBar>
        <Pressable
          role="button"
          aria-label={t('camera:nav_title')}
          disabled={isSubmitting}
          onPress={() => void submit()}
          style={styles.shutter}
        />
      </WatermarkBar>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: 'black' },
  notice: { margin: 30 },
  // What is placed absolutely knows no padding: this ends above the phone's own bar.
  camera: { flex: 1 },
  preview: { width: '100%', aspectRatio: 9 / 16 },
  shutter: {
    margin: 'auto',
    width: 60,
    height: 60,
    borderWidth: 6,
    borderRadius: 30,
    borderColor: 'white',
    backgroundColor: 'rgb(78, 78, 78)',
  },
});
