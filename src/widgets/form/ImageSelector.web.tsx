import { Alert, LoadingSpinner, QoxButton, showSnackBar } from 'kestrova-native-ui';
import { useRef, type ChangeEvent } from 'react';
import { useTranslate } from '@/services/i18n';
import type { ImageSelectorProps } from '@/widgets/form/ImageSelector';
import { readDocument } from '@/widgets/form/readDocument';

const PICTURES = '.jpg,.jpeg,.png';

/** Takes a picture or a paper from the browser's files for the proof of who somebody is. */
export function ImageSelector({ title, onSelect, capture, isCorporate }: ImageSelectorProps) {
  const t = useTranslate();
  const input = useRef<HTMLInputElement>(null);

  async function submit(file: File) {
    LoadingSpinner.show();
    const dataUrl = await readDocument(file)
      .catch(() => showSnackBar(t('upload_note:complete_clear'), { status: 'error' }))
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
        capture={capture}
        onChange={confirm}
      />
      <QoxButton
        noUpperCase
        title={title}
        style={{ margin: 24 }}
        onPress={() => input.current?.click()}
      />
    </>
  );
}
