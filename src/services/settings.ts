import type { IconName } from 'kestrova-native-ui';
import { switchByAppEnv } from './environment';

/**
 * What the maker of a build may set from outside, with made-up defaults. The bundler replaces each
 * `process.env` expression by its value, so every name has to be written out.
 */

const PRODUCTION_WEB = process.env.EXPO_PUBLIC_PRODUCTION_WEB ?? 'https://www.kestrova.example';
const STAGING_WEB = process.env.EXPO_PUBLIC_STAGING_WEB ?? 'https://staging.kestrova.example';
const DEVELOPMENT_WEB =
  process.env.EXPO_PUBLIC_DEVELOPMENT_WEB ?? 'https://development.kestrova.example';

export const WEB_ORIGINS = {
  production: PRODUCTION_WEB,
  staging: STAGING_WEB,
};

export const WEB_APP_URI = switchByAppEnv({
  prod: PRODUCTION_WEB,
  stag: STAGING_WEB,
  dev: DEVELOPMENT_WEB,
  defaultValue: STAGING_WEB,
});

export const APP_SCHEME = 'kestrova';

/** The server that phones talk to. A web page talks to the host that it came from. */
export const API_SERVER = process.env.EXPO_PUBLIC_API;

/** The server of the live prices, where that is another one. */
export const STREAM_SERVER = process.env.EXPO_PUBLIC_STREAM;

export const HELP_CENTRE = process.env.EXPO_PUBLIC_HELP_CENTRE ?? 'https://help.kestrova.example';
export const CORPORATE_SIGN_UP =
  process.env.EXPO_PUBLIC_CORPORATE_SIGN_UP ?? 'https://forms.kestrova.example/corporate';
export const STATUS_PAGE = process.env.EXPO_PUBLIC_STATUS_PAGE ?? 'https://status.kestrova.example';
/** Where the road authority says whose driving licence still has to be renewed. */
export const LICENSE_PAGE =
  process.env.EXPO_PUBLIC_LICENSE_PAGE ?? 'https://roads.example/licence-validity';

export const DOCUMENT_VIEWER =
  process.env.EXPO_PUBLIC_DOCUMENT_VIEWER ?? 'https://documents.kestrova.example';

/** Whose bot check guards the forms of the web build. */
export const BOT_CHECK_PROVIDER =
  process.env.EXPO_PUBLIC_BOT_CHECK_PROVIDER ?? 'https://policies.google.com';

export const CUSTOMER_SERVICE = {
  email: process.env.EXPO_PUBLIC_CS_EMAIL ?? 'support@kestrova.example',
  phone: process.env.EXPO_PUBLIC_CS_PHONE ?? '02-5550-0100',
};

export const OFFICES = {
  taipei: {
    en: process.env.EXPO_PUBLIC_TAIPEI_OFFICE_EN ?? '1 Example Rd., Xinyi Dist., Taipei City',
    'zh-TW': process.env.EXPO_PUBLIC_TAIPEI_OFFICE_ZH ?? '台北市信義區範例路 1 號',
    directions: process.env.EXPO_PUBLIC_TAIPEI_OFFICE_DIRECTIONS ?? '捷運範例站 1 號出口',
    map: process.env.EXPO_PUBLIC_TAIPEI_OFFICE_MAP ?? 'https://maps.example/kestrova-taipei',
  },
  taichung: {
    en: process.env.EXPO_PUBLIC_TAICHUNG_OFFICE_EN ?? '1 Example Rd., Xitun Dist., Taichung City',
    'zh-TW': process.env.EXPO_PUBLIC_TAICHUNG_OFFICE_ZH ?? '台中市西屯區範例路 1 號',
    map: process.env.EXPO_PUBLIC_TAICHUNG_OFFICE_MAP ?? 'https://maps.example/kestrova-taichung',
  },
};

/** The government's platform for electronic invoices. */
export const EINVOICE_PLATFORM =
  process.env.EXPO_PUBLIC_EINVOICE_PLATFORM ?? 'https://einvoice.example';

export const COMPANY = {
  name: {
    en: process.env.EXPO_PUBLIC_COMPANY_NAME_EN ?? 'Kestrova Inc.',
    'zh-TW': process.env.EXPO_PUBLIC_COMPANY_NAME_ZH ?? 'Kestrova 股份有限公司',
  },
  taxId: process.env.EXPO_PUBLIC_COMPANY_TAX_ID ?? '00000000',
};

/** The bank that takes TWD where an order names none. */
export const DEFAULT_TWD_DEPOSIT = {
  bank: process.env.EXPO_PUBLIC_TWD_DEPOSIT_BANK ?? '998 北極星商業銀行',
  branch: process.env.EXPO_PUBLIC_TWD_DEPOSIT_BRANCH ?? '0017 敦南分行',
};

export const CUSTODY_WEB = process.env.EXPO_PUBLIC_CUSTODY_WEB ?? 'https://www.tolven.example';

/** Where anybody can look up what has happened on a chain. */
export const EXPLORERS: Record<string, string> = {
  bitcoin: process.env.EXPO_PUBLIC_BITCOIN_EXPLORER ?? 'https://bitcoin.explorer.example',
  ethereum: process.env.EXPO_PUBLIC_ETHEREUM_EXPLORER ?? 'https://ethereum.explorer.example',
  multichain: process.env.EXPO_PUBLIC_MULTICHAIN_EXPLORER ?? 'https://chains.explorer.example',
  tron: process.env.EXPO_PUBLIC_TRON_EXPLORER ?? 'https://tron.explorer.example',
  polygon: process.env.EXPO_PUBLIC_POLYGON_EXPLORER ?? 'https://polygon.explorer.example',
  solana: process.env.EXPO_PUBLIC_SOLANA_EXPLORER ?? 'https://solana.explorer.example',
  arbitrum: process.env.EXPO_PUBLIC_ARBITRUM_EXPLORER ?? 'https://arbitrum.explorer.example',
  dogecoin: process.env.EXPO_PUBLIC_DOGECOIN_EXPLORER ?? 'https://dogecoin.explorer.example',
  cardano: process.env.EXPO_PUBLIC_CARDANO_EXPLORER ?? 'https://cardano.explorer.example',
  polkadot: process.env.EXPO_PUBLIC_POLKADOT_EXPLORER ?? 'https://polkadot.explorer.example',
  filecoin: process.env.EXPO_PUBLIC_FILECOIN_EXPLORER ?? 'https://filecoin.explorer.example',
  tezos: process.env.EXPO_PUBLIC_TEZOS_EXPLORER ?? 'https://tezos.explorer.example',
  bnb: process.env.EXPO_PUBLIC_BNB_EXPLORER ?? 'https://bnb.explorer.example',
  ethereumClassic:
    process.env.EXPO_PUBLIC_ETHEREUM_CLASSIC_EXPLORER ??
    'https://ethereum-classic.explorer.example',
  algorand: process.env.EXPO_PUBLIC_ALGORAND_EXPLORER ?? 'https://algorand.explorer.example',
  ethereumTest:
    process.env.EXPO_PUBLIC_ETHEREUM_TEST_EXPLORER ?? 'https://ethereum-test.explorer.example',
  polygonTest:
    process.env.EXPO_PUBLIC_POLYGON_TEST_EXPLORER ?? 'https://polygon-test.explorer.example',
};

/** Tells how much ether is staked. */
export const BEACON_EXPLORER =
  process.env.EXPO_PUBLIC_BEACON_EXPLORER ?? 'https://beacon.explorer.example';

export const SOLANA_DOCUMENTATION =
  process.env.EXPO_PUBLIC_SOLANA_DOCUMENTATION ?? 'https://documentation.solana.example';

/** The app's pages in the two stores; until there are any, the web site's download page. */
export const STORE_PAGES = {
  ios: process.env.EXPO_PUBLIC_APP_STORE_PAGE ?? `${PRODUCTION_WEB}/app/download`,
  android: process.env.EXPO_PUBLIC_PLAY_STORE_PAGE ?? `${PRODUCTION_WEB}/app/download`,
};

/** What shows 3D models on phones. The digest keeps the network that serves it from serving anything else. */
export const MODEL_VIEWER = {
  address:
    process.env.EXPO_PUBLIC_MODEL_VIEWER ??
    'https://unpkg.com/@google/model-viewer@3.2.1/dist/model-viewer.min.js',
  digest:
    process.env.EXPO_PUBLIC_MODEL_VIEWER_DIGEST ??
    'sha384-qRhvbKYxWjea72l2jN96ok6uxNckrowuUqun+XH5B3g3UqZRAJMrQ8yQUEBxbzq6',
};

/** Whoever sends coins to one of these accounts takes part in the DeFi product, whose contract is at the address. */
export const DEFI_ACCOUNTS = (
  process.env.EXPO_PUBLIC_DEFI_ACCOUNTS ??
  [1, 2, 3, 4, 5].map((number) => `defi-${number}@kestrova.example`).join(' ')
).split(' ');
export const DEFI_CONTRACT =
  process.env.EXPO_PUBLIC_DEFI_CONTRACT ?? `${PRODUCTION_WEB}/documents/defi.pdf`;

/** The authenticator that the app offers to set up by itself, and the guide to another one. */
export const AUTHENTICATOR_PAGES = {
  ios:
    process.env.EXPO_PUBLIC_AUTHENTICATOR_IOS ??
    'https://apps.apple.com/app/google-authenticator/id388497605',
  android:
    process.env.EXPO_PUBLIC_AUTHENTICATOR_ANDROID ??
    'https://play.google.com/store/apps/details?id=com.google.android.apps.authenticator2',
};
export const AUTHY_GUIDE = process.env.EXPO_PUBLIC_AUTHY_GUIDE ?? 'https://authy.com/guides';

/** Where error reports go; without it none are sent. */
export const ERROR_REPORTS_ENDPOINT = process.env.EXPO_PUBLIC_ERROR_REPORTS;

/** Where analytics events go; without it none are sent. */
export const ANALYTICS_ENDPOINT = process.env.EXPO_PUBLIC_ANALYTICS;

/** The domains whose addresses belong to staff. */
export const EMPLOYEE_DOMAINS = [process.env.EXPO_PUBLIC_EMPLOYEE_DOMAIN ?? 'kestrova.example'];

type Page = { name: string; icon: IconName; url: string };

const FACEBOOK: Page = {
  name: 'Facebook',
  icon: 'pref-facebook',
  url: process.env.EXPO_PUBLIC_FACEBOOK ?? 'https://facebook.example/kestrova',
};

/** The maker's pages elsewhere, with the icons that stand for them: where news come quickly, and all. */
export const SOCIAL_PAGES: Page[] = [
  FACEBOOK,
  {
    name: 'Telegram',
    icon: 'pref-telegram',
    url: process.env.EXPO_PUBLIC_TELEGRAM ?? 'https://telegram.example/qox',
  },
];
export const COMMUNITY_PAGES: Page[] = [
  FACEBOOK,
  {
    name: 'LINE',
    icon: 'pref-line',
    url: process.env.EXPO_PUBLIC_LINE ?? 'https://line.example/kestrova',
  },
  {
    name: 'Blog',
    icon: 'pref-blog',
    url: process.env.EXPO_PUBLIC_BLOG ?? 'https://blog.kestrova.example',
  },
  {
    name: 'YouTube',
    icon: 'pref-youtube',
    url: process.env.EXPO_PUBLIC_YOUTUBE ?? 'https://youtube.example/kestrova',
  },
];

/** The form whose fields the app fills in beforehand. */
export const FEEDBACK_FORM =
  process.env.EXPO_PUBLIC_FEEDBACK_FORM ?? 'https://forms.kestrova.example/feedback';
