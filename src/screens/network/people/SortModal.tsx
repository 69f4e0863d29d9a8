/*
 * Offers the sort choices in a bottom sheet, as a group of radio rows with a button that applies
 * the choice. The sheet keeps no state: a press works out the next choice with pressed and reports
 * it, and the mark moves when the parent passes that choice back. Applying and closing are left to
 * the parent as well.
 */
import { StyleSheet, View } from 'react-native';
import { RoundedButton } from '@/components/buttons/RoundedButton';
import { icons } from '@/components/icons/icons';
import { BottomModal } from '@/components/modals/BottomModal';
import { Text } from '@/components/primitives/Text';
import { Touchable } from '@/components/primitives/Touchable';
import { colors } from '@/theme/colors';
import { layout } from '@/theme/layout';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { type Arrow, pressed, type Sorting, type SortKey, sortLabels } from './networkOrder';

interface SortModalProps {
  visible: boolean;
  /** What is marked; it counts once the member wants the results. */
  option: Sorting;
  /**
   * Receives the complete next choice, key and arrow together. The parent must store it and hand
   * it back as option, or the mark does not move.
   */
  onSelect: (option: Sorting) => void;
  /**
   * Called without the choice, since the parent already holds it from onSelect. The sheet does not
   * close by itself here, so the parent has to see to that too.
   */
  onApply: () => void;
  onClose: () => void;
}

/** How the people of the network are sorted. */
export function SortModal({ visible, option, onSelect, onApply, onClose }: SortModalProps) {
  // The rows follow the order of the keys in sortLabels, so a new entry there adds a row here. The
  // cast is needed because Object.keys is typed as plain strings.
  return (
    <BottomModal aria-label="Sort" visible={visible} onBackgroundPress={onClose}>
      <View style={styles.sheet}>
        <Text accessibilityRole="header" style={typo.h7}>
          Sort
        </Text>
        {(Object.keys(sortLabels) as SortKey[]).map((key) => (
          <FilterSelector
            key={key}
            leftElement={sortLabels[key]}
            arrowDirection={option.key === key ? option.arrow : undefined}
            onPress={() => onSelect(pressed(option, key))}
          />
        ))}
        <RoundedButton
          presentation="dynamic"
          size="button1"
          isFullWidth
          backgroundColor={black_100}
          textColor={colors.white}
          buttonText="See results"
          onPress={onApply}
        />
      </View>
    </BottomModal>
  );
}

interface FilterSelectorProps {
  leftElement: string;
  /**
   * Also says whether the row is marked: undefined means it is not, and then an empty circle takes
   * the place of the arrow.
   */
  arrowDirection?: Arrow;
  onPress: () => void;
}

/**
 * Spoken only, since the arrow alone tells a screen reader nothing.
 */
const directions = { down: 'A to Z', up: 'Z to A' };

function FilterSelector({ leftElement, arrowDirection, onPress }: FilterSelectorProps) {
  // Falls to the down arrow for undefined too, which does no harm because an unmarked row does not
  // draw it.
  const ArrowIcon = arrowDirection === 'up' ? icons.navigation.ArrowUp : icons.navigation.ArrowDown;
  // A label of "Name" with the arrow up is read as "Name, Z to A". For an unmarked row the filter
  // removes the missing direction, which leaves "Name" without a trailing comma.
  return (
    <Touchable
      accessibilityRole="radio"
      accessibilityLabel={[leftElement, arrowDirection && directions[arrowDirection]]
        .filter(Boolean)
        .join(', ')}
      accessibilityState={{ checked: !!arrowDirection }}
      onPress={onPress}
      style={styles.row}
    >
      <Text style={typo.title4}>{leftElement}</Text>
      {arrowDirection ? (
        <View style={styles.disc}>
          <ArrowIcon width={16} height={16} color={colors.white} />
        </View>
      ) : (
        <icons.status.Circle color={colors.quarla.functional.black_300} />
      )}
    </Touchable>
  );
}

/**
 * Used by SortModal above only while rendering, but by the styles below at once, so it must stay
 * ahead of them.
 */
const { black_100 } = colors.quarla.functional;

const styles = StyleSheet.create({
  sheet: { gap: size.fixed.small, paddingTop: size.fixed.extraSmall },
  row: {
    ...layout.row.init,
    ...layout.row.vCenter,
    justifyContent: 'space-between',
    minHeight: 44,
  },
  disc: { ...layout.center, width: 24, height: 24, borderRadius: 12, backgroundColor: black_100 },
});
