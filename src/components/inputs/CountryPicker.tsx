/*
 * Shows a full-page list of countries in a modal window and reports the one that is tapped. The
 * outer component only opens and closes the window; the inner one holds the search text and
 * derives the rows from it. While the search is blank, a column of letters beside the list jumps
 * to fixed positions in it. Choosing and closing are separate reports, and the parent decides
 * through `visible` when the window goes.
 */
import type { CountryCode } from 'libphonenumber-js';
import { useRef, useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { CircleButton } from '@/components/buttons/CircleButton';
import { Flag } from '@/components/icons/Flag';
import { Row } from '@/components/lists/Row';
import { ModalWindow } from '@/components/modals/ModalWindow';
import { Text } from '@/components/primitives/Text';
import { Touchable } from '@/components/primitives/Touchable';
import { colors } from '@/theme/colors';
import { layout } from '@/theme/layout';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { type Country, findCountries, letters } from './countries';
import { TextInput } from './TextInput';

/**
 * `selected`, `hasCallingCodes` and `onSelect` pass untouched through `CountryPicker` to
 * `CountryList`.
 */
interface Props {
  visible: boolean;
  /**
   * Marks its row with a heavier style and for screen readers. The list does not scroll to it, and
   * without it no row is marked.
   */
  selected?: CountryCode;
  /** Off where no phone number is asked for. */
  hasCallingCodes?: boolean;
  /**
   * A tap only reports the code. The window stays open until the parent sets `visible` to false.
   */
  onSelect: (country: CountryCode) => void;
  onClose: () => void;
  /** The list has left the screen. */
  onClosed?: () => void;
}

/**
 * Shared by the row style and `getItemLayout`, which must agree: row 10 is taken to start at 10 ×
 * 52 = 520. If rows had another height, a jump by letter would land beside its target.
 */
const ROW_HEIGHT = 52;

/** The countries of the world with their calling codes, to search or to leaf through by letter. */
export function CountryPicker({ visible, onClose, onClosed, ...list }: Props) {
  // The list is mounted only while `visible` is true, so its search text starts empty at each
  // opening. `onClosed` waits for the window's own dismissal, which is later than `onClose`.
  return (
    <ModalWindow visible={visible} animationType="slide" onRequestClose={onClose} onDismiss={onClosed}>
      {visible && <CountryList {...list} onClose={onClose} />}
    </ModalWindow>
  );
}

function CountryList({
  selected,
  hasCallingCodes = true,
  onSelect,
  onClose,
}: Omit<Props, 'visible' | 'onClosed'>) {
  const insets = useSafeAreaInsets();
  // Lets the letter column scroll the list. `scrollToIndex` can reach rows that are not rendered
  // yet because `getItemLayout` gives their offsets.
  const list = useRef<FlatList<Country>>(null);
  // Kept as typed, blanks included. Only the message for no match and the test for showing the
  // letters trim it, so a lone space still leaves the letters on show.
  const [query, setQuery] = useState('');
  // Derived anew on each render, so the rows cannot fall out of step with the search text.
  const found = findCountries(query);

  // The positions in `letters` do not follow the search: with only a few matches, a position such
  // as 100 would lie past the end. That is why the letters go as soon as something is typed.
  return (
    <View accessibilityViewIsModal style={[styles.page, { paddingTop: insets.top + size.fixed.small }]}>
      <View style={styles.header}>
        <Text accessibilityRole="header" style={typo.h8}>
          Select your country
        </Text>
        <CircleButton hasBackground accessibilityLabel="Close" onPress={onClose} />
      </View>
      <TextInput
        isPassing
        accessibilityLabel="Search countries"
        placeholder="Search by country or code"
        returnKeyType="search"
        value={query}
        onChangeText={setQuery}
        style={styles.search}
      />
      <View style={styles.body}>
        <FlatList
          ref={list}
          data={found}
          keyExtractor={({ code }) => code}
          getItemLayout={(_, index) => ({ length: ROW_HEIGHT, offset: ROW_HEIGHT * index, index })}
          initialNumToRender={16}
          keyboardShouldPersistTaps="handled"
          keyboardDismissMode="on-drag"
          contentContainerStyle={{ paddingBottom: insets.bottom + size.fixed.regular }}
          ListEmptyComponent={<Text style={styles.nothing}>No country matches “{query.trim()}”.</Text>}
          renderItem={({ item: { code, name, callingCode } }) => (
            <Row
              accessibilityLabel={hasCallingCodes ? `${name}, ${callingCode}` : name}
              accessibilityState={{ selected: code === selected }}
              onPress={() => onSelect(code)}
              containerStyle={styles.row}
              columnStyle={styles.name}
              left={<Flag country={code} />}
              right={hasCallingCodes && <Text style={styles.callingCode}>{callingCode}</Text>}
            >
              <Text numberOfLines={1} adjustsFontSizeToFit style={code === selected ? typo.title5 : typo.p2}>
                {name}
              </Text>
            </Row>
          )}
        />
        {!query.trim() && (
          <View style={[styles.index, { paddingBottom: Math.max(insets.bottom, size.fixed.regular) }]}>
            {letters.map(([letter, position]) => (
              <Touchable
                key={letter}
                accessibilityLabel={`Countries with ${letter}`}
                onPress={() => list.current?.scrollToIndex({ index: position, animated: false })}
                style={styles.letter}
              >
                <Text style={typo.caption2}>{letter}</Text>
              </Touchable>
            ))}
          </View>
        )}
      </View>
    </View>
  );
}

/**
 * `body` sets the list and the 30-wide letter column side by side. The letters share the column's
 * height, each at most 24 high, and shrink together on a low screen.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  header: {
    ...layout.row.init,
    ...layout.row.vCenter,
    justifyContent: 'space-between',
    paddingHorizontal: size.fixed.regular,
  },
  search: { marginHorizontal: size.fixed.regular, marginVertical: size.fixed.small },
  body: { ...layout.row.init, flex: 1 },
  row: { height: ROW_HEIGHT, gap: size.fixed.small, paddingHorizontal: size.fixed.regular },
  name: { flexBasis: 0 },
  callingCode: { ...typo.p2, color: colors.secondaryText },
  nothing: {
    ...typo.p2,
    padding: size.fixed.regular,
    textAlign: 'center',
    color: colors.secondaryText,
  },
  index: { width: 30 },
  letter: { flex: 1, maxHeight: 24, ...layout.center },
});
