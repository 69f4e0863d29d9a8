/*
 * Gives `changeAtOnce` what it needs for one change of the member's category: how to write it, how
 * to read what is held, how to show it and how to report a failure. What passes between these
 * steps is the category's id alone, with null for none, and `show` turns it back into a record for
 * the store. After an ending of `holds`, the member is loaded anew, and nobody waits for that.
 */
import { logError } from '@/api/logger';
import { tellFailure } from '@/api/tellFailure';
import { ZeltoNotificationLevel } from '@/constants/appEnums';
import type { PreferredMerchantCategory } from '@/store/records/member';
import { store } from '@/store/store';
import { changeAtOnce } from '../generic/change';
import { askForMember } from '../members/changeMember';
import { UPDATE_USER_DETAILS_MUTATION } from '../members/useUpdateUserDetails';
import { getAndUpdateUserToRedux } from '../session/loadMember';

const notSaved = {
  level: ZeltoNotificationLevel.DANGER,
  title: 'Selection Failed.',
  message: 'Error selecting preferred merchant category. Please try again.',
};

/** Marks the kind of shop at once, and saves it. When the backend refuses it, the mark goes to what holds. */
export async function preferCategory(category: PreferredMerchantCategory): Promise<void> {
  const { user, accountSeats } = store.getState();
  // Read before the change begins: `show` gets only an id and finds the full record of the new or
  // the former category here.
  const known = [category, user.preferredMerchantCategory];
  const { ending } = await changeAtOnce<string | null>({
    of: 'member/preferredMccId',
    to: category.id ?? null,
    async send({ mutate }) {
      const { seatId } = accountSeats.selectedSeat;
      const data = await mutate(UPDATE_USER_DETAILS_MUTATION, {
        input: { preferredMccId: category.id, seatId },
      });
      return data?.updateUserDetails?.user ? true : undefined;
    },
    async ask(line) {
      const member = await askForMember(user.user.userId, line);
      // A member without a category gives null, while an undefined member stays undefined.
      return member && (member.preferredMccId ?? null);
    },
    show(id) {
      // An id that is neither of the two becomes a record with the id alone; null becomes an empty
      // record.
      const preferredMerchantCategory = id ? (known.find((each) => each.id === id) ?? { id }) : {};
      store.dispatch({ type: 'SET_PREFERRED_MERCHANT_CATEGORY', preferredMerchantCategory });
    },
    tell(cause) {
      logError(cause, { fileName: 'PreferredCategorySelection', functionName: 'onPress' });
      tellFailure(cause, notSaved);
    },
  });
  if (ending === 'holds') void getAndUpdateUserToRedux();
}
