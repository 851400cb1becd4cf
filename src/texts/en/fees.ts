export const fees = {
  trades: 'Trade',
  transactions: 'Transaction',
  account: 'Account',
  sub_title: 'Note: the above may change without prior notice.',
  buy_sell_limits: 'Buy/sell limits',
  transfer_limits_desc:
    'Withdrawal fees are determined by the blockchain network and can fluctuate without notice. Please check the most recent data listed on the withdrawal pages.',
  blockchain_confirmations_tip:
    'Please allow time for the blockchain network to process transactions. The table below shows how many block confirmations are required before our system credits your account.',
  coin: 'Coin',
  minimum_buy: 'Minimum <0>Buy</0>',
  maximum_buy: 'Maximum <0>Buy</0>',
  minimum_sell: 'Minimum <0>Sell</0>',
  maximum_sell: 'Maximum <0>Sell</0>',
  minimum_send: 'Minimum Send',
  network_name: 'Network',
  withdrawal_fee: 'Withdrawal Fee',
  deposit_confirmations: 'Number of Confirmations',
  explorer: 'Explorer',
  transaction_tabs: {
    transfer: 'Send Limits and Fees',
    confirmations: 'Confirmations',
  },
};
