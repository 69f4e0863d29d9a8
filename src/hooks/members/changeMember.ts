import { store } from '@/store/store';
import { formatStoredDay } from '@/utils/dates';
import { changeOrThrow, type Line } from '../generic/change';
import { USER_BY_USER_ID } from '../session/memberDocuments';

/** The signed-in member as the backend knows them now, and nothing when its answer does not say. */
export async function askForMember(userId: string | null | undefined, { query }: Line) {
  const data = await query(USER_BY_USER_ID, { userId: userId ?? '' });
  return data?.userByUserId ?? undefined;
}

/**
 * Changes some of the signed-in member's details. Answers with the member as the backend tells it then; `show` hears of what holds
 * instead. Rejects with the cause when the change does not hold, as far as anybody knows.
 */
export async function changeMember<Details extends object, Saved extends object>(
  details: Details,
  send: (line: Line) => Promise<Saved | null | undefined>,
  show: (saved: Saved) => void = () => {},
): Promise<Saved> {
  const { userId } = store.getState().user.user;
  const fields = Object.keys(details).sort();
  let saved: Saved | undefined;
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
      const told = { ...found, dateOfBirth };
      return Object.fromEntries(fields.map((field) => [field, told[field as keyof typeof told]]));
    },
    show: () => saved && show(saved),
  });
  return saved as Saved;
}
