import { Alert, LoadingSpinner, QoxButton, showSnackBar } from 'kestrova-native-ui';
import { useRef, type ChangeEvent } from 'react';
import { useTranslate } from '@/services/i18n';
import type { ImageSelectorProps } from '@/widgets/form/ImageSelector';
import { readDocument } from '@/widgets/form/readDocument';

const PICTURES = '.jpg,.jpeg,.png';

/** Takes a picture or a paper from the browser's files for the proof of who somebody is. */
export function ImageSelector({ title, onSelect, isCorporate }: ImageSelectorProps) {
  const t = useTranslate();
  const input = useRef<HTMLInputElement>(null);

  async function submit(file: File) {
    LoadingSpinner.show();
    const dataUrl = await readDocument(file)
      .catch(() => showSnackBar(t('camera:photo_failed'), { status: 'error' }))
      .finally(LoadingSpinner.hide);
    if (dataUrl) onSelect(dataUrl);
  }

  function confirm({ target }: ChangeEvent<HTMLInputElement>) {
    const file = target.files?.[0];
    // The same file counts as a change only after this.
    target.value = '';
    if (!file) return;
    Alert.confirm(t('camera:submit_photo'), t('camera:submit_photo_desc'), {
      positive: { text: t('submit'), onPress: () => void submit(file) },
      negative: { text: t('cancel') },
    });
  }

  return (
    <>
      <input
        ref={input}
        type="file"
        hidden
        accept={isCorporate ? `${PICTURES},.pdf` : PICTURES}
        onChange={confirm}
      />
      <QoxButton noUpperCase title={title} onPress={() => input.current?.click()} />
    </>
  );
}
