import { HeaderCloseButton, QoxButton, StatusSuccess, Text } from 'kestrova-native-ui';
import { StyleSheet, View } from 'react-native';
import { useProfile } from '@/api/profile';
import { useStreamPendingOrder } from '@/api/stream/StreamProvider';
import { hasText, useTranslate } from '@/services/i18n';
import type { ScreenProps } from '@/services/routes';
import { CheckedIcon } from '@/widgets/page/CheckedIcon';
import { Loaded } from '@/widgets/page/Loaded';
import { Screen } from '@/widgets/page/Screen';
import { holderOf, documentOf, type Holder } from '../kycDocuments';
import { doneBy, LEVEL_1, LV2_PROGRESS, STEPS_NEED, type Progress } from '../steps';
import { backToHub, openStep } from '../links';
import { LaterLink } from '../parts/LaterLink';

/** The texts that speak of steps, for each kind of member. */
const KEYS: Record<Holder, [start: string, end: string]> = {
  citizen: ['submission_progress:', ''],
  foreigner: ['submission_progress:', '_arc'],
  company: ['submission_progress:corp.', ''],
};

/** An address can hold any number. */
const toStep = (stage = 0) =>
  Math.min(
    Math.max(Math.trunc(stage) || LV2_PROGRESS.PHONE, LV2_PROGRESS.PHONE),
    LV2_PROGRESS.BANK,
  );

/** Says what has just been submitted, what is in, and what comes next. */
export function SubmissionProgressScreen({
  route: { params = {} },
}: ScreenProps<'SubmissionProgress'>) {
  const t = useTranslate();
  const stage = toStep(params.stage);
  const isBank = stage === LV2_PROGRESS.BANK;
  return (
    <Screen
      kind="form"
      header={{
        title: t(isBank ? 'signup_successful:tier2' : 'id_verification:title'),
        headerLeft: () => <HeaderCloseButton onPress={backToHub} />,
      }}
    >
      <Loaded query={useProfile({ skipCache: true, needs: STEPS_NEED })}>
        {(profile) => <Steps profile={profile} stage={stage} action={params.action} />}
      </Loaded>
    </Screen>
  );
}

type StepsProps = { profile: Progress; stage: number; action?: number };

function Steps({ profile, stage, action }: StepsProps) {
  const t = useTranslate();
  const hasPendingOrder = useStreamPendingOrder().status === 'pending';
  const { user } = profile;
  const [start, end] = KEYS[holderOf(user)];
  const headline = `${start}stage_title_${action}${end}`;
  const button = `${start}stage_${stage}_action${end}`;
  const done = doneBy(profile);
  return (
    <>
      <View style={styles.picture}>
        <StatusSuccess />
      </View>
      {hasText(headline) && (
        <Text size="title" centred aria-live="polite">
          {t(headline)}
        </Text>
      )}
      <View role="list" style={styles.list}>
        {LEVEL_1.map((item, step) => {
          if (item === 'validPhone' && user.isCorporate) return null;
          // The profile may take a moment to hear of the latest step.
          const isDone = done[item] || step === action;
          const title =
            item === 'validPhone'
              ? 'member_type:is_valid_phone'
              : item === 'basicInfo'
                ? 'member_type:feature_identity_info'
                : documentOf(item, user).title;
          return (
            <View
              key={item}
              accessible
              role="listitem"
              aria-label={`${t(title)}, ${t(isDone ? 'submitted' : 'unverified')}`}
              style={styles.item}
            >
              <CheckedIcon checked={isDone} />
              <Text style={styles.words}>{t(title)}</Text>
            </View>
          );
        })}
      </View>
      <QoxButton
        title={hasText(button) ? t(button) : t('continue')}
        onPress={() => openStep(stage, profile, hasPendingOrder)}
      />
      <LaterLink />
    </>
  );
}

const styles = StyleSheet.create({
  picture: { alignItems: 'center' },
  list: { gap: 16, paddingVertical: 8 },
  item: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  words: { flex: 1 },
});
