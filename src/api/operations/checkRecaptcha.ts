import type { Outcome } from './mutation';

export type BotCheckedAction = 'signIn' | 'signUp' | 'forgotPassword' | 'unlock';

/** Sends what bots mustn't send. A web page needs a token for it, a phone doesn't. */
export const checkRecaptcha = <Data>(
  _action: BotCheckedAction,
  send: (recaptchaToken?: string) => Promise<Outcome<Data>>,
): Promise<Outcome<Data>> => send();
