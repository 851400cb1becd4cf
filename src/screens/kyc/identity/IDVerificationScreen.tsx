import {
  Alert,
  DatePickerSelect,
  getCountryName,
  PickerSelect,
  QoxButton,
  Selector,
  showSnackBar,
  Text,
  TextInput,
} from 'kestrova-native-ui';
import { useState } from 'react';
import { useProfile } from '@/api/profile';
import { Analytics, GA4_EVENTS } from '@/services/analytics';
import { currentLanguage, useTranslate } from '@/services/i18n';
import { NavigationService } from '@/services/navigation';
import { DatePicker } from '@/widgets/form/DatePicker';
import { useForm } from '@/widgets/form/useForm';
import { blocking, useSubmit } from '@/widgets/form/useSubmit';
import { Loaded } from '@/widgets/page/Loaded';
import { Screen } from '@/widgets/page/Screen';
import { doneBy, getSubmissionStage, LV2_PROGRESS, STEPS_NEED, type Progress } from '../steps';
import { Fact } from '../parts/Fact';
import { Reason } from '../parts/Reason';
import { Company } from './Company';
import { updateUserProfile } from './operations';
import {
  EARLIEST_BIRTHDAY,
  ID_ISSUE_AREAS,
  ID_MARK_TYPES,
  kindsOf,
  latestBirthday,
  toMarkDate,
  toProfileInput,
} from './rules';

/** What a person tells of themselves. A company is none: its data come from our staff. */
export const IDVerificationScreen = () => (
  <Screen kind="form">
    <Loaded query={useProfile({ needs: STEPS_NEED })}>
      {(profile) => (profile.user.isCorporate ? <Company /> : <IdentityForm profile={profile} />)}
    </Loaded>
  </Screen>
);

/** What is wrong with these also shows in an alert: the form is long, and they may be out of sight. */
const TYPED = ['fullName', 'identityNumber', 'arcNumber'] as const;

const toLettersAndDigits = (text: string) => text.replace(/[^a-z\d]/gi, '');

function IdentityForm({ profile }: { profile: Progress }) {
  const t = useTranslate();
  const [openedAt] = useState(Date.now);
  const [nationality, setNationality] = useState('TW');
  // Once this form is sent there is a number, and the fields that came with the first one stay.
  const [hasNumber] = useState(profile.user.identityNumber !== '');
  const kinds = kindsOf(nationality, hasNumber);
  const { values, errors, checkFields, shownError, set, field, choice } = useForm(kinds, {
    gender: 'M',
  });
  const isCitizen = nationality === 'TW';

  const chooseNationality = () =>
    NavigationService.navigate('CountrySelection', {
      onCompleted: (code) => {
        NavigationService.navigate('IDVerification');
        setNationality(code);
      },
    });

  const { submit, isSubmitting } = useSubmit(async () => {
    const messages = new Set(TYPED.flatMap((name) => errors[name] ?? []));
    if (messages.size > 0) Alert.alert('', [...messages].join('\n'));
    if (!checkFields()) return;

    const took = Date.now() - openedAt;
    const userProfileInput = toProfileInput(nationality, hasNumber, values);
    if (!(await blocking(updateUserProfile('IDVerificationScreen', { userProfileInput })))) return;
    Analytics.trackFirebaseEvent(GA4_EVENTS.KYC.SUBMIT_PROFILE_INFO_SUCCESS, {
      ditto_flag: '0',
      time_delta: String(took),
    });
    showSnackBar(t('id_verification:personal_info_submitted'), { status: 'success' });
    if (profile.itemSubmitted.photoId) return NavigationService.back();
    NavigationService.replace('SubmissionProgress', {
      stage: getSubmissionStage({ ...doneBy(profile), basicInfo: true }),
      action: LV2_PROGRESS.INFO,
    });
  });

  return (
    <>
      <Reason
        textKey={isCitizen ? 'id_verification:personal_info_desc' : 'id_verification:arc_desc'}
      />
      <Selector
        label={t('id_verification:nationality')}
        value={getCountryName(nationality, currentLanguage())}
        onToggleSelector={chooseNationality}
      />
      <Fact
        label={t('id_verification:id_type')}
        value={t(isCitizen ? 'id_verification:taiwan_id' : 'id_verification:passport')}
      />
      <TextInput
        label={t(isCitizen ? 'id_verification:id_number' : 'id_verification:passport_number')}
        placeholder={t(
          isCitizen ? 'id_verification:id_number_ex' : 'id_verification:passport_number_ex',
        )}
        {...field('identityNumber')}
        onChangeText={(text) => set({ identityNumber: toLettersAndDigits(text) })}
      />
      {!isCitizen && (
        <TextInput
          label={t('id_verification:arc_number')}
          placeholder={t('id_verification:arc_number_ex')}
          {...field('arcNumber')}
        />
      )}
      <TextInput
        label={t('id_verification:name')}
        placeholder={t('id_verification:name')}
        {...field('fullName')}
      />
      <DatePicker
        label={t('id_verification:birthday')}
        value={values.birthday}
        onChange={(birthday) => set({ birthday })}
        minimumDate={EARLIEST_BIRTHDAY}
        maximumDate={latestBirthday()}
        errorMessage={
          values.birthday || !shownError('birthday')
            ? shownError('birthday')
            : t('id_verification:error_birthday')
        }
      />
      {!isCitizen && (
        <PickerSelect
          label={t('id_verification:gender')}
          placeholder={t('id_verification:gender')}
          items={[
            { value: 'F', label: t('id_verification:female') },
            { value: 'M', label: t('id_verification:male') },
          ]}
          {...choice('gender')}
        />
      )}
      {kinds.idMarkDate && (
        <>
          <DatePickerSelect
            showROCYear
            startYear={2005}
            label={t('id_verification:mark_date.label')}
            yearPlaceholder={t('id_verification:mark_date.year')}
            monthPlaceholder={t('id_verification:mark_date.month')}
            dayPlaceholder={t('id_verification:mark_date.day')}
            onChange={(day) => set({ idMarkDate: toMarkDate(day) })}
            errorMessage={shownError('idMarkDate')}
          />
          <PickerSelect
            label={t('id_verification:issue_area')}
            placeholder={t('id_verification:issue_area')}
            items={ID_ISSUE_AREAS}
            {...choice('idIssueArea')}
          />
          <Text size="small" style={{ marginTop: -16 }}>
            {t('id_verification:issue_area_tip')}
          </Text>
          <PickerSelect
            label={t('id_verification:mark_type')}
            placeholder={t('id_verification:mark_type')}
            items={Object.entries(ID_MARK_TYPES).map(([value, name]) => ({
              value,
              label: t(`id_verification:${name}`),
            }))}
            {...choice('idMarkType')}
          />
        </>
      )}
      <QoxButton title={t('submit')} disabled={isSubmitting} onPress={() => void submit()} />
    </>
  );
}
