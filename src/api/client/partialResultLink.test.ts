import { graphql } from '../graphql';
import { graphQLClient } from './client';
import { hasFailed } from './partialResultLink';
import { serve } from './testServer';

const query = graphql(`
  query Subscriptions {
    lendingSubscriptions {
      id
      amount
      lendingProduct {
        id
        name
        interestRate
      }
    }
  }
`);

test.each([
  ['a field', ['lendingSubscriptions', 0, 'lendingProduct', 'interestRate'], ['interestRate']],
  ['nobody says what', undefined, ['name', 'interestRate']],
])('an entry of a list knows what failed in it: %s', async (_, path, names) => {
  const lendingProduct = { __typename: 'LendingProduct', id: '1', name: null, interestRate: null };
  const subscription = { __typename: 'LendingSubscription', id: '1', amount: '5', lendingProduct };
  serve(() => ({
    data: { lendingSubscriptions: [subscription] },
    errors: [{ message: 'No', path }],
  }));
  const { data } = await graphQLClient.query({ query, fetchPolicy: 'no-cache' });
  const [entry] = data?.lendingSubscriptions ?? [];
  const product = entry!.lendingProduct!;
  expect(hasFailed(entry!, 'lendingProduct')).toBe(true);
  expect(hasFailed(entry!, 'amount')).toBe(false);
  const fields = ['id', 'name', 'interestRate'] as const;
  expect(fields.filter((field) => hasFailed(product, field))).toEqual(names);
});
