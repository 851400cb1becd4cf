/** Enough of an address to know it again. */
export const shortAddress = (address: string | null | undefined) =>
  address ? `${address.slice(0, 7)}...${address.slice(-7)}` : '';
