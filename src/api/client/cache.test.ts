import { graphql, named } from '../graphql';
import { cache, clearCache } from './cache';
import { graphQLClient } from './client';
import { serve } from './testServer';

const PRICE = graphql(`
  query Price {
    ticker(currency: BTC) {
      price
    }
    me {
      asset(currency: BTC) {
        balance
      }
    }
  }
`);

const ADDRESS = graphql(`
  query Address {
    ticker(currency: BTC) {
      sellPrice
    }
    me {
      asset(currency: BTC) {
        address
      }
    }
  }
`);

test('an answer leaves what another one told of the same thing', () => {
  const answer = (ticker: object, asset: object) => ({
    ticker: { __typename: 'Ticker', ...ticker },
    me: { __typename: 'Me', asset: { __typename: 'Asset', ...asset } },
  });
  const first = answer({ price: '1' }, { balance: '2' });
  cache.writeQuery({ query: PRICE, data: first as never });
  cache.writeQuery({
    query: ADDRESS,
    data: answer({ sellPrice: '3' }, { address: 'bc1' }) as never,
  });
  expect(cache.readQuery({ query: PRICE })).toEqual(first);
});

test('an order moves on while a detail of it fails', () => {
  const query = graphql(`
    query Order {
      me {
        order(id: "7") {
          id
          status
          depositBankAccount {
            bankCode
            bankBranchName
          }
        }
      }
    }
  `);
  const answer = (status: string, account: object): any => {
    const depositBankAccount = { __typename: 'DepositBankAccount', bankCode: '998', ...account };
    const order = { __typename: 'Order', id: '7', status, depositBankAccount };
    return { me: { __typename: 'Me', order } };
  };
  const branch = { bankBranchName: 'Dunnan' };
  cache.writeQuery({ query, data: answer('PENDING', branch) });
  jest.spyOn(console, 'error').mockReturnValueOnce(undefined);
  cache.writeQuery({ query, data: answer('FINAL', {}) });
  expect(cache.readQuery({ query })).toEqual(answer('FINAL', branch));
});

test('of what a member saw, only what everybody sees stays', () => {
  const query = graphql(`
    query Seen {
      ticker(currency: BTC) {
        price
      }
      market(currency: BTC) {
        remainingDailyOutboundTWDQuota {
          value
        }
      }
      lendingFunding(id: "7")
    }
  `);
  const quota = { __typename: 'Amount', value: '5' };
  const market = { __typename: 'Market', remainingDailyOutboundTWDQuota: quota };
  const ticker = { __typename: 'Ticker', price: '1' };
  cache.writeQuery({ query, data: { ticker, market, lendingFunding: '9' } });
  clearCache();
  const left = cache.readQuery({ query, returnPartialData: true });
  expect(left).toEqual({ ticker });
});

test('pages that miss the same field don’t make each other ask without end', async () => {
  jest.useFakeTimers();
  jest.spyOn(console, 'warn').mockReturnValue(undefined);
  const query = graphql(`
    query Metrics {
      memberMetrics {
        memberApr
        latestHoldingReward
      }
    }
  `);
  let reward = 0;
  const requests = serve(() => {
    reward += 1;
    const memberMetrics = { memberApr: null, latestHoldingReward: `${reward}` };
    return {
      data: { memberMetrics: { __typename: 'MemberMetrics', ...memberMetrics } },
      errors: [
        { message: '', code: 'INTERNAL_SERVER_ERROR', path: ['memberMetrics', 'memberApr'] },
      ],
    };
  });
  for (const page of ['Wallet', 'Product']) {
    const options = { query: named(query, page), fetchPolicy: 'network-only' } as const;
    graphQLClient.watchQuery(options).subscribe(() => {});
    await jest.advanceTimersByTimeAsync(100);
  }
  await jest.advanceTimersByTimeAsync(1000);
  expect(requests.length).toBeLessThan(5);
});

test('whoever reads a list asks for it again each time that another query has left it with less', async () => {
  jest.useFakeTimers();
  let gain = 0;
  const entry = () => ({ __typename: 'LendingBalance', currency: 'BTC', gain: `${(gain += 1)}` });
  const requests = serve(({ name }) => ({
    data: {
      me: {
        __typename: 'Me',
        lendingBalances: [name === 'Total' ? { ...entry(), fiatCurrency: 'TWD' } : entry()],
      },
    },
  }));
  const total = graphql(`
    query Total {
      me {
        lendingBalances {
          currency
          gain
          fiatCurrency
        }
      }
    }
  `);
  const yields = graphql(`
    query Yields {
      me {
        lendingBalances {
          currency
          gain
        }
      }
    }
  `);
  graphQLClient.watchQuery({ query: total, fetchPolicy: 'network-only' }).subscribe(() => {});
  await jest.advanceTimersByTimeAsync(100);
  for (const times of [2, 3, 4]) {
    void graphQLClient.query({ query: yields, fetchPolicy: 'network-only' });
    await jest.advanceTimersByTimeAsync(100);
    expect(requests.filter(({ name }) => name === 'Total')).toHaveLength(times);
  }
});
