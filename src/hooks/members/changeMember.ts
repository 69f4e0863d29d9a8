import graphqlClient from '@/api/graphql/client';
import { store } from '@/store/store';
import { type ChangeContext, change } from '../generic/change';
import { USER_BY_USER_ID } from '../session/memberDocuments';

/** The signed-in member as the backend knows them now, and nothing when its answer does not say. */
export async function askForMember(userId: string | null | undefined, context: ChangeContext) {
  const { data } = await graphqlClient.query({
    query: USER_BY_USER_ID,
    variables: { userId: userId ?? '' },
    context,
    fetchPolicy: 'no-cache',
  });
  return data?.userByUserId ?? undefined;
}

/**
 * Changes some of the signed-in member's details. Answers with the member as the backend tells it then; `show` hears of what holds
 * instead. Rejects with the cause when the change does not hold, as far as anybody knows.
 */
export async function changeMember<Details extends object, Saved extends object>(
  details: Details,
  send: (context: ChangeContext) => Promise<Saved | null | undefined>,
  show: (saved: Saved) => void = () => {},
): Promise<Saved> {
  const { userId } = store.getState().user.user;
  const fields = Object.keys(details).sort();
  let saved: Saved | undefined;
  const { cause } = await change<object>({
    of: `member/${fields}`,
    to: details,
    async send(context) {
      saved = (await send(context)) ?? undefined;
      return saved && true;
    },
    async ask(context) {
      const found = await askForMember(userId, context);
      saved = found as Saved | undefined;
      return found && Object.fromEntries(fields.map((field) => [field, found[field as keyof typeof found]]));
    },
    show: () => saved && show(saved),
  });
  if (cause || !saved) throw cause;
  return saved;
}
