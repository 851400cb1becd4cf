import { sessions } from './sessions.ts';
import { signIn } from './signIn.ts';

export const auth = [sessions, signIn];
