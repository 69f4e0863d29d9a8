/*
 * Draws the suggestions as a divided, scrolling list and hands the whole tapped prediction back to
 * its caller, keeping no state of its own.
 */
import { FlatList, StyleSheet } from 'react-native';
import type { Prediction } from '@/api/placeLookup';
import { Divider } from '@/components/dividers/Divider';
import { MenuButtonItem } from '@/components/lists/MenuButtonItem';
import { system } from '@/platform/system';
import { size } from '@/theme/size';

interface Props {
  searchResults: Prediction[];
  handleSelectAddress: (place: Prediction) => void;
}

export function AddressSuggestionList({ searchResults, handleSelectAddress }: Props) {
  // A tap on a row has to count while the keyboard is up, hence the persisted taps. Persisting
  // them also stops a tap from closing the keyboard, so the list closes it at the first touch.
  return (
    <FlatList
      data={searchResults}
      keyExtractor={(place) => place.place_id}
      keyboardShouldPersistTaps="always"
      keyboardDismissMode="on-drag"
      onTouchStart={() => system.dismissKeyboard()}
      contentContainerStyle={styles.list}
      ItemSeparatorComponent={Separator}
      renderItem={({ item }) => (
        <MenuButtonItem
          title={item.structured_formatting.main_text}
          subtitle={item.structured_formatting.secondary_text}
          onPress={() => handleSelectAddress(item)}
        />
      )}
    />
  );
}

const Separator = () => <Divider reset />;

const styles = StyleSheet.create({
  list: { paddingHorizontal: size.fixed.regular, paddingBottom: size.fixed.large },
});
