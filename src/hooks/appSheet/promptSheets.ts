/*
 * Decides when a request to the member may come up in the app's bottom sheet, and opens it through
 * `bottomSheetRef`. The notification and rating prompts go by time: each reads when it was last
 * seen from the async store, compares that with its own spacing, and writes a new time once the
 * sheet has closed. The biometric offer goes by the number of purchases instead, and writes
 * nothing here.
 */
import { logError } from '@/api/logger';
import { asyncStore } from '@/platform/asyncStore';
import { DAY_MS } from '@/utils/dates';
import { biometricOfferState } from '../security/biometricOffer';
import { type BottomSheetName, bottomSheetRef } from './bottomSheetRef';

const NOTIFICATION_MODAL_SHOW_KEY = 'NOTIFICATION_MODAL_SHOW_KEY';
const RATE_APP_MODAL_SHOW_KEY = 'RATE_APP_MODAL_SHOW_KEY';

/**
 * Matched exactly: with 4 or 11 purchases there is no offer, and one that was missed is not made
 * up for.
 */
const purchasesWithOffer = [3, 10];

/** Copy of the request for push messages, by the occasion on which it is made. */
export const NotificationPromptTexts = {
  BeOnTime: {
    title: 'Be fashionably on time',
    description:
      'Turn on notifications to get notified when it’s time to party. You can always update your preferences in advanced settings.',
  },
  CelebrateYourWins: {
    title: 'Celebrate your wins',
    description:
      'Get notified when you earn rewards from challenges. You can always update your preferences in advanced settings.',
  },
  DontMissBonus: {
    title: "Don't miss your bonus",
    description:
      'Get updates on the status of your referrals. You can always update your preferences in advanced settings.',
  },
} as const;

export type NotificationTextKey = keyof typeof NotificationPromptTexts;

/**
 * Nobody waits for the write. If it fails, the earlier time stays in place and the prompt remains
 * due.
 */
function markSeen(key: string) {
  asyncStore
    .set(key, String(Date.now()))
    .catch((error) => logError(error, { fileName: 'promptSheets', functionName: 'markSeen' }));
}

export const setNotificationModalSeen = () => markSeen(NOTIFICATION_MODAL_SHOW_KEY);
export const setRateAppModalSeen = () => markSeen(RATE_APP_MODAL_SHOW_KEY);

/**
 * Without a stored time the prompt is due at once. The comparison is strict: with a spacing of 30
 * days, exactly 30 days after the last time is still too early.
 */
async function isDue(key: string, spacing: number): Promise<boolean> {
  const seen = await asyncStore.get(key);
  return !seen || Date.now() - Number(seen) > spacing;
}

/**
 * Before the root component has drawn the sheet this does nothing, and `onSeen` does not run
 * either.
 */
const open = (name: BottomSheetName, props?: object, onSeen?: () => void) =>
  bottomSheetRef.current?.open(name, props, onSeen);

/** After the third and the tenth purchase. Answers whether the offer was made. */
export function openMoveFasterWithBiometrics(): boolean {
  const { isAnswered, numberOfPurchases } = biometricOfferState();
  if (isAnswered || !purchasesWithOffer.includes(numberOfPurchases)) return false;
  open('MoveFasterWithBiometrics');
  return true;
}

/** Answers whether the member is asked. Only then does `onSeen` run, once the sheet has been dismissed. */
export async function openNotificationPromptModal(
  props: { textKey: NotificationTextKey },
  onSeen?: () => void,
): Promise<boolean> {
  if (!(await isDue(NOTIFICATION_MODAL_SHOW_KEY, 120 * DAY_MS))) return false;
  // The time is written on closing, not on opening. When another sheet takes this one's place the
  // callback does not run, so the prompt stays due.
  open('NotificationPrompt', props, () => {
    setNotificationModalSeen();
    onSeen?.();
  });
  return true;
}

export async function openRateAppModal(): Promise<boolean> {
  if (!(await isDue(RATE_APP_MODAL_SHOW_KEY, 30 * DAY_MS))) return false;
  open('RateApp', undefined, setRateAppModalSeen);
  return true;
}
