import { kept, Refusal, type Brokerage } from '../brokerage.ts';
import { DAY } from '../market/prices.ts';
import { Decimal } from '../money.ts';
import { STAGES, TERMS, type Stage, type Terms } from './terms.ts';

/** How many days each stage of a product lasts. */
const lengthsOf = ({ days }: Terms) => [1, 3, 7, 1, days - 1, 1, 1];

/** When a product must have begun for now to be the middle of a stage. */
function birthFor(terms: Terms, stage: Stage) {
  const index = STAGES.indexOf(stage);
  if (index < 0) throw new Refusal(400, `A product is ${STAGES.join(', ')}`);
  const lengths = lengthsOf(terms);
  const before = lengths.slice(0, index).reduce((sum, length) => sum + length, 0);
  return Date.now() - (before + lengths[index]! / 2) * DAY;
}

const open = (terms: Terms) => ({
  ...terms,
  bornAt: birthFor(terms, terms.stage),
  /** Whether those who held it to the end have got their money back. */
  isPaidOut: terms.stage === 'finished',
});

export type Product = ReturnType<typeof open>;

export const productsOf = kept<Brokerage, Product[]>(() => TERMS.map(open));

export function productAt(brokerage: Brokerage, id: string) {
  const product = productsOf(brokerage).find((each) => each.id === id);
  if (!product) throw new Refusal(404, 'There is no such product.', '查無此產品。');
  return product;
}

/** When each stage begins. */
export function timesOf(product: Product) {
  let next = product.bornAt;
  const starts = lengthsOf(product).map((days, index) => {
    const start = next;
    next += days * DAY;
    return [STAGES[index]!, start] as const;
  });
  return Object.fromEntries(starts) as Record<Stage, number>;
}

export function stageOf(product: Product): Stage {
  const times = timesOf(product);
  return STAGES.findLast((stage) => times[stage] <= Date.now())!;
}

/** Moves a product to the middle of a stage. */
export function moveTo(brokerage: Brokerage, id: string, stage: Stage) {
  const product = productAt(brokerage, id);
  product.bornAt = birthFor(product, stage);
  if (stage !== 'finished') product.isPaidOut = false;
}

/** What an amount gains over the whole term. */
export const gainOf = ({ rate, days }: Terms, value: string) =>
  new Decimal(value).times(rate).times(days).div(365).dp(8, Decimal.ROUND_DOWN).toFixed();

/** What the schema's types tell alike: a product, and a product with a member's share of it. */
export function describe(product: Product) {
  const { id, type, currency, days, rate, range, stake } = product;
  const { running, finished } = timesOf(product);
  return {
    id,
    type,
    name: `${currency} ${days}D`,
    currency,
    stakingAmount: stake ?? null,
    interestRate: rate,
    minInterestRate: range?.[0] ?? null,
    maxInterestRate: range?.[1] ?? null,
    isSettled: !range,
    days,
    runningAt: running,
    endedAt: finished,
  };
}
