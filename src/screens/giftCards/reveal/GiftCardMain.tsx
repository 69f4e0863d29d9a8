/*
 * Draws the part of a held card that is used for paying: a head, the code itself and the balance.
 * The head depends on how far the code has come: a waiting panel while it can still be asked for,
 * then a hint at the merchant's app if there is a link for it, or else a line on how to show the
 * code. Code and callbacks pass through from the caller, and nothing is stored here. On mount it
 * also removes the idempotency key of the purchase.
 */
import { useEffect } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { RoundedButton } from '@/components/buttons/RoundedButton';
import { Divider } from '@/components/dividers/Divider';
import { Icon } from '@/components/icons/Icon';
import { Text } from '@/components/primitives/Text';
import { Touchable } from '@/components/primitives/Touchable';
import { type GCCode, hasCode } from '@/hooks/giftCards/useRevealedCard';
import { removeIdempotencyKey } from '@/hooks/payments/useIdempotentTransaction';
import type { GiftCard } from '@/store/records/giftCards';
import { colors } from '@/theme/colors';
import { layout } from '@/theme/layout';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { formatCurrency } from '@/utils/money';
import { CodeOnItsWay } from './CodeOnItsWay';
import { shortDate } from './cardDates';
import { GiftcardCode } from './GiftcardCode';
import { getMerchantAppLink, type MerchantAppLink } from './merchantAppLink';
import { openAppLink } from './openAppLink';

/** Its cards are topped up to a round balance. */
const ROUND_UP_VENDOR = 'NGC';

interface Props {
  GCCodeObj: GCCode;
  selectedGiftCardInWallet: GiftCard;
  openLinkedGC: (address: string) => void;
  /**
   * Sets no state, in spite of its name: GiftcardCode hands it to the copy helper as a callback,
   * with true for the code and false for the PIN.
   */
  setIsCode: (isCode: boolean) => void;
  /**
   * When it is missing, the help icon is left out and the line of text remains.
   */
  helpUsage?: () => void;
  /**
   * Needed for the waiting panel. Without it the head moves on to one of the other two forms even
   * while there is no code.
   */
  askForCode?: () => Promise<void>;
}

export function GiftCardMain({
  GCCodeObj,
  selectedGiftCardInWallet,
  openLinkedGC,
  setIsCode,
  helpUsage,
  askForCode,
}: Props) {
  // Either may be missing. A card without an offer or vendor simply does not count as rounded up.
  const { merchantByOfferingMerchantId: merchant, offerByOfferId: offer } = selectedGiftCardInWallet;
  // Whoever sees the card has bought it, so the next purchase is another one.
  useEffect(() => removeIdempotencyKey(), []);

  // Worked out on each render from the merchant's name and the code, so the head can change from
  // the waiting panel to the app hint as soon as the code is there.
  const appLink = getMerchantAppLink(merchant?.name, GCCodeObj.code);
  return (
    <>
      {askForCode && !hasCode(GCCodeObj) ? (
        <CodeOnItsWay ask={askForCode} />
      ) : appLink ? (
        <PartnerApp link={appLink} />
      ) : (
        <HowToShow onPress={helpUsage} />
      )}
      <Divider borderType="double" reset />
      <GiftcardCode
        GCCodeObj={GCCodeObj}
        merchant={merchant}
        openLinkedGC={openLinkedGC}
        setIsCode={setIsCode}
      />
      <BalanceRow
        card={selectedGiftCardInWallet}
        isRoundedUp={offer?.vendorByOfferingVendorId?.name === ROUND_UP_VENDOR}
      />
    </>
  );
}

/**
 * Title and subtitle are drawn for every link, banner and button only where the link brings them.
 * A link without a deepLink is thus a plain notice with nothing to tap.
 */
function PartnerApp({ link }: { link: MerchantAppLink }) {
  return (
    <View style={styles.partner}>
      {link.banner ? (
        <Image aria-hidden source={link.banner} resizeMode="contain" style={styles.banner} />
      ) : null}
      <Text center style={typo.title4}>
        {link.title}
      </Text>
      <Text center style={[typo.p4, styles.quiet]}>
        {link.subtitle}
      </Text>
      {link.deepLink ? (
        <RoundedButton
          presentation="heavy"
          buttonText={link.buttonTitle}
          onPress={() => void openAppLink(link)}
        />
      ) : null}
    </View>
  );
}

/**
 * The pieces of the sentence stand in braces because JSX drops spaces at the ends of lines, which
 * would run "Show" and "gift card code" together.
 */
function HowToShow({ onPress }: { onPress?: () => void }) {
  return (
    <View style={styles.show}>
      <Text style={[typo.p3, styles.showText]}>
        {'Show '}
        <Text style={typo.p3Bold}>gift card code</Text>
        {' to cashier or enter online to complete checkout.'}
      </Text>
      {onPress && (
        <Touchable aria-label="How to use this code" hitSlop={12} onPress={onPress}>
          <Icon type="Feather" name="help-circle" size={20} color={colors.quarla.functional.black_200} />
        </Touchable>
      )}
    </View>
  );
}

/** The balance as the member keeps it. */
function BalanceRow({ card, isRoundedUp }: { card: GiftCard; isRoundedUp: boolean }) {
  // Both round-up texts hang on the same flag, so they appear together or not at all. The amount
  // is the current value as stored; no bonus is added or split off here.
  return (
    <View style={styles.balance}>
      <View style={styles.edited}>
        <Text style={[typo.cardBody3, styles.quiet]}>{`Last edited  ${shortDate(card.updatedAt)}`}</Text>
        {isRoundedUp && (
          <Text style={[typo.cardBody3, styles.quiet]}>
            {'Zelto rounded up your balance\nfree of charge!'}
          </Text>
        )}
      </View>
      <View style={styles.amount}>
        <Text style={typo.title1}>{formatCurrency(card.currentValue)}</Text>
        {isRoundedUp && <Text style={[typo.caption1, styles.bonus]}>ROUND-UP BONUS</Text>}
      </View>
    </View>
  );
}

/**
 * The banner has a fixed height across the full width; since the image is fitted with "contain",
 * pictures of other proportions are made smaller and not cropped.
 */
const styles = StyleSheet.create({
  partner: { alignItems: 'center', gap: 8, padding: size.fixed.regular },
  banner: { width: '100%', height: 65 },
  show: {
    ...layout.row.init,
    ...layout.row.vCenter,
    gap: size.fixed.extraSmall,
    paddingHorizontal: size.fixed.regular,
    paddingVertical: size.fixed.small,
  },
  showText: { flex: 1, lineHeight: 20 },
  quiet: { color: colors.quarla.functional.black_150 },
  balance: {
    ...layout.row.init,
    ...layout.row.vCenter,
    gap: size.fixed.extraSmall,
    paddingHorizontal: size.fixed.regular,
    paddingVertical: size.fixed.small,
    backgroundColor: colors.green_500,
  },
  edited: { flex: 1 },
  amount: { alignItems: 'flex-end' },
  bonus: { color: colors.primary.color1 },
});
