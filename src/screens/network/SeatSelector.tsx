/*
 * Lists the member's seats as a radio group and switches to the one that is pressed. Seats and the
 * current selection come from the store, while selectSeat makes the change. The page keeps no
 * state of its own and closes once a seat has been chosen.
 */
import { FlatList, StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import { Icon } from '@/components/icons/Icon';
import { PlainPage } from '@/components/page/PlainPage';
import { Text } from '@/components/primitives/Text';
import { Touchable } from '@/components/primitives/Touchable';
import { useNavigation } from '@/hooks/app/navigationHooks';
import { selectSeat } from '@/hooks/session/useAccountSeats';
import type { Seat } from '@/store/records/member';
import type { RootState } from '@/store/store';
import { colors } from '@/theme/colors';
import { layout } from '@/theme/layout';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';

/** The member's seats in the network, of which they act as one. */
export function SeatSelector() {
  const navigation = useNavigation();
  const seats = useSelector(({ accountSeats }: RootState) => accountSeats.allSeats);
  const selectedId = useSelector(({ accountSeats }: RootState) => accountSeats.selectedSeat.seatId);
  // The seat is selected before the focus check, so a repeated tap may select again but cannot
  // close a second page.
  const choose = (seat: Seat) => {
    selectSeat(seat);
    // A second tap of the same press finds the page gone.
    if (navigation.isFocused()) navigation.goBack();
  };
  // Rows are keyed by seatNumber but compared by seatId. The test for an empty selectedId matters:
  // with nothing selected, a seat that lacks an id would otherwise match, as undefined equals
  // undefined.
  return (
    <PlainPage title="Select your seat" alignment="center">
      <FlatList
        data={seats}
        bounces={false}
        role="radiogroup"
        keyExtractor={({ seatNumber }) => String(seatNumber)}
        renderItem={({ item }) => (
          <SeatRow
            seat={item}
            isSelected={!!selectedId && item.seatId === selectedId}
            onPress={() => choose(item)}
          />
        )}
      />
    </PlainPage>
  );
}

/**
 * Shows the selection by background, text colour and check mark, and tells screen readers through
 * aria-checked. A seat without a number reads just "Seat".
 */
function SeatRow({ seat, isSelected, onPress }: { seat: Seat; isSelected: boolean; onPress: () => void }) {
  const color = isSelected ? colors.zeltoOrange : colors.secondaryText;
  return (
    <Touchable
      accessibilityRole="radio"
      aria-checked={isSelected}
      onPress={onPress}
      style={[styles.row, isSelected && styles.selected]}
    >
      <Text textColor={color} style={typo.cardTitle1}>
        {`Seat ${seat.seatNumber ?? ''}`}
      </Text>
      {isSelected ? <Icon type="Feather" name="check" size={18} color={color} /> : null}
    </Touchable>
  );
}

/**
 * The selected style is added after row and changes nothing but the background, so choosing a seat
 * does not shift the layout.
 */
const styles = StyleSheet.create({
  row: {
    ...layout.row.init,
    ...layout.row.vCenter,
    justifyContent: 'space-between',
    minHeight: 48,
    paddingHorizontal: size.fixed.regular,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: colors.borderGrey,
  },
  selected: { backgroundColor: colors.primary_400 },
});
