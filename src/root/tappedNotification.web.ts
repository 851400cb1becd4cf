import type * as native from './tappedNotification';

/** A web page gets no pushes that could be tapped. */
export const useTappedNotification: typeof native.useTappedNotification = () => {};
