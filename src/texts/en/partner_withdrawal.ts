export const partner_withdrawal = {
  title: 'Transfer Processing',
  desc: 'Your transfer request is being processed. It may take a while for blockchain network to confirm the transaction.',
  note: '💁♀️ You can find the TxID in Transaction History. As soon as this transaction is completed, you will receive an Email confirmation.',
};
