/*
 * Gathers the areas around a member's identity into one list.
 */
import { binding } from './binding.ts';
import { identities } from './identities.ts';
import { phones } from './phones.ts';
import { reviews } from './review.ts';

export const identity = [identities, phones, binding, reviews];
