/**
 * Words a transfer asked for by a third party, first the request and then the processing notice.
 * The request has no slot for amount or recipient, so the user has to rely on having asked for it.
 */
export const partner_withdrawal = {
  confirm_title: 'Confirm Transfer',
  request:
    'A third party service would like to make a transfer from your wallet. Only continue if you have just asked for it there yourself: its amount and recipient can’t be shown here.',
  title: 'Transfer Processing',
  desc: 'Your transfer request is being processed. It may take a while for blockchain network to confirm the transaction.',
  note: '💁‍♀️ You can find the TxID in Transaction History. As soon as this transaction is completed, you will receive an Email confirmation.',
};
