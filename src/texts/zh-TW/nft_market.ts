import { WEB_ORIGINS } from '@/services/settings';
import type { Texts } from '../texts';
import type { nft_market as en } from '../en/nft_market';

export const nft_market: Texts<typeof en> = {
  title: 'NFT 市集',
  headline: 'Nimbra-\nNFT 一站購足',
  home_feature: '簡單又可靠的 NFT 體驗。',
  ongoing_events: '進行中的活動',
  event_title: '系列作品',
  token_copy_successful: '已複製',
  launch_on: '🚀 {{time}} 開賣',
  published_by: '發行方',
  listed_from: '上架自',
  third_party: '第三方',
  amount: '數量',
  buy_available: '可售數量 {{availableAmount}} / {{maxSupply}}',
  purchase_limit: '限購數量 {{purchaseLimit}}',
  price: '價格',
  tip_lv2: '完成 LV2 驗證',
  buy_now: '立即購買',
  buy_suspended: '暫停購買',
  buy_confirmation: '確認購買',
  balance_insufficient: '餘額不足',
  insufficient_balance: '餘額不足',
  list_price: '售價',
  payment_method: '付款方式',
  twd_balance_available: '可用餘額：{{value}}',
  agreement:
    '我已閱讀並同意<0>$t(nft_market:tos)</0>。\n\n點選「確認」後，訂單將立即成立，款項會從您的線上餘額或加密貨幣錢包扣除。\n\n訂單成立後無法取消或退款，區塊鏈可能需要兩小時完成確認。',
  tos: 'Kestrova NFT 市集條款',
  tos_url: `${WEB_ORIGINS.production}/nft-market/tos`,
  label: { upcoming: '即將銷售', salesEnd: '銷售結束', soldOut: '售罄' },
  countdown_unit: { days: '日', hours: '時', mins: '分', secs: '秒' },
};
