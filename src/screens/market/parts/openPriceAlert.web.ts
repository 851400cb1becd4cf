import { showAppOnlyDialog } from '@/widgets/links/appOnly';

/** Price alerts are pushes, which only the app receives. */
export const openPriceAlert = async (_currency: string) => showAppOnlyDialog();
