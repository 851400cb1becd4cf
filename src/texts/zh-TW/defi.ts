/*
 * Asks for consent before subscribing to DeFi products.
 */
import type { Texts } from '../texts';
import type { defi as en } from '../en/defi';

/**
 * `agreement` pulls in 合約條款 from the `form` namespace.
 */
export const defi: Texts<typeof en> = {
  header_title: '同意申購',
  title: '申購 DeFi 商品',
  body: '轉入資金申購 DeFi 商品前，請先閱讀並同意以下條款。',
  agreement: '我已閱讀並同意<0>$t(form:term_and_condition)</0>',
};
