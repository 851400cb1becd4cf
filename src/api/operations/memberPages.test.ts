import { serve } from '../client/testServer';
import { graphql } from '../graphql';
import { storeAuth } from '../records/session';
import { memberPages } from './memberPages';

const pages = memberPages(
  '_GetTransfers',
  graphql(`
    query GetTransfers($pageInput: PageInput) {
      me {
        transactions(pageInput: $pageInput) {
          id
        }
      }
    }
  `),
  ({ me }) => me?.transactions,
);

const transfer = { __typename: 'Transaction', id: '1' };

test.each([
  ['none', [], '0', []],
  ['none that the member may see', [null], '0', []],
  ['one that fails', [transfer, null], '0', ['1']],
  ['nothing but what fails', [null, null], '0', undefined],
  ['nothing but what fails, below others', [null], '2', []],
])('a list with %s', async (what, transactions, after, ids) => {
  storeAuth({ account: 'a', accessToken: 'a' });
  const failed = what.includes('fails') ? transactions.indexOf(null) : undefined;
  serve(() => ({
    data: { me: { __typename: 'Me', transactions } },
    errors:
      failed === undefined ? undefined : [{ message: 'No', path: ['me', 'transactions', failed] }],
  }));
  const page = pages('Screen')({ pageSize: '20', after });
  await (ids
    ? expect(page.then((entries) => entries.map(({ id }) => id))).resolves.toEqual(ids)
    : expect(page).rejects.toThrow('No'));
});
