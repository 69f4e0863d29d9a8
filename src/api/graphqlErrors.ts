import type { ErrorRecord } from '@/errors';
import { type GraphQLErrorLike, graphQLErrorsOf } from './isRefusal';
import { parseError } from './parseError';

type BackendError<E> = E & Partial<ErrorRecord> & { errorRecord?: ErrorRecord };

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
