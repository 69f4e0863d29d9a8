/*
 * Asks for a last confirmation of a gift card purchase in a bottom sheet. The outer component
 * holds the privacy choice, and the inner summary turns the purchase terms into rows of earnings
 * and charges. Confirming hands the chosen privacy to the page, which runs the purchase and
 * reports back through `loading`. Below the figures the sheet may suggest a flash deal or, failing
 * that, a bank account as the source.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { getPaymentMethodShortTitle } from '@/hooks/funding/methodTitles';
import { usePurchasePrivacy } from '@/hooks/social/usePurchasePrivacy';
import type { PaymentMethod } from '@/store/records/funding';
import { colors } from '@/theme/colors';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { formatCurrency } from '@/utils/money';
import { CircleButton } from '../buttons/CircleButton';
import { PayButton } from '../buttons/PayButton';
import { PaddedGradientBorder } from '../gradients/PaddedGradientBorder';
import { Icon } from '../icons/Icon';
import { SheetHeader } from '../modals/SheetHeader';
import { Text } from '../primitives/Text';
import { PostPrivacySelectorModal } from '../social/PostPrivacySelectorModal';
import type { UserPrivacySetting } from '../social/privacySettings';
import { chargeRows, type EarnTerms, earnRows } from './confirmationRows';
import { FlashDealIcon } from './FlashDealIcon';
import { GiftCardBottomSheet } from './GiftCardBottomSheet';
import { AddBankRow, type FlashDealOffer, FlashDealRow, SwitchSourceRow } from './SuggestionRows';

export interface GiftCardConfirmationModalProps extends EarnTerms {
  isVisible: boolean;
  onClose: () => void;
  title: string;
  /** Dollars, with all that `EarnTerms` make of it. */
  totalCashback: number;
  /**
   * Goes to `chargeRows` along with `chargeAmount`, to tell what pays which part.
   */
  fundingSource?: PaymentMethod | null;
  /** Dollars that it pays. The balance pays the rest. */
  chargeAmount?: number;
  /**
   * Marks the earn row that comes from the offer, and no other row.
   */
  hasFlashIcon?: boolean | null;
  /** A purchase is under way. */
  loading: boolean;
  /** Starts the purchase. Who sees its post is handed over. */
  onConfirm: (postPrivacy?: UserPrivacySetting) => void;
  /**
   * When present, it hides both suggestions about the funding source.
   */
  earnWithFlashDealData?: FlashDealOffer;
  onAmountEntered: (amount: string, isBackspacePressed: boolean) => void;
  /** A bank account that would cost no fee. */
  switchFundingSourceData?: PaymentMethod | null;
  /**
   * Independent of `switchFundingSourceData`: without a flash deal, both rows show if both are
   * given.
   */
  showAddFundingSource?: boolean;
  onSwitchFundingSourcePress: (source: PaymentMethod) => void;
  addBankAccount: () => void;
}

/** Sums up what is about to be bought: what it earns, what it costs, and how it could earn more. */
export function GiftCardConfirmationModal({
  isVisible,
  onConfirm,
  ...summary
}: GiftCardConfirmationModalProps) {
  // Held here, not in the summary, which unmounts with the sheet. The privacy selector is likewise
  // a sibling of the sheet, so it is not drawn inside the panel.
  const [isPrivacyOpen, setIsPrivacyOpen] = useState(false);
  // `picked` is read when the member confirms, so a choice made while the sheet is open is the one
  // handed over.
  const postPrivacy = usePurchasePrivacy();

  return (
    <>
      <GiftCardBottomSheet isVisible={isVisible} onClose={summary.onClose} aria-label={summary.title}>
        <Summary
          {...summary}
          onPrivacyPress={() => setIsPrivacyOpen(true)}
          onConfirm={() => onConfirm(postPrivacy.picked)}
        />
      </GiftCardBottomSheet>
      <PostPrivacySelectorModal
        isVisible={isPrivacyOpen}
        setIsVisible={setIsPrivacyOpen}
        postPrivacySelectedState={postPrivacy.selectedState}
      />
    </>
  );
}

interface SummaryProps extends Omit<GiftCardConfirmationModalProps, 'isVisible' | 'onConfirm'> {
  onPrivacyPress: () => void;
  /**
   * Takes no arguments, unlike the prop of the same name outside. The wrapper around it adds the
   * privacy choice, so nothing that a button passes to `onPress` can be mistaken for a setting.
   */
  onConfirm: () => void;
}

/** Worked out only while the sheet is open, not with each key of the amount below it. */
function Summary({
  onClose,
  title,
  totalCashback,
  fundingSource,
  chargeAmount,
  hasFlashIcon,
  loading,
  onPrivacyPress,
  onConfirm,
  earnWithFlashDealData: flashDeal,
  onAmountEntered,
  switchFundingSourceData,
  showAddFundingSource = false,
  onSwitchFundingSourcePress,
  addBankAccount,
  ...terms
}: SummaryProps) {
  // `terms` is whatever the destructuring above leaves over, and it goes to `earnRows` and
  // `chargeRows`. A new prop that is not an earn term should therefore be taken out by name. Row
  // labels serve as keys and must differ within a panel. Of label and value, one gives way when
  // space is short: the value if it is marked long, else the label. The flash deal's value is
  // passed on as an entered amount, with false as it is no backspace. The pay button is disabled
  // while a purchase runs, so a second tap starts no other.
  return (
    <View style={styles.content}>
      <SheetHeader title={title} onClose={onClose}>
        <CircleButton
          backgroundColor={black_500}
          accessibilityLabel="Who can see this?"
          onPress={onPrivacyPress}
          style={styles.globe}
        >
          <Icon type="Feather" name="globe" size={16} color={black_100} />
        </CircleButton>
      </SheetHeader>
      <View style={styles.panel}>
        <View style={styles.row}>
          <Text style={styles.heading}>Total cashback</Text>
          {terms.voucherApplied && (
            <PaddedGradientBorder
              theme="multi1"
              direction="secondaryGradient"
              borderThickness={1}
              backgroundColor={white}
              style={styles.badge}
              contentStyle={styles.badgeContent}
            >
              <Text style={typo.label5}>BOOST APPLIED</Text>
            </PaddedGradientBorder>
          )}
          <Text style={typo.title3}>{formatCurrency(totalCashback)}</Text>
        </View>
        {earnRows(terms).map(({ label, value, isOffer }) => (
          <View key={label} style={styles.row}>
            {isOffer && hasFlashIcon && <FlashDealIcon size={13} />}
            <Text style={styles.label}>{label}</Text>
            <Text style={styles.value}>{value}</Text>
          </View>
        ))}
      </View>
      <View style={styles.panel}>
        <View style={styles.row}>
          <Text style={styles.heading}>Total charge</Text>
          <Text style={typo.title3}>{formatCurrency(terms.purchaseAmount)}</Text>
        </View>
        {chargeRows({ ...terms, fundingSource, chargeAmount }).map(({ label, value, isValueLong }) => (
          <View key={label} style={styles.row}>
            <Text style={[styles.label, !isValueLong && styles.wraps]}>{label}</Text>
            <Text right numberOfLines={3} style={[styles.value, isValueLong && styles.wraps]}>
              {value}
            </Text>
          </View>
        ))}
      </View>
      {flashDeal && (
        <FlashDealRow
          offer={flashDeal}
          onPress={() => onAmountEntered(flashDeal.denominationForEarnMore, false)}
        />
      )}
      {!flashDeal && switchFundingSourceData && (
        <SwitchSourceRow
          image={switchFundingSourceData.image}
          title={getPaymentMethodShortTitle(switchFundingSourceData) ?? ''}
          onPress={() => onSwitchFundingSourcePress(switchFundingSourceData)}
        />
      )}
      {!flashDeal && showAddFundingSource && (
        <AddBankRow
          onPress={() => {
            // The sheet is part of its page and would still be open on return, so it is closed
            // before the bank account is added.
            onClose();
            addBankAccount();
          }}
        />
      )}
      <PayButton
        theme="multi2"
        buttonText="Confirm payment"
        loading={loading}
        disabled={loading}
        onPress={onConfirm}
      />
    </View>
  );
}

const { black_100, black_500, white } = colors.quarla.functional;

/**
 * A label does not shrink and a value has no shrink of its own; `wraps`, placed later in the style
 * list, overrides that for the one that may break into lines.
 */
const styles = StyleSheet.create({
  content: { gap: size.fixed.small },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  globe: { padding: 7 },
  panel: { gap: 8, padding: size.fixed.small, borderRadius: 15, backgroundColor: black_500 },
  heading: { ...typo.title4, flex: 1 },
  badge: { borderRadius: 100, overflow: 'hidden' },
  badgeContent: { paddingVertical: 4, paddingHorizontal: 8, borderRadius: 100 },
  label: { ...typo.subtitle3, flexGrow: 1, flexShrink: 0, color: colors.secondaryText },
  value: { ...typo.subtitle3, color: black_100 },
  wraps: { flexShrink: 1 },
});
