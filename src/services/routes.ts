import type { Amount } from 'kestrova-native-ui';
import type { OrderSide, PaymentMethod } from '@/api/money/orders';

/**
 * The routes that code navigates to, with their parameters. A link can open most of them, so a screen treats what it
 * reads as unknown until it has seen its kind.
 */

/** A stack or the tabs, opened at one of their screens. */
type Child = { screen?: string; params?: object; initial?: boolean } | undefined;

/** How the screen that asks for a one-time code is opened, whatever the code confirms. */
export type TwoFactorParams = {
  /** The factor that the code belongs to: SMS or APP. */
  type: string;
  /** A sign-in takes a code without the id of its request. */
  purpose?: 'SignIn';
  /** Asks the server for a code: when the screen opens, and again for each resend. */
  onSend?: (isResend: boolean) => Promise<{ data?: object; error?: unknown }>;
  /** When the caller has asked for the first code itself, in ms since the epoch. */
  alreadySentAt?: number;
  /** Does what the code confirms, closes the screen after success and tells what went wrong otherwise. */
  onSubmit: (otp: string, otpId: string) => unknown;
  onMount?: () => void;
  customIcon?: string;
  navTitle?: string;
};

export type RouteParams = {
  BottomTab: Child;
  Landing: undefined;
  MarketTab: Child;
  YieldTab: Child;
  NftMarketTab: undefined;
  AssetTab: Child;
  ProfileTab: Child;
  MarketDetail: { currency: string; oneDayTrendColor?: string };
  MarketEdit: undefined;
  Search: {
    searchPlaceholder: string;
    renderSearchResult: (text: string) => React.ReactNode;
    onChangeSearchText: (text: string) => void;
    withInsetsBottom?: boolean;
  };
  SignInModal: Child;
  SignUpModal: undefined;
  TwoFactorModal: TwoFactorParams;
  EmailVerificationModal:
    { email?: string; resendEmail?: () => void; isFromDesktopHeader?: boolean } | undefined;
  MemberTypeModal: Child;
  BindUnionBankModal: Child;
  TradeModal: Child;
  TradeDetail: {
    side: OrderSide;
    base: string;
    quote: string;
    /** What the member typed, in one of the two currencies. */
    lockedAmount: Amount;
    price: string;
    paymentType: PaymentMethod;
    /** Whether the TWD balance pays as much of a buy as it can. */
    payWithBalance: boolean;
  };
  CurrencySelection:
    | {
        /** What there is to choose from. Without it the server names the coins. */
        currencies?: readonly string[];
        /** Then "yield" stands for those that can be lent. */
        type?: string;
        onCompleted?: (currency: string) => void;
      }
    | undefined;
  PendingOrderModal: { orderId: string };
  HistoryModal: Child;
  HistoryTokenOrderDetailModal: { orderId: string };
  RecurringRequestModal: Child;
  PriceAlertModal: Child;
  ZuvioPaymentModal: Child;
  CollectPaymentModal: undefined;
  QRCodeScannerModal: {
    title?: string;
    handleBarCodeScanned: (code: { type: string; data: string }) => void;
  };
  MaintenanceModal: { message?: string };
  WebViewModal: { title: string; url: string; onClose?: () => void };
};

export type RouteName = keyof RouteParams;
