import type { Outcome } from './mutation';

export type BotCheckedAction = 'signIn' | 'signUp' | 'forgotPassword' | 'unlock';

/** Sends what only people may send. A web page proves that first, by a token; a phone needs none. */
export const checkRecaptcha = <Data>(
  _action: BotCheckedAction,
  send: (recaptchaToken?: string) => Promise<Outcome<Data>>,
): Promise<Outcome<Data>> => send();
