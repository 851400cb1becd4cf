import { Alert, HeaderButtons, QoxButton, showSnackBar, Text } from 'kestrova-native-ui';
import { useEffect, useRef, useState } from 'react';
import { Image, StyleSheet, View, type ViewInstance } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useProfile } from '@/api/profile';
import { useTranslate } from '@/services/i18n';
import { NavigationService } from '@/services/navigation';
import { deletePicture } from '@/services/pictures';
import type { ScreenProps } from '@/services/routes';
import { snapshot } from '@/services/snapshot';
import { useSubmit } from '@/widgets/form/useSubmit';
import { Loaded } from '@/widgets/page/Loaded';
import { Screen } from '@/widgets/page/Screen';
import { ZoomArea } from '@/widgets/page/ZoomArea';
import { goOn } from '../documents/next';
import { prepare } from '../documents/pictures';
import { uploadKycFile } from '../documents/upload';
import { STEPS_NEED, type Progress } from '../steps';
import { WatermarkBar } from './parts/WatermarkBar';

/** Lets the member check whether the ID can be read, and sends photo and watermark as one picture. */
export function PreviewSelfieScreen({ route }: ScreenProps<'PreviewSelfie'>) {
  const t = useTranslate();
  const { photo } = route.params;
  const { bottom } = useSafeAreaInsets();
  const view = useRef<ViewInstance>(null);
  const [isZooming, setIsZooming] = useState(false);
  const { submit, isSubmitting } = useSubmit(upload);
  // A face with an ID stays on no phone, whichever way this screen is left.
  useEffect(() => () => deletePicture(photo.uri), [photo.uri]);

  async function upload(profile: Progress) {
    const answers = { yes: t('upload'), isDestructive: true };
    const file = await snapshot(view).catch(() =>
      showSnackBar(t('camera:photo_failed'), { status: 'error' }),
    );
    if (!file) return;
    const isWanted = await Alert.ask(t('secondary_id:confirm_upload'), '', answers);
    const image = isWanted ? await prepare(file) : undefined;
    deletePicture(file);
    const sent = 'SELFIE_WITH_ID';
    const submitted = image && (await uploadKycFile('PreviewSelfieScreen', [sent], image));
    if (!submitted) return;
    const name = t('secondary_id:selfie_with_id');
    goOn(profile, submitted, { sent, name, leave: () => NavigationService.reset() });
  }
  return (
    <Screen
      kind="list"
      style={[styles.page, { paddingBottom: Math.max(bottom + 8, 30) }]}
      header={{
        headerRight: () => (
          <HeaderButtons>
            <HeaderButtons.Item
              title={t('camera:retake')}
              disabled={isSubmitting}
              onPress={NavigationService.back}
            />
          </HeaderButtons>
        ),
      }}
    >
      <Loaded query={useProfile({ needs: STEPS_NEED })}>
        {(profile) => (
          <>
            <Text tone="light" bold centred allowFontScaling={false}>
              {t('secondary_id:zoom_tip')}
            </Text>
            <ZoomArea onStart={() => setIsZooming(true)} onEnd={() => setIsZooming(false)}>
              <View ref={view} collapsable={false} style={styles.photo}>
                <Image source={photo} resizeMode="cover" style={StyleSheet.absoluteFill} />
                <WatermarkBar isFinal />
              </View>
            </ZoomArea>
            {!isZooming && (
              <QoxButton
                title={t('upload')}
                disabled={isSubmitting}
                onPress={() => void submit(profile)}
              />
            )}
          </>
        )}
      </Loaded>
    </Screen>
  );
}

const styles = StyleSheet.create({
  page: {
    gap: 20,
    paddingTop: 10,
    paddingHorizontal: 30,
    backgroundColor: '#424242',
  },
  photo: { width: '100%', aspectRatio: 9 / 16 },
});
