import { useAvailableCurrencies, useFavorites } from '@/api/records/currencies';

/** The coins on offer: the favourites in the user's order, then the others in the stream's. */
export function useOrderedCurrencies() {
  const { data: available } = useAvailableCurrencies();
  const favorites = useFavorites();
  return [
    ...favorites.filter((code) => available.includes(code)),
    ...available.filter((code) => !favorites.includes(code)),
  ];
}
