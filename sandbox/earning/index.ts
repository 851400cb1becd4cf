/*
 * Gathers the areas through which members earn into one list.
 */
import { beacon } from './beacon.ts';
import { plans } from './plans.ts';
import { staking } from './staking.ts';
import { subscriptions } from './subscriptions.ts';

export const earning = [subscriptions, staking, plans, beacon];
