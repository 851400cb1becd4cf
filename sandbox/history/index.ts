import { exports } from './exports.ts';
import { nfts } from './nfts.ts';
import { stakes } from './stakes.ts';
import { transactions } from './transactions.ts';

export const history = [transactions, nfts, stakes, exports];
