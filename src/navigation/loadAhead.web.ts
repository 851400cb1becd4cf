import type * as native from './loadAhead';
import { fetchCode } from './page';
import { shop } from './routes/nft';
import { settings } from './routes/profile';
import { order } from './routes/trade';
import { assets } from './routes/wallet';
import { products } from './routes/yield';

/** For the first page to get its prices and pictures. */
const FIRST_PAGE_MS = 3000;

/** Where most members go next, the likeliest first. */
const NEXT = [assets, order, products, settings, shop];

async function loadNext() {
  try {
    for (const load of NEXT) await fetchCode<unknown>(load);
  } catch {
    // Whoever opens the screen asks for its code anew.
  }
}

/** Has code there before somebody asks for it, unless they save data. */
export const loadAhead: typeof native.loadAhead = () => {
  const { connection } = navigator as { connection?: { saveData?: boolean } };
  if (!connection?.saveData) setTimeout(loadNext, FIRST_PAGE_MS);
};
