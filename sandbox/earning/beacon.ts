import type { Area } from '../brokerage.ts';

/** What explorers of the Ethereum beacon chain tell of its latest epoch, at their own path. In gwei. */
const epoch = () => ({ status: 'OK', data: { totalvalidatorbalance: 34_512_806_500_000_000 } });

export const beacon: Area = { reads: { 'beacon/api/v1/epoch/latest': epoch } };
