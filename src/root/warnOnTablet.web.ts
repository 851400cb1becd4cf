import type { warnOnTablet as native } from './warnOnTablet';

/** This is where the tablets are sent. */
export const warnOnTablet: typeof native = async () => {};
