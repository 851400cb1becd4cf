import { Alert, type IconName } from 'kestrova-native-ui';
import { Platform } from 'react-native';
import type { User } from '@/api/profile';
import {
  CARRIER_TYPE,
  DEFAULT_CARRIER_TYPE,
  LANGUAGE,
  TWO_FACTOR_TYPE,
} from '@/api/profile/choices';
import { updateRecord, type Records } from '@/api/records/records';
import { hasText, translate, type Translate } from '@/services/i18n';
import { NavigationService } from '@/services/navigation';
import { COMMUNITY_PAGES, HELP_CENTRE } from '@/services/settings';
import type { TextKey } from '@/texts/texts';
import { openEmailVerificationModal, STAGE } from '@/widgets/guards';
import { openUrl } from '@/widgets/links/openUrl';
import { openFeedback } from './feedback';

const { navigate, navigateWebView } = NavigationService;
const IS_APP = Platform.OS !== 'web';

/** What the rows depend on. */
export type Reader = {
  isAuth: boolean;
  user: User;
  isLoading: boolean;
  preference: Records['preference'];
  /** How the live prices' connection stands. */
  getStatus: () => string;
  version: string;
};

export type Row = {
  /** A text, or a name that is the same in every language. */
  title: TextKey | { name: string };
  detail?: TextKey;
  icon: IconName;
  /** Whether the reader has the row at all. */
  isFor?: (reader: Reader) => boolean;
  /** Stands at the right; true and false are a switch, which `change` turns. */
  value?: (reader: Reader, t: Translate) => string | boolean;
  change?: (isOn: boolean, reader: Reader) => void;
  isDisabled?: (reader: Reader) => boolean;
  open?: (reader: Reader) => unknown;
  /** Has no sign at its end: it opens another app. */
  leavesApp?: boolean;
  testID?: string;
};

/** A row is known by its title. */
export const keyOf = ({ title }: Row) => (typeof title === 'string' ? title : title.name);

export type Section = { rows: Row[]; note?: (reader: Reader) => TextKey | undefined };

const isMember = ({ isAuth }: Reader) => isAuth;
const isActivated = ({ isAuth, user }: Reader) => isAuth && user.isActivated === true;
const hasLevel = (level: number) => (reader: Reader) =>
  isActivated(reader) && reader.user.accountLevel >= level;

/** A text that belongs to a value of the server's, which may be newer than the app. */
export const named = (t: Translate, key: string) => (hasText(key) ? t(key) : '');

/** Leads to what a member has to do next: to confirm the e-mail address, then to be verified. */
export const openNextStep = (user: Pick<User, 'isActivated'>) =>
  user.isActivated
    ? navigate('MemberTypeModal', { screen: 'MemberType' })
    : openEmailVerificationModal();

async function askToVerify(user: User, title: string, message: TextKey) {
  const yes = translate('profile:continue_to_verify');
  if (await Alert.ask(title, translate(message), { yes })) openNextStep(user);
}

/** While the level isn't known, the screen itself finds out. */
const hasReached = (level: number, { user, isLoading }: Reader) =>
  isLoading || user.accountLevel >= level;

function openRedemption(reader: Reader) {
  if (hasReached(STAGE.CAN_RECEIVE_AND_SEND, reader)) return navigate('RedemptionModal');
  const title = translate('redemption:verification_required');
  return askToVerify(reader.user, title, 'redemption:verification_required_desc');
}

function openPaymentMethods(reader: Reader) {
  if (hasReached(STAGE.CAN_TRADE_AND_ABOVE, reader)) return navigate('PaymentMethods');
  return askToVerify(reader.user, '', 'member_type:tier1_warning');
}

const general: Row[] = [
  {
    title: 'profile:fiatCurrency',
    icon: 'nav-lending',
    value: ({ preference }) => preference.fiatCurrency,
    open: () => navigate('PreferenceFiat'),
  },
  {
    title: 'profile:language',
    icon: 'language',
    value: ({ preference: { language } }, t) =>
      language === 'default' ? t(LANGUAGE.default) : LANGUAGE[language],
    open: () => navigate('PreferenceLanguage'),
  },
  {
    title: 'profile:invoice',
    icon: 'pref-invoice',
    isFor: (reader) => isActivated(reader) && !reader.user.isCorporate,
    value({ isLoading, user }, t) {
      if (isLoading || !user.invoice) return '';
      const type = (user.invoice.carrierType || DEFAULT_CARRIER_TYPE) as keyof typeof CARRIER_TYPE;
      return named(t, `preference:invoice.${CARRIER_TYPE[type]}`);
    },
    open: () => navigate('InvoiceSetting'),
  },
  {
    title: 'profile:notification',
    icon: 'pref-notification',
    isFor: (reader) => IS_APP || isMember(reader),
    open: () => navigate('NotificationSetting'),
  },
  {
    title: 'profile:redemption',
    icon: 'icon-ticket',
    isFor: isMember,
    open: openRedemption,
  },
];

const money: Row[] = [
  {
    title: 'profile:fees_and_limits',
    icon: 'pref-fees',
    open: () => navigate('FeesAndLimits'),
  },
  {
    title: 'profile:payment_methods',
    detail: 'profile:payment_methods_desc',
    icon: 'payment-methods',
    isFor: isMember,
    open: openPaymentMethods,
  },
];

const onPhone = (reader: Reader) => IS_APP && isMember(reader);

const security: Row[] = [
  {
    title: 'profile:auto_logout',
    icon: 'pref-auto-logout',
    isFor: onPhone,
    value: ({ preference }) => preference.autoLogout,
    change: (autoLogout) => updateRecord('preference', { autoLogout }),
  },
  {
    title: 'profile:passcode',
    icon: 'pref-passcode',
    isFor: onPhone,
    value: ({ preference }) => preference.passcode !== '',
    // It turns once the flow that opens has stored or removed the passcode.
    change: (_, { preference }) =>
      navigate('KeyCodeModal', { step: preference.passcode ? 'remove' : 'create' }),
  },
  {
    title:
      Platform.OS === 'ios' ? 'passcode:unlock_with_touchid' : 'passcode:unlock_with_fingerprint',
    icon: 'pref-touchid',
    isFor: (reader) => onPhone(reader) && reader.preference.supportBiometrics,
    value: ({ preference }) => preference.biometricsOn,
    change: (biometricsOn) => updateRecord('preference', { biometricsOn }),
    isDisabled: ({ preference }) => preference.passcode === '',
  },
  {
    title: 'profile:two_factor',
    icon: 'pref-2fa',
    isFor: isActivated,
    value({ isLoading, user }, t) {
      const type = user.twoFactorType as keyof typeof TWO_FACTOR_TYPE;
      return isLoading ? '' : named(t, `preference:two_factor.${TWO_FACTOR_TYPE[type]}`);
    },
    open: () => navigate('TwoFactorSetting'),
  },
  {
    title: 'profile:change_password',
    icon: 'pref-password',
    isFor: isActivated,
    open: () => navigate('ChangePassword'),
  },
  {
    title: 'profile:api',
    icon: 'pref-api',
    isFor: hasLevel(STAGE.CAN_RECEIVE_AND_SEND),
    open: () => navigate('AuthAppsModal'),
  },
];

const community: Row[] = COMMUNITY_PAGES.map(({ name, icon, url }) => ({
  title: { name },
  icon,
  leavesApp: true,
  open: () => openUrl(url),
}));

const help: Row[] = [
  {
    title: 'profile:contact_us',
    icon: 'pref-contact-us',
    open: () => navigate('ContactUs'),
  },
  {
    title: 'profile:faq',
    icon: 'pref-faq',
    open: () => navigateWebView('FAQ', HELP_CENTRE),
  },
  {
    title: 'profile:user_feedback',
    icon: 'pref-feedback',
    open: ({ user, getStatus }) => openFeedback(user.email, getStatus()),
  },
  {
    title: 'profile:otc',
    icon: 'pref-otc',
    open: () => openUrl(translate('profile:otc_url')),
  },
  {
    title: 'about:nav_title',
    icon: 'pref-about',
    value: ({ version }) => `v${version}`,
    open: () => navigate('About'),
    testID: 'button_about',
  },
];

const SECTIONS: Section[] = [
  { rows: general },
  { rows: money },
  {
    rows: security,
    note: ({ preference }) => (preference.supportBiometrics ? 'passcode:warning' : undefined),
  },
  { rows: community },
  { rows: help },
];

/** What the reader gets to see: a section without any row goes as a whole. */
export const sectionsFor = (reader: Reader) =>
  SECTIONS.map(({ rows, note }) => ({
    data: rows.filter(({ isFor }) => isFor?.(reader) ?? true),
    note: note?.(reader),
  })).filter(({ data }) => data.length > 0);
