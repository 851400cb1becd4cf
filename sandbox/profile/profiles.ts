import { member, visitor } from '../auth/sessions.ts';
import type { Area, Call } from '../brokerage.ts';

/** A member's number, counted from one. */
const serial = (call: Call) => call.brokerage.accounts.indexOf(member(call)) + 1;

/** The member's profile. Other areas answer those of its fields that they know about. */
export const profiles: Area = {
  Query: {
    me: (_, call) => (visitor(call) ? {} : null),
  },
  Mutation: {
    updateTOU: (_, call) => (member(call).agreesToTerms = true),
  },
  Me: {
    simpleUser: () => ({}),
  },
  SimpleUser: {
    id: (_, call) => `${(0x5f3a7c00 + serial(call)).toString(16)}-4d21-4c8e-9b07`,
    sn: (_, call) => String(100_000 + serial(call)),
    email: (_, call) => member(call).email,
    accountLevel: (_, call) => member(call).level,
    isActivated: (_, call) => member(call).isActivated,
    isLatestTOUAgreed: (_, call) => member(call).agreesToTerms,
    isZuvioAgent: (_, call) => member(call).isAgent,
  },
  set: {
    level: (account, level: number) => (account.level = level),
    terms: (account, agreed: boolean) => (account.agreesToTerms = agreed),
  },
  buttons: {
    'Go to level 0': { level: 0 },
    'Go to level 1': { level: 1 },
    'Go to level 2': { level: 2 },
    'Renew terms of use': { terms: false },
  },
};
