/*
 * Holds the English wording for viewing, hiding and withdrawing NFTs. The help link is put
 * together from the settings on load, whereas the two amounts in the fee message are left for the
 * caller to fill at display time.
 */
import { HELP_CENTRE } from '@/services/settings';

/**
 * `insufficient_fee_content` puts balance and fee on separate lines and adds the unit itself, so
 * the values go in as bare amounts: 3 and 5 give “QOX Balance: 3 QOX” above “Withdrawal Fee: 5
 * QOX”. The names in braces must match those in the Chinese text, because the tests compare them.
 */
export const nft = {
  my_nfts: 'My NFTs',
  protocols: 'Protocols',
  collectibles: 'Collectibles',
  hidden: 'Hidden',
  select_protocols: 'Select Protocols',
  select_collectibles: 'Select Collectibles',
  no_nfts_yet: 'No NFTs yet',
  properties: 'Properties',
  nft_description: 'Description',
  collection_description: 'About Collection',
  details: 'Details',
  token_id: 'Token ID',
  contract_address: 'Contract Address',
  withdraw: 'Withdraw',
  transfer_processing: 'Transfer Processing...',
  withdraw_suspended: 'Withdraw Suspended',
  refresh_success: 'We’ve queued this item for an update. Check back in minutes…',
  select_photo: 'Select Photo',
  use_default: 'Use Default',
  choose_from_nft_assets: 'Choose from NFT assets',
  insufficient_fee: 'Insufficient QOX balance',
  insufficient_fee_content:
    'QOX Balance: {{qoxBalance}} QOX\nWithdrawal Fee: {{withdrawalFee}} QOX',
  top_up: 'Top Up',
  fee: 'Fee',
  protocol: 'Protocol',
  transaction_time: 'Transaction Time',
  updated_time: 'Updated Time',
  contact_add_info:
    'ⓘ Kestrova only supports Ethereum / Polygon for withdrawals, coins withdrawn via other protocols will result in loss of funds.',
  error_loading_nft: 'Unsupported NFT media',
  hidden_tip: {
    title: 'Why are my NFTs hidden?',
    desc: 'Due to security concerns, Kestrova hides suspicious items in the "Hidden tag".',
    desc_more: 'How to unhide? >',
    link: `${HELP_CENTRE}/en/support/solutions/articles/hidden-nfts`,
  },
  withdraw_dialog: {
    title: 'Withdraw Confirmation',
    content:
      'This suspicious NFT may cause a transaction failure. Are you sure you want to withdraw?',
  },
  hide_nft: {
    hide_title: 'Hide NFT',
    hide_desc: 'You can find the hidden NFT in the “Hidden tab” and unhide it.',
    unhide_title: 'Unhide NFT',
    hide_success: 'Item was hidden.',
    unhide_success: 'Item was unhidden.',
  },
};
