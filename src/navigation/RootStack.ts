import { BottomTab } from './BottomTab';
import { MaintenanceScreen } from './common/MaintenanceScreen';
import { WebViewScreen } from './common/WebViewScreen';
import * as flows from './flows';
import { gallery } from './gallery';
import { page } from './page';
import { stack, type Row } from './stack';

const headless = { headerShown: false };

/** A flow draws the headers of its own screens. `initial` lies beneath whatever a link opens in it. */
const flow = (screen: Row['screen'], initial?: string): Row => ({
  screen,
  initial,
  options: headless,
});

/** Everything that a user sees: the tabs, and what opens above them. */
export const RootStack = stack(
  {
    BottomTab: { screen: BottomTab, options: headless },
    SignInModal: flow(flows.SignInModal, 'SignIn'),
    NftMarketModal: { screen: flows.NftMarketModal },
    RedemptionModal: { path: 'redemption' },
    TwoFactorModal: {
      screen: flows.TwoFactorScreen,
      path: 'user/2fa',
      title: 'two_factor:nav_title',
    },
    MemberTypeModal: flow(flows.MemberTypeModal, 'MemberType'),
    AvatarSelectionModal: { path: 'user/avatar', title: 'nft:select_photo' },
    WebViewModal: { screen: WebViewScreen },
    PendingOrderModal: {
      screen: page(() => import('@/screens/trade/payment'), 'PendingOrderScreen'),
      path: 'pending_order',
      title: 'order:order_detail',
    },
    TradeModal: flow(flows.TradeModal, 'Trade'),
    SubscribeModal: flow(flows.SubscribeModal, 'Subscribe'),
    YieldProductIntroductionModal: { path: 'yield/:pageId', title: 'tabs:yield' },
    HistoryModal: flow(flows.HistoryModal, 'History'),
    ReceiveModal: flow(flows.ReceiveModal, 'Receive'),
    ReceiveNftModal: { path: 'asset/nft/receive' },
    ProtocolSelectionModal: { path: 'asset/nft/protocol' },
    CollectibleSelectionModal: { path: 'asset/nft/collectible' },
    NftDetailModal: { path: 'asset/nft/:id' },
    TWDWithdrawModal: flow(flows.TWDWithdrawModal, 'TWDWithdraw'),
    USDWithdrawModal: flow(flows.USDWithdrawModal, 'USDWithdraw'),
    SendModal: flow(flows.SendModal, 'Send'),
    WithdrawNftModal: flow(flows.WithdrawNftModal, 'NftContact'),
    TWDDepositModal: flow(flows.TWDDepositModal, 'TWDDeposit'),
    USDDepositModal: { path: 'asset/deposit/usd', title: 'asset:usd_deposit_title' },
    StakeModal: { path: 'stake', title: 'stake:stake_qox' },
    UnstakeModal: { path: 'unstake', title: 'stake:unstake_all' },
    RecurringRequestModal: flow(flows.RecurringRequestModal, 'RecurringRequests'),
    HistoryTokenOrderDetailModal: {
      screen: flows.HistoryTokenOrderDetailScreen,
      path: 'history/order/:orderId',
    },
    HistoryNftOrderDetailModal: { path: 'history/order/nft/:transactionId' },
    HistoryTokenTransactionDetailModal: { path: 'history/transaction/:transactionId' },
    HistoryNftTransactionDetailModal: { path: 'history/transaction/nft/:transactionId' },
    HistoryLendingDetailModal: {},
    HistoryStakeDetailModal: {},
    HistoryZuvioCustomerPaymentTransactionDetailModal: {
      path: 'history/payment/customer/:transactionId',
    },
    HistoryZuvioAgentPaymentTransactionDetailModal: {},
    QRCodeScannerModal: { path: 'qrcode_scanner' },
    MaintenanceModal: { screen: MaintenanceScreen },
    SignUpModal: { path: 'sign_up' },
    EmailVerificationModal: { path: 'email/verify', title: 'email_confirmation:nav_title' },
    DeviceAuthorizationModal: { path: 'user/:token/device/authorization' },
    ResetPasswordModal: { path: 'users/password/edit' },
    UnlockConfirmationModal: { path: 'users/unlock' },
    FreezeModal: { path: 'freeze/:token/edit' },
    KeyCodeModal: { title: 'passcode:passcode_setup' },
    AuthenticatorRemovedModal: {},
    EmailConfirmationModal: { path: 'users/invitation/accept' },
    PriceAlertModal: flow(flows.PriceAlertModal),
    DefiConfirmModal: { path: 'asset/defi' },
    ApiAuthModal: flow(flows.ApiAuthModal),
    AuthAppsModal: { path: 'auth_apps' },
    PartnerContactModal: flow(flows.PartnerContactModal),
    PartnerWithdrawalModal: flow(flows.PartnerWithdrawalModal),
    BindUnionBankModal: flow(flows.BindUnionBankModal),
    ZuvioMerchantPaymentModal: flow(flows.ZuvioMerchantPaymentModal),
    ZuvioPaymentModal: flow(flows.ZuvioPaymentModal),
    CollectPaymentModal: flow(flows.CollectPaymentModal),
    AudioPlayerModal: { path: 'asset/nft/audio', options: headless },
    ...gallery,
  },
  { opensAbove: true },
);
