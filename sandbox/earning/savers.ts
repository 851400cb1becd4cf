import type { Account } from '../brokerage.ts';

/** Whoever may trade and owns both of these has put money to work before. */
export const isSaver = ({ level, owns }: Account) => level === 2 && Boolean(owns.BTC && owns.QOX);
