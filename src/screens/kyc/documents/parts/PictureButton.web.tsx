import { useTranslate } from '@/services/i18n';
import { ImageSelector } from '@/widgets/form/ImageSelector';
import type { PictureButtonProps } from './PictureButton';

/** Takes a picture out of a file. */
export const PictureButton = ({ onPicture }: PictureButtonProps) => (
  <ImageSelector title={useTranslate()('select_photo')} onSelect={onPicture} />
);
