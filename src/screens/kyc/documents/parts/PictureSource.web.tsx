import { useTranslate } from '@/services/i18n';
import { ImageSelector } from '@/widgets/form/ImageSelector';
import type { PictureSourceProps } from './PictureSource';

/** Browsers choose a file, also for the selfie. */
export function PictureSource({ isCorporate, onPicture }: PictureSourceProps) {
  const t = useTranslate();
  return <ImageSelector title={t('select_photo')} isCorporate={isCorporate} onSelect={onPicture} />;
}
