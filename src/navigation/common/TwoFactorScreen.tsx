import type { StaticScreenProps } from '@react-navigation/native';
import { useResponsive } from 'kestrova-native-ui';
import { useEffect } from 'react';
import { Platform } from 'react-native';
import { useTranslate } from '@/services/i18n';
import type { TwoFactorParams } from '@/services/routes';
import { Screen } from '@/widgets/page/Screen';
import { SimpleHeader } from './twoFactor/SimpleHeader';
import { TwoFactorLayout } from './twoFactor/TwoFactorLayout';

/** Partners' sites lead to these: the logo tells whose page it is. */
const PARTNER_ROUTES = ['TwoFactorForPartnerContact', 'TwoFactorForPartnerWithdrawal'];

const asFunction = <Value,>(value: Value) => (typeof value === 'function' ? value : undefined);

type Props = StaticScreenProps<Partial<TwoFactorParams> | undefined> & {
  route: { key: string; name: string };
};

/** Asks for the one-time code that confirms whatever its caller is about to do. */
export function TwoFactorScreen({ route: { key, name, params = {} } }: Props) {
  const { type = 'SMS', navTitle, onOpen, onSend, onSubmit, ...request } = params;
  const t = useTranslate();
  const { isDesktop } = useResponsive();

  // An address can open this page, but it can't say what the code is for.
  const submit = asFunction(onSubmit);
  useEffect(() => {
    if (Platform.OS === 'web' && !submit) window.location.replace('/');
  }, [submit]);

  useEffect(() => asFunction(onOpen)?.(key), [onOpen, key]);

  return (
    <>
      {isDesktop && PARTNER_ROUTES.includes(name) && <SimpleHeader />}
      <Screen
        kind="form"
        header={{
          title: navTitle ?? t('two_factor:nav_title'),
          // A wide page has the way back in place of the cross.
          ...(isDesktop && { headerLeft: undefined }),
        }}
      >
        {submit && (
          <TwoFactorLayout {...request} type={type} onSend={asFunction(onSend)} onSubmit={submit} />
        )}
      </Screen>
    </>
  );
}
