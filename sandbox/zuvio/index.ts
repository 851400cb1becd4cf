/*
 * Hands out the area of payment requests as a list.
 */
import { payments } from './payments.ts';

export const zuvio = [payments];
