/*
 * Describes in Chinese what each API scope lets a third party do.
 */
import type { Texts } from '../texts';
import type { api_auth_scopes as en } from '../en/api_auth_scopes';

/**
 * The nesting forms the key, as in `api_auth_scopes:kestrova.order.read`.
 */
export const api_auth_scopes: Texts<typeof en> = {
  kestrova: {
    order: {
      read: '讀取訂單資料',
      history: '讀取訂單及交易紀錄',
      write: '成立或取消訂單',
    },
    wallet: {
      read: '讀取錢包地址',
      history: '讀取發送接收歷史',
      write: '產生新地址及新增地址',
      execute: '提交或取消發送',
    },
    member: { read: '讀取基本資料及帳戶餘額' },
  },
};
