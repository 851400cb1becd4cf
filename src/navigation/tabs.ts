import { DEVICE_LAYOUT } from 'kestrova-native-ui';
import { MarketDetailScreen, MarketScreen } from '@/screens/market';
import { PlainPage } from './common/PlainPage';
import { CurrencySelectionScreen, SearchScreen } from './flows';
import { page } from './page';
import { stack } from './stack';

/** The stacks below the tabs. */

const MarketDesktopScreen = page(
  () => import('@/screens/market/MarketDesktopScreen'),
  'MarketDesktopScreen',
);

/** A wide web page shows the list and the detail side by side. */
const onOnePage = !DEVICE_LAYOUT.isMobile && !DEVICE_LAYOUT.isTabletApp;

export const MarketTab = stack({
  Market: { screen: onOnePage ? MarketDesktopScreen : MarketScreen, path: 'market' },
  MarketDetail: {
    screen: onOnePage ? MarketDesktopScreen : MarketDetailScreen,
    path: 'market/:currency',
  },
  MarketEdit: {
    screen: page(() => import('@/screens/market/MarketEditScreen'), 'MarketEditScreen'),
    path: 'market/edit',
    title: 'edit_market:edit_market_list',
  },
  Search: { screen: SearchScreen, path: 'market/search' },
});

export const YieldTab = stack({
  Lending: { path: 'yield', title: 'tabs:yield' },
  CurrencySelection: {
    screen: CurrencySelectionScreen,
    path: 'yield/filter',
    title: 'exportTransactionHistory:coin_placeholder',
  },
});

export const NftMarketScreen = PlainPage;

export const AssetTab = stack({
  Asset: {
    path: 'asset',
    tabs: { AssetSpot: 'spot', AssetLending: 'lending', AssetNft: 'nft' },
    title: 'tabs:asset',
  },
  AssetDetail: { path: 'asset/:currency' },
});

export const ProfileTab = stack({
  Profile: { path: 'profile', title: 'tabs:profile' },
  PreferenceFiat: { path: 'profile/preference/fiat' },
  PreferenceLanguage: { path: 'profile/preference/language' },
  NotificationSetting: { path: 'notification/setting' },
  FeesAndLimits: {
    path: 'docs/fees-limits',
    tabs: { FeesAndLimitsTrades: 'trades', FeesAndLimitsTransfers: 'transfers' },
    title: 'profile:fees_and_limits',
  },
  PaymentMethods: {
    path: 'profile/payment_methods',
    tabs: { BankTransfer: 'bank_transfer', AccountBinding: 'account_binding' },
  },
  ContactUs: { path: 'contact_us' },
  About: { path: 'profile/about' },
  ChangePassword: { path: 'changePassword' },
  InvoiceSetting: { path: 'invoice' },
  AppTwoFactor: { path: 'mfa/app' },
  ManualTwoFactor: { path: 'mfa/manual' },
  AutoTwoFactor: { path: 'mfa/auto' },
  TwoFactorSetting: { path: 'mfa' },
  TwoFactorActivated: { path: 'mfa/activated' },
  CurrencySelection: { screen: CurrencySelectionScreen, path: 'docs/fees-limits/filter' },
  Deletion: { path: 'profile/delete_account' },
});
