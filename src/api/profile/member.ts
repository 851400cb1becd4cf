import { cache } from '../client/cache';
import { apiErrors } from '../client/errors';
import { SIMPLE_USER_QUERY, type SimpleUser } from './documents';

/**
 * What other services add to the profile. Where one of them is out of order, nobody waits but who `needs` its part: for
 * everybody else it counts as none.
 */
const PARTS = [
  'avatarUrl',
  'avatarNftSn',
  'hasNft',
  'invoice',
  'kyc',
  'kycRejected',
  'dittoIsClear',
  'withdrawalBankAccount',
  'usdBankAccount',
  'lineBankAccount',
] as const satisfies readonly (keyof SimpleUser)[];

export type Needs = readonly (typeof PARTS)[number][];

export type ProfileOptions = {
  /** Asks the server in any case. */
  isAnew?: boolean;
  /** The parts that the caller can't do without. */
  needs?: Needs;
};

const isNeeded = (field: unknown, needs: Needs) =>
  !PARTS.some((part) => part === field && !needs.includes(part));

type Gaps = { me?: { simpleUser?: object } };

/** The member as the app knows them, once all is known that is needed. */
export function readMember(needs: Needs = []) {
  const { result, missing } = cache.diff({ query: SIMPLE_USER_QUERY, optimistic: false });
  const { me } = (missing?.missing ?? {}) as Gaps;
  const isKnown = !Object.keys(me?.simpleUser ?? {}).some((field) => isNeeded(field, needs));
  return isKnown ? (result?.me?.simpleUser as SimpleUser | null | undefined) : undefined;
}

/** What went wrong, unless it was only with parts that aren't needed. */
export function errorFor<Told>(needs: Needs, error: Told) {
  const errors = apiErrors(error);
  const isElsewhere = errors.every(({ path = [] }) => path.length > 2 && !isNeeded(path[2], needs));
  return errors.length > 0 && isElsewhere ? undefined : error;
}
