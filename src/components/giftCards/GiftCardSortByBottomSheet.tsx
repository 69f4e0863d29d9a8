/*
 * Lets the member pick a sort field and direction on a draft that the caller does not see until
 * "Done". `initialData` seeds the draft, each press on a row replaces it with the result of
 * `nextSort`, and `finish` hands it over. "Reset" and a dismissal both go through `closeModal`
 * alone, which leaves the caller's order as it was.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { colors } from '@/theme/colors';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { MainButton } from '../buttons/MainButton';
import { RoundedButton } from '../buttons/RoundedButton';
import { icons } from '../icons/icons';
import { BottomSheet } from '../modals/BottomSheet';
import { Text } from '../primitives/Text';
import { Touchable } from '../primitives/Touchable';
import { GiftCardDenominationsSort, nextSort, type SortChoice } from './denominations';

interface GiftCardSortByBottomSheetProps {
  visible: boolean;
  /** The order that holds. */
  initialData: SortChoice;
  onDone: (choice: SortChoice) => void;
  closeModal: () => void;
}

/**
 * Rows appear in this order. `sortBy` is also the React key, so it must differ between entries.
 */
const options = [
  { sortBy: GiftCardDenominationsSort.TOTAL, label: 'Gift card total' },
  { sortBy: GiftCardDenominationsSort.CASHBACK, label: 'Cashback' },
];

/** Chooses the order of card values. */
export function GiftCardSortByBottomSheet({ visible, closeModal, ...rest }: GiftCardSortByBottomSheetProps) {
  return (
    <BottomSheet
      coverScreen
      isVisible={visible}
      onClose={closeModal}
      aria-label="Sort by"
      safeAreaViewStyle={styles.rounded}
    >
      <Choice {...rest} closeModal={closeModal} />
    </BottomSheet>
  );
}

/** Lives as long as the sheet is open: a choice without "Done" goes with it. */
function Choice({ initialData, onDone, closeModal }: Omit<GiftCardSortByBottomSheetProps, 'visible'>) {
  // Only the first render reads `initialData`. This works because the component is mounted afresh
  // for each opening; if it stayed mounted, an abandoned draft would show up again.
  const [choice, setChoice] = useState(initialData);
  // Compares field by field, since a draft with equal values may be another object. Same field but
  // 'asc' instead of 'desc' counts as a change and enables "Reset".
  const isUnchanged =
    choice.sortBy === initialData.sortBy && choice.sortDirection === initialData.sortDirection;
  // Drawn on the chosen row only. The row's accessibility label says the same in words, "highest
  // first" or "lowest first".
  const Arrow = choice.sortDirection === 'desc' ? icons.navigation.ArrowDown : icons.navigation.ArrowUp;

  // Also runs when nothing was changed, so `onDone` may receive the order that already holds.
  function finish() {
    onDone(choice);
    closeModal();
  }

  return (
    <>
      <Text accessibilityRole="header" style={styles.title}>
        Sort by
      </Text>
      {options.map(({ sortBy, label }) => {
        // The chosen row stays pressable: a second press passes its own field to `nextSort` again.
        const isChosen = choice.sortBy === sortBy;
        return (
          <Touchable
            key={sortBy}
            accessibilityRole="radio"
            accessibilityState={{ checked: isChosen }}
            accessibilityLabel={
              isChosen ? `${label}, ${choice.sortDirection === 'desc' ? 'highest' : 'lowest'} first` : label
            }
            onPress={() => setChoice(nextSort(choice, sortBy))}
            style={[styles.option, isChosen && styles.chosen]}
          >
            <Text style={typo.title4}>{label}</Text>
            {isChosen && <Arrow width={18} height={18} color={black_100} />}
          </Touchable>
        );
      })}
      <MainButton theme="multi2" buttonText="Done" onPress={finish} />
      <RoundedButton
        isFullWidth
        size="button2"
        presentation="light-no-border"
        buttonText="Reset"
        disabled={isUnchanged}
        onPress={closeModal}
        style={styles.reset}
      />
    </>
  );
}

const { black_100, black_400 } = colors.quarla.functional;

const styles = StyleSheet.create({
  rounded: { borderTopLeftRadius: 20, borderTopRightRadius: 20, overflow: 'hidden' },
  title: { ...typo.h7, marginBottom: size.fixed.small },
  option: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 54,
    marginBottom: size.fixed.extraSmall,
    borderBottomWidth: 1,
    borderBottomColor: black_400,
  },
  chosen: { borderBottomColor: black_100 },
  reset: { marginTop: size.fixed.extraSmall },
});
