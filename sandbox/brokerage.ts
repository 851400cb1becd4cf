import type { Letter } from './letters.ts';
import type { Arguments } from './schema.types.d.ts';

/** The one client that the sandbox knows. */
export const CLIENT_ID = 'kestrova-sandbox';

/** A text for people, in the languages that the app speaks. */
export type Text = { en: string; 'zh-TW': string };
export type Language = keyof Text;

export interface Account {
  email: string;
  password: string;
  /** Tells people what signing in with the account shows. */
  shows: string;
  name: string;
  /** 0 guest, 1 may receive and send, 2 may trade as well. */
  level: number;
  isActivated: boolean;
  isCompany: boolean;
  /** Whether it may collect scan-to-pay payments. */
  isAgent: boolean;
  agreesToTerms: boolean;
  secondFactor: 'SMS' | 'APP' | 'NOT_ACTIVATED';
  /** What its authenticator app holds. */
  totpSeed?: string;
  /** Whether only devices that were confirmed by mail may sign in. */
  confirmsDevices: boolean;
  verification: Verification;
  /** The bank accounts that are bound to it. */
  banks: ('TWD' | 'USD' | 'LINE')[];
  /** The amounts that it opens with, by currency. */
  owns: Record<string, string>;
  /** Whether it opens with a buy order that awaits its payment. */
  owes: boolean;
}

/** An account as an area lists it: what it leaves out is as in `STANDARD`. */
export type NewAccount = Partial<Account> & Pick<Account, 'email' | 'shows' | 'name'>;

export type Verification =
  'unverified' | 'verifying' | 'profile_verifying' | 'verified' | 'rejected';

interface Received {
  name: string | undefined;
  path: string;
  field: string;
  variables: Record<string, unknown>;
}

/** How the call of a field ends when that was settled beforehand. */
export type Ending =
  | { code: number | string; message: string; metadata?: unknown }
  | { delay: number }
  /** Begins only when released from outside. */
  | 'hold'
  /** Hangs up before the work is done. */
  | 'drop'
  /** Does the work, then hangs up. */
  | 'lose'
  | false
  | null;

export interface OrderState {
  id: string;
  status: string;
  createdAt: number;
}

/** Everything that a reset brings back to its start. Lists have the newest first. */
export interface Brokerage {
  accounts: Account[];
  outbox: Letter[];
  requests: Received[];
  endings: Map<string, Ending[]>;
  /** Lets the calls go on that are being held. */
  held: (() => void)[];
  /** Tells a member's open apps how their buy order stands. */
  tellOrder: (account: Account, order: OrderState) => void;
}

/** One request to the API, as the fields that answer it see it. */
export interface Call {
  brokerage: Brokerage;
  path: string;
  /** The access token; empty when nobody is signed in. */
  token: string;
  device: string;
  language: Language;
  /** The address that the app was opened at. Links and pictures begin with it. */
  origin: string;
  hangUp: () => void;
}

/** Answers to the fields of the schema's types. An object that an answer gives answers its own fields by their names. */
type Answers = {
  [Type in keyof Arguments]?: {
    [Field in keyof Arguments[Type]]?: (
      args: Arguments[Type][Field],
      call: Call,
      /** The object that the field belongs to; empty for Query, Mutation, Me and SimpleUser. */
      owner: never,
    ) => unknown;
  };
};

/** What an area brings into the brokerage. */
export interface Area extends Answers {
  /** Accounts to sign in with, beside those that every area shares. */
  accounts?: NewAccount[];
  /** Gives an account its past whenever the brokerage opens. */
  open?: (account: Account, brokerage: Brokerage) => void;
  /** What people and tests can change on an account, by name. */
  set?: Record<string, (account: Account, value: never, brokerage: Brokerage) => unknown>;
  /** What they can change for everybody, by name. */
  setForAll?: Record<string, (value: never, brokerage: Brokerage) => unknown>;
  /** Such changes by the titles that they have on the page for people. */
  buttons?: Record<string, Record<string, unknown>>;
  /** What is read as JSON at /sandbox/<name>, by name. */
  reads?: Record<string, (brokerage: Brokerage) => unknown>;
}

/** What a caller gets to read. Whatever else is thrown is a fault of the sandbox itself. */
export class Refusal extends Error {
  readonly code: number | string;
  readonly text: Text;
  readonly metadata: unknown;

  constructor(code: number | string, en: string, zh = en, metadata?: unknown) {
    super(en);
    this.code = code;
    this.text = { en, 'zh-TW': zh };
    this.metadata = metadata;
  }
}

/**
 * Data that an area holds for an account or for the whole brokerage. It lives as long as its owner, so that a new
 * brokerage is all that a reset takes.
 */
export function kept<Owner extends object, Data extends object>(open: (owner: Owner) => Data) {
  const held = new WeakMap<Owner, Data>();
  return (owner: Owner): Data => {
    const data = held.get(owner) ?? open(owner);
    held.set(owner, data);
    return data;
  };
}
