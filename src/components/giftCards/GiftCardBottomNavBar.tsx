/*
 * Draws the panel at the foot of a gift card page, from the funding source down to the button that
 * leads on. It holds no state: the amount, the keypad's visibility and the chosen source come from
 * the page, and changes go back through callbacks. The keypad folds in between the selector and
 * the button, which thus stay in place while an amount is typed. If the member must verify first,
 * another button stands where the way on would be.
 */
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { type PaymentMethodType, TransactionType } from '@/constants/appEnums';
import type { ReturnRoute } from '@/hooks/app/returnRoute';
import type { OnFundingSourceSelected } from '@/hooks/funding/fundingChoice';
import type { TransactionFunding } from '@/hooks/funding/useTransactionFunding';
import { charactersOf } from '@/hooks/limits/amountEntry';
import type { TypedAmount, WayOn } from '@/hooks/limits/typedAmount';
import { usableBoostRate } from '@/hooks/merchants/earnFigures';
import type { PaymentMethod } from '@/store/records/funding';
import { colors } from '@/theme/colors';
import { size } from '@/theme/size';
import { AmountKeys } from '../amount/AmountKeys';
import { WayOnButton } from '../amount/WayOnButton';
import { MainButton } from '../buttons/MainButton';
import { FundingSourceSelector } from '../funding/FundingSourceLabelAndFeeWithSelectorModal';
import { Collapse } from '../panels/Collapse';
import { platformShadow } from '../primitives/platformShadow';

interface GiftCardBottomNavBarProps {
  /** What pays, worked out once for the page. */
  funding: TransactionFunding;
  /** As typed. */
  transactionAmount: string;
  /** For the keypad. */
  typed: TypedAmount;
  /**
   * The flag tells a deletion from a typed key.
   */
  onEnteredAmount: (amount: string, isBackspacePressed: boolean) => void;
  /** Dollars that the keypad may reach. */
  effectiveMaxLimitRemaining: number;
  /** Whole dollars only. */
  isNoCent: boolean;
  showingKeyboard: boolean;
  /** The member has to prove who they are before they can spend this much. */
  disabled: boolean;
  handleShouldVerify: () => void;
  /**
   * Spread onto the Review button, and unused while `disabled` puts the verify button in its
   * place.
   */
  wayOn: WayOn;
  /** Per cent. */
  maxBaseRewardValue: number;
  isVoucher: boolean;
  /**
   * Together with `isVoucher` and the reward value this goes through `usableBoostRate`, so the
   * selector is given the rate that applies, not the raw one.
   */
  canUseVoucher: boolean;
  cashbackVoucherRewardValue: number;
  allowedPurchaseMethodTypes?: readonly PaymentMethodType[];
  explicitlySelectedFundingSource: PaymentMethod | false;
  onFundingSourceSelected: OnFundingSourceSelected;
  /**
   * Keeps the selector's error tooltip hidden while the purchase is being confirmed, so that it
   * does not show along with the sheet.
   */
  isConfirmationModalOpen: boolean;
  /** What the source in use can spend. */
  balance?: { amount?: number | null } | null;
  /**
   * Either level may be missing, for instance before the data has arrived; the selector then gets
   * no category code.
   */
  mccData?: { getMerchantCategoryCodeByCCMerchantAccountId?: { id: string } | null } | null;
  returnRoute: ReturnRoute;
  /**
   * Tells the selector that the balance is still loading. That matters because a missing `balance`
   * is handed over as 0, which could otherwise pass for an empty account.
   */
  loadingSpendPowerData: boolean;
  rateService?: boolean;
  isParty?: boolean;
}

/** The foot of a page that sells gift cards: what pays, the keypad while it is wanted, and the way on. */
export function GiftCardBottomNavBar({
  funding,
  transactionAmount,
  typed,
  onEnteredAmount,
  effectiveMaxLimitRemaining,
  isNoCent,
  showingKeyboard,
  disabled,
  handleShouldVerify,
  wayOn,
  maxBaseRewardValue,
  isVoucher,
  canUseVoucher,
  cashbackVoucherRewardValue,
  allowedPurchaseMethodTypes,
  explicitlySelectedFundingSource,
  onFundingSourceSelected,
  isConfirmationModalOpen,
  balance,
  mccData,
  returnRoute,
  loadingSpendPowerData,
  rateService = true,
  isParty = false,
}: GiftCardBottomNavBarProps) {
  // Added to the regular padding, so the button clears the home indicator and the panel's white
  // still reaches the screen's edge.
  const { bottom } = useSafeAreaInsets();
  // The key limit follows from the most dollars allowed: if `charactersOf` gives 6 for it, cents
  // may be typed within 6 characters, and whole dollars within 6 - 3 = 3. The keypad opens in 200
  // ms and closes in 100. The margin above the button applies just while the keypad is closed.
  // "Review" stands after the spread of `wayOn`, so it wins over a text in there.
  return (
    <View style={[styles.panel, isParty && styles.dark, { paddingBottom: size.fixed.regular + bottom }]}>
      <FundingSourceSelector
        funding={funding}
        isFixed
        transactionType={TransactionType.GIFT_CARD}
        darkMode={isParty}
        maxPercentageRate={maxBaseRewardValue}
        cashbackVoucherRewardValue={usableBoostRate({ isVoucher, canUseVoucher, cashbackVoucherRewardValue })}
        allowedPaymentMethodTypes={allowedPurchaseMethodTypes}
        orderAmount={transactionAmount}
        explicitlySelectedFundingSource={explicitlySelectedFundingSource}
        onFundingSourceSelected={onFundingSourceSelected}
        balance={balance?.amount ?? 0}
        mcc={mccData?.getMerchantCategoryCodeByCCMerchantAccountId}
        returnRoute={returnRoute}
        loadingBalance={loadingSpendPowerData}
        rateService={rateService}
        showEarnBadge={false}
        showErrorTooltip={!isConfirmationModalOpen}
      />
      <Collapse collapsed={!showingKeyboard} duration={showingKeyboard ? 200 : 100} style={styles.keypad}>
        <AmountKeys
          darkMode={isParty}
          typed={typed}
          // Whole dollars have neither point nor cents.
          maxCharacters={charactersOf(effectiveMaxLimitRemaining) - (isNoCent ? 3 : 0)}
          onPress={onEnteredAmount}
        />
      </Collapse>
      <View style={!showingKeyboard && styles.button}>
        {disabled ? (
          <MainButton buttonText="Verify to increase spend power" onPress={handleShouldVerify} />
        ) : (
          <WayOnButton {...wayOn} buttonText="Review" />
        )}
      </View>
    </View>
  );
}

/**
 * The dark ground is for a party; elsewhere the panel is white.
 */
const { black_120, white } = colors.quarla.functional;

const styles = StyleSheet.create({
  panel: {
    paddingTop: size.fixed.regular,
    paddingHorizontal: size.fixed.regular,
    borderTopLeftRadius: 15,
    borderTopRightRadius: 15,
    backgroundColor: white,
    ...platformShadow({ y: -2, radius: 8, elevation: 8 }),
  },
  dark: { backgroundColor: black_120 },
  keypad: { paddingTop: size.fixed.regular },
  button: { marginTop: size.fixed.small },
});
