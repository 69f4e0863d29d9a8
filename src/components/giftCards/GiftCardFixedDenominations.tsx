/*
 * Parts a shop's card values into flash deals and the rest, and gives each group that isn't empty
 * a section with its own heading and sort order. The separator above them is drawn even when both
 * groups are empty.
 */
import { StyleSheet, View } from 'react-native';
import { colors } from '@/theme/colors';
import { size } from '@/theme/size';
import { type Denominations, splitDenominations } from './denominations';
import {
  GiftCardFixedDenominationsContent,
  type GiftCardFixedDenominationsContentProps,
} from './GiftCardFixedDenominationsContent';

/**
 * These three are set here for each section. The second one gets no title and so falls back to
 * "Fixed amounts".
 */
interface GiftCardFixedDenominationsProps
  extends Omit<GiftCardFixedDenominationsContentProps, 'offers' | 'title' | 'flashOffers'> {
  offers?: Denominations | null;
}

/** The cards of a shop that have a value of their own, flash deals before all others. */
export function GiftCardFixedDenominations({ offers, ...rest }: GiftCardFixedDenominationsProps) {
  const { flash, common } = splitDenominations(offers);
  return (
    <>
      <View style={[styles.separator, rest.isParty && styles.clear]} />
      {Object.keys(flash).length > 0 && (
        <GiftCardFixedDenominationsContent {...rest} flashOffers title="Flash deals" offers={flash} />
      )}
      {Object.keys(common).length > 0 && <GiftCardFixedDenominationsContent {...rest} offers={common} />}
    </>
  );
}

const styles = StyleSheet.create({
  separator: { height: size.fixed.large, backgroundColor: colors.white },
  clear: { backgroundColor: 'transparent' },
});
