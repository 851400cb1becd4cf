/*
 * Words the tables of trading limits, transfer fees and block confirmations.
 */
import type { Texts } from '../texts';
import type { fees as en } from '../en/fees';

/**
 * Tag 0 in the limit labels wraps only 買單 or 賣單, so the side of the order can be styled apart from
 * the rest. The minimum and maximum of a side need the same tag to look alike.
 */
export const fees: Texts<typeof en> = {
  trades: '買賣',
  transactions: '轉帳',
  account: '帳戶',
  sub_title: '註：以上內容若有調整，恕不另行通知。',
  buy_sell_limits: '買賣限額',
  transfer_limits_desc:
    '手續費依區塊鏈網路狀況而定，可能隨時變動，恕不另行通知。最新費用請以發送頁面所示為準。',
  blockchain_confirmations_tip:
    '區塊鏈網路處理交易需要一些時間。下表為各幣種入帳前所需的區塊確認數。',
  coin: '幣種',
  minimum_buy: '<0>買單</0>最小數量',
  maximum_buy: '<0>買單</0>最大數量',
  minimum_sell: '<0>賣單</0>最小數量',
  maximum_sell: '<0>賣單</0>最大數量',
  minimum_send: '最小發送數量',
  network_name: '主網',
  withdrawal_fee: '手續費',
  deposit_confirmations: '區塊確認數',
  explorer: '區塊鏈瀏覽器',
  transaction_tabs: {
    transfer: '發送限額與手續費',
    confirmations: '區塊確認數',
  },
};
