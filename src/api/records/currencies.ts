import { useRecord } from './records';

/** The fiat in which the user wants to see amounts and prices. */
export const useFiatCurrency = () => useRecord('preference').fiatCurrency;

const readList = (text: string) => JSON.parse(text) as string[];

/** The user's favourite coins, in the user's order. */
export const useFavorites = () => readList(useRecord('favorite').currencies);

/** The coins that have live prices, in the server's order. There are none before the first snapshot. */
export function useAvailableCurrencies() {
  const data = readList(useRecord('availableCurrencies').currencies);
  return { data, loading: data.length === 0 };
}
