import { CombinedGraphQLErrors } from '@apollo/client/errors';
import { BackendErrorCode, type ErrorRecord, UnconfirmedError } from '@/errors';
import { getErrorRecord, getErrorStatus } from '@/errors/errorRecords';

export interface GraphQLErrorLike {
  message?: string;
  extensions?: { exception?: ErrorRecord & { errorRecord?: ErrorRecord } };
}

export function graphQLErrorsOf(error: unknown): readonly GraphQLErrorLike[] | undefined {
  if (CombinedGraphQLErrors.is(error)) return error.errors as readonly GraphQLErrorLike[];
  const { graphQLErrors } = error as { graphQLErrors?: unknown };
  return Array.isArray(graphQLErrors) ? graphQLErrors : undefined;
}

/** The server failed on the way, or whom it had asked in turn. What was asked for may have happened by then. */
const undecidedCodes: string[] = [
  BackendErrorCode.Generic.INTERNAL,
  BackendErrorCode.Generic.REQUEST_TIMED_OUT,
  BackendErrorCode.PaymentGateway.PROCESSOR_NOT_RESPONDING,
];

/** What the server says of a failure, wherever it stands in the answer. */
const saidOf = (error: unknown) => graphQLErrorsOf(error)?.[0]?.extensions?.exception ?? error;

/** The backend's name for a failure. */
export const codeOf = (error: unknown): string | undefined => getErrorRecord(saidOf(error))?.code;

/**
 * The server has read the request, and says that it did nothing. Whatever goes by "it has failed" asks this: there are
 * answers with words of their own after which nobody knows.
 */
export function isRefusal(error: unknown): boolean {
  if (error instanceof UnconfirmedError) return false;
  const code = codeOf(error);
  if (code) return !undecidedCodes.includes(code);
  const status = getErrorStatus(saidOf(error)) ?? 0;
  return status >= 400 && status < 500 && status !== 408;
}
