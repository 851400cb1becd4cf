import { features } from './features.ts';
import { profiles } from './profiles.ts';

export const profile = [features, profiles];
