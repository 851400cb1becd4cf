import type { ScreenProps } from '@/services/routes';
import { verifyDevice } from './operations';
import { LinkOutcome } from './parts/LinkOutcome';

/** Lets a new device in. The mail may be read on any other one. */
export function DeviceAuthorizationScreen({ route }: ScreenProps<'DeviceAuthorizationModal'>) {
  const { token, did = '' } = route.params;
  return (
    <LinkOutcome
      token={token}
      send={() => verifyDevice('DeviceAuthorizationScreen', { token, didFromEmail: did })}
      pending="device_authorization:title_pending"
      success="device_authorization:title_success"
    />
  );
}
