import { UnconfirmedError } from '@/errors';
import { store } from '@/store/store';
import { formatStoredDay } from '@/utils/dates';
import { changeOrThrow, type Line } from '../generic/change';
import { forgetSaved, noteSaved, storeMember } from '../session/loadMember';
import { USER_BY_USER_ID } from '../session/memberDocuments';

/** The signed-in member as the backend knows them now, and nothing when its answer does not say. */
export async function askForMember(userId: string | null | undefined, { query }: Line) {
  const data = await query(USER_BY_USER_ID, { userId: userId ?? '' });
  return data?.userByUserId ?? undefined;
}

/**
 * Changes some of the signed-in member's details, and keeps them over a record that comes late: an identity check goes by them.
 * Answers with the member as the backend tells it then. Rejects with the cause when the change does not hold, as far as anybody
 * knows.
 */
export async function changeMember<Details extends object, Saved extends object>(
  details: Details,
  send: (line: Line) => Promise<Saved | null | undefined>,
): Promise<Saved> {
  const { userId } = store.getState().user.user;
  const fields = Object.keys(details).sort();
  let saved: Saved | undefined;
  const changed = (of: object) =>
    Object.fromEntries(fields.map((field) => [field, of[field as keyof typeof of]]));
  await changeOrThrow<object>({
    of: `member/${fields}`,
    to: details,
    async send(line) {
      saved = (await send(line)) ?? undefined;
      return saved && true;
    },
    async ask(line) {
      const found = await askForMember(userId, line);
      saved = found as Saved | undefined;
      if (!found) return undefined;
      // The day as it is sent, not as it is stored.
      const dateOfBirth = found.dateOfBirth && formatStoredDay(found.dateOfBirth, 'MM/DD/YYYY');
      return changed({ ...found, dateOfBirth });
    },
    show: () => saved && storeMember(changed(saved)),
  }).catch((cause) => {
    if (cause instanceof UnconfirmedError) forgetSaved(fields);
    throw cause;
  });
  // Not every answer tells every field.
  noteSaved(changed({ ...details, ...saved }));
  return saved as Saved;
}
