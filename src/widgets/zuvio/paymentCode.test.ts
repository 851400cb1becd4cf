import { STORE_URL } from '@/services/sitePages';
import { readPaymentCode, toPaymentCode } from './paymentCode';

test.each([
  [toPaymentCode('4f2a-91'), '4f2a-91'],
  ['zuvio:id:4f2a', '4f2a'],
  ['zuvio:id:4f2a:9', '4f2a'],
  ['zuvio:id:', ''],
  ['', undefined],
  [STORE_URL, undefined],
  ['bitcoin:bc1q', undefined],
])('%s names the request %s', (text, id) => expect(readPaymentCode(text)).toBe(id));
