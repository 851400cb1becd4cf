import { CombinedGraphQLErrors, ServerError, ServerParseError } from '@apollo/client/errors';
import { translate } from '@/services/i18n';

export const ErrorCode = {
  UNAUTHORIZED: 40102,
  DEVICE_NOT_CONFIRMED_ERROR: 162,
  INVALID_DEVICE: 5010,
  TOKEN_NOT_EXISTS: 2001,
  TOKEN_INVALID: 2008,
  TOKEN_DISABLED: 2009,
  TOKEN_EXPIRED: 2010,
  INVALID_GRANT: 12008,
  MAINTENANCE: 9999999,
  GRPC_UNKNOWN: 2,
  GRPC_ABORTED: 10,
  GRPC_INTERNAL: 13,
  GRPC_UNAVAILABLE: 14,
} as const;

/** One error of an answer, as the server tells it. */
export type ApiError = {
  message: string;
  /** The field that failed, from the answer's root. */
  path?: readonly (string | number)[];
  code?: number | string;
  metadata?: { code?: number };
};

/** The firewall in front of the server answers with a body of its own, which has an incident. */
type FailureBody = { incidentId?: string; errorCode?: string; errors: ApiError[] };

const INVALID_TOKEN: unknown[] = [
  ErrorCode.TOKEN_NOT_EXISTS,
  ErrorCode.TOKEN_INVALID,
  ErrorCode.TOKEN_DISABLED,
  ErrorCode.UNAUTHORIZED,
];

const SERVER_FAILURE: unknown[] = [
  ErrorCode.GRPC_UNKNOWN,
  ErrorCode.GRPC_ABORTED,
  ErrorCode.GRPC_INTERNAL,
  ErrorCode.GRPC_UNAVAILABLE,
];

const INTERNAL = 'INTERNAL_SERVER_ERROR';

/** Stands for the missing result of a mutation, which may be done or not. */
export const NO_RESULT: ApiError = { message: '', code: INTERNAL };

const isServerFailure = ({ code, metadata, message }: ApiError) =>
  code === INTERNAL ||
  SERVER_FAILURE.includes(metadata?.code) ||
  /2 UNKNOWN|10 ABORTED|13 INTERNAL|14 UNAVAILABLE/i.test(message);

/** What an answer's errors mean to the app as a whole. */
export const classify = (errors: readonly ApiError[]) => ({
  serverFailure: errors.some(isServerFailure),
  maintenance: errors.find(({ code }) => code === ErrorCode.MAINTENANCE),
  invalidToken: errors.some(({ code }) => INVALID_TOKEN.includes(code)),
  unconfirmedDevice: errors.some(({ code }) => code === ErrorCode.DEVICE_NOT_CONFIRMED_ERROR),
  expiredToken: errors.some(({ code }) => code === ErrorCode.TOKEN_EXPIRED),
});

/** The errors that the server told of; none when the request itself failed. */
export const apiErrors = (error: unknown): readonly ApiError[] =>
  CombinedGraphQLErrors.is(error) ? error.errors : [];

/** Whether nothing has the id that was asked for. */
export const isMissing = (error: unknown) =>
  apiErrors(error).some(({ code }) => Number(code) === 404);

/** What came with an answer that has an error status. */
export function bodyOf(failure: unknown): FailureBody {
  try {
    const body = ServerError.is(failure) && JSON.parse(failure.bodyText);
    return { ...body, errors: Array.isArray(body.errors) ? body.errors : [] };
  } catch {
    return { errors: [] };
  }
}

/**
 * Whether a failed request may have been done all the same: after a timeout, a lost or unreadable answer, an internal
 * error or a missing result. Only a refusal is certain.
 */
export function isUnknown(error: unknown): boolean {
  if (CombinedGraphQLErrors.is(error)) return error.errors.some(isServerFailure);
  if (!ServerError.is(error)) return true;
  const isRefused = error.statusCode >= 400 && error.statusCode < 500;
  return !isRefused && !bodyOf(error).errors.some((each) => each.code && !isServerFailure(each));
}

/** Whether a request has found the server, however it answered. */
export const hasAnswered = (error: unknown) =>
  [CombinedGraphQLErrors, ServerError, ServerParseError].some((answer) => answer.is(error));

const GATEWAY_FAILURES = [502, 503, 504];

/** Whether the server can't be reached: there is no answer at all, or only a gateway's error. */
export const isOutOfReach = (error: unknown) =>
  !hasAnswered(error) ||
  (ServerError.is(error) &&
    GATEWAY_FAILURES.includes(error.statusCode) &&
    bodyOf(error).errors.length === 0);

function messageOf(error: ApiError) {
  if (isServerFailure(error)) return '';
  // An address may name an unknown coin, a contact an unknown network. GraphQL has texts for developers then.
  return /^(Variable "\$|Cannot query field )/.test(error.message)
    ? translate('common:invalid_params')
    : error.message;
}

/** The text for the user about a failed request. Messages of internal errors aren't meant for users. */
export function errorsToMessage(error: unknown): string {
  const messages = apiErrors(error).map(messageOf);
  // Each field that failed repeats the message.
  const known = new Set(messages.filter(Boolean));
  if (known.size > 0) return [...known].join('\n');
  const tooLarge = ServerError.is(error) && error.statusCode === 413;
  return translate(tooLarge ? 'error:network_413_content_too_large' : 'error:network_error');
}
