import { useCallback, useEffect, useRef, useState } from 'react';
import { useSelector } from 'react-redux';
import { PaymentMethodType, VirtualCardLoadingType } from '@/constants/appEnums';
import { useFocusEffect } from '@/hooks/app/navigationHooks';
import { useKeepFresh } from '@/hooks/app/useKeepFresh';
import { useSpendPower } from '@/hooks/banks/useSpendPower';
import type { WalletCard } from '@/hooks/digitalWallet/walletCards';
import { useAskAgain } from '@/hooks/generic/useAskAgain';
import { useIsThere } from '@/hooks/generic/useIsThere';
import { updateVirtualCardFundingSource } from '@/hooks/virtualCards/changeCard';
import { workOnCard } from '@/hooks/virtualCards/heldCards';
import { getVirtualCardById } from '@/hooks/virtualCards/loadCards';
import { useKnownSources } from '@/store/known';
import type { VirtualCardView } from '@/store/records/virtualCards';
import { type RootState, store } from '@/store/store';

const { UPDATE_CARD_FUNDING_SOURCE } = VirtualCardLoadingType;
/** The page on which the member chooses closes before its change has arrived. */
const CHANGE_ARRIVES_MS = 2000;

/** What a card in the phone's wallet charges, as the server has it, and the switch for the balance. */
export function useWalletCardFunding(card: WalletCard | undefined) {
  const id = card?.virtual_card_id;
  const isThere = useIsThere();
  const [record, setRecord] = useState<VirtualCardView | null>(null);
  const [isBalanceApplied, setIsBalanceApplied] = useState(false);
  const [bankAccountId, setBankAccountId] = useState(card?.bank_account_id);
  const [isLoading, setIsLoading] = useState(false);
  const [hasFailed, setHasFailed] = useState(false);
  const [isUpdating, setIsUpdating] = useState(false);
  const isChanging = useRef(false);
  const hasBeenSeen = useRef(false);
  const status = useSelector((state: RootState) => workOnCard(state, id));
  const account = useKnownSources(({ achAccounts }) =>
    achAccounts.find((each) => !!bankAccountId && each.id === bankAccountId),
  );

  function hold(loaded: VirtualCardView) {
    setRecord(loaded);
    setIsBalanceApplied(loaded.isVidazavuUsed === true);
    setBankAccountId(loaded.bankAccountId);
  }

  const load = useCallback(async (): Promise<void> => {
    if (!id) return;
    setIsLoading(true);
    const loaded = await getVirtualCardById(id);
    if (!isThere()) return;
    setIsLoading(false);
    setHasFailed(!loaded);
    // What is held is still the best that is known.
    if (loaded) hold(loaded);
  }, [id]);

  useKeepFresh(async () => {
    if (!id) return true;
    const loaded = await getVirtualCardById(id, { showNotification: false });
    // A change that is on its way is followed by a load of its own.
    const isMoving = isChanging.current || workOnCard(store.getState(), id) === UPDATE_CARD_FUNDING_SOURCE;
    if (loaded && isThere() && !isMoving) hold(loaded);
    return !!loaded;
  }, !!record);

  useAskAgain(hasFailed && !!record, load);

  useFocusEffect(
    useCallback(() => {
      if (!id) return;
      const isFirst = !hasBeenSeen.current;
      hasBeenSeen.current = true;
      setIsLoading(true);
      const timer = setTimeout(() => void load(), isFirst ? 0 : CHANGE_ARRIVES_MS);
      return () => clearTimeout(timer);
    }, [id]),
  );

  // A change that took longer than that.
  const wasUpdating = useRef(false);
  useEffect(() => {
    const hasArrived = wasUpdating.current && status !== UPDATE_CARD_FUNDING_SOURCE && !isChanging.current;
    wasUpdating.current = status === UPDATE_CARD_FUNDING_SOURCE;
    if (hasArrived) void load();
  }, [status]);

  const { getUserSpendPower } = useSpendPower();
  const accountId = account?.id;
  const accountType = account?.payment_method_type;
  useEffect(() => {
    if (accountId && accountType) void getUserSpendPower(accountId, accountType);
  }, [accountId, accountType]);

  async function applyBalance(isApplied: boolean): Promise<void> {
    const isBusy = isChanging.current || status === UPDATE_CARD_FUNDING_SOURCE;
    if (!card || !record?.purchaseId || isBusy || isApplied === isBalanceApplied) return;
    isChanging.current = true;
    setIsBalanceApplied(isApplied);
    setIsUpdating(true);
    // The bank that the card has, also one that is not among those held.
    const method = { payment_method_type: PaymentMethodType.BANK_ACCOUNT, bank_account_id: bankAccountId };
    const { virtual_card_id, offer_id } = card;
    const changed = await updateVirtualCardFundingSource(
      virtual_card_id,
      record.purchaseId,
      offer_id,
      record.purchaseAmount,
      method,
      isApplied,
    );
    // The card may not be loaded anew either.
    if (!changed && isThere()) hold(record);
    await load();
    isChanging.current = false;
    if (isThere()) setIsUpdating(false);
  }

  return {
    record,
    /** What the card charges did not come. */
    isMissing: hasFailed && !isLoading && !record,
    load,
    account,
    bankAccountId,
    isBalanceApplied,
    applyBalance,
    isBusy: isLoading || isUpdating || status === UPDATE_CARD_FUNDING_SOURCE,
  };
}
