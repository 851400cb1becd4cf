import { NavigationService } from '@/services/navigation';
import { useMissing as useMissingEntry } from '@/widgets/page/useMissing';

const openShop = () => NavigationService.navigate('NftMarketTab');

/** Leads back to the market when what an address names isn't on sale any more. */
export const useMissing = (error: unknown) => useMissingEntry(error, openShop);
