import { BranchEvent, branch } from '@/api/attributionLinks';
import { logError, logInfo } from '@/api/logger';
import { PendingActionEvents, TrustStatus } from '@/constants/appEnums';
import { appAnalytics } from '@/platform/appAnalytics';
import type { AttributionObject } from '@/platform/attribution/types';
import { performance } from '@/platform/performance';
import { increaseUserPurchaseCount } from '@/store/actions';
import { setCurrentBoostPendingAction } from '@/store/slices/pendingActions';
import { store } from '@/store/store';
import { openMoveFasterWithBiometrics, openRateAppModal } from '../appSheet/promptSheets';
import { updateCashBackVouchers } from '../boosts/useVoucher';
import { updateUserPartyMetrics } from '../parties/useParty';
import { completePendingAction, openActions } from '../verification/pendingActions';
import type { GiftCard, PurchaseGiftCardInput } from './purchaseDocuments';

const loggerDetails = (functionName: string) => ({ fileName: 'usePurchaseGiftCard', functionName });

/** The money has moved. Whatever fails from now on is nothing that the member could mend by buying again. */
async function quietly(functionName: string, step: () => unknown): Promise<void> {
  try {
    await step();
  } catch (error) {
    logError(error, loggerDetails(functionName));
  }
}

/** Measures a purchase and tells the outside services of it. The attribution service may fail: then it hears nothing. */
export function watchPurchase({ seatId, offerId }: { seatId: string; offerId: string }) {
  const startedAt = Date.now();
  const userId = String(store.getState().user.user.userId);
  const stopTrace = performance.startTrace('GCpurchase_trace');
  const attribution: Promise<AttributionObject | undefined> = branch
    .createBranchUniversalObject(`user:${userId}/seat:${seatId}/offer:${offerId}`)
    .catch((error) => {
      logError(error, loggerDetails('createBranchUniversalObject'));
      return undefined;
    });

  return {
    stop: () => void quietly('stopTrace', stopTrace),
    report(
      card: GiftCard | undefined,
      { value, currency }: Pick<PurchaseGiftCardInput, 'value' | 'currency'>,
    ): void {
      logInfo(`Purchase finished in ${Date.now() - startedAt}`);
      void quietly('logEvent', () => appAnalytics.logEvent('purchase_completed'));
      void quietly('reportToAttribution', async () => {
        const object = await attribution;
        if (card) {
          await object?.logEvent(BranchEvent.Purchase, {
            transactionID: card.giftCardId,
            revenue: value,
            currency: currency ?? undefined,
            customData: { offerId, seatId, userId },
          });
        }
        object?.release();
      });
    },
  };
}

/** The boost that the member was reminded of has been used: the reminder goes, and only now. */
async function completeBoostReminder(): Promise<void> {
  const { user, pendingActions } = store.getState();
  const { pendingActionId, cashbackVoucherId } = pendingActions.currentBoostPendingAction;
  if (!pendingActionId || user.user.trustStatus !== TrustStatus.PASS) return;
  await completePendingAction(
    openActions(PendingActionEvents.BOOST_EXPIRING, { cashbackVoucherId }),
    pendingActionId,
  );
  store.dispatch(setCurrentBoostPendingAction({}));
}

/** Brings up to date what a purchase has changed. Nobody waits for it. */
export function refreshAfterPurchase({ isBoosted, isParty }: { isBoosted: boolean; isParty: boolean }): void {
  store.dispatch(increaseUserPurchaseCount());
  void quietly('updateCashBackVouchers', updateCashBackVouchers);
  if (isParty) void quietly('updateUserPartyMetrics', updateUserPartyMetrics);
  if (isBoosted) void quietly('completeBoostReminder', completeBoostReminder);
}

/** Offered to whoever closes a card that they have just bought. */
export function promptModals(): void {
  void quietly('promptModals', () => openMoveFasterWithBiometrics() || openRateAppModal());
}
