import { themes } from 'kestrova-native-ui';
import { page } from './page';
import { stack } from './stack';

/**
 * The flows that open above the tabs, each a stack of its own that closes as a whole. The first route of a table is
 * the one that opens when none is named.
 */

const PICK_A_COIN = 'exportTransactionHistory:coin_placeholder';

export const CurrencySelectionScreen = page(
  () => import('./common/CurrencySelectionScreen'),
  'CurrencySelectionScreen',
);
export const SearchScreen = page(() => import('./common/SearchScreen'), 'SearchScreen');
export const TwoFactorScreen = page(() => import('./common/TwoFactorScreen'), 'TwoFactorScreen');

export const SignInModal = stack({
  SignIn: { screen: page(() => import('@/screens/auth/signIn'), 'SignInScreen'), path: 'sign_in' },
  ForgotPasswordModal: { path: 'forgotPassword' },
  UnlockModal: { path: 'unlock' },
});

export const NftMarketModal = stack({
  NftMarketCollection: { path: 'nft_market/collections/:collectionId' },
  NftMarketDetail: { path: 'nft_market/collections/:collectionId/shop/:marketId' },
  NftMarketBuyConfirmation: { path: 'nft_market/collections/:collectionId/shop/:marketId/buy' },
});

export const MemberTypeModal = stack({
  MemberType: { path: 'member/type', title: 'member_type:nav_title' },
  SubmissionProgress: { path: 'progress' },
  SignUpSuccessful: { path: 'signup/success' },
  IDTypeSelection: { path: 'member/id/select' },
  CorpIDTypeSelection: { path: 'member/corporate/id/select' },
  IDVerification: { path: 'member/id/verify' },
  CorporateProfile: { path: 'member/corporate/profile' },
  CountrySelection: { path: 'country/select' },
  UserProfile: { path: 'user/profile' },
  BankAccount: { path: 'bank/account' },
  BankSelection: { path: 'bank/select' },
  BankVerification: { path: 'bank/verify' },
  OpenSelfieCamera: {},
  PreviewSelfie: {},
  KYCFile: { path: 'member/photoid' },
  SelfieExample: {},
  PhoneBill: { path: 'phone/bill' },
  Search: { screen: SearchScreen, path: 'member/search' },
  PhoneVerification: { path: 'member/phone' },
});

export const TradeModal = stack({
  Trade: {
    screen: page(() => import('@/screens/trade/order'), 'TradeScreen'),
    path: 'trade',
    close: true,
  },
  TradeDetail: {
    screen: page(() => import('@/screens/trade/order'), 'TradeDetailScreen'),
    path: 'trade/detail',
    title: 'trade:confirm_order',
  },
  CurrencySelection: {
    screen: CurrencySelectionScreen,
    path: 'trade/currency',
    title: PICK_A_COIN,
  },
});

export const SubscribeModal = stack({
  Subscribe: { path: 'yield/subscribe/:id', title: 'yield:subscribe_title', close: true },
  SubscribeConfirm: { path: 'yield/subscribe/:id/detail', title: 'yield:subscribe_confirm_title' },
});

export const HistoryTokenOrderDetailScreen = page(
  () => import('@/screens/history'),
  'HistoryTokenOrderDetailScreen',
);

export const HistoryModal = stack({
  History: {
    path: 'history',
    tabs: {
      HistoryOrder: 'order',
      HistoryTransaction: 'transaction',
      HistoryLending: 'lending',
      HistoryStake: 'stake',
      HistoryZuvio: 'payment',
    },
    title: 'history:header_title',
  },
  HistoryTokenOrderDetail: {
    screen: HistoryTokenOrderDetailScreen,
    path: 'history/order/:orderId/detail',
  },
  HistoryNftOrderDetail: { path: 'history/order/nft/:transactionId/detail' },
  HistoryTokenTransactionDetail: { path: 'history/transaction/:transactionId/detail' },
  HistoryNftTransactionDetail: { path: 'history/transaction/nft/:transactionId/detail' },
  HistoryLendingDetail: { path: 'history/lending/:subscriptionId/detail' },
  HistoryZuvioCustomerPaymentTransactionDetail: {
    path: 'history/payment/customer/:transactionId/detail',
  },
  HistoryZuvioAgentPaymentTransactionDetail: { path: 'history/payment/agent/detail' },
  ExportTransactionHistory: {
    path: 'history/export',
    title: 'exportTransactionHistory:header_title',
  },
  CurrencySelection: { screen: CurrencySelectionScreen, path: 'history/currency' },
});

export const ReceiveModal = stack({
  Receive: { path: 'receive/:currency', close: true },
  ReceiveDetail: { path: 'receive/:currency/detail' },
  AddressList: { path: 'receive/:currency/addresses' },
});

export const SendModal = stack({
  Contact: { path: 'asset/contact', close: true },
  ContactAdd: { path: 'asset/contact/add' },
  ContactAddTwoFactorModal: { path: 'asset/contact/twofactor' },
  Search: { screen: SearchScreen, path: 'asset/contact/search' },
  Send: { path: 'asset/send', close: true },
  SendDetail: { path: 'asset/send/detail', title: 'asset:confirm_send' },
});

export const TWDWithdrawModal = stack({
  TWDWithdraw: { path: 'asset/withdraw/twd', title: 'asset:withdraw', close: true },
  TWDWithdrawDetail: { path: 'asset/withdraw/twd/detail', title: 'asset:confirm_withdraw' },
});

export const TWDDepositModal = stack({
  TWDDeposit: {
    path: 'asset/deposit/twd',
    tabs: { BankTransfer: 'bank_transfer' },
    title: 'asset:twd_deposit_title',
    close: true,
  },
});

export const USDWithdrawModal = stack({
  USDWithdraw: { path: 'asset/withdraw/usd', title: 'asset:withdraw', close: true },
  USDWithdrawDetail: { path: 'asset/withdraw/usd/detail', title: 'asset:confirm_withdraw' },
});

export const WithdrawNftModal = stack({
  NftContact: { path: 'asset/nft/contacts', close: true },
  NftContactAdd: { path: 'asset/nft/contacts/add' },
  NftContactAddTwoFactor: { path: 'asset/nft/contacts/twofactor' },
  Search: { screen: SearchScreen, path: 'asset/nft/contacts/search' },
  WithdrawNftDetail: { path: 'asset/nft/withdraw', title: 'asset:confirm_send' },
});

export const RecurringRequestModal = stack({
  RecurringRequests: {
    path: 'recurring_requests',
    title: 'recurring_requests:title',
    options: {
      headerStyle: [
        themes.light.defaultNavigationOptions.headerStyle,
        { backgroundColor: '#39a1ff' },
      ],
    },
  },
  CreateRecurringOrder: {
    path: 'recurring_requests/create',
    title: 'recurring_requests:create.title',
  },
  CurrencySelection: {
    screen: CurrencySelectionScreen,
    path: 'recurring_requests/create/currency',
    title: PICK_A_COIN,
  },
  PreviewRecurringOrder: {
    path: 'recurring_requests/create/confirm',
    title: 'recurring_requests:preview.title',
  },
  RecurringOrderDetail: {
    path: 'recurring_requests/:sn/detail',
    title: 'recurring_requests:detail.title',
  },
  RecurringOrderLogs: {
    path: 'recurring_requests/:sn/detail/logs',
    title: 'recurring_requests:logs.title',
  },
});

export const PriceAlertModal = stack({
  PriceAlert: { title: 'price_alert:create', close: true },
  AllPriceAlert: {},
});

export const ApiAuthModal = stack({
  ApiAuth: { path: 'api_auth', title: 'api_auth:title' },
  ApiAuthPermissionRequest: { path: 'api_auth/request' },
});

export const PartnerContactModal = stack({
  PartnerContact: { path: 'partner/contact' },
  TwoFactorForPartnerContact: { screen: TwoFactorScreen, path: 'partner/contact/2fa' },
});

export const PartnerWithdrawalModal = stack({
  PartnerWithdrawal: { path: 'partner/withdrawal' },
  TwoFactorForPartnerWithdrawal: { screen: TwoFactorScreen, path: 'partner/withdrawal/2fa' },
});

export const BindUnionBankModal = stack({
  BindUnionBank: { path: 'usd_bank/bind' },
  BankSelection: { path: 'usd_bank/bind/select' },
  Search: { screen: SearchScreen, path: 'usd_bank/bind/select/search' },
});

export const ZuvioMerchantPaymentModal = stack({
  ZuvioMerchantPayment: { path: 'payment/merchant/:id', title: 'zuvio:merchant_payment_title' },
});

export const ZuvioPaymentModal = stack({
  ZuvioPayment: { path: 'payment/:id', title: 'zuvio:pay.title' },
});

export const CollectPaymentModal = stack({
  CollectPayment: { title: 'zuvio:collect_payment.title' },
  CurrencySelection: { screen: CurrencySelectionScreen, title: PICK_A_COIN },
  PaymentCode: { title: 'zuvio:collect_payment.payment_code' },
});
