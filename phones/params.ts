import { CLIENT_ID } from '../sandbox/brokerage.ts';

/** The newest of each kind that a member has. */
const OWNED = `{
  me {
    order: orders(PAGE) { id }
    transaction: transactions(PAGE) { id }
    contact: contacts(currency: BTC, PAGE) { id }
  }
  subscription: lendingSubscriptions(PAGE) { id }
  plan: recurringRequests(state: "active", PAGE) { id: sn }
  nft: nftOwnerships(PAGE) { id }
  nftContact: nftContacts(coin: "eth", PAGE) { id }
  nftOrder: nftOrders(PAGE) { id }
  nftTransaction: nftTransactions(PAGE) { id }
  payment: zuvioCustomerPaymentTransactions(PAGE) { id }
}`.replaceAll('PAGE', 'pageInput: { pageSize: "1", after: "0" }');

type Owned = Record<string, [{ id: string }]>;

async function findOwned(sandbox: string, account: string) {
  const ask = async (path: string, body: object, headers = {}) => {
    const init = { method: 'POST', headers, body: JSON.stringify(body) };
    return (await fetch(sandbox + path, init)).json();
  };
  const { accessToken } = await ask('/sandbox/signIn', { account });
  const session = { 'Client-ID': CLIENT_ID, Authorization: `Bearer ${accessToken}` };
  const { data } = await ask('/graphql', { query: OWNED }, session);
  const { me, ...others } = data;
  const entries = Object.entries<Owned[string]>({ ...me, ...others });
  return Object.fromEntries(entries.map(([kind, [{ id }]]) => [kind, id]));
}

const ADDRESS = 'bc1qtzh4kzrhz6vkyqv4lqwtcd7t2qkcrhzxx2h6u0';
const FILES = 'https://files.example/sandbox';
const PICTURE = `${FILES}/nft/walk.gif`;

const nothing = () => null;

/** Tells what to open a screen with, so that it shows what a member would see. */
export async function findParams(sandbox: string, account: string) {
  const owned = await findOwned(sandbox, account);

  /** Given to every screen. What a row `needs` has to be among them, or the screen closes. */
  const common = {
    address: ADDRESS,
    amount: '1',
    base: 'BTC',
    buyCurrency: 'BTC',
    clientId: 'taxmate',
    code: 'btc',
    coin: 'BTC',
    collectionId: 'night-heron',
    contact: { id: owned.contact, name: 'Ann' },
    contactId: owned.contact,
    currency: 'BTC',
    deposit: { address: ADDRESS },
    funds: '1000',
    id: 'tea-house',
    marketId: 'fledgling',
    orderId: owned.order,
    ownershipId: owned.nft,
    pageId: '1',
    photo: { uri: PICTURE },
    quote: 'TWD',
    scope: 'kestrova.order.read kestrova.wallet.read',
    secret: 'MZXW6YTBOI2DINBV',
    side: 'buy',
    sn: owned.plan,
    spendCurrency: 'TWD',
    stakeData: { amount: '500', createdAt: Date.now() },
    subscriptionId: owned.subscription,
    token: '1',
    transactionId: owned.transaction,
    unlock_token: '1',
    url: FILES,
    handleBarCodeScanned: nothing,
    onAgreed: nothing,
    onChangeSearchText: nothing,
    onCompleted: nothing,
    onSubmit: nothing,
    renderSearchResult: nothing,
  };

  /** For screens that use one of those names for something else. */
  const own: Record<string, object> = {
    AudioPlayerModal: {
      fileUrl: `${FILES}/nft/tune.wav`,
      imgUrl: PICTURE,
      imgMimeType: 'image/gif',
    },
    HistoryNftOrderDetail: { transactionId: owned.nftOrder },
    HistoryNftTransactionDetail: { transactionId: owned.nftTransaction },
    HistoryZuvio: { transactionId: owned.payment },
    MediaFullScreenModal: { address: PICTURE, mimeType: 'image/gif' },
    NftDetailModal: { id: owned.nft },
    SubscribeModal: { id: 'BTC30-0112' },
    WithdrawNftDetail: { coin: 'eth', contactId: owned.nftContact },
  };
  return (screen: string) => {
    const name = Object.keys(own).find((each) => screen.includes(each));
    return { ...common, ...(name && own[name]) };
  };
}
