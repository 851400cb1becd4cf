import { cache } from '../client/cache';
import { apiErrors, type ApiError } from '../client/errors';
import { SIMPLE_USER_QUERY, type SimpleUser } from './operations';

/**
 * Parts of the profile that come from other services. While such a service is down its part is undefined, and only
 * screens that list it in `needs` wait for it.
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

export type Member = Omit<SimpleUser, Part> & Partial<Pick<SimpleUser, Part>>;

const isPart = (field: unknown) => PARTS.some((part) => part === field);

type Missing = { me?: { simpleUser?: object } };

/** Drops partial parts, whose gaps readers would take for "no". With any other gap the member isn't known. */
function completeParts(answer: object, { me }: Missing) {
  const missing = Object.keys(me?.simpleUser ?? {});
  const known = Object.entries(answer).filter(([field]) => !missing.includes(field));
  return missing.every(isPart) ? (Object.fromEntries(known) as Member) : undefined;
}

/** `useSyncExternalStore` needs the same object for the same answer. */
const members = new WeakMap<object, Member | undefined>();

/** The member from the cache. */
export function readMember() {
  const { result, missing } = cache.diff({ query: SIMPLE_USER_QUERY, optimistic: false });
  const answer: object | null | undefined = result?.me?.simpleUser;
  if (!answer) return answer;
  if (!members.has(answer))
    members.set(answer, completeParts(answer, (missing?.missing ?? {}) as Missing));
  return members.get(answer);
}

/** Removes a part of the profile from the cache; all of them when none is named. */
export function evictParts(field?: unknown) {
  const id = cache.identify({ __typename: 'SimpleUser', id: readMember()?.id });
  for (const part of PARTS) if ((field ?? part) === part) cache.evict({ id, fieldName: part });
}

/** The error, unless it concerns only parts that aren't needed. */
export function errorFor<Failure>(needs: readonly Part[], error: Failure) {
  const errors = apiErrors(error);
  const isElsewhere = ({ path = [] }: ApiError) =>
    isPart(path[2]) && !needs.some((part) => part === path[2]);
  return errors.length > 0 && errors.every(isElsewhere) ? undefined : error;
}
