/*
 * A row that opens the screen on how a gift card works. While it is on the page it asks the
 * content server for the offer's usage instructions, and a press hands the offer and that answer
 * on together. The exclusions label depends only on the offer itself, so it does not wait for the
 * fetch.
 */
import { useNavigation } from '@react-navigation/native';
import type { UsageInstruction } from '@zelto/backend-constants/giftCardAnswer';
import { StyleSheet, View } from 'react-native';
import { useFetch } from '@/hooks/generic/useFetch';
import type { RateServiceOfferEntry } from '@/store/records/merchants';
import { layout } from '@/theme/layout';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { Label } from '../labels/Label';
import { ForwardCircle } from '../lists/ForwardCircle';
import { Text } from '../primitives/Text';
import { Touchable } from '../primitives/Touchable';

/** What the content server tells of an offer. */
export interface OfferInstructions {
  /**
   * Can be missing as well as null, so readers have to cope with both.
   */
  usageInstructions?: UsageInstruction[] | null;
}

/** Leads to how the card is bought and used, once that has been asked for. */
export function HowItWorks({ giftCardOffer }: { giftCardOffer: RateServiceOfferEntry }) {
  const navigation = useNavigation();
  const { offer } = giftCardOffer;
  const { response, isLoading } = useFetch<OfferInstructions>(
    `/usage-instructions/offer/${offer?.offer_id ?? ''}`,
  );
  // The press passes on whatever response this render holds, which is undefined if nothing has
  // come. The row shows its own busy state during the fetch, so the target screen is told that
  // loading is over.
  const open = () =>
    navigation.navigate('GiftCardHowItWorks', {
      giftCardOffer,
      offerInstructions: response,
      isLoading: false,
    });
  return (
    <Touchable onPress={open} busy={isLoading} style={styles.row}>
      <Text style={typo.h8}>How it works</Text>
      <View style={styles.end}>
        {!!offer?.pre_purchase_popup && (
          <Label theme="dual6" size="label4" presentation="horizontal-gradient" text="EXCLUSIONS APPLY" />
        )}
        <ForwardCircle />
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: { ...layout.row.init, ...layout.row.vCenter, justifyContent: 'space-between', minHeight: 50 },
  end: { ...layout.row.init, ...layout.row.vCenter, gap: size.fixed.extraSmall },
});
