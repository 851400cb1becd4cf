import assert from 'node:assert/strict';
import { test } from 'node:test';
import { startSandbox } from '../sandbox/server.ts';
import { startApp, type Platform } from './app.ts';
import { faultsOf } from './faults.ts';
import { openCamera } from './pictures.ts';

const each = (value: unknown, ...names: string[]) =>
  Object.fromEntries(names.map((name) => [name, value]));

/** What every screen is opened with, whatever it takes. A row's `needs` have to be among it, or the screen leads back. */
const PARAMS = {
  ...each('1', 'address', 'amount', 'clientId', 'contactId', 'funds', 'orderId', 'ownershipId'),
  ...each('1', 'pageId', 'scope', 'secret', 'sn', 'subscriptionId', 'token', 'transactionId'),
  ...each('BTC', 'base', 'buyCurrency', 'coin', 'currency'),
  ...each('TWD', 'quote', 'spendCurrency'),
  ...each('https://files.example/1.mp3', 'fileUrl', 'url'),
  ...each(() => null, 'handleBarCodeScanned', 'onAgreed', 'onCompleted', 'onSubmit'),
  ...each(() => null, 'onChangeSearchText', 'renderSearchResult'),
  code: 'btc',
  collectionId: 'night-heron',
  contact: { id: '1', name: 'Ann' },
  deposit: { address: '1' },
  id: 'tea-house',
  marketId: 'fledgling',
  photo: { uri: 'file:///1.jpg' },
  side: 'buy',
  stakeData: { amount: '1', createdAt: 1 },
  unlock_token: '1',
};

/** What a flow takes under the name that another thing has elsewhere. */
const OWN_PARAMS: Record<string, object> = { SubscribeModal: { id: 'BTC30-0112' } };

/** What leads elsewhere, and rightly. */
const CLOSED = [
  // The member has done these.
  'EmailVerificationModal',
  'MemberTypeModal/IDTypeSelection',
  'MemberTypeModal/CorpIDTypeSelection',
  'MemberTypeModal/IDVerification',
  'MemberTypeModal/KYCFile',
  // A purchase opens them, and it is over.
  'TradeModal/TradeDetail',
  'PendingOrderModal',
  // For browsers alone.
  'ZuvioMerchantPaymentModal/ZuvioMerchantPayment',
];

export function travel(platform: Platform) {
  test(`the app for ${platform} signs in, opens every screen, buys and locks`, async (t) => {
    const sandbox = await startSandbox({ ticks: { markets: 30, perSecond: 0.05 } });
    t.after(() => sandbox.close());
    const app = startApp(platform, sandbox.address);
    const { errors, press, type, sees } = app;
    const camera = process.env.PICTURES
      ? await openCamera(platform, app.screen, sandbox.address)
      : undefined;
    t.after(() => camera?.close());

    // Android's apps ask for leave to notify at their first start.
    if (platform === 'android') await press('Continue');
    await press('Get Started');
    await type('E-Mail Address', 'member@example.com');
    await type('Password', 'Sandbox123');
    await press('Sign In');
    await type('000000', '123456');
    await press('Submit');
    await sees('Total Balance');

    const faults: Record<string, string[]> = {};
    for (const language of camera ? ['繁體中文', 'English'] : ['English']) {
      await app.open('BottomTab/ProfileTab/PreferenceLanguage', {});
      await press(language);
      for (const screen of app.screens()) {
        const [flow = ''] = screen.split('/');
        const shown = await app.open(screen, { ...PARAMS, ...OWN_PARAMS[flow] });
        if (shown.startsWith(screen) === CLOSED.includes(screen))
          errors.push(`It leads to ${shown}`);
        errors.push(...faultsOf(app.screen));
        await camera?.photograph(app.screen, `${language}/${screen}`);
        if (errors.length > 0) faults[screen] = errors.splice(0);
      }
    }
    assert.deepEqual(faults, {});

    await app.open('BottomTab/MarketTab/Market', {});
    await press('Bitcoin');
    await press('Buy');
    await type('Spend, TWD', '1000');
    await press('Buy');
    await press('I agree to .*');
    await press('Submit Order');
    await sees('Payment Successful');
    assert.deepEqual(errors.splice(0), []);

    await app.open('KeyCodeModal', { step: 'create' });
    for (const digit of '12341234') await press(digit);
    await app.leave();
    await press('Sign Out');
  });
}
