import { Receipt, StatusFailure, StatusSuccess, useTheme } from 'kestrova-native-ui';
import { ActivityIndicator } from 'react-native';
import { apiErrors, errorsToMessage } from '@/api/client/errors';
import type { Outcome } from '@/api/operations/mutation';
import { useTranslate } from '@/services/i18n';
import type { TextKey } from '@/texts/texts';
import { Screen } from '@/widgets/page/Screen';
import { Notice } from '../../parts/Notice';
import { useLinkRequest } from '../useLinkRequest';

type LinkOutcomeProps = {
  token: string;
  send: () => Promise<Outcome<object>>;
  pending: TextKey;
  success: TextKey;
};

/**
 * Has the server decide on a mailed link, and tells what it said. Without an answer nobody knows, and the page goes on
 * waiting: opening the link once more asks again.
 */
export function LinkOutcome({ token, send, pending, success }: LinkOutcomeProps) {
  const t = useTranslate();
  const { palette } = useTheme();
  const { data, error } = useLinkRequest(token, send) ?? {};
  const isRefused = apiErrors(error).length > 0;
  return (
    <Screen>
      <Receipt backgroundColor={palette.secondaryBgColor}>
        {data ? (
          <Notice picture={<StatusSuccess />} title={t(success)} />
        ) : isRefused ? (
          <Notice picture={<StatusFailure />} title={errorsToMessage(error)} />
        ) : (
          <Notice picture={<ActivityIndicator size="large" color="#999" />} title={t(pending)} />
        )}
      </Receipt>
    </Screen>
  );
}
