/*
 * Words exporting transactions as a CSV sent by email.
 */
import type { Texts } from '../texts';
import type { exportTransactionHistory as en } from '../en/exportTransactionHistory';

/**
 * `last1Y` means the whole previous calendar year and `this1Y` the current year to date: in May
 * 2024, all of 2023 and January to May 2024.
 */
export const exportTransactionHistory: Texts<typeof en> = {
  header_title: '匯出紀錄',
  header_button: '匯出 CSV',
  description: '我們會將查詢結果以 CSV 格式寄到 {{account}}。',
  coin: '幣種',
  coin_placeholder: '選擇幣種',
  duration: '範圍（最多 1 年）',
  last1M: '最近一個月',
  last1Y: '去年整年',
  this1Y: '本年至今',
  custom: '自訂範圍',
  from: '開始日期',
  to: '結束日期',
  reset: '重設',
  export: '匯出',
  submitted: '匯出成功，稍後請查看您的 E-mail 信箱',
  error: {
    start_time_greater_than_end_time: '開始日期不可大於結束日期',
    max_range: '查詢區間上限為 1 年',
  },
};
