/*
 * Draws the amount of a gift card purchase with its title, earn badge, underline and limits, in a
 * full and a small form. `displayAmount` decides what is laid out, while the digits themselves
 * read `typed` and can run ahead of the page by a key. A tap anywhere on the block, digits
 * included, goes to `onInputPress`. Once the page has scrolled, the title, line and limits go, and
 * an empty amount vanishes altogether.
 */
import { type Ref, useDeferredValue } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import Reanimated, { FadeIn, FadeOut } from 'react-native-reanimated';
import { TransactionType } from '@/constants/appEnums';
import { useTypedAnnouncement } from '@/hooks/generic/useAnnouncement';
import { type AmountEntry, type TypedAmount, useDigits } from '@/hooks/limits/typedAmount';
import { colors } from '@/theme/colors';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { addCommasToValue } from '@/utils/numbers';
import { type ShakeHandle, useShake } from '../amount/useShake';
import { GradientBackground } from '../gradients/GradientBackground';
import { TransactionLimit } from '../limits/TransactionLimit';
import { TapArea } from '../modals/TapArea';
import { Text } from '../primitives/Text';
import { Touchable } from '../primitives/Touchable';
import { GiftCardEarnBadge } from './GiftCardEarnBadge';

export interface GiftCardAmountProps {
  /** Shaken when the amount entry refuses a key. */
  ref?: Ref<ShakeHandle>;
  /** Card values can be chosen, and an amount typed. */
  hasFixed: boolean;
  hasVariable: boolean;
  /** As typed. */
  displayAmount: string;
  /** Draws the digits with each key, before the page has followed. */
  typed?: TypedAmount;
  /** The last entry of the keypad. */
  enteredAmount: AmountEntry;
  maxPercentageRate: number;
  /** Of a boost that applies, else 0. */
  cashbackVoucherRewardValue: number;
  invalid: boolean;
  isCurrentOfferVariable: boolean;
  onInputPress: () => void;
  showingKeyboard: boolean;
  isFlashDeal?: boolean | null;
  /** The page has scrolled: the amount takes little room then. */
  scrolled: boolean;
  isParty?: boolean;
}

/**
 * Covers three cases, as a page without fixed values is taken to be one where an amount is typed.
 */
function titleOf(hasFixed: boolean, hasVariable: boolean): string {
  if (!hasFixed) return 'Enter a gift card amount';
  return hasVariable ? 'Enter or select a gift card amount' : 'Select a gift card amount';
}

/**
 * Characters, with point and commas, beyond which the digits take a smaller style.
 */
const LONG = 6;

/**
 * Just the empty string and a lone "0" count as nothing. An entry that has begun, such as "0." or
 * "0.5", is shown as typed.
 */
const isNothing = (amount: string) => !amount || amount === '0';

/** The amount that is being bought, what it earns, and within which limits it lies. */
export function GiftCardAmount({
  ref,
  hasFixed,
  hasVariable,
  displayAmount,
  typed,
  enteredAmount,
  maxPercentageRate,
  cashbackVoucherRewardValue,
  invalid,
  isCurrentOfferVariable,
  onInputPress,
  showingKeyboard,
  isFlashDeal,
  scrolled,
  isParty = false,
}: GiftCardAmountProps) {
  const shaking = useShake(ref);
  // It stands as the page opens, which need not wait for the code that makes it fade when the page scrolls.
  const mayFade = useDeferredValue(true, false);
  // The first render gives false, and spreading false adds no props, so the title appears without
  // an animation. React then renders again with true, and from there on the title fades out and in
  // with the scrolling.
  const fade = mayFade && { entering: FadeIn.duration(150), exiting: FadeOut.duration(100) };
  const isEmpty = isNothing(displayAmount);
  // Made apart from the amount, so that a key does not draw them anew.
  const badge = (
    <GiftCardEarnBadge
      rate={maxPercentageRate}
      voucherRate={cashbackVoucherRewardValue}
      invalid={invalid}
      isFlashDeal={isFlashDeal}
      isParty={isParty}
    />
  );
  // The underline turns into a gradient while the keypad is open, to show that keys go to this
  // amount.
  const line = showingKeyboard ? (
    <GradientBackground theme="multi2" direction="secondaryGradient" style={styles.line} />
  ) : (
    <View style={[styles.line, styles.plain]} />
  );
  // Must stay below the hooks: they have to run in the same order on each render, also on those
  // that draw nothing.
  if (scrolled && isEmpty) return null;

  // Over a party the block is see-through, or half dark once it sticks above the scrolling cards;
  // elsewhere it stays white. When no amount can be typed, the row of digits waits until a card
  // has been chosen. The limits need the full form and an offer that is variable.
  return (
    <TapArea
      onTap={onInputPress}
      style={[styles.block, scrolled && styles.small, isParty && (scrolled ? styles.dim : styles.clear)]}
    >
      {!scrolled && (
        <Reanimated.View {...fade}>
          <Text center accessibilityRole="header" style={[styles.title, isParty && styles.light]}>
            {titleOf(hasFixed, hasVariable)}
          </Text>
        </Reanimated.View>
      )}
      {(hasVariable || !isEmpty) && (
        <Animated.View style={shaking}>
          <View style={styles.row}>
            <Digits
              typed={typed}
              held={displayAmount}
              isSmall={scrolled}
              isParty={isParty}
              onPress={onInputPress}
            />
            {badge}
          </View>
          {!scrolled && line}
          {!scrolled && isCurrentOfferVariable && (
            <TransactionLimit
              transactionType={TransactionType.GIFT_CARD}
              enteredAmount={enteredAmount}
              isParty={isParty}
              prefixText="Enter your exact purchase total • "
              overrideTitleStyle={typo.subtitle5}
            />
          )}
        </Animated.View>
      )}
    </TapArea>
  );
}

interface DigitsProps {
  typed?: TypedAmount;
  /**
   * The amount the page knows, for when `typed` has nothing newer to give.
   */
  held: string;
  isSmall: boolean;
  isParty: boolean;
  onPress: () => void;
}

/**
 * Kept as a component of its own so that `useDigits` can redraw the digits with a key while the
 * badge and the limits around them stay as they are.
 */
function Digits({ typed, held, isSmall, isParty, onPress }: DigitsProps) {
  const amount = useDigits(typed, held);
  const isEmpty = isNothing(amount);
  // An empty amount reads "0.00" in grey, which the colour below keeps even over a party.
  const text = isEmpty ? '0.00' : addCommasToValue(amount);
  useTypedAnnouncement(`$${text}`);
  const color = isEmpty ? black_350 : isParty ? white : black_100;
  // Measured after the commas are in: "125.50" has 6 characters and keeps the largest style, while
  // "1250.50" becomes "1,250.50", has 8, and drops to the next one. The small form has one style
  // for any length.
  const digits = isSmall ? typo.title2 : text.length > LONG ? typo.amountDisplay2 : typo.amountDisplay3;
  return (
    <Touchable
      activeOpacity={1}
      accessibilityLabel={`Amount: $${text}`}
      onPress={onPress}
      style={styles.amount}
    >
      <Text style={[isSmall ? typo.title6 : typo.title3, { color }]}>$</Text>
      <Text accessibilityLiveRegion="polite" style={[digits, { color }]}>
        {text}
      </Text>
    </Touchable>
  );
}

const { black_100, black_350, black_400, pure_black_half_transparent, white } = colors.quarla.functional;

const styles = StyleSheet.create({
  block: {
    gap: size.fixed.small,
    paddingVertical: size.fixed.regular,
    // The line of the limits just fits the smallest phones.
    paddingHorizontal: size.fixed.small,
    backgroundColor: white,
  },
  small: { paddingVertical: size.fixed.extraSmall },
  clear: { backgroundColor: 'transparent' },
  dim: { backgroundColor: pure_black_half_transparent },
  title: typo.h8,
  light: { color: white },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: size.fixed.extraSmall },
  amount: { flexDirection: 'row', gap: 2 },
  line: { height: 1, marginVertical: size.fixed.extraSmall, marginHorizontal: 5 },
  plain: { backgroundColor: black_400 },
});
