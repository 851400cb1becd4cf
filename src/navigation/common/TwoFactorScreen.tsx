import type { StaticScreenProps } from '@react-navigation/native';
import {
  ResponsiveHeader,
  ResponsiveScrollView,
  useResponsive,
  useTheme,
} from 'kestrova-native-ui';
import { useEffect, useEffectEvent } from 'react';
import { Platform, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useTranslate } from '@/services/i18n';
import type { TwoFactorParams } from '@/services/routes';
import { SimpleHeader } from './twoFactor/SimpleHeader';
import { TwoFactorLayout } from './twoFactor/TwoFactorLayout';

/** Partners' sites lead to these, with nothing around them. */
const PARTNER_ROUTES = ['TwoFactorForPartnerContact', 'TwoFactorForPartnerWithdrawal'];

const asFunction = <Value,>(value: Value) => (typeof value === 'function' ? value : undefined);

type Props = StaticScreenProps<Partial<TwoFactorParams> | undefined> & { route: { name: string } };

/** Asks for the one-time code that confirms whatever its caller is about to do. */
export function TwoFactorScreen({ route: { name, params = {} } }: Props) {
  const { type = 'SMS', navTitle, onMount, onSend, onSubmit, ...request } = params;
  const t = useTranslate();
  const { isDesktop } = useResponsive();
  const { palette, styles } = useTheme();
  const { bottom } = useSafeAreaInsets();

  // An address can open this page, but it can't say what the code is for.
  const submit = asFunction(onSubmit);
  useEffect(() => {
    if (Platform.OS === 'web' && !submit) window.location.assign('/');
  }, [submit]);

  const tellCaller = useEffectEvent(() => asFunction(onMount)?.());
  useEffect(() => tellCaller(), []);

  return (
    <>
      {isDesktop && PARTNER_ROUTES.includes(name) && <SimpleHeader />}
      <View
        style={[styles.fill, { paddingBottom: bottom, backgroundColor: palette.secondaryBgColor }]}
      >
        <ResponsiveHeader title={navTitle ?? t('two_factor:nav_title')} />
        <ResponsiveScrollView automaticallyAdjustKeyboardInsets keyboardShouldPersistTaps="handled">
          {submit && (
            <TwoFactorLayout
              {...request}
              type={type}
              onSend={asFunction(onSend)}
              onSubmit={submit}
            />
          )}
        </ResponsiveScrollView>
      </View>
    </>
  );
}
