import { showSnackBar } from 'kestrova-native-ui';
import { errorsToMessage } from '../client/errors';
import { latestToken } from '../client/renewal';
import { graphql } from '../graphql';
import { getRecord } from '../records/records';
import { getAccessToken, signOut } from '../records/session';
import { mutation } from './mutation';

/** Ends a session on the server, and the pushes to the device with the push token. */
export const sendSignOut = mutation(
  '_SignOut',
  graphql(`
    mutation SignOut($token: String!, $pushToken: String) {
      signOut(token: $token, pushToken: $pushToken)
    }
  `),
  { endpoint: 'auth', tokenOf: ({ token }) => token },
);

/**
 * Signs out on this device at once, whatever the server answers: nobody gets more guesses at a PIN by keeping the phone
 * offline. An error is shown, since the session may live on at the server.
 */
export function endSession(caller: string) {
  const accessToken = getAccessToken();
  const { pushToken } = getRecord('notification');
  signOut();
  void latestToken(accessToken)
    .then((token) => sendSignOut(caller, { token, pushToken }))
    .then(({ error }) => {
      if (error) showSnackBar(errorsToMessage(error), { status: 'error' });
    });
}
