import type { Texts } from '../texts';
import type { price_alert as en } from '../en/price_alert';

export const price_alert: Texts<typeof en> = {
  create: '設定到價通知',
  create_desc: '設定您希望收到通知的目標價格。',
  edit: '編輯到價通知',
  all: '全部通知',
  target_price: '目標價格',
  current_buy_price: '目前買入價格',
  current_sell_price: '目前賣出價格',
  buy_alert: '買入價格通知',
  sell_alert: '賣出價格通知',
  alert_limit_warning:
    '設定至多 20 個到價通知，每個到價通知限通知一次。Kestrova 不支援跨裝置進行推播通知。',
  no_alert: '尚無到價通知',
  no_alert_desc: '新增到價通知，留意您的目標價格。',
  create_btn: '新增到價通知',
  app_only: '到價通知僅限於 App 使用',
  app_only_desc: '立即下載 App 設定到價通知，隨時掌握市場動態！',
  download_app: '下載 App',
  buy_price_hit: '買入價格到達',
  sell_price_hit: '賣出價格到達',
  target_price_on: '已開啟到價通知',
  created: '已新增到價通知',
  deleted: '已刪除到價通知',
  updated: '已更新到價通知',
};
