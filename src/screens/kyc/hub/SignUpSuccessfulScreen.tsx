import { HeaderCloseButton, MLoadingSpinner, QoxButton, Text } from 'kestrova-native-ui';
import { useEffect, type ReactNode } from 'react';
import { useProfile } from '@/api/profile';
import { useStreamPendingOrder } from '@/api/stream/StreamProvider';
import { useTranslate } from '@/services/i18n';
import { NavigationService } from '@/services/navigation';
import type { ScreenProps } from '@/services/routes';
import { DarkStatusBar } from '@/widgets/page/DarkStatusBar';
import { Loaded } from '@/widgets/page/Loaded';
import { Screen } from '@/widgets/page/Screen';
import { LaterLink } from '../parts/LaterLink';
import { doneBy, getSubmissionStage, STEPS_NEED } from '../steps';
import { backToHub, openStep } from '../links';
import { AvatarProgressRenderer } from './parts/AvatarProgressRenderer';

const LAST_STAGE = 2;

const toMarket = () => NavigationService.reset();

/** Everything for an account level is submitted: says how long the check takes, and what comes next. */
export function SignUpSuccessfulScreen({ route }: ScreenProps<'SignUpSuccessful'>) {
  const stage = route.params?.stage ?? LAST_STAGE;
  if (stage === 1) return <LevelOne />;
  return stage === LAST_STAGE || stage === 0 ? <LevelTwo /> : <NoStage />;
}

function LevelOne() {
  const t = useTranslate();
  const hasPendingOrder = useStreamPendingOrder().status === 'pending';
  return (
    <Completed stage={1} onClose={backToHub}>
      <Loaded query={useProfile({ skipCache: true, needs: STEPS_NEED })}>
        {(profile) => (
          <QoxButton
            title={t('signup_successful:tier1_next_action')}
            onPress={() => openStep(getSubmissionStage(doneBy(profile)), profile, hasPendingOrder)}
          />
        )}
      </Loaded>
      <LaterLink />
    </Completed>
  );
}

function LevelTwo() {
  const t = useTranslate();
  return (
    <Completed stage={2} onClose={toMarket}>
      <QoxButton title={t('back_to_market')} onPress={toMarket} />
    </Completed>
  );
}

type CompletedProps = { stage: 1 | 2; onClose: () => void; children: ReactNode };

function Completed({ stage, onClose, children }: CompletedProps) {
  const t = useTranslate();
  return (
    <Screen
      kind="form"
      header={{
        title: t(`signup_successful:tier${stage}`),
        headerLeft: () => <HeaderCloseButton onPress={onClose} />,
      }}
    >
      <DarkStatusBar />
      <AvatarProgressRenderer stage={stage} />
      <Text size="title" centred>
        {t(`signup_successful:tier${stage}_title`)}
      </Text>
      <Text>{t(`signup_successful:tier${stage}_desc`)}</Text>
      {children}
    </Screen>
  );
}

/** An address can hold any number. */
function NoStage() {
  useEffect(backToHub, []);
  return <MLoadingSpinner />;
}
