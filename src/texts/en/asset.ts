import { HELP_CENTRE } from '@/services/settings';

const confirmations = (coin: string, blocks: number, time: string) =>
  `For ${coin}, ${blocks === 1 ? '1 block confirmation is' : `${blocks} block confirmations are`} required and it may take up to ${time} to confirm the transaction.`;

const addressOf = (protocol: string, blocks: number, time: string, coin: string) =>
  `Address of ${protocol} starts with “0x”. ${blocks} blockchain confirmations are required and could take around ${time} for ${coin} to deposit the fund.`;

const sendsOnlyOn = (networks: string) =>
  `ⓘ Kestrova only supports ${networks} for withdrawals, coins withdrawn via other protocols will result in loss of funds.`;

export const asset = {
  spot: 'Spot',
  yield: 'Yield',
  nfts: 'NFTs',
  total_balance: 'Total Balance',
  spot_balance: 'Spot Balance',
  asset_distribution: 'Asset Distribution',
  asset_trend: 'Asset Trend',
  hide_micro_assets: 'Hide Micro Assets',
  hide_micro_assets_desc: 'Assets valued less than {{ amount }} {{currency}}',
  currency_twd: 'TWD',
  currency_usd: 'USD',
  balance: 'Balance : {{balance}}',
  available: 'Available',
  locked: 'Locked',
  coin: 'Coin',
  amount: 'Amount',
  value: 'Value',
  actions: 'Actions',
  unit: { K: 'K', M: 'M', B: 'B', T: 'T' },

  send: 'Withdraw',
  receive: 'Deposit',
  fiat_withdraw: 'Withdraw',
  fiat_deposit: 'Deposit',
  twd_deposit_title: 'Deposit TWD',
  usd_deposit_title: 'Deposit USD',

  withdraw: 'Withdraw',
  withdraw_usd: 'Withdraw USD',
  withdraw_confirmation: 'Withdraw Confirmation',
  withdraw_confirmation_desc:
    'Your transaction cannot be cancelled. Are you sure you want to withdraw?',
  confirm_withdraw: 'Confirm Withdraw',
  withdraw_agreement:
    'I agree the transaction cannot to be cancelled, and it may take 1-3 business days to transfer funds to your bank account.',
  usd_withdraw_agreement:
    'I agree the transaction cannot to be cancelled, and it may take 2-3 business days to transfer funds to your bank account.',
  per_withdraw_limit: 'Per Withdrawal Limit: {{amount}}',
  per_withdraw_limit_alert: 'Per Withdrawal Limit: {{amount}}',
  min_withdraw_size: 'Minimum Withdrawal Size: {{amount}}',
  min_withdraw_limit_alert: 'The withdrawal amount must be at least {{amount}}',
  daily_limit: 'Daily Limit: {{amount}}',
  monthly_limit: 'Monthly Limit: {{amount}}',
  daily_payout_quota: '24hrs TWD Payout Quota: {{amount}}',
  daily_payout_quota_desc: '(TWD payout includes "Sell order payout" and "TWD withdrawal")',
  daily_payout_quota_alert: 'More than remaining 24hrs payout quota {{amount}}',
  monthly_payout_quota_alert: 'More than remaining monthly payout quota {{amount}}',
  twd_withdrawal_faq: `${HELP_CENTRE}/en/support/solutions/articles/twd-withdrawal`,
  corporate_2fa_warning_for_withdrawal: 'Setup Authentication App to activate Withdrawal function',

  twd_limit: 'Deposit limit per transaction : 1,500,000 TWD',
  usd_limit: 'Deposit limit per transaction : 50,000 USD',
  line_bank_limit: 'Deposit limit per transaction : {{limit}} TWD',
  twd_deposit_limits: 'Deposit Limits : 1,500,000 TWD Per deposit / buy order.',
  twd_deposit_how_to: '⚠️ How to deposit TWD',
  twd_deposit_how_to_content1: 'Any physical ATM in Taiwan',
  twd_deposit_how_to_content2: 'Internet Banking (May require card-reader or one-time password)',
  twd_deposit_how_to_content3:
    'Transactions via bank counter, cash deposit or Taiwan Pay, LINE pay and JKOpay are NOT accepted and will be refunded. Individual accounts please DO NOT use business online banking.',
  twd_deposit_transfer_note: 'ⓘ Transfer only from verified bank account.',
  usd_deposit_transfer_note: 'ⓘ Transfer only from verified bank account.',
  change_bank_account: 'Change Bank Account',
  faq: 'FAQ',
  usd_deposit_how_to_content1:
    'How to transfer USD via online banking? Please refer to <0>{{link}}</0>',
  usd_deposit_how_to_link1: 'FAQ >',
  usd_deposit_how_to_faq_url: `${HELP_CENTRE}/en/support/solutions/articles/usd-deposit`,
  usd_deposit_how_to_content2:
    'Haven’t completed your Union bank and Kestrova account binding yet? See <0>{{link}}</0>',
  usd_deposit_how_to_link2: 'Account Binding >',
  twd_deposit: {
    deposit_amount: 'Deposit Amount',
    preview_order: 'Preview',
    deposit_confirmation: 'Deposit Confirmation',
    max_deposit_limit_alert: 'The maximum deposit amount is {{amount}} TWD.',
    min_deposit_limit_alert: 'The minimum deposit amount should be greater than 0 TWD.',
    agreement:
      'After you click confirm, the system will immediately transfer funds from the linked account to your Kestrova wallet.',
    confirm: 'Confirm',
  },

  receive_coin: 'Deposit {{name}}',
  receive_nfts: 'Receive NFTs',
  generating_address: 'Generating Address...',
  retry: 'Retry',
  retry_address: 'Get Address Again',
  copy_address: 'Copy {{name}} address',
  copy_memo_address: 'Copy Address',
  copy_memo: 'Copy Memo',
  address_copy_successful: 'Copied',
  address_copy_failed: 'Copy Failed',
  see_all_addresses: 'See All Addresses',
  address_list: '{{currency}} Address List',
  coin_address: '{{currency}} Address',
  memo: 'Memo (Required) ',
  before_you_deposit: 'Before you deposit {{currency}}',
  receive_desc_title: 'Please Note',
  blocks_confirmation:
    'For {{currency}}, {{blocks}} block confirmations are required and it may take up to {{minutes}} minutes to confirm the transaction.',
  only_supports:
    'Only deposit via {{protocol}} to the above address, coin sent via other protocols will result in loss of funds.',
  nft_only_supports:
    'Only deposit via {{protocol}} to the above address, NFT sent via other protocols will result in loss of funds.',
  not_supported: 'Not supported',
  does_not_capital: 'DOES NOT',
  only_capital: 'ONLY',
  smart_contract_transfers: 'smart contract transfers',
  deposit_suspended:
    'Attention: {{version}} is currently suspended, coins sent via this protocol will result in loss of funds.',
  deposit_suspended_highlight: '<1>{{highlight}}</1>',
  xlm_memo_warning:
    'Please ensure to input memo when withdrawing XLM to this address. Failing to input memo may result in the loss of your funds.',
  xlm_memo_highlight: '<1>{{highlight}}</1>',
  polygon_native_highlight: '<1>{{highlight}}</1>',

  incompatible_deposit_btc:
    'Please do not withdraw BCC / BCH / LTC / USDT to your BTC address, otherwise the funds will be lost.',
  incompatible_deposit_ltc:
    'Please do not withdraw BCC / BCH / BTC / USDT to your LTC address, otherwise the funds will be lost.',
  incompatible_deposit_eth:
    'Please do not set this deposit address as the address that receives validator rewards. Such rewards will not be credited. Doing so will result in loss of funds.',
  incompatible_deposit_ada:
    'Attention: Kestrova supports Shelley address, which starts with "addr1" for ADA deposits; In addition, we do not accept ADA deposits via Cardano smart contracts.',
  incompatible_deposit_sol_link:
    'If your deposit isn’t greater than the minimum for rent exemption on Solana, the rent will be deducted from the amount credited. See Solana Documentation >',
  sol_doc: 'Solana Documentation',
  incompatible_deposit_trc20usdt:
    'Kestrova <0>{{bold}}</0> support any form of <1>{{highlight}}</1> on Tron mainnet, coins sent via this protocol will result in loss of funds.',
  incompatible_deposit_only_support_splusdc:
    'Only deposit via SOLANA network to the above SOLANA address, coin sent via other protocols will result in loss of funds.',
  incompatible_deposit_polygonusdc_end:
    'Attention: Support of Polygon USDC ends on 11/08. Please DO NOT deposit USDC via Polygon mainnet. More details >',
  incompatible_deposit_polygonusdc_end_url: `${HELP_CENTRE}/en/support/solutions/articles/polygon-usdc`,
  incompatible_deposit_polygon_native_polygonusdc:
    'Attention: Polygon-Native USDC is currently NOT supported. Please ensure the contract address is correct before proceeding with any transacion. More details >',
  incompatible_deposit_polygon_native_polygonusdc_url: `${HELP_CENTRE}/en/support/solutions/articles/polygon-native-usdc`,
  incompatible_deposit_polygonusdc_support_native:
    'Attention : The Polygon mainnet ONLY supports Polygon-Native USDC, so please DO NOT deposit Polygon-Bridged USDC (USDC.e). Please ensure the contract address before proceeding with any transaction.',

  incompatible_deposit_etc: confirmations('ETC', 500, '2 hours'),
  incompatible_deposit_splusdc: confirmations('SOLANAUSDC', 1, '1 minute'),
  incompatible_deposit_arbusdc: confirmations('ARBUSDC', 120, '5 minutes'),
  incompatible_deposit_sol: confirmations('SOL', 1, '1 minute'),
  incompatible_deposit_algo: confirmations('ALGO', 1, '1 minute'),
  incompatible_deposit_xlm: confirmations('XLM', 1, '1 minute'),
  incompatible_deposit_polygon: confirmations('POLYGONMATIC', 800, '80 minutes'),
  incompatible_deposit_bscbtc: confirmations('BSCBTC', 15, '2 minutes'),
  incompatible_deposit_bscusdt: confirmations('BSCUSDT', 15, '2 minutes'),
  incompatible_deposit_bsceth: confirmations('BSCETH', 15, '2 minutes'),
  incompatible_deposit_arbeth: confirmations('ARBETH', 120, '5 minutes'),
  incompatible_deposit_gmt: confirmations('GMT', 1, '1 minute'),

  incompatible_deposit_usdt: addressOf('ERC20 protocol', 64, '20 minutes', 'USDT'),
  incompatible_deposit_polygonusdt: addressOf('POLYGONUSDT protocol', 800, '80 minutes', 'USDT'),
  incompatible_deposit_usdc: addressOf('ERC20 protocol', 64, '20 minutes', 'USDC'),
  incompatible_deposit_polygonusdc: addressOf('POLYGONUSDC protocol', 800, '80 minutes', 'USDC'),
  incompatible_deposit_trc20usdt_start:
    'Address of TRC20 protocol starts with “T”, which requires 12 blockchain confirmations and could take around 1 minute to deposit the fund.',
  nft_protocol_warnings: {
    eth: addressOf('NFT', 64, '20 minutes', 'NFT'),
    polygon: addressOf('NFT', 300, '30 minutes', 'NFT'),
  },

  deposit_protocol: {
    usdt: 'ERC20 protocol',
    trc20usdt: 'TRC20 protocol',
    polygonusdt: 'POLYGON protocol',
    splusdt: 'Solana network',
    bscusdt: 'BSC network',
    usdc: 'ERC20 protocol',
    polygonusdc: 'POLYGON protocol',
    splusdc: 'Solana network',
    arbusdc: 'Arbitrum network',
    erc20: 'ERC20 protocol',
    eth: 'Ethereum blockchain',
    bsceth: 'BSC network',
    arbeth: 'Arbitrum network',
    btc: 'BTC blockchain',
    bscbtc: 'BSC network',
    ltc: 'Litecoin network',
    doge: 'DOGE network',
    ada: 'Cardano network',
    dot: 'Polkadot network',
    xlm: 'Stellar network',
    fil: 'Filecoin network',
    sol: 'Solana network',
    matic: 'ERC20 protocol',
    polygonmatic: 'POLYGON protocol',
    xtz: 'Tezos network',
    gmt: 'Solana network',
    bnb: 'BSC network',
    etc: 'Ethereum Classic network',
    algo: 'Algorand network',
    arb: 'Arbitrum network',
  },
  nft_protocol: { eth: 'Ethereum', polygon: 'Polygon' },
  nft_deposit_protocol: { eth: 'ERC721 protocol', polygon: 'ERC721 protocol' },

  send_coin: 'Withdraw {{name}}',
  send_amount: 'Amount',
  find_address_from_contacts: 'Find Address from Contacts',
  withdrawal_fee: 'Withdrawal Fee ⓘ : {{txFee}} {{currency}}',
  withdraw_fee_pop_up:
    'The fee is determined by the blockchain network and applied to withdrawal amount. Send to Kestrova and QOX address with 0 fee.',
  actual_amount: 'Actual Amount: ',
  sol_warning_withdraw:
    "ⓘ If your withdrawal amount isn't greater than the requirement for rent exemption, the actual amount received could be less than what you withdraw. Visit Solana for more details.",
  corporate_2fa_warning: 'Setup Authentication App to activate Withdrawal function',
  confirm_send: 'Confirm Withdrawal',
  submit_send: 'Submit Transaction',
  send_agreement:
    'Please note this transfer is irreversible, either by Kestrova or yourself.\nAfter you click confirm and pass 2FA verification, the system will withdraw the {{currency}}. It may take one hour for blockchain network to confirm the transaction.',
  send_confirmation: 'Submit Transition?',
  sent_successfully: 'Withdrawal Successfully',

  send_desc: {
    usdt: 'Input TRC20 / ERC20-USDT / POLYGON / BSC-USDT addresses only. Coins will be sent via the selected protocol.',
    eth: 'Input ERC20-ETH / BSC-ETH / ARB-ETH addresses only. Coins will be sent via the selected protocol.',
    btc: 'Input BTC / BSC-BTC addresses only. Coins will be sent via the selected protocol.',
    usdc: 'Input ERC20-USDC / POLYGON / SOLANA / ARB-USDC addresses only. Coins will be sent via the selected protocol.',
    xlm: 'Memo is required when withdrawing XLM to a wallet address.',
    ada: 'Input Byron/Shelley-ADA addresses only. Coins will be automatically sent via the supported network.',
  },
  send_info: {
    usdt: sendsOnlyOn('TRC20 / ERC20 / POLYGON / BSC-USDT protocols'),
    usdc: sendsOnlyOn('ERC20 / POLYGON / SOLANA / ARBITRUM protocols'),
    erc20: sendsOnlyOn('ERC20 protocols'),
    eth: sendsOnlyOn('Ethereum blockchain / BSC protocol / Arbitrum network'),
    btc: sendsOnlyOn('BTC blockchain / BSC protocol'),
    ltc: sendsOnlyOn('Litecoin network'),
    doge: sendsOnlyOn('DOGE network'),
    ada: 'ⓘ Kestrova only supports the following Cardano addresses:\n• Byron: Icarus style starting with “Ae2”, Daedalus style starting with “DdzFF”\n• Shelley: starting with “addr1”',
    dot: sendsOnlyOn('Polkadot network'),
    xlm: sendsOnlyOn('Stellar network'),
    fil: sendsOnlyOn('Filecoin network'),
    sol: sendsOnlyOn('Solana SPL network'),
    matic: sendsOnlyOn('ERC20 / Polygon network'),
    xtz: sendsOnlyOn('Tezos network'),
    gmt: sendsOnlyOn('Solana SPL network'),
    bnb: sendsOnlyOn('BSC network'),
    etc: sendsOnlyOn('Ethereum Classic network (ETC)'),
    algo: sendsOnlyOn('Algorand network'),
    arb: sendsOnlyOn('Arbitrum network'),
  },
};
