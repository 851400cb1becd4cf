import { links } from './links.ts';
import { locks } from './locks.ts';
import { passwords } from './passwords.ts';
import { sessions } from './sessions.ts';
import { signIn } from './signIn.ts';
import { signUp } from './signUp.ts';
import { twoFactor } from './twoFactor.ts';

export const auth = [links, locks, passwords, sessions, signIn, signUp, twoFactor];
