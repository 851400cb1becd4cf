import { File } from 'expo-file-system';
import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';
import * as ImagePicker from 'expo-image-picker';

export type PictureSource = 'camera' | 'gallery';

/** In pixels. */
const WIDTH = 2048;
const QUALITY = 0.9;

/** The file of a picture: undefined when the user took none, null when the app may not ask for one. */
export async function takePicture(source: PictureSource) {
  const isCamera = source === 'camera';
  const { granted } = isCamera
    ? await ImagePicker.requestCameraPermissionsAsync()
    : await ImagePicker.requestMediaLibraryPermissionsAsync();
  if (!granted) return null;
  const { assets } = isCamera
    ? await ImagePicker.launchCameraAsync({ quality: 1 })
    : await ImagePicker.launchImageLibraryAsync({ quality: 1, mediaTypes: ['images'] });
  return assets?.[0]?.uri;
}

/** Files of the app's own: whatever shows an ID isn't left lying about. */
export function deletePicture(uri: string) {
  try {
    new File(uri).delete();
  } catch {
    // It has gone already.
  }
}

/** A picture as the server takes it. */
export async function toJpeg(uri: string) {
  const picture = await ImageManipulator.manipulate(uri).resize({ width: WIDTH }).renderAsync();
  const { uri: copy, base64 } = await picture.saveAsync({
    format: SaveFormat.JPEG,
    compress: QUALITY,
    base64: true,
  });
  deletePicture(copy);
  if (!base64) throw new Error('The picture is empty');
  return `data:image/jpeg;base64,${base64.replace(/\s/g, '')}`;
}
