/*
 * Draws the full-width button that says what will pay and leads to changing it. It tells three
 * states apart: sources not known yet, none to be had, and something that can pay. These choose
 * the label on the left and, on the right, either the earnings badge with a chevron or a plus
 * sign. A shortfall of the balance is put into words here and takes the place of the given
 * problems in the label, while the badge still receives the problems themselves. It keeps no
 * state, and presses go to the caller.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { CircleButton } from '@/components/buttons/CircleButton';
import { LabelButton } from '@/components/buttons/LabelButton';
import { Chevron } from '@/components/icons/Chevron';
import { icons } from '@/components/icons/icons';
import { Text } from '@/components/primitives/Text';
import { TransactionType } from '@/constants/appEnums';
import { getPaymentMethodSelectorLabels } from '@/hooks/funding/methodTitles';
import type { TransactionValidationError } from '@/hooks/funding/transactionValidations';
import type { TransactionFunding } from '@/hooks/funding/useTransactionFunding';
import { useKnownBalance } from '@/store/known';
import type { Decimal } from '@/store/records/amounts';
import { colors } from '@/theme/colors';
import { size } from '@/theme/size';
import type { ThemeChoice } from '@/theme/themes';
import { typo } from '@/theme/typo';
import { formatCurrency } from '@/utils/money';
import { FundingSourceLabel } from './FundingSourceLabel';
import { FundingSourceStackedLabel } from './FundingSourceStackedLabel';

const { black_100, black_130, black_500, white } = colors.quarla.functional;

interface FundingSelectorButtonProps {
  /**
   * Limited to the fields that are read here, so a caller can pass the whole funding or build a
   * smaller object.
   */
  funding: Pick<
    TransactionFunding,
    | 'allPaymentMethodsUsed'
    | 'applyBalance'
    | 'availableFundingSources'
    | 'balanceOnly'
    | 'allowVidazAvu'
    | 'isBalanceOnlyMethod'
    | 'missingBalance'
    | 'feePercentage'
    | 'calculatedRate'
    | 'extraAmount'
    | 'selectionType'
  >;
  /** Something can pay. */
  hasFundingSource: boolean;
  problems: readonly TransactionValidationError[];
  /**
   * Null and undefined both reach the badge as 0.
   */
  maxPercentageRate?: Decimal | null;
  cashbackVoucherRewardValue?: number | null;
  onPress: () => void;
  /** The texts lead elsewhere than the rest of the button. */
  onLabelPress?: () => void;
  /** In place of the source's name. */
  headerLabel?: string;
  isConfirmed?: boolean;
  showEarnBadge?: boolean;
  /**
   * Changes only the look; the button can still be pressed.
   */
  isChevronDimmed?: boolean;
  extraElement?: ReactNode;
  theme?: ThemeChoice;
  darkMode?: boolean;
}

/** What pays and what it earns, on the button that changes it. */
export function FundingSelectorButton({
  funding,
  hasFundingSource,
  problems,
  maxPercentageRate,
  cashbackVoucherRewardValue,
  onPress,
  onLabelPress,
  headerLabel,
  isConfirmed = false,
  showEarnBadge = true,
  isChevronDimmed = false,
  extraElement,
  theme = 'multi2',
  darkMode = false,
}: FundingSelectorButtonProps) {
  const { allPaymentMethodsUsed, applyBalance, availableFundingSources, balanceOnly } = funding;
  // Undefined means not known. The checks below compare with undefined because a balance of 0 is a
  // real figure and must still count.
  const balance = useKnownBalance('totalAvailableBalance');
  // Nobody is told to add a source before it is known that there is none.
  const isUnknown = !hasFundingSource && !availableFundingSources;
  // An undefined list means unknown, whereas an empty array is truthy and so means that there is
  // nothing. If hasFundingSource is set, neither state applies, whatever the list holds.
  const isEmpty = !hasFundingSource && !isUnknown;
  // Before the confirmation the balance is a choice of its own.
  const canChoose = !isEmpty || (funding.allowVidazAvu && !isConfirmed);
  // Gives either false or a list with one entry. With a known balance and 12 missing, that entry
  // replaces the problems in the label; with 0 missing or an unknown balance, the result is false
  // and the problems are used.
  const { missingBalance } = funding;
  const shortfall = balance !== undefined &&
    missingBalance > 0 && [{ shortMessage: `${formatCurrency(missingBalance)} more than your balance` }];

  // The empty state also goes to the stacked label, which learns of it through hasFundingSource. A
  // shortfall sets that flag too, since the balance is then what was meant to pay. The balance is
  // handed on only when it pays alone or falls short. Mind that the label's allowVidazAvu is fed
  // from isBalanceOnlyMethod and not from the funding field of the same name.
  const label = isUnknown ? (
    <Text numberOfLines={1} style={[typo.title5, { color: darkMode ? white : black_100 }]}>
      Select a funding source
    </Text>
  ) : (
    <FundingSourceStackedLabel
      {...getPaymentMethodSelectorLabels(
        allPaymentMethodsUsed,
        applyBalance,
        availableFundingSources,
        problems,
      )}
      paymentSelectHeaderLabel={headerLabel}
      hasFundingSource={hasFundingSource || !!shortfall}
      validationErrors={shortfall || problems}
      totalAvailableBalance={(balanceOnly || !!shortfall) && balance !== undefined && balance}
      allPaymentMethodsUsed={allPaymentMethodsUsed}
      applyBalance={applyBalance}
      allowVidazAvu={funding.isBalanceOnlyMethod}
      feePercentage={funding.feePercentage}
      isConfirmed={isConfirmed}
      darkMode={darkMode}
      onPress={onLabelPress}
    />
  );

  // Border and right side follow different tests. With no source but the balance allowed, before
  // the confirmation, a light button has the gradient border and still shows the chevron; once
  // isConfirmed is set, the plus takes its place.
  return (
    <LabelButton
      isFullWidth
      size="button1"
      activeOpacity={1}
      theme={theme}
      presentation={isEmpty && !darkMode ? 'gradient-border' : 'dynamic'}
      backgroundColor={darkMode ? black_130 : black_500}
      onPress={onPress}
      rightElement={
        canChoose ? (
          <View style={styles.right}>
            {extraElement}
            {showEarnBadge && (
              <FundingSourceLabel
                calculatedRate={funding.calculatedRate}
                maxPercentageRate={Number(maxPercentageRate ?? 0)}
                hasFundingSource={hasFundingSource}
                extraAmount={funding.extraAmount}
                isVirtualCard={funding.selectionType === TransactionType.VIRTUAL_CARD}
                validationErrors={problems}
                cashbackVoucherRewardValue={cashbackVoucherRewardValue}
                darkMode={darkMode}
              />
            )}
            <View style={isChevronDimmed && styles.dimmed}>
              <Chevron size={24} />
            </View>
          </View>
        ) : (
          <CircleButton hasThinBorder size="sm" theme={theme} borderColor={darkMode ? black_130 : white}>
            <icons.navigation.Plus width={12} height={12} color={darkMode ? white : black_100} />
          </CircleButton>
        )
      }
    >
      <View style={styles.label}>{label}</View>
    </LabelButton>
  );
}

/**
 * The label takes the free width and shrinks when its text is long, which leaves room for the
 * badge and the chevron.
 */
const styles = StyleSheet.create({
  label: { flexGrow: 1, flexShrink: 1, paddingLeft: size.fixed.small, paddingRight: size.fixed.extraSmall },
  right: { flexDirection: 'row', alignItems: 'center', gap: size.fixed.extraSmall },
  dimmed: { opacity: 0.4 },
});
