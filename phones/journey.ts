import assert from 'node:assert/strict';
import { test } from 'node:test';
import { startSandbox } from '../sandbox/server.ts';
import { startApp, type Platform } from './app.ts';
import { faultsOf } from './faults.ts';
import { findParams } from './params.ts';
import { openCamera } from './pictures.ts';

/** What leads elsewhere, and rightly. */
const CLOSED = [
  // The member has done these.
  'EmailVerificationModal',
  'MemberTypeModal/IDTypeSelection',
  'MemberTypeModal/CorpIDTypeSelection',
  'MemberTypeModal/IDVerification',
  'MemberTypeModal/KYCFile',
  // It belongs to a purchase that is over.
  'TradeModal/TradeDetail',
  // For browsers alone.
  'ZuvioMerchantPaymentModal/ZuvioMerchantPayment',
];

/** By the folders of their pictures. The journey ends in English. */
const LANGUAGES = { 'zh-TW': '繁體中文', en: 'English' };

const MEMBER = 'member@example.com';

export function travel(platform: Platform) {
  test(`the app for ${platform} signs in, opens every screen, buys and locks`, async (t) => {
    const sandbox = await startSandbox({ ticks: { markets: 30, perSecond: 0.05 } });
    t.after(() => sandbox.close());
    const app = startApp(platform, sandbox.address);
    const { errors, press, type, sees } = app;
    const camera = process.env.PICTURES
      ? await openCamera(`dist/phones/pictures/${platform}`, app.screen, sandbox.address)
      : undefined;
    t.after(() => camera?.close());

    // Android's apps ask for leave to notify at their first start.
    if (platform === 'android') await press('Continue');
    await sees('Get Started');
    await camera?.photograph('en/Start');
    await press('Get Started');
    await type('E-Mail Address', MEMBER);
    await type('Password', 'Sandbox123');
    await press('Sign In');
    await type('000000', '123456');
    await press('Submit');
    await sees('Total Balance');
    await press('Yield');
    if (platform === 'android') await app.back();

    const paramsOf = await findParams(sandbox.address, MEMBER);
    const faults: Record<string, string[]> = {};
    for (const [language, name] of Object.entries(LANGUAGES)) {
      if (!camera && language !== 'en') continue;
      await app.open('BottomTab/ProfileTab/PreferenceLanguage', {});
      await press(name);
      for (const screen of app.screens()) {
        const shown = await app.open(screen, paramsOf(screen));
        if (shown.startsWith(screen) === CLOSED.includes(screen))
          errors.push(`It leads to ${shown}`);
        errors.push(...faultsOf(app.screen));
        const picture = `${language}/${screen.replaceAll('/', '.')}`;
        await camera?.photograph(picture);
        if (errors.length > 0) faults[picture] = errors.splice(0);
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

    // A choice can be taken back for one that stands above it.
    await app.open('SendModal/ContactAdd', { currency: 'BTC' });
    for (const network of ['BSC', 'BTC']) {
      await press('Protocol.*');
      await camera?.photograph('en/Choices');
      await press(network);
    }

    await app.open('KeyCodeModal', { step: 'create' });
    for (const digit of '12341234') await press(digit);
    await app.leave();
    await sees('Sign Out');
    await camera?.photograph('en/Lock');
    await press('Sign Out');
  });
}
