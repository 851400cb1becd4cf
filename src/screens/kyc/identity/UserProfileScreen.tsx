import { getCountryName, QoxButton } from 'kestrova-native-ui';
import { useProfile } from '@/api/profile';
import { currentLanguage, hasText, useTranslate } from '@/services/i18n';
import { NavigationService } from '@/services/navigation';
import { EmojiWarning } from '@/widgets/page/EmojiWarning';
import { Loaded } from '@/widgets/page/Loaded';
import { Screen } from '@/widgets/page/Screen';
import { holderOf } from '../kycDocuments';
import { Fact } from '../parts/Fact';
import { Company } from './Company';

const NOTE_COLOR = 'rgba(190, 190, 190, 0.15)';

/** What a person has told. It can be told anew until it is verified. */
export function UserProfileScreen() {
  const t = useTranslate();
  return (
    <Screen kind="form">
      <Loaded query={useProfile({ needs: ['kyc'] })}>
        {({ user }) => {
          if (user.isCorporate) return <Company />;
          const { nationality, identityNumber, arcNumber, fullName, birthday, kyc } = user;
          const gender = `id_verification:${user.gender}`;
          return (
            <>
              {kyc.profileVerified && (
                <EmojiWarning
                  emoji="💁"
                  text={t('member_type:edit_profile_warning')}
                  backgroundColor={NOTE_COLOR}
                />
              )}
              <Fact
                label={t('id_verification:nationality')}
                value={getCountryName(nationality, currentLanguage())}
              />
              <Fact
                label={t(
                  holderOf(user) === 'foreigner'
                    ? 'id_verification:passport_number'
                    : 'id_verification:id_number',
                )}
                value={identityNumber}
              />
              {!!arcNumber && <Fact label={t('id_verification:arc_number')} value={arcNumber} />}
              <Fact label={t('id_verification:name')} value={fullName} />
              <Fact label={t('id_verification:birthday')} value={birthday} />
              <Fact
                label={t('id_verification:gender')}
                value={hasText(gender) ? t(gender) : undefined}
              />
              {!kyc.profileVerified && (
                <QoxButton
                  title={t('id_verification:update')}
                  onPress={() => NavigationService.navigate('IDVerification')}
                />
              )}
            </>
          );
        }}
      </Loaded>
    </Screen>
  );
}

/** What is known of a company, whose data only our staff change. */
export function CorporateProfileScreen() {
  const t = useTranslate();
  return (
    <Screen kind="form">
      <Loaded query={useProfile()}>
        {({ user: { nationality, identityNumber, fullName, birthday } }) => (
          <>
            <EmojiWarning
              emoji="💁"
              text={t('member_type:edit_corporate_profile_warning')}
              backgroundColor={NOTE_COLOR}
            />
            <Fact
              label={t('member_type:corporate_info.place_of_issue')}
              value={getCountryName(nationality, currentLanguage())}
            />
            <Fact label={t('member_type:corporate_info.vat_num')} value={identityNumber} />
            <Fact label={t('member_type:corporate_info.name')} value={fullName} />
            <Fact label={t('member_type:corporate_info.date')} value={birthday} />
            <Fact label={t('member_type:corporate_info.type')} value={t('id_verification:C')} />
          </>
        )}
      </Loaded>
    </Screen>
  );
}
