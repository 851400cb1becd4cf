import { nativeBuildVersion } from 'expo-application';
import Constants from 'expo-constants';
import { QoxList, QoxListItem } from 'kestrova-native-ui';
import { useEffect, useState } from 'react';
import { installationId } from '@/api/client/device';
import { useStream } from '@/api/stream/StreamProvider';
import { getPushTokenCache, getPushTokenWithPermissionCheck } from '@/device/push';
import { switchByAppEnv } from '@/services/environment';
import { useTranslate } from '@/services/i18n';
import { Screen } from '@/widgets/page/Screen';
import { diagnosticSections, inLines, type Fact } from './diagnostics';
import { Updates } from './parts/Updates';
import { useWhileInView } from './useWhileInView';

/** Presses on the build number that show what else there is to know. */
const PRESSES = 5;

const IS_DEVELOPMENT = switchByAppEnv({ dev: true, defaultValue: false });

/** Which app this is, whether there is a newer one and, for support staff, what runs on the device. */
export function AboutScreen() {
  const t = useTranslate();
  const { getStatus } = useStream();
  const [status, setStatus] = useState(getStatus);
  const [presses, setPresses] = useState(0);
  const [deviceId, setDeviceId] = useState('');
  const [pushTokens, setPushTokens] = useState({ fresh: '', cached: '' });
  const isOpen = IS_DEVELOPMENT || presses >= PRESSES;

  useEffect(() => {
    installationId().then(
      (id) => setDeviceId(id ?? ''),
      () => {},
    );
  }, []);
  useWhileInView(async () => {
    setStatus(getStatus());
    if (!isOpen) return;
    const fresh = await getPushTokenWithPermissionCheck().catch(() => '');
    setPushTokens({ fresh, cached: getPushTokenCache() });
  });

  const app: Fact[] = [
    { text: t('about:name'), value: inLines(Constants.expoConfig?.name, '/') },
    {
      text: t('about:build_number'),
      value: nativeBuildVersion ?? '-',
      onPress: isOpen ? undefined : () => setPresses(presses + 1),
      testID: 'button_build_number',
    },
    { text: t('about:status'), value: status },
    { text: t('about:version'), value: Constants.expoConfig?.version },
  ];
  return (
    <Screen kind="list">
      <QoxList
        sectionType="grouped"
        sections={[
          { data: app, footerView: <Updates /> },
          ...(isOpen ? diagnosticSections(t, deviceId, pushTokens) : []),
        ]}
        keyExtractor={({ text }) => text}
        renderItem={({ item }) => <QoxListItem {...item} allowsSelection={!!item.onPress} />}
        contentContainerStyle={{ paddingBottom: 64 }}
      />
    </Screen>
  );
}
