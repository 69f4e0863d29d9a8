/*
 * Shows the limits that hold for the amount being typed and checks each new entry against them. An
 * effect runs on every keypad record: it reports exhaustion to the parent and raises a violation
 * notice that a timer takes away. The render then picks one text, with exhaustion before violation
 * before the plain limits, or puts a retry row in place of everything when the limits did not
 * arrive. The icon explains the limit in question, through one of two sheets or by navigation, and
 * a button may offer a remedy.
 */
import { useEffect, useRef, useState } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { useSelector } from 'react-redux';
import { RoundedButton } from '@/components/buttons/RoundedButton';
import { Icon } from '@/components/icons/Icon';
import { Text } from '@/components/primitives/Text';
import { Touchable } from '@/components/primitives/Touchable';
import { TransactionType } from '@/constants/appEnums';
import { useNavigation } from '@/hooks/app/navigationHooks';
import { useAnnouncement } from '@/hooks/generic/useAnnouncement';
import { LONG_MS, useBriefWait } from '@/hooks/generic/useBriefWait';
import type { EffectiveLimit } from '@/hooks/limits/effectiveLimits';
import { loadLimitsAgain } from '@/hooks/limits/loadLimits';
import type { AmountEntry } from '@/hooks/limits/typedAmount';
import { useTransactionValidator } from '@/hooks/limits/useTransactionValidator';
import { useKnownBalance } from '@/store/known';
import type { RootState } from '@/store/store';
import { colors } from '@/theme/colors';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { formatCurrency } from '@/utils/money';
import {
  exhaustedText,
  explanationOf,
  isAllLimitsExhausted,
  limitsText,
  remedyRoute,
  remedyTitle,
  violationText,
} from './limitLineRules';
import type { SelectedBankAccount } from './SelectedBankAccount';
import { AvailableToSpend } from './spendPower/AvailableToSpend';
import { WithdrawableBalanceModal } from './WithdrawableBalanceModal';

export interface TransactionLimitProps {
  transactionType: TransactionType;
  /** The last entry of the keypad: a new record after every key. */
  enteredAmount: AmountEntry;
  /** Told each time whether nothing more can be moved. */
  onIsAllLimitsExhausted?: (isExhausted: boolean) => void;
  /**
   * Turns the violation and exhaustion texts white; the plain limits keep their grey.
   */
  isParty?: boolean;
  /**
   * Its `limitAmount` goes to the validator as one more bound, or null when there is no account.
   */
  selectedBankAccount?: SelectedBankAccount | null;
  overrideContainerStyle?: StyleProp<ViewStyle>;
  overrideTitleStyle?: StyleProp<TextStyle>;
  /**
   * Stands before the visible text only; the announcement leaves it out.
   */
  prefixText?: string;
}

const VIOLATION_SHOWN_MS = 3000;

const { black_100, black_300, black_350, white } = colors.quarla.functional;

/** The limits under an amount. A limit that was just violated takes their place for a moment. */
export function TransactionLimit({
  transactionType,
  enteredAmount,
  onIsAllLimitsExhausted,
  isParty = false,
  selectedBankAccount,
  overrideContainerStyle,
  overrideTitleStyle,
  prefixText = '',
}: TransactionLimitProps) {
  const navigation = useNavigation();
  const { checkTransactionAmountValid, allowanceLeft, effectiveLimits } = useTransactionValidator(
    transactionType,
    selectedBankAccount?.limitAmount ?? null,
  );
  const { effectiveMinLimit, effectiveMaxLimit } = effectiveLimits;
  // Undefined until it is known, which is not the same as a balance of 0.
  const withdrawableBalance = useKnownBalance('totalAvailableWithdrawBalance');
  // Before the balance is known nobody is told that there is too little of it.
  const isKnown = transactionType !== TransactionType.WITHDRAW || withdrawableBalance !== undefined;
  // While this is false the effect checks and reports nothing, and no limit line is drawn.
  const hasLimits = isKnown && !!(effectiveMinLimit || effectiveMaxLimit);
  const isExhausted = hasLimits && isAllLimitsExhausted(effectiveLimits);
  // Nothing is offered once everything is used up.
  const remedy = isExhausted ? undefined : remedyTitle(effectiveMaxLimit);

  const hasFailed = useSelector(({ limitsAndStats }: RootState) => limitsAndStats.failed);
  const isLoaded = useSelector(({ limitsAndStats }: RootState) => limitsAndStats.loaded);
  // While this holds, a load that has not finished shows no retry row yet.
  const isSoonEnough = useBriefWait(!isLoaded, LONG_MS);
  const [isViolationShown, setIsViolationShown] = useState(false);
  /** Stays after its notice has gone, until an amount is valid: presses still ask about it. */
  const [violated, setViolated] = useState<EffectiveLimit>();
  // One state for both sheets, so they cannot be open together.
  const [openSheet, setOpenSheet] = useState<'withdrawableBalance' | 'availableToSpend'>();
  // A ref, since changing it must not cause a render. It keeps an amount that is there from the
  // start from raising a notice before anyone has typed.
  const isFirstRun = useRef(true);

  useEffect(() => {
    const isFirst = isFirstRun.current;
    isFirstRun.current = false;
    // Each run begins with the notice hidden, so a key that breaks no limit removes it before its
    // time is up.
    setIsViolationShown(false);
    if (!hasLimits) return;

    // Stands before the early exits below, so the parent hears of it after a deletion too, but not
    // before there are limits.
    onIsAllLimitsExhausted?.(isExhausted);
    if (isExhausted) return;

    // Deleting raises no notice, and it leaves `violated` as it was even if the shorter amount is
    // valid.
    if (enteredAmount.isBackspacePressed) return;
    const answer = checkTransactionAmountValid(enteredAmount.amount);
    if (answer.isValid) setViolated(undefined);
    // An invalid amount stays without a notice on the first run, when the answer says that further
    // typing may still bring it within the limits, or when it names no limit.
    if (answer.isValid || isFirst || answer.isFutureAmountPotentiallyWithinLimits || !answer.limit) return;
    setViolated(answer.limit);
    setIsViolationShown(true);
    const timer = setTimeout(() => setIsViolationShown(false), VIOLATION_SHOWN_MS);
    // Runs before the next effect and on unmount, so an old timer cannot hide a newer notice. With
    // violations at 0 and 2000 ms the first timer is dropped, and the second notice stays until
    // 5000.
    return () => clearTimeout(timer);
  }, [
    enteredAmount,
    hasLimits,
    isExhausted,
    effectiveMinLimit?.limit.limitType,
    effectiveMinLimit?.limit.remainingAmount,
    effectiveMaxLimit?.limit.limitType,
    effectiveMaxLimit?.limit.remainingAmount,
  ]);

  // The limit that was last violated comes first, even after its notice has gone; otherwise the
  // question is about the maximum.
  const asked = violated ?? effectiveMaxLimit;
  function explain() {
    const explanation = explanationOf(asked, !!remedy);
    if (explanation === 'withdrawableBalance' || explanation === 'availableToSpend') {
      setOpenSheet(explanation);
    } else {
      // Any answer other than the two sheet names is itself a route.
      navigation.navigate(explanation);
    }
  }
  // A sheet reports its closing again once it has gone: by then the other one may be open.
  const close = (sheet: typeof openSheet) => setOpenSheet((open) => (open === sheet ? undefined : open));
  function openRemedy() {
    const route = remedyRoute(effectiveMaxLimit);
    // Without a route the press does nothing.
    if (route) navigation.navigate(route);
  }

  const loud = isParty ? white : black_100;
  // All three texts are prepared on each render and one is picked below. For a withdrawal the
  // exhausted text is picked only once the balance is known, so the 0 is never shown as if it were
  // a balance.
  const texts = {
    limits: { text: limitsText(effectiveLimits), color: black_300 },
    violation: { text: violated ? violationText(violated) : '', color: loud },
    exhausted: {
      text: exhaustedText(transactionType, effectiveLimits, withdrawableBalance ?? 0),
      color: loud,
    },
  };
  // A limit that is used up stays so whatever is typed.
  const notice = isExhausted ? 'exhausted' : isViolationShown ? 'violation' : 'limits';
  const { text, color } = texts[notice];
  // Only violations and exhaustion are announced; the plain limits give an empty text. The hook
  // has to stay above the early return, because hooks must run in the same order on every render.
  useAnnouncement(notice === 'limits' ? '' : text);
  // Without its limits no amount can be reviewed.
  if (hasFailed || (!isLoaded && !isSoonEnough)) {
    return (
      <Touchable
        accessibilityRole="button"
        onPress={() => void loadLimitsAgain()}
        style={[styles.row, overrideContainerStyle]}
      >
        <Text center accessibilityLiveRegion="polite" style={[typo.p3, overrideTitleStyle]}>
          {hasFailed ? 'We could not load your limits. ' : 'Loading your limits takes long. '}
          <Text style={[typo.p3Bold, overrideTitleStyle]}>Try again</Text>
        </Text>
      </Touchable>
    );
  }
  // The colour comes last, so `overrideTitleStyle` can change the font but not the colour of the
  // notice.
  const titleStyle = [typo.p3, overrideTitleStyle, { color }];
  // Worked out during the render for the present amount, so unlike the notice it also follows
  // deletions.
  const isNearAllowance = checkTransactionAmountValid(enteredAmount.amount).isReachedSeventyFive;

  // The first two rows exclude each other. The maximum shown is the smaller of what the limit and
  // the allowance leave: 500 and 120 give $120.00. An absent allowance counts as infinite, so the
  // limit alone decides.
  return (
    <>
      {hasLimits && isNearAllowance && effectiveMaxLimit ? (
        <View style={[styles.row, overrideContainerStyle]}>
          <Text style={titleStyle}>
            {`Maximum spend: ${formatCurrency(Math.min(Number(effectiveMaxLimit.limit.remainingAmount), allowanceLeft ?? Number.POSITIVE_INFINITY))}`}
          </Text>
          <RoundedButton
            size="button4"
            theme="dual6"
            presentation="gradient-horizontal"
            buttonText="Increase now"
            onPress={() => navigation.navigate('VerifyCIPEntry')}
          />
        </View>
      ) : null}
      {hasLimits && !(isNearAllowance && effectiveMaxLimit) ? (
        <View style={[styles.row, overrideContainerStyle]}>
          <Text center accessibilityLiveRegion="polite" style={titleStyle}>
            {prefixText + text}
          </Text>
          {transactionType !== TransactionType.DEPOSIT && (
            <Icon
              type="Zelto"
              name="InfoOutline"
              size={15}
              color={black_350}
              aria-label="About this limit"
              onPress={explain}
            />
          )}
        </View>
      ) : null}
      {hasLimits && remedy ? (
        <View style={styles.remedy}>
          <RoundedButton size="button4" presentation="subtle" buttonText={remedy} onPress={openRemedy} />
        </View>
      ) : null}
      <WithdrawableBalanceModal
        withLimitsLink
        modalVisibility={openSheet === 'withdrawableBalance'}
        setModalVisibility={() => close('withdrawableBalance')}
      />
      <AvailableToSpend
        isModalOpen={openSheet === 'availableToSpend'}
        onClose={() => close('availableToSpend')}
      />
    </>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'center',
    gap: size.fixed.extraSmall / 2,
  },
  remedy: { alignItems: 'center', marginTop: size.fixed.extraSmall / 2 },
});
