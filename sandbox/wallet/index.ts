import { addresses } from './addresses.ts';
import { balances } from './balances.ts';
import { contacts } from './contacts.ts';
import { payouts } from './payouts.ts';
import { quotas } from './quotas.ts';
import { transfers } from './transfers.ts';
import { trend } from './trend.ts';

export const wallet = [balances, addresses, contacts, transfers, payouts, quotas, trend];
