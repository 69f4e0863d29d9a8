/*
 * Finds the shop of a challenge, asks for its rates, and shows it as a row fixed to the bottom of
 * the page. The hook gives undefined until the shop's data fits the wanted id, and the bar takes
 * exactly what the hook returns otherwise.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { PayMerchantFullListItem } from '@/components/merchants/PayMerchantFullListItem';
import { useInsets } from '@/components/modals/insets';
import { getMerchantsAndOffersRSBatched, useFreshRates } from '@/hooks/merchants/rateBatches';
import { useGetMerchantListItemDataByMerchantId } from '@/hooks/merchants/useGetMerchantListItemDataByMerchantId';
import type { RootState } from '@/store/store';
import { colors } from '@/theme/colors';
import { size } from '@/theme/size';

/** The shop where a challenge is worked on, and what its row needs to show and open it. */
export function useChallengeMerchant(merchantId?: string | null) {
  const { merchant, selecting, setSelecting } = useGetMerchantListItemDataByMerchantId(merchantId);
  // True until the store marks this shop's rates as loaded, so the row can tell that they are
  // still on their way.
  const fetchingRates = useSelector(
    ({ merchants }: RootState) => !merchants.merchantsAndOffersRSLoaded[merchantId ?? ''],
  );
  // Asks again only when the shop changes, not on each render.
  useEffect(() => {
    if (merchantId) void getMerchantsAndOffersRSBatched([merchantId]);
  }, [merchantId]);
  useFreshRates(merchantId);
  // The answer may still be that to the page's previous shop.
  if (!merchantId || merchant?.merchantId !== merchantId) return undefined;
  // The id is written once more because the check above has proven it to be a text, which the type
  // of `merchant` alone doesn't say.
  return { merchant: { ...merchant, merchantId }, selecting, setSelecting, fetchingRates };
}

/**
 * Leaves out undefined, so the caller has to check the hook's result before it renders the bar.
 */
export type ChallengeMerchant = NonNullable<ReturnType<typeof useChallengeMerchant>>;

export function MerchantBar(row: ChallengeMerchant) {
  const { bottom } = useInsets();
  // The larger of the two paddings counts, not their sum: an inset of 34 is used as it is if it
  // exceeds the small size, and an inset of 0 still leaves that size.
  return (
    <View style={[styles.bar, { paddingBottom: Math.max(bottom, size.fixed.extraSmall) }]}>
      <PayMerchantFullListItem isChallengeMerchant {...row} />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    paddingTop: size.fixed.extraSmall,
    paddingHorizontal: size.fixed.regular,
    borderTopWidth: 1,
    borderTopColor: colors.quarla.functional.black_400,
    backgroundColor: colors.white,
  },
});
