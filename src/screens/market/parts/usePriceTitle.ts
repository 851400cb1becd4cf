/** A phone's app has no page title. */
export const usePriceTitle = (..._price: [currency: string, fiat: string, price?: string]) => {};
