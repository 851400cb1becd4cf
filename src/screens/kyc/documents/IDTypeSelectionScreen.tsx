import { useState } from 'react';
import { useTranslate } from '@/services/i18n';
import { NavigationService } from '@/services/navigation';
import type { ScreenProps } from '@/services/routes';
import { Screen } from '@/widgets/page/Screen';
import { LaterLink } from '../parts/LaterLink';
import {
  SvgIconIdArc,
  SvgIconIdDriversLicense,
  SvgIconIdPassport,
  SvgIconIdPhoneBill,
  SvgIconIdTw,
} from './drawings';
import { DocumentList } from './parts/DocumentList';
import { PictureButton } from './parts/PictureButton';
import { uploadKycFile } from './upload';

/** Which document is to be shown: a second one or, without that category, the ID itself. */
export const IDTypeSelectionScreen = ({ route: { params } }: ScreenProps<'IDTypeSelection'>) => (
  <Screen kind="form">{params?.category ? <SecondaryIds /> : <PrimaryIds />}</Screen>
);

function SecondaryIds() {
  const t = useTranslate();
  return (
    <>
      <DocumentList
        rows={[
          { type: 'HEALTH_ID_CARD', icon: SvgIconIdTw, title: t('secondary_id:health_id_card') },
          {
            type: 'DRIVERS_LICENSE',
            icon: SvgIconIdDriversLicense,
            title: t('secondary_id:drivers_license'),
          },
          { type: 'PASSPORT', icon: SvgIconIdPassport, title: t('secondary_id:passport') },
          {
            type: 'PHONE_BILL',
            icon: SvgIconIdPhoneBill,
            title: t('secondary_id:phone_bill'),
            note: t('secondary_id:phone_bill_note'),
          },
        ]}
        accessoryOf={() => 'disclosureIndicator'}
        onChoose={(type) => NavigationService.navigate('KYCFile', { type })}
      />
      <LaterLink />
    </>
  );
}

function PrimaryIds() {
  const t = useTranslate();
  const [chosen, setChosen] = useState('TAIWAN_ID');

  // The server takes either of them for the ID's front.
  async function upload(image: string) {
    if (await uploadKycFile('IDTypeSelectionScreen', ['PHOTO_ID'], image)) {
      NavigationService.navigate('IDVerification');
    }
  }
  return (
    <>
      <DocumentList
        rows={[
          { type: 'TAIWAN_ID', icon: SvgIconIdTw, title: t('id_verification:taiwan_id') },
          { type: 'ARC', icon: SvgIconIdArc, title: t('id_verification:arc') },
        ]}
        accessoryOf={(type) => (type === chosen ? 'checkmark' : 'none')}
        onChoose={setChosen}
      />
      <PictureButton onPicture={upload} />
    </>
  );
}

/** Which ID the person has who answers for a company. */
export function CorpIDTypeSelectionScreen() {
  const t = useTranslate();
  return (
    <Screen kind="form">
      <DocumentList
        rows={[
          { type: 'TAIWAN_ID', icon: SvgIconIdTw, title: t('secondary_id:corp.taiwan_id') },
          { type: 'PASSPORT', icon: SvgIconIdPassport, title: t('secondary_id:corp.passport') },
        ]}
        accessoryOf={() => 'disclosureIndicator'}
        onChoose={(type) => NavigationService.navigate('KYCFile', { type })}
      />
    </Screen>
  );
}
