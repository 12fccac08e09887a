import { Data } from 'effect';
import type { NetworkComparison } from '@/network/versions/compareNetworks';

/** Why the cloud refuses what somebody typed into a form. */
export const CloudRegistrationFormErrorReason = {
  ALREADY_REGISTERED: 'already_registered',
  TOO_SIMILAR: 'too_similar',
  NOT_A_VALID_EMAIL: 'not_a_valid_email',
  PASSWORD_TOO_SHORT: 'password_too_short',
  PASSWORD_FOUND_IN_DATABASE: 'password_found_in_database',
} as const;
export type CloudRegistrationFormErrorReason =
  (typeof CloudRegistrationFormErrorReason)[keyof typeof CloudRegistrationFormErrorReason];

/** No answer (then without a status), or one that refuses. Headers and bodies hold secrets and aren't kept. */
export class CloudNetworkError extends Data.TaggedError('CloudNetworkError')<{
  method: string;
  path: string;
  status?: number;
}> {
  override get message(): string {
    return `${this.method} ${this.path}: ${this.status ?? 'no answer'}`;
  }
}

const UNAUTHORIZED = 401;

/** The cloud no longer knows who is logged in. */
export const hasSessionEnded = (failure: unknown): boolean =>
  failure instanceof CloudNetworkError && failure.status === UNAUTHORIZED;

const FORBIDDEN = 403;

/** The cloud keeps what the request is about for somebody else. */
export const isForbidden = (failure: unknown): boolean =>
  failure instanceof CloudNetworkError && failure.status === FORBIDDEN;

/** The cloud ends no session that it doesn't know. */
export const isUnknownSession = (failure: unknown): boolean =>
  hasSessionEnded(failure) || isForbidden(failure);

const SERVER_FAILED = 500;

/** The cloud may have done what it was asked for all the same: whoever stands before it only knows that it is slow. */
export const isUnanswered = (failure: unknown): boolean =>
  failure instanceof CloudNetworkError && (failure.status ?? SERVER_FAILED) >= SERVER_FAILED;

const NOT_FOUND = 404;
const GONE = 410;

/** The cloud doesn't have what the request is about, or no longer. */
export const isGone = (failure: unknown): boolean =>
  failure instanceof CloudNetworkError && (failure.status === NOT_FOUND || failure.status === GONE);

/** Anything else that went wrong with a request. */
export class CloudUnknownError extends Data.TaggedError('CloudUnknownError')<{ err: unknown }> {}

export class CloudSessionError extends Data.TaggedError('CloudSessionError')<{
  reason:
    | 'Could not get session'
    | 'Could not set session'
    | 'Could not clear session'
    | 'No session returned when registering'
    | 'After login no session was returned';
}> {}

/** Wrong credentials. */
export class CloudLoginError extends Data.TaggedError('CloudLoginError') {}

/** The code doesn't verify the account. */
export class CloudVerificationError extends Data.TaggedError('CloudVerificationError') {}

export class CloudRegistrationError extends Data.TaggedError('CloudRegistrationError')<{
  reasons: readonly CloudRegistrationFormErrorReason[];
}> {}

/** The phone or the cloud doesn't have what an operation is about. */
export class CloudNotFoundError extends Data.TaggedError('CloudNotFoundError') {}

/** A network that came down doesn't go onto the phone. */
export class CloudImportError extends Data.TaggedError('CloudImportError')<{
  reason: 'stranger' | 'version' | 'unknown';
}> {}

/** The phone has the network already, and its owner decides what becomes of that. */
export class CloudDuplicateError extends Data.TaggedError('CloudDuplicateError')<{
  comparison: NetworkComparison;
}> {}

/** What may be shown and logged of any failure. One that quotes the cloud's answer would give away what is in it. */
export function outlineOf(failure: unknown): { kind: string; status?: number } {
  if (failure instanceof CloudNetworkError) return { kind: failure._tag, status: failure.status };
  const { _tag, name } = Object(failure);
  return { kind: String(_tag ?? name) };
}
