import type * as native from './loadAhead';
import { fetchCode } from './page';
import { shop } from './routes/nft';
import { settings } from './routes/profile';
import { order } from './routes/trade';
import { assets } from './routes/wallet';
import { products } from './routes/yield';

/** Where most members go next, the likeliest first. */
const NEXT = [assets, order, products, settings, shop];

/** Also for the first page to get its pictures. */
const REST_MS = 1500;

const rest = () => new Promise((resolve) => setTimeout(resolve, REST_MS));

async function loadNext() {
  let scrolledAt = 0;
  const note = () => (scrolledAt = performance.now());
  addEventListener('scroll', note, true);
  try {
    for (const load of NEXT) {
      // To read code takes longer than a frame: whoever scrolls would see it.
      do await rest();
      while (performance.now() - scrolledAt < REST_MS);
      await fetchCode<unknown>(load);
    }
  } catch {
    // Whoever opens the screen asks for its code anew.
  }
  removeEventListener('scroll', note, true);
}

/** Has code there before somebody asks for it, unless they save data. */
export const loadAhead: typeof native.loadAhead = () => {
  const { connection } = navigator as { connection?: { saveData?: boolean } };
  if (!connection?.saveData) void loadNext();
};
