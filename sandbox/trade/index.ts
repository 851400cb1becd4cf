import { orders } from './orders.ts';

export const trade = [orders];
