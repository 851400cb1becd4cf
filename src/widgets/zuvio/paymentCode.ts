import { STORE_URL } from '@/services/sitePages';

const START = `${STORE_URL}&zuvioId=`;

/** What the QR code of a payment request holds. Any other camera than this app's leads to where the app is to be had. */
export const toPaymentCode = (id: string) => `${START}zuvio:id:${id}`;

/** The id of the payment request in a scanned text; none when it is another kind of code. */
export const readPaymentCode = (text: string) => text.replace(START, '').split(':')[2];
