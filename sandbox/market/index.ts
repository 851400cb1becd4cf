/*
 * Gathers the areas that show the market into one list.
 */
import { campaigns } from './campaigns.ts';
import { markets } from './markets.ts';

export const market = [campaigns, markets];
