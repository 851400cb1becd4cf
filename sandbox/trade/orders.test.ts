import assert from 'node:assert/strict';
import { beforeEach, mock, test } from 'node:test';
import { Decimal } from '../money.ts';
import { openTestClient } from '../testClient.ts';

const client = await openTestClient();
const MEMBER = 'member@example.com';

const BUY = `mutation ($order: OrderInput!) {
  buy(order: $order) { id paymentResult { responseCode responseMessage } }
}`;
const SELL = 'mutation ($order: OrderInput!) { sell(order: $order) { id } }';

async function holdings(): Promise<Record<string, string[]>> {
  const { data } = await client.operate('{ me { assets { currency balance locked } } }');
  return Object.fromEntries(
    data!.me.assets.map((asset: Record<string, string>) => [
      asset.currency,
      [asset.balance, asset.locked],
    ]),
  );
}

async function priceOf(paymentType: string, quoteCurrency = 'TWD') {
  const { data } = await client.operate(
    `{ ticker(currency: BTC, quoteCurrency: ${quoteCurrency}) { sellPrice buyPriceByType { paymentType price } } }`,
  );
  const { sellPrice, buyPriceByType } = data!.ticker;
  return paymentType === 'SELL'
    ? (sellPrice as string)
    : (buyPriceByType.find((each: any) => each.paymentType === paymentType).price as string);
}

/** An order for a fixed amount of TWD, as the app sends it. */
async function orderFor(funds: string, paymentType: string, debit = '0') {
  const price = await priceOf(paymentType);
  const value = new Decimal(funds).div(price).dp(8, Decimal.ROUND_DOWN).toFixed();
  return {
    baseAmount: { value, currency: 'BTC' },
    quoteAmount: { value: funds, currency: 'TWD' },
    price,
    fixedAmount: 'funds',
    paymentType,
    debit,
  };
}

const codeOf = async (query: string, order: object) =>
  (await client.operate(query, { order })).errors?.[0]?.code;

beforeEach(async () => {
  await client.outside('reset');
  await client.signIn(MEMBER);
  await client.outside('set', { account: MEMBER, balances: { TWD: '10000', BTC: '0.10000001' } });
});

test('a buy from the balance moves exactly what was agreed', async () => {
  const price = await priceOf('TWD_BALANCE');
  const order = {
    baseAmount: { value: '0.00123457', currency: 'BTC' },
    quoteAmount: { value: new Decimal('0.00123457').times(price).toFixed(), currency: 'TWD' },
    price,
    fixedAmount: 'volume',
    paymentType: 'TWD_BALANCE',
    debit: '0',
  };
  const { data } = await client.operate(BUY, { order });
  assert.equal(data!.buy.paymentResult.responseCode, 'SUCCESS');
  const total = Math.ceil(Number(order.quoteAmount.value));
  const { TWD, BTC } = await holdings();
  assert.deepEqual(TWD, [String(10_000 - total), '0']);
  assert.deepEqual(BTC, ['0.10123458', '0']);
});

test('a sell takes the coins and credits whole TWD, rounded down', async () => {
  const price = await priceOf('SELL');
  const worth = new Decimal('0.00100001').times(price);
  const order = {
    baseAmount: { value: '0.00100001', currency: 'BTC' },
    quoteAmount: { value: worth.toFixed(), currency: 'TWD' },
    price,
    fixedAmount: 'volume',
    paymentType: 'TWD_BALANCE',
    debit: '0',
  };
  assert.equal(await codeOf(SELL, order), undefined);
  const { TWD, BTC } = await holdings();
  assert.deepEqual(TWD, [String(10_000 + Math.floor(worth.toNumber())), '0']);
  assert.deepEqual(BTC, ['0.099', '0']);
});

test('a pending buy holds its debit, which goes with the payment or comes back', async () => {
  const order = await orderFor('12000', 'HILIFE', '3000.5');
  for (const [status, twd, btc] of [
    ['CANCELLED', '10000', '0.10000001'],
    ['FINAL', '6999.5', new Decimal('0.10000001').plus(order.baseAmount.value).toFixed()],
  ] as const) {
    assert.equal(await codeOf(BUY, order), undefined);
    assert.deepEqual((await holdings()).TWD, ['6999.5', '3000.5']);
    assert.equal(await codeOf(BUY, await orderFor('1000', 'TWD_BALANCE')), 7011);

    await client.outside('set', { account: MEMBER, order: status });
    const { TWD, BTC } = await holdings();
    assert.deepEqual(
      [TWD, BTC],
      [
        [twd, '0'],
        [btc, '0'],
      ],
      status,
    );
  }
});

test('an order that nobody pays runs out after a day', async () => {
  mock.timers.enable({ apis: ['setTimeout'] });
  await client.operate(BUY, { order: await orderFor('5000', 'ATM', '1000') });
  mock.timers.tick(24 * 3_600_000 - 1);
  assert.deepEqual((await holdings()).TWD, ['9000', '1000']);
  mock.timers.tick(1);
  mock.timers.reset();
  assert.deepEqual((await holdings()).TWD, ['10000', '0']);
});

test('a payment that LINE Bank refuses says so and moves nothing', async () => {
  const before = await holdings();
  const { data } = await client.operate(BUY, { order: await orderFor('60000', 'LINE_BANK') });
  assert.match(data!.buy.paymentResult.responseMessage, /enough money/);
  assert.deepEqual(await holdings(), before);
});

test('an order that does not hold is refused and moves nothing', async () => {
  const before = await holdings();
  const order = await orderFor('9000', 'TWD_BALANCE');
  const store = await orderFor('24000', 'HILIFE');
  const cases: [order: object, code: number][] = [
    [await orderFor('10001', 'TWD_BALANCE'), 7001],
    [{ ...order, baseAmount: { value: '0.1', currency: 'BTC' } }, 7006],
    [{ ...order, quoteAmount: { value: '-9000', currency: 'TWD' } }, 7006],
    [{ ...order, paymentType: 'ATM', debit: '9001' }, 7006],
    [{ ...order, price: new Decimal(order.price).times(0.98).toFixed() }, 7008],
    [await orderFor('1', 'TWD_BALANCE'), 7009],
    [store, 7007],
    [{ ...store, debit: '10001' }, 7001],
  ];
  for (const [refused, code] of cases) {
    assert.equal(await codeOf(BUY, refused), code, JSON.stringify(refused));
  }
  assert.deepEqual(await holdings(), before);
});
