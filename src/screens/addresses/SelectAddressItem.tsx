/*
 * Shows one address as a radio row and reports taps upwards. It holds no state: whether it is
 * checked comes from comparing its id with the chosen one, so a single id in the parent drives the
 * whole group.
 */
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/icons/Icon';
import { Row } from '@/components/lists/Row';
import { Text } from '@/components/primitives/Text';
import { replayPrivate } from '@/components/replayPrivacy';
import type { FullAddressDetails } from '@/store/records/funding';
import { colors } from '@/theme/colors';
import { layout } from '@/theme/layout';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { addressLines } from '@/utils/addressLines';

interface Props {
  item: FullAddressDetails;
  /** The chosen address. */
  addressId: string | null | undefined;
  /**
   * Called with null to clear the choice.
   */
  setAddressId: (addressId: string | null) => void;
}

/** One of the member's addresses. A tap chooses it, a second one takes the choice back. */
export function SelectAddressItem({ item, addressId, setAddressId }: Props) {
  const isSelected = item.addressId === addressId;
  const color = isSelected ? colors.quarla.functional.black_100 : colors.secondaryText;
  const { street, place, country } = addressLines(item);
  const look = [typo.p3Bold, { color }];
  // The label joins the lines into one text for screen readers. Empty lines are dropped first so
  // that no stray comma is left, as in "12 Harbor Street, Oakland, CA, 94607, United States".
  return (
    <View {...replayPrivate}>
      <Row
        accessibilityRole="radio"
        accessibilityLabel={[street, place, country].filter(Boolean).join(', ')}
        accessibilityState={{ checked: isSelected }}
        onPress={() => setAddressId(isSelected ? null : (item.addressId ?? null))}
        containerStyle={styles.row}
        columnStyle={styles.text}
        right={
          <View style={styles.mark}>
            {isSelected ? (
              <Icon type="Zelto" name="RadioButtonOn" size={25} />
            ) : (
              <View style={styles.circle} />
            )}
          </View>
        }
      >
        <Text numberOfLines={2} style={look}>
          {street}
        </Text>
        <Text numberOfLines={1} style={look}>
          {place}
        </Text>
        <Text numberOfLines={1} style={look}>
          {country}
        </Text>
      </Row>
    </View>
  );
}

/**
 * The mark keeps a 25 by 25 box around both the icon of 25 and the circle of 20, so the text
 * doesn't shift when the choice changes. The fixed row height has to hold up to four lines of
 * text: two of street, one of place and one of country.
 */
const styles = StyleSheet.create({
  row: { height: 120, gap: size.fixed.small },
  text: { gap: size.fixed.extraSmall / 2 },
  mark: { width: 25, height: 25, ...layout.center },
  circle: {
    width: 20,
    height: 20,
    borderRadius: 10,
    borderWidth: 1,
    borderColor: colors.quarla.functional.black_300,
  },
});
