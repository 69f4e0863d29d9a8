/*
 * Puts a table of failures through `isRefusal`, each row once without the money flag and once with
 * it, and compares both answers with the pair that the row expects. GraphQL failures are built as
 * Apollo's own error class, because that is what `graphQLErrorsOf` recognises.
 */
import { CombinedGraphQLErrors } from '@apollo/client/errors';
import { FetchError, RefusedError, UnconfirmedError } from '@/errors';
import { isRefusal } from './isRefusal';

const answer = (error: object) => new CombinedGraphQLErrors({ errors: [{ message: 'No.', ...error }] });
/** A record as GraphQL brings it. */
const record = (fields: object) => answer({ extensions: { exception: { errorRecord: fields } } });

/**
 * In each pair the first answer is the plain one, and the second is for money that moves.
 */
const undecided = [false, false];
const refused = [true, true];
const unlessOfMoney = [true, false];

// The mixed rows pin the order of the checks. An undecided code is looked at before a status from
// 400 up, so G-0009 with 400 stays undecided; a status from 500 up comes before the agreed codes,
// so 503 outweighs BC-0004.
test.each<[what: string, error: unknown, expected: boolean[]]>([
  ['an agreed code', record({ code: 'BC-0004' }), refused],
  [
    'a code of a server in trouble, with a status of a refusal',
    record({ code: 'G-0009', status_code: 400 }),
    undecided,
  ],
  ['an unknown code with a status', record({ code: 'XY-0001', status_code: 422 }), refused],
  ['an unknown code of a server in trouble', record({ code: 'XY-0001', status_code: 500 }), undecided],
  ['an unknown code alone', record({ code: 'XY-0001' }), unlessOfMoney],
  ['a name of the service’s own', answer({ name: 'ReferralCodeNotFound' }), unlessOfMoney],
  ['an error without a name', answer({}), undecided],
  ['an error that nobody expected', answer({ name: 'Error' }), undecided],
  ['a crash of the server', answer({ name: 'TypeError' }), undecided],
  ['{ success: false }', new RefusedError('No.'), refused],
  ['a bad request', new FetchError(400, 'No.'), refused],
  ['a server in trouble that has words', new FetchError(503, 'No.', { code: 'BC-0004' }), undecided],
  ['a lost answer', new UnconfirmedError(new TypeError('Failed to fetch')), undecided],
])('%s says whether something has been done, and whether money has moved', (_, error, expected) => {
  expect([isRefusal(error), isRefusal(error, true)]).toEqual(expected);
});
