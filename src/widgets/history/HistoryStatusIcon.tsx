import { StatusFailure, StatusPending, StatusSuccess } from 'kestrova-native-ui';
import { outcomeOnReceipt } from './outcomes';

const ICONS = {
  success: <StatusSuccess />,
  warning: <StatusPending />,
  error: <StatusFailure />,
};

/** How any record of the history stands; nothing for a state that tells neither way. */
export function HistoryStatusIcon({ status }: { status: string | null | undefined }) {
  const outcome = outcomeOnReceipt(status);
  return outcome && ICONS[outcome];
}
