import { ApolloLink } from '@apollo/client';
import { map } from 'rxjs';
import { fillLists } from './emptyLists';
import { listFields } from './listFields';

type Path = readonly (string | number)[];

/** How deep in the answer nothing stands where an error has kept something out. */
function depthOfGap(data: unknown, path: Path): number | undefined {
  let value = data;
  for (const [depth, key] of path.entries()) {
    value = (value as Record<string | number, unknown>)[key];
    if (value === null || value === undefined) return depth;
  }
  return undefined;
}

/** What only shows. Any other field may decide something: whether a card can pay, or who is let in. */
const onlyShows = /(logo|picture|image|icon|avatar)\w*$|merchantBy\w+$/i;

/**
 * The logo of a bank, or the shop of a purchase. What the answer itself is about is none: a balance, a row or a whole list that
 * did not come would be taken for 0 or for nothing.
 */
function isDetail(data: unknown, path: Path | undefined): boolean {
  if (!path) return false;
  // What is missing may be more than what failed: a record goes with a field that it cannot be without.
  const depth = depthOfGap(data, path) ?? path.length - 1;
  const key = path[depth];
  const isInRow = path.slice(0, depth).some((each) => typeof each === 'number');
  return depth > 1 && typeof key === 'string' && onlyShows.test(key) && (isInRow || !listFields.has(key));
}

/**
 * An answer counts though a detail of it could not be had, and an error says so beside it, which has been reported. Who finds out
 * what has become of a change or of money needs all of it, and what changes something is judged by its errors.
 */
export const partialAnswers = new ApolloLink((operation, forward) => {
  const { findsOut } = operation.getContext();
  if (operation.operationType !== 'query' || findsOut) return forward(operation);
  return forward(operation).pipe(
    map((result) => {
      if (!('data' in result) || !result.data || !result.errors?.length) return result;
      const { data, errors, ...rest } = result;
      const isThere = Object.values(data).every((root) => root !== null);
      if (!isThere || !errors.every(({ path }) => isDetail(data, path))) return result;
      fillLists(data, operation.query);
      return { ...rest, data };
    }),
  );
});
