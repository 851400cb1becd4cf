import Constants from 'expo-constants';
import {
  channel,
  createdAt,
  isEmbeddedLaunch,
  manifest,
  reloadAsync,
  updateId,
} from 'expo-updates';
import { Alert, copyText, showSnackBar } from 'kestrova-native-ui';
import { eraseStorage } from '@/api/records/persistence';
import { captureError } from '@/services/errorReports';
import { translate, type Translate } from '@/services/i18n';

export type Fact = {
  text: string;
  value?: string | boolean | null;
  onPress?: () => void;
  itemType?: 'button';
  testID?: string;
};

/** Breaks a long text behind every separator. */
export const inLines = (text: string | null | undefined, separator: string) =>
  text?.replaceAll(separator, `${separator}\n`);

/** What a fact is, down to an empty text; nothing for one that the platform doesn't have. */
const shown = (value: unknown) =>
  typeof value === 'string' && value !== '' ? value : JSON.stringify(value);

async function copy(text: string) {
  if (await copyText(text)) showSnackBar(translate('copied'), { status: 'success' });
}

const copied = (text: string, value: string, content = value): Fact => ({
  text,
  value,
  onPress: () => void copy(content),
});

const action = (text: string, onPress: () => void, testID?: string): Fact => ({
  text,
  onPress,
  itemType: 'button',
  testID,
});

/** The app's configuration as it came with the code that runs. */
const configuration = () =>
  'extra' in manifest ? (manifest.extra?.expoClient ?? undefined) : undefined;

function updateFacts(): Fact[] {
  const config = configuration();
  const facts: [string, unknown][] = [
    ['Channel', channel],
    ['UpdateId', inLines(updateId, '-')],
    ['Created At', createdAt],
    ['isEmbeddedLaunch', isEmbeddedLaunch],
    ['Version', config?.version],
    ['RuntimeVersion', config?.runtimeVersion],
    ['SdkVersion', config?.sdkVersion],
    ['KxCodeVersion', inLines(config?.extra?.kxCodeVersion, '-')],
  ];
  return facts.map(([text, value]) => ({ text, value: shown(value) }));
}

function crash() {
  // Outside of every handler, as a fault of the app itself would be.
  setTimeout(() => {
    throw new Error('App crashed');
  });
}

async function erase() {
  const question = translate('settings:erase_data_confirmation');
  const answers = { yes: translate('settings:erase'), isDestructive: true };
  if (!(await Alert.ask(question, '', answers))) return;
  try {
    await eraseStorage();
    await reloadAsync();
  } catch {
    Alert.alert('Reload failed.');
  }
}

type PushTokens = { fresh: string; cached: string };

/** What support staff and developers ask for. */
export const diagnosticSections = (
  t: Translate,
  deviceId: string,
  { fresh, cached }: PushTokens,
) => [
  {
    data: [
      { text: 'SDK Version', value: Constants.expoConfig?.sdkVersion },
      copied('deviceId', inLines(deviceId, '-') ?? ''),
      { text: 'debugMode', value: __DEV__ },
    ],
  },
  {
    headerTitle: 'Expo Push Token',
    data: [
      copied('From Expo server', inLines(fresh, 'Token') ?? '', fresh),
      copied('From Store', inLines(cached, 'Token') ?? '', cached),
    ],
  },
  { headerTitle: 'Expo Update', data: updateFacts() },
  {
    headerTitle: 'Constants',
    data: [{ text: '.installationId', value: shown(inLines(deviceId, '-')) }],
  },
  {
    headerTitle: 'Sentry',
    data: [
      action('Crash Me', crash),
      action('Sentry Crash Test', () => captureError(new Error('App Sentry Exception'))),
    ],
  },
  { data: [action(t('settings:erase_data'), () => void erase(), 'button_erase_data')] },
];
