import { CombinedGraphQLErrors } from '@apollo/client/errors';
import type { ErrorRecord } from '@/errors';
import { getErrorStatus } from '@/errors/errorRecords';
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

/** The server has read the request, and says that it did nothing. */
export function isRefusal(error: unknown): boolean {
  const status = getErrorStatus(error);
  return !!getGraphQLError(error) || (!!status && status >= 400 && status < 500 && status !== 408);
}
