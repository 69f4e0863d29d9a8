import { CombinedGraphQLErrors } from '@apollo/client/errors';
import { BackendErrorCode, type ErrorRecord } from '@/errors';
import { getErrorRecord, getErrorStatus } from '@/errors/errorRecords';
import { parseError } from './parseError';

interface GraphQLErrorLike {
  message?: string;
  extensions?: { exception?: ErrorRecord & { errorRecord?: ErrorRecord } };
}

type BackendError<E> = E & Partial<ErrorRecord> & { errorRecord?: ErrorRecord };

function graphQLErrorsOf(error: unknown): readonly GraphQLErrorLike[] | undefined {
  if (CombinedGraphQLErrors.is(error)) return error.errors as readonly GraphQLErrorLike[];
  const { graphQLErrors } = error as { graphQLErrors?: unknown };
  return Array.isArray(graphQLErrors) ? graphQLErrors : undefined;
}

export function isGraphQLError(error: unknown): boolean {
  return Boolean(graphQLErrorsOf(error) || (error as { networkError?: unknown }).networkError);
}

/** Lifts the backend's record out of a GraphQL error, to where the error handler looks for it. */
export function formatGraphQLError<E extends GraphQLErrorLike>(error: E): BackendError<E> {
  const exception = error.extensions?.exception;
  if (!exception?.errorRecord) return error;
  const { code, status_code, user_friendly, notification_details, errorRecord } = exception;
  return { ...error, code, status_code, user_friendly, notification_details, errorRecord };
}

/** The first GraphQL error of a failed operation, ready for the error handler. */
export function getGraphQLError(error: unknown): BackendError<GraphQLErrorLike> | undefined {
  const first = graphQLErrorsOf(error)?.[0];
  if (!first) return undefined;
  try {
    return formatGraphQLError(first);
  } catch (failure) {
    parseError(failure, {
      loggerDetails: {
        fileName: 'graphql',
        functionName: 'getGraphQLError',
        loggerMsg: 'Error formatting GraphQL Error!',
      },
    });
    return first;
  }
}

/** The server failed on the way, or whom it had asked in turn. What was asked for may have happened by then. */
const undecidedCodes: string[] = [
  BackendErrorCode.Generic.INTERNAL,
  BackendErrorCode.Generic.REQUEST_TIMED_OUT,
  BackendErrorCode.PaymentGateway.PROCESSOR_NOT_RESPONDING,
];

/** The server has read the request, and says that it did nothing. */
export function isRefusal(error: unknown): boolean {
  const said = getGraphQLError(error)?.extensions?.exception ?? error;
  const code = getErrorRecord(said)?.code;
  if (code) return !undecidedCodes.includes(code);
  const status = getErrorStatus(said) ?? 0;
  return status >= 400 && status < 500 && status !== 408;
}
