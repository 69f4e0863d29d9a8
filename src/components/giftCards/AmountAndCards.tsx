/*
 * Lays out the scrolling part of a gift card page: the amount as a sticky header, with the fixed
 * card values below it when there are any. Whether the keypad is open belongs to the parent, and
 * this component asks for changes through `setIsKeypadOpen`. Scrolling shrinks the amount and is
 * locked while the keypad is open, so the two states have to be changed in the right order.
 */
import type { Ref } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { noteEntry } from '@/hooks/app/useUnfinished';
import type { ShakeHandle } from '../amount/useShake';
import { TapArea } from '../modals/TapArea';
import type { Denominations } from './denominations';
import { GiftCardAmount, type GiftCardAmountProps } from './GiftCardAmount';
import { GiftCardFixedDenominations } from './GiftCardFixedDenominations';
import { useSmallAmount } from './useSmallAmount';

interface AmountAndCardsProps
  extends Omit<GiftCardAmountProps, 'ref' | 'scrolled' | 'onInputPress' | 'showingKeyboard'> {
  /** Shaken when the amount entry refuses a key. */
  display: Ref<ShakeHandle>;
  isKeypadOpen: boolean;
  setIsKeypadOpen: (isOpen: boolean) => void;
  /** By card value. */
  offers?: Denominations | null;
  chosenCard?: string;
  onCardChosen: (card: string) => void;
  backgroundColor?: string;
}

/** The amount, which stays in sight and grows small, over the cards that have a value of their own. */
export function AmountAndCards({
  display,
  isKeypadOpen,
  setIsKeypadOpen,
  offers,
  chosenCard,
  onCardChosen,
  backgroundColor,
  ...amount
}: AmountAndCardsProps) {
  // `scroll` is spread onto the ScrollView, and `spacer` is the height of the empty view at its
  // end.
  const { isSmall, spacer, scrollToTop, scroll } = useSmallAmount();
  const { hasFixed, hasVariable, isParty } = amount;
  const closeKeypad = () => setIsKeypadOpen(false);

  function toggleKeypad(): void {
    // With fixed values alone there is nothing to type, so a tap on the amount does nothing.
    if (!hasVariable) return;
    // Has to happen on opening, since the member cannot scroll back up by hand once the keypad has
    // locked the list.
    if (!isKeypadOpen) scrollToTop();
    setIsKeypadOpen(!isKeypadOpen);
  }

  // The sticky index 0 means the first child, so the View around the amount must stay first.
  return (
    <ScrollView
      {...scroll}
      scrollEnabled={!isKeypadOpen}
      stickyHeaderIndices={[0]}
      bounces={false}
      style={{ backgroundColor }}
      contentContainerStyle={styles.content}
    >
      <View>
        <GiftCardAmount
          {...amount}
          ref={display}
          showingKeyboard={isKeypadOpen}
          scrolled={isSmall}
          onInputPress={toggleKeypad}
        />
      </View>
      {hasFixed && (
        <GiftCardFixedDenominations
          isParty={isParty}
          offers={offers}
          enteredAmount={chosenCard}
          showingKeyboard={isKeypadOpen}
          hideKeyboard={closeKeypad}
          onSelect={(card) => {
            // Choosing a card counts as an entry just as typing does, and it also puts the keypad
            // away.
            noteEntry();
            onCardChosen(card);
            closeKeypad();
          }}
        />
      )}
      {!hasFixed && !isParty && <TapArea onTap={closeKeypad} style={styles.rest} />}
      <View style={{ height: spacer }} />
    </ScrollView>
  );
}

const styles = StyleSheet.create({ content: { flexGrow: 1 }, rest: { flexGrow: 1 } });
