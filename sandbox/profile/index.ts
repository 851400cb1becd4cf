import { apps } from './apps.ts';
import { features } from './features.ts';
import { profiles } from './profiles.ts';
import { redemptions } from './redemptions.ts';
import { settings } from './settings.ts';

export const profile = [features, profiles, settings, redemptions, apps];
