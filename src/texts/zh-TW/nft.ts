import { HELP_CENTRE } from '@/services/settings';
import type { Texts } from '../texts';
import type { nft as en } from '../en/nft';

export const nft: Texts<typeof en> = {
  my_nfts: '我的 NFT',
  protocols: '區塊鏈',
  collectibles: '系列',
  hidden: '已隱藏',
  select_protocols: '選擇區塊鏈',
  select_collectibles: '選擇系列',
  no_nfts_yet: '尚無 NFT',
  properties: '屬性',
  nft_description: '作品介紹',
  collection_description: '系列介紹',
  details: '詳細資訊',
  token_id: 'Token ID',
  contract_address: '合約地址',
  withdraw: '發送',
  transfer_processing: '發送處理中...',
  withdraw_suspended: '暫停發送',
  refresh_success: '已排入更新，請於幾分鐘後再查看…',
  select_photo: '選擇照片',
  use_default: '使用預設頭像',
  choose_from_nft_assets: '從我的 NFT 選擇',
  insufficient_fee: 'QOX 餘額不足',
  insufficient_fee_content: 'QOX 餘額：{{qoxBalance}} QOX\n手續費：{{withdrawalFee}} QOX',
  top_up: '買入 QOX',
  fee: '手續費',
  protocol: '協定',
  transaction_time: '交易時間',
  updated_time: '更新時間',
  contact_add_info:
    'ⓘ Kestrova「只」支援經 Ethereum / Polygon 的發送。透過任何其他協定發送將導致資產遺失。',
  error_loading_nft: '不支援此 NFT 的檔案格式',
  hidden_tip: {
    title: '為什麼我的 NFT 被隱藏？',
    desc: '基於安全考量，Kestrova 會將可疑的 NFT 移至「已隱藏」。',
    desc_more: '如何取消隱藏？ >',
    link: `${HELP_CENTRE}/zh-TW/support/solutions/articles/hidden-nfts`,
  },
  withdraw_dialog: {
    title: '確認發送',
    content: '此 NFT 有疑慮，可能導致交易失敗。確定要發送嗎？',
  },
  hide_nft: {
    hide_title: '隱藏 NFT',
    hide_desc: '您可以在「已隱藏」中找到此 NFT，並取消隱藏。',
    unhide_title: '取消隱藏 NFT',
    hide_success: '已隱藏 NFT。',
    unhide_success: '已取消隱藏 NFT。',
  },
};
