import { PAYMENT_METHOD } from '@/api/money/orders';
import { areKnown } from '@/api/operations/memberQuery';
import type { PendingOrder } from './documents';

/** Whether a partial result has all that a payment takes: until when, how much, and where to. */
export function isPayable(order: PendingOrder) {
  const { status, createdAt, quoteAmount, debit, paymentType } = order;
  const { bankCode, bankAccountNumber } = order.depositBankAccount ?? {};
  const { code1, code2, code3 } = order.barcodeInfo ?? {};
  const place =
    paymentType === PAYMENT_METHOD.ATM ? [bankCode, bankAccountNumber] : [code1, code2, code3];
  return areKnown(
    status,
    createdAt,
    quoteAmount?.value,
    quoteAmount?.currency,
    debit,
    paymentType,
    ...place,
  );
}
