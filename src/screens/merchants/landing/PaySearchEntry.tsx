import { StyleSheet } from 'react-native';
import { Icon } from '@/components/icons/Icon';
import { Text } from '@/components/primitives/Text';
import { Touchable } from '@/components/primitives/Touchable';
import { useNavigation } from '@/hooks/app/navigationHooks';
import { colors } from '@/theme/colors';
import { layout } from '@/theme/layout';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';

interface PaySearchEntryProps {
  searchPlaceholder?: string;
  onPressedFeedback?: () => void;
}

/** Looks like a search field and opens the search. */
export function PaySearchEntry({
  searchPlaceholder = 'Search stores',
  onPressedFeedback,
}: PaySearchEntryProps) {
  const navigation = useNavigation();
  return (
    <Touchable
      hitSlop={2}
      style={styles.pill}
      onPress={() => {
        navigation.navigate('PayMerchantsFullList');
        onPressedFeedback?.();
      }}
    >
      <Icon type="Feather" name="search" size={18} color={colors.quarla.functional.black_100} />
      <Text style={styles.placeholder}>{searchPlaceholder}</Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  pill: {
    ...layout.row.init,
    ...layout.row.vCenter,
    gap: size.fixed.extraSmall,
    width: '100%',
    height: 40,
    borderRadius: 20,
    paddingHorizontal: size.fixed.small,
    backgroundColor: colors.quarla.functional.black_500,
  },
  placeholder: { ...typo.cardBody2, color: colors.secondaryText },
});
