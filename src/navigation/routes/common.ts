import type { ReactNode } from 'react';
import { WebViewScreen } from '../common/WebViewScreen';
import { page } from '../page';
import type { Row, Rows } from '../stack';

declare module '@/services/routes' {
  interface Screens {
    Search: {
      searchPlaceholder: string;
      renderSearchResult: (text: string) => ReactNode;
      onChangeSearchText: (text: string) => void;
      withInsetsBottom?: boolean;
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
    TwoFactorModal: TwoFactorParams;
    WebViewModal: { title: string; url: string; onClose?: () => void };
    MaintenanceModal: { message?: string } | undefined;
    QRCodeScannerModal: {
      title?: string;
      handleBarCodeScanned: (code: { type: string; data: string }) => void;
    };
  }
}

export const TwoFactorScreen = page(() => import('../common/TwoFactorScreen'), 'TwoFactorScreen');

/** Screens that several flows have, each at a path of its own. */
export const search: Row<'Search'> = {
  screen: page(() => import('../common/SearchScreen'), 'SearchScreen'),
  needs: ['renderSearchResult', 'onChangeSearchText'],
};

export const currencySelection: Row<'CurrencySelection'> = {
  screen: page(() => import('../common/CurrencySelectionScreen'), 'CurrencySelectionScreen'),
  title: 'exportTransactionHistory:coin_placeholder',
};

type Modals = 'TwoFactorModal' | 'WebViewModal' | 'MaintenanceModal' | 'QRCodeScannerModal';

export const common: Rows<Modals> = {
  TwoFactorModal: {
    screen: TwoFactorScreen,
    path: 'user/2fa',
    title: 'two_factor:nav_title',
    needs: ['onSubmit'],
  },
  WebViewModal: { screen: WebViewScreen, needs: ['url'] },
  MaintenanceModal: {
    screen: page(() => import('../common/MaintenanceScreen'), 'MaintenanceScreen'),
    options: { headerShown: false },
  },
  QRCodeScannerModal: {
    screen: page(() => import('../common/QRCodeScannerScreen'), 'QRCodeScannerScreen'),
    path: 'qrcode_scanner',
    needs: ['handleBarCodeScanned'],
  },
};
