import { hideSnackBar } from 'kestrova-native-ui';
import { signOut, storeAuth } from '@/api/records/session';
import { blocking } from './useSubmit';

afterAll(hideSnackBar);

test.each([
  [
    'the next member gets nothing of',
    () => storeAuth({ account: 'b', accessToken: 'b' }),
    undefined,
  ],
  ['whose session has ended still gets', signOut, 'done'],
])('%s an answer that comes late', async (_, leave, expected) => {
  storeAuth({ account: 'a', accessToken: 'a' });
  const answer = Promise.withResolvers<{ data: string }>();
  const outcome = blocking(answer.promise);
  leave();
  answer.resolve({ data: 'done' });
  expect(await outcome).toBe(expected);
});
