import { Alert, LoadingSpinner, openQuestion, showSnackBar } from 'kestrova-native-ui';
import { ActionSheetIOS, Linking, Platform } from 'react-native';
import { translate } from '@/services/i18n';
import { deletePicture, takePicture, toJpeg, type PictureSource } from '@/services/pictures';

/** Offers the way to the system's settings, where a refused permission can be given after all. */
export async function askForAccess(source: PictureSource) {
  const title = translate(
    source === 'camera' ? 'error:no_access_to_camera' : 'error:no_access_to_photos',
  );
  const answers = {
    yes: translate('common:go_to_settings'),
    no: translate('common:no_thanks'),
  };
  if (!(await Alert.ask(title, translate('error:enable_access_tips'), answers))) return;
  await Linking.openSettings().catch(() =>
    Alert.alert('', translate('error:unable_to_open_settings')),
  );
}

/** Makes a photo ready to be sent, and says so when it can't be. The phone keeps no copy. */
export async function prepare(uri: string) {
  LoadingSpinner.show();
  try {
    return await toJpeg(uri);
  } catch {
    showSnackBar(translate('camera:photo_failed'), { status: 'error' });
    return undefined;
  } finally {
    LoadingSpinner.hide();
  }
}

/** A picture that the user has taken, looked at and confirmed. */
export async function getPicture(source: PictureSource) {
  const uri = await takePicture(source).catch(() =>
    showSnackBar(translate('camera:photo_failed'), { status: 'error' }),
  );
  if (uri === null) void askForAccess(source);
  if (!uri) return undefined;
  const answers = { yes: translate('common:submit') };
  const [title, message] = [
    translate('camera:submit_photo'),
    translate('camera:submit_photo_desc'),
  ];
  try {
    return (await Alert.ask(title, message, answers)) ? await prepare(uri) : undefined;
  } finally {
    deletePicture(uri);
  }
}

/** Lets the user choose between the camera and the photo library; undefined for neither. */
export const chooseSource = () =>
  new Promise<PictureSource | undefined>((resolve) => {
    const [cancel, camera, gallery] = [
      translate('common:cancel'),
      translate('common:open_camera'),
      translate('common:choose_from_gallery'),
    ];
    if (Platform.OS === 'ios') {
      const sources = [undefined, 'camera', 'gallery'] as const;
      const options = { options: [cancel, camera, gallery], cancelButtonIndex: 0 };
      const end = openQuestion(() => {
        // It would stand above the app's lock. Without one that is open this call ends the app.
        ActionSheetIOS.dismissActionSheet();
        resolve(undefined);
      });
      ActionSheetIOS.showActionSheetWithOptions(options, (index) => {
        end();
        resolve(sources[index]);
      });
      return;
    }
    Alert.confirm('', translate('common:select_photo'), {
      negative: { text: cancel, onPress: () => resolve(undefined) },
      neutral: { text: camera, onPress: () => resolve('camera') },
      positive: { text: gallery, onPress: () => resolve('gallery') },
    });
  });
