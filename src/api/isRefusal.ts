import { CombinedGraphQLErrors } from '@apollo/client/errors';
import { BackendErrorCode, type ErrorRecord, FetchError, RefusedError, UnconfirmedError } from '@/errors';
import { getErrorRecord, getErrorStatus } from '@/errors/errorRecords';

export interface GraphQLErrorLike {
  /** The service's own word for the failure. */
  name?: string;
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

const agreedCodes = new Set<string>(
  Object.values(BackendErrorCode).flatMap((family) => Object.values(family)),
);

/** What a program throws by itself. */
const exceptions =
  /^(Abort|Aggregate|Assertion|Eval|Fetch|GraphQL|Range|Reference|Syntax|Timeout|Type|URI)?Error$/;

/** A GraphQL service names what it refuses. What it did not expect has the name of an exception. */
const hasName = ({ name }: GraphQLErrorLike = {}) => !!name && !exceptions.test(name);

/** What the server says of a failure, wherever it stands in the answer. */
const saidOf = (error: unknown) => graphQLErrorsOf(error)?.[0]?.extensions?.exception ?? error;

/** Its HTTP status, or the one that it tells inside an answer. */
export function statusOf(error: unknown): number {
  const said = saidOf(error);
  return getErrorStatus(said) ?? getErrorRecord(said)?.status_code ?? 0;
}

/** The backend's name for a failure. */
export const codeOf = (error: unknown): string | undefined => getErrorRecord(saidOf(error))?.code;

/** What the server says to the member of a failure. A server in trouble says that it failed, which nobody knows. */
function wordsOf(error: unknown): string | undefined {
  const record = getErrorRecord(saidOf(error));
  if (record) {
    const isTrue = record.user_friendly && !undecidedCodes.includes(record.code ?? '');
    return isTrue ? record.message : undefined;
  }
  const first = graphQLErrorsOf(error)?.[0];
  return hasName(first) ? first?.message : undefined;
}

/** The reason that a page puts into a message of its own. */
export const reasonOf = (error: unknown): string | undefined =>
  wordsOf(error) ?? (error instanceof FetchError ? error.words : undefined);

/** For a failure after which nobody knows whether it happened. */
export const unconfirmed = (error: unknown): UnconfirmedError =>
  new UnconfirmedError(error, {
    code: undecidedCodes.find((code) => code === codeOf(error)),
    words: wordsOf(error),
  });

/** By their names: of codes only the agreed ones are known, and any other may mean something else. */
const isNamed = (error: unknown, name: string): boolean => getErrorRecord(saidOf(error))?.name === name;

/** What the server has said, also where a doubt about an earlier try of the same stands before it. */
export const answerBehind = (error: unknown): unknown =>
  error instanceof UnconfirmedError ? Object(error.cause) : error;

/** The server wants a PIN token, or a younger one. */
export const isPinNeeded = (error: unknown): boolean => isNamed(error, 'PinNeeded');
/** There is a PIN already. */
export const isPinHeld = (error: unknown): boolean => isNamed(error, 'PinExists');

/** A refusal whose code everybody knows: it says of itself what is wrong. */
export const isAgreedRefusal = (error: unknown): boolean =>
  isRefusal(error) && agreedCodes.has(codeOf(error) ?? '');

/**
 * The server has read the request, and says that it did nothing. Whatever goes by "it has failed" asks this: there are
 * answers with words of their own after which nobody knows. Of money that moves, a mere name or an unknown code does not say enough.
 */
export function isRefusal(error: unknown, isOfMoney = false): boolean {
  if (error instanceof RefusedError) return true;
  if (error instanceof UnconfirmedError) return false;
  const record = getErrorRecord(saidOf(error));
  const status = statusOf(error);
  if (status >= 500 || status === 408 || undecidedCodes.includes(record?.code ?? '')) return false;
  if (status >= 400 || agreedCodes.has(record?.code ?? '')) return true;
  return !isOfMoney && (!!record?.code || hasName(graphQLErrorsOf(error)?.[0]));
}
