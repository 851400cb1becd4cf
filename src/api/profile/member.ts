import { cache } from '../client/cache';
import { apiErrors } from '../client/errors';
import { SIMPLE_USER_QUERY, type SimpleUser } from './documents';

/**
 * What other services add to the profile. While one of them is out of order, its part is undefined, and nobody waits
 * for it but who `needs` it.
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

export type Part = (typeof PARTS)[number];

/** The member as the server tells of them. */
export type Member = Omit<SimpleUser, Part> & Partial<Pick<SimpleUser, Part>>;

const isPart = (field: unknown) => PARTS.some((part) => part === field);

type Missing = { me?: { simpleUser?: object } };

/** Half a part is none, as its reader would take what it lacks for "no". With any other gap nobody is known. */
function completeParts(answer: object, { me }: Missing) {
  const missing = Object.keys(me?.simpleUser ?? {});
  const known = Object.entries(answer).filter(([field]) => !missing.includes(field));
  return missing.every(isPart) ? (Object.fromEntries(known) as Member) : undefined;
}

/** React compares what it is given: the same answer is the same member. */
const members = new WeakMap<object, Member | undefined>();

/** The member as the app knows them. */
export function readMember() {
  const { result, missing } = cache.diff({ query: SIMPLE_USER_QUERY, optimistic: false });
  const answer: object | null | undefined = result?.me?.simpleUser;
  if (!answer) return answer;
  if (!members.has(answer))
    members.set(answer, completeParts(answer, (missing?.missing ?? {}) as Missing));
  return members.get(answer);
}

/** What went wrong, unless it was only with parts that aren't needed. */
export function errorFor<Failure>(needs: readonly Part[], error: Failure) {
  const errors = apiErrors(error);
  const isElsewhere = ({ path = [] }: { path?: readonly unknown[] }) =>
    isPart(path[2]) && !needs.some((part) => part === path[2]);
  return errors.length > 0 && errors.every(isElsewhere) ? undefined : error;
}
