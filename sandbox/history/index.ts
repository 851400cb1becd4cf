import { transactions } from './transactions.ts';

export const history = [transactions];
