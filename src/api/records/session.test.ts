import { NavigationService } from '@/services/navigation';
import { getRecord, updateRecord } from './records';
import { getAuth, signOut, storeAuth } from './session';

test('the screens of a member who leaves are closed, and of nobody else', () => {
  const reset = jest.spyOn(NavigationService, 'reset');
  const closed = (action: () => void) => {
    reset.mockClear();
    action();
    return reset.mock.calls.length;
  };
  expect(closed(() => storeAuth({ account: 'a', accessToken: 'a' }))).toBe(0);
  expect(closed(() => storeAuth({ accessToken: 'renewed' }))).toBe(0);
  expect(closed(() => storeAuth({ account: 'A', accessToken: 'activated' }))).toBe(0);
  expect(closed(() => storeAuth({ account: 'b', accessToken: 'b' }))).toBe(1);
  expect(closed(signOut)).toBe(1);
  expect(closed(signOut)).toBe(0);
});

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
