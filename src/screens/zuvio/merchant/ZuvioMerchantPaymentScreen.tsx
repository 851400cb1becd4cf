import { useEffect, type ReactNode } from 'react';
import { NavigationService } from '@/services/navigation';
import type { ScreenProps } from '@/services/routes';

type Page = (props: ScreenProps<'ZuvioMerchantPayment'>) => ReactNode;

/** A merchant's page is for browsers, which show the code to the app. */
export const ZuvioMerchantPaymentScreen: Page = () => {
  useEffect(() => NavigationService.reset(), []);
  return null;
};
