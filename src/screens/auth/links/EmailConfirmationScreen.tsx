import { HeaderCloseButton, QoxButton, Text } from 'kestrova-native-ui';
import { errorsToMessage } from '@/api/client/errors';
import { useAuth } from '@/api/records/session';
import { useTranslate } from '@/services/i18n';
import { NavigationService } from '@/services/navigation';
import type { ScreenProps } from '@/services/routes';
import { backToMarket } from '@/widgets/links/backToMarket';
import { Screen } from '@/widgets/page/Screen';
import { useErrorMessage } from '@/widgets/page/useErrorMessage';
import { SvgImgEmailVerified, SvgImgEmailVerify } from '../parts/envelopes';
import { Notice } from '../parts/Notice';
import { activateMember } from './activateMember';
import { useLinkRequest } from './useLinkRequest';

const header = { headerLeft: () => <HeaderCloseButton onPress={backToMarket} /> };

/** Right after a sign-up the screen that waits for this still lies below, and would lead back here. */
const verifyPhone = () =>
  NavigationService.finish('MemberTypeModal', { screen: 'PhoneVerification' });

/** Activates the account of a mailed link. The app also opens it, without a token, once that was done elsewhere. */
export function EmailConfirmationScreen({ route }: ScreenProps<'EmailConfirmationModal'>) {
  const t = useTranslate();
  const { isAuth, isActivated } = useAuth();
  const token = route.params?.invitation_token ?? '';
  const outcome = useLinkRequest(token, () => activateMember(token));
  useErrorMessage(outcome?.error);
  // After a reload there is no token any more: then only the session tells whether it worked.
  const isDone = token ? Boolean(outcome?.data) : isActivated === true;
  const isPending = token !== '' && !outcome;
  const goesOn = isDone && isAuth && outcome?.data?.isOurs !== false;
  return (
    <Screen
      kind="form"
      header={header}
      foot={
        goesOn ? (
          <QoxButton title={t('email_confirmation:verify_phone_number')} onPress={verifyPhone} />
        ) : (
          <QoxButton title={t('common:back_to_market')} onPress={backToMarket} />
        )
      }
    >
      {isDone ? (
        <Notice picture={<SvgImgEmailVerified />} title={t('email_confirmation:title_success')}>
          {goesOn && <Text centred>{t('email_confirmation:desc_success')}</Text>}
        </Notice>
      ) : isPending ? (
        <Notice picture={<SvgImgEmailVerify />} title={t('email_confirmation:title_pending')} />
      ) : (
        <Notice picture={<SvgImgEmailVerify />} title={t('email_confirmation:title_failure')}>
          <Text centred>{t('email_confirmation:desc_failure')}</Text>
          {outcome && (
            <Text role="alert" centred tone="error">
              {errorsToMessage(outcome.error)}
            </Text>
          )}
        </Notice>
      )}
    </Screen>
  );
}
