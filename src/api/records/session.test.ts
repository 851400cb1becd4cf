import { getRecord, updateRecord } from './records';
import { getAuth, storeAuth } from './session';

test('whoever signs in over the session of somebody else finds nothing of theirs', () => {
  storeAuth({ account: 'a', accessToken: 'a', refreshToken: 'a', email: 'a@example.com' });
  updateRecord('preference', { passcode: '1234', hideAssets: true, language: 'en' });
  storeAuth({ accessToken: 'renewed' });
  expect(getRecord('preference').passcode).toBe('1234');
  storeAuth({ account: 'b', accessToken: 'b' });
  expect(getAuth()).toMatchObject({ account: 'b', accessToken: 'b', refreshToken: '', email: '' });
  expect(getRecord('preference')).toMatchObject({
    passcode: '',
    hideAssets: false,
    language: 'en',
  });
});
