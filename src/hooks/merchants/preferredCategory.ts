import { showAlert } from '@/api/alerts';
import { logError } from '@/api/logger';
import { ofSession } from '@/api/sessionState';
import { ZeltoNotificationLevel } from '@/constants/appEnums';
import type { PreferredMerchantCategory } from '@/store/records/member';
import { store } from '@/store/store';
import { inOrder } from '../generic/inOrder';
import { useUpdateUserDetails } from '../members/useUpdateUserDetails';
import { getAndUpdateUserToRedux } from '../session/loadMember';

const mark = (preferredMerchantCategory: PreferredMerchantCategory) =>
  store.dispatch({ type: 'SET_PREFERRED_MERCHANT_CATEGORY', preferredMerchantCategory });

/** Choices that are still being saved, and the last one that is known to be. */
const run = ofSession(() => ({ waiting: 0, saved: {} as PreferredMerchantCategory }));
const saveInOrder = inOrder();

/**
 * Marks the kind of shop at once, and then saves it. Quick choices are saved one after the other, so that the backend
 * hears the last one last. Only when that one fails does the mark go back, to what was saved before.
 */
export function usePreferredCategory() {
  const { updateUserDetails } = useUpdateUserDetails();

  return async function prefer(category: PreferredMerchantCategory): Promise<void> {
    const own = run();
    if (own.waiting === 0) own.saved = store.getState().user.preferredMerchantCategory;
    own.waiting += 1;
    mark(category);
    const user = await saveInOrder(() => updateUserDetails({ preferredMccId: category.id }));
    own.waiting -= 1;
    if (own !== run()) return;
    if (user) {
      own.saved = category;
      void getAndUpdateUserToRedux();
      return;
    }
    logError('The preferred category was not saved.', {
      fileName: 'PreferredCategorySelection',
      functionName: 'onPress',
    });
    if (own.waiting > 0) return;
    mark(own.saved);
    showAlert({
      level: ZeltoNotificationLevel.DANGER,
      title: 'Selection Failed.',
      message: 'Error selecting preferred merchant category. Please try again.',
    });
  };
}
