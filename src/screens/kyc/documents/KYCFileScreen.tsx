import { useProfile } from '@/api/profile';
import { useTranslate } from '@/services/i18n';
import { NavigationService } from '@/services/navigation';
import type { ScreenProps } from '@/services/routes';
import { DarkStatusBar } from '@/widgets/page/DarkStatusBar';
import { Loaded } from '@/widgets/page/Loaded';
import { Screen } from '@/widgets/page/Screen';
import { holderOf } from '../kycDocuments';
import { STEPS_NEED } from '../steps';
import { goOn } from './next';
import { Notes } from './parts/Notes';
import { PictureSource } from './parts/PictureSource';
import { SELFIE_HELP } from './parts/selfieHelp';
import { nameOf, sentAs, titleOf } from './rules';
import { uploadKycFile } from './upload';

/** Says what a document must look like, takes its picture and sends it. */
export function KYCFileScreen({ route: { params = {} } }: ScreenProps<'KYCFile'>) {
  const t = useTranslate();
  const query = useProfile({ needs: STEPS_NEED });
  const user = query.data?.user;
  const { type = 'PHONE_BILL' } = params;
  const isCorporate = user?.isCorporate === true;
  const isSelfie = type === 'SELFIE_WITH_ID' && !isCorporate;
  const idName = t(
    user && holderOf(user) === 'foreigner'
      ? 'upload_note:holding_arc_or_passport'
      : 'upload_note:holding_taiwan_id',
  );
  return (
    <Screen
      kind="form"
      header={{ title: isSelfie ? SELFIE_HELP.titleOf(idName, t) : titleOf(type, isCorporate, t) }}
    >
      <DarkStatusBar />
      <Loaded query={query}>
        {(profile) => (
          <>
            <Notes type={type} isCorporate={isCorporate} idName={idName} />
            <PictureSource
              isCorporate={isCorporate}
              isSelfie={isSelfie}
              onPicture={async (image) => {
                const types = sentAs(type, isCorporate);
                const submitted = await uploadKycFile('KYCFileScreen', types, image);
                if (!submitted) return;
                const leave = () => NavigationService.navigate('MemberType');
                goOn(profile, submitted, { sent: types[0], name: nameOf(type, t), leave });
              }}
            />
          </>
        )}
      </Loaded>
    </Screen>
  );
}
