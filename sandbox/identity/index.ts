import { identities } from './identities.ts';

export const identity = [identities];
