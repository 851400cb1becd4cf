export const api_auth_scopes = {
  kestrova: {
    order: {
      read: 'Read your order detail',
      history: 'Read your orders and trades history',
      write: 'Place or cancel orders',
    },
    wallet: {
      read: 'Read your wallet addresses',
      history: 'Read your fund and withdrawal history',
      write: 'Generate additional addresses and add contacts',
      execute: 'Submit or cancel withdrawal',
    },
    member: { read: 'Read your profile and account balance' },
  },
};
