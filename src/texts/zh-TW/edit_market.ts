/*
 * Words pinning chosen currencies in the market list.
 */
import type { Texts } from '../texts';
import type { edit_market as en } from '../en/edit_market';

export const edit_market: Texts<typeof en> = {
  edit_market_list: '編輯市場列表',
  edit_market_desc: '將您關注的幣種置頂，隨時掌握行情。',
};
