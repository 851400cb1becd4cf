import { balances } from './balances.ts';
import { payouts } from './payouts.ts';
import { quotas } from './quotas.ts';

export const wallet = [balances, payouts, quotas];
