/**
 * The routes that code navigates to, with their parameters. A link can open most of them, so a screen treats what it
 * reads as unknown until it has seen its kind.
 */

/** A stack or the tabs, opened at one of their screens. */
type Child = { screen?: string; params?: object; initial?: boolean } | undefined;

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
  EmailVerificationModal:
    { email?: string; resendEmail?: () => void; isFromDesktopHeader?: boolean } | undefined;
  MemberTypeModal: Child;
  TradeModal: Child;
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
