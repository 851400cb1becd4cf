import { QoxButton } from 'kestrova-native-ui';
import { useTranslate } from '@/services/i18n';
import { chooseSource, getPicture } from '../pictures';

export type PictureButtonProps = {
  /** Gets the picture as a data URL. */
  onPicture: (image: string) => unknown;
};

/** Takes a picture, from the camera or the photo library. */
export function PictureButton({ onPicture }: PictureButtonProps) {
  const t = useTranslate();
  async function take() {
    const source = await chooseSource();
    const image = source && (await getPicture(source));
    if (image) onPicture(image);
  }
  return <QoxButton title={t('continue')} onPress={() => void take()} />;
}
