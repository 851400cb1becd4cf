import type { ScreenProps } from '@/services/routes';
import { verifyUnlock } from './operations';
import { LinkOutcome } from './parts/LinkOutcome';

export function UnlockConfirmationScreen({ route }: ScreenProps<'UnlockConfirmationModal'>) {
  const { unlock_token: token } = route.params;
  return (
    <LinkOutcome
      token={token}
      send={() => verifyUnlock('UnlockConfirmationScreen', { token })}
      pending="unlock:title_pending"
      success="unlock:title_success"
    />
  );
}
