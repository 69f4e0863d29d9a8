import { useEffect } from 'react';
import { logError, logInfo } from '@/api/logger';
import { failureJson } from '@/api/redact';
import { isRecord } from '@/utils/records';
import { usePromisedQuery } from '../generic/usePromisedQuery';
import getGiftCardStock from './giftCardStockDocument';

/** A card value with the vendor's facts on it, or the offer that names it. */
export interface AvailableDenomination {
  denom: number;
  offerId?: string;
  /** The value counts only when the offer itself lists it. */
  shouldFilterStockByOfferRates?: boolean;
}

function inStock(stock: Record<string, unknown>, listed: AvailableDenomination[]): AvailableDenomination[] {
  return Object.entries(stock)
    .map(([value, facts]): AvailableDenomination => ({ denom: Number(value), ...(isRecord(facts) && facts) }))
    .filter(
      ({ denom, shouldFilterStockByOfferRates }) =>
        !shouldFilterStockByOfferRates || listed.some((each) => each.denom === denom),
    )
    .sort((one, other) => one.denom - other.denom);
}

/** The card values that can be bought now. Until the vendor has answered, all that the offer lists. */
export function useGiftCardStock(
  merchantId: string | undefined,
  offerId: string | undefined,
  enabled: boolean,
  denominations: readonly (number | string)[] = [],
  vendorId?: string,
) {
  const listed = denominations.map((value): AvailableDenomination => ({ denom: Number(value), offerId }));
  const [askStock, { data, loading }] = usePromisedQuery(getGiftCardStock, {
    fetchPolicy: 'network-only',
    notifyOnNetworkStatusChange: true,
    skip: !enabled || !merchantId,
    onError: (error) => logError(`Check stocks ERROR => ${failureJson(error)}`),
  });

  useEffect(() => {
    if (!enabled || !merchantId) return;
    void askStock({ input: { merchantId, vendorId } }).then((answer) => {
      logInfo('get-giftcard-stocks', { ...answer.data }, true);
      logInfo(`Merchant Stock Denominations Rules: ${JSON.stringify(listed)}`);
      logInfo(`Merchant Stock Denominations Query: ${JSON.stringify(answer.data)}`);
    });
  }, [merchantId, enabled]);

  const stock = data?.getGiftCardStock?.giftCardStock;
  return {
    availableDenominations: loading || !isRecord(stock) ? listed : inStock(stock, listed),
    loading,
  };
}
