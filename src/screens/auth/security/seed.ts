import { useQuery } from '@apollo/client/react';
import { cache } from '@/api/client/cache';
import { graphql } from '@/api/graphql';
import { useAuth } from '@/api/records/session';
import { NavigationService } from '@/services/navigation';
import { confirmByCode } from '@/widgets/form/confirmByCode';
import { bindTOTPSeed } from './operations';
import { formatSecret } from './rules';

/** Every question gives another seed, so one answer serves until it is bound: it may be in the member's app already. */
const TOTP_SEED = graphql(`
  query totpSeed {
    totpSeed {
      otpauth
      secret
    }
  }
`);

/** The key of an authenticator that is yet to be bound, in the form that `Loaded` takes. */
export function useSeed() {
  const { isAuth } = useAuth();
  const { data, loading, ...query } = useQuery(TOTP_SEED, { skip: !isAuth });
  const { otpauth, secret } = data?.totpSeed ?? {};
  return {
    ...query,
    loading: loading || !isAuth,
    data: otpauth && secret ? { otpAuthUri: otpauth, secret: formatSecret(secret) } : undefined,
  };
}

export const forgetSeed = () => cache.evict({ id: 'ROOT_QUERY', fieldName: 'totpSeed' });

/** Binds the authenticator that holds the key, which its first code proves. */
export const bindAuthenticator = (caller: string, secret: string, setAsDefault: boolean) =>
  confirmByCode({
    factor: 'APP',
    act: (otpInput) =>
      bindTOTPSeed(caller, { totpSeedInput: { token: otpInput.otp, setAsDefault } }),
    onDone() {
      // The screens of the set-up have served their purpose: no way back leads to them.
      NavigationService.navigate('TwoFactorSetting');
      // In one step with their closing, a browser's would.
      requestAnimationFrame(() => {
        NavigationService.navigate('TwoFactorActivated', { secret });
        forgetSeed();
      });
    },
  });
