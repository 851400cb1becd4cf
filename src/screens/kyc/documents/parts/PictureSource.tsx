import { QoxListItem, useTheme } from 'kestrova-native-ui';
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { useTranslate } from '@/services/i18n';
import { NavigationService } from '@/services/navigation';
import type { PictureSource as Source } from '@/services/pictures';
import { SvgIconCamera, SvgIconPhoto } from '../drawings';
import { getPicture } from '../pictures';

export type PictureSourceProps = {
  isCorporate: boolean;
  /** A person's selfie, which has a camera of its own. */
  isSelfie: boolean;
  /** Gets the picture or the PDF as a data URL. */
  onPicture: (image: string) => unknown;
};

/** Where the picture of a document comes from. */
export function PictureSource({ isSelfie, onPicture }: PictureSourceProps) {
  const t = useTranslate();
  const { palette } = useTheme();
  async function take(source: Source) {
    const image = await getPicture(source);
    if (image) onPicture(image);
  }
  const row = (title: string, icon: ReactNode, open: () => void) => (
    <QoxListItem
      text={title}
      textStyle={{ fontSize: 18, fontWeight: '500', color: palette.highlightedTextColor }}
      iconView={icon}
      accessoryType="disclosureIndicator"
      onPress={open}
      style={{ paddingHorizontal: 0 }}
    />
  );
  return (
    <View>
      {row(t('open_camera'), <SvgIconCamera />, () =>
        isSelfie ? NavigationService.navigate('OpenSelfieCamera') : void take('camera'),
      )}
      {!isSelfie && row(t('choose_from_gallery'), <SvgIconPhoto />, () => void take('gallery'))}
    </View>
  );
}
