/*
 * Draws a search field with one button at its end, and keeps no text of its own. What is typed and
 * what the button clears both go out through onChange, and the field shows the new text only when
 * the owner passes it back.
 */
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/icons/Icon';
import { TextInput } from '@/components/inputs/TextInput';
import { Touchable } from '@/components/primitives/Touchable';
import { colors } from '@/theme/colors';
import { layout } from '@/theme/layout';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';

const { black_100, black_300, black_500 } = colors.quarla.functional;

/**
 * The owner must store what onChange reports, or the field falls back to the old text.
 */
export function MerchantSearchBox({ text, onChange }: { text: string; onChange: (text: string) => void }) {
  // The button depends on the text alone. When it is empty there is a disabled magnifier; with
  // 'sho' there is a cross, and pressing it reports an empty string.
  return (
    <View style={styles.box}>
      <TextInput
        isPassing
        defaultStyle={false}
        autoFocus
        accessibilityLabel="Search a store"
        placeholder="Search a store..."
        value={text}
        onChangeText={onChange}
        returnKeyType="search"
        style={styles.field}
      />
      <Touchable
        accessibilityLabel={text ? 'Clear' : 'Search'}
        disabled={!text}
        hitSlop={10}
        onPress={() => onChange('')}
      >
        <Icon type="Feather" name={text ? 'x' : 'search'} size={22} color={text ? black_100 : black_300} />
      </Touchable>
    </View>
  );
}

/**
 * The radius is half of the height, which makes the ends round. Change the two together.
 */
const styles = StyleSheet.create({
  box: {
    ...layout.row.init,
    ...layout.row.vCenter,
    height: 50,
    borderRadius: 25,
    paddingHorizontal: size.fixed.regular,
    marginTop: size.fixed.extraSmall,
    marginHorizontal: size.fixed.small,
    backgroundColor: black_500,
  },
  field: { ...typo.p4, flex: 1, height: 50, padding: 0, color: black_100 },
});
