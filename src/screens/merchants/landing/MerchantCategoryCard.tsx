import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Image } from '@/components/primitives/Image';
import { Text } from '@/components/primitives/Text';
import { Touchable } from '@/components/primitives/Touchable';
import type { MerchantCategory } from '@/store/records/merchants';
import { colors } from '@/theme/colors';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';

interface MerchantCategoryCardProps {
  category: MerchantCategory;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
}

const PICTURE_HEIGHT = 150;

/** With the one line of its name. */
export const CATEGORY_HEIGHT = PICTURE_HEIGHT + 2 * size.fixed.extraSmall + typo.title5.lineHeight;

export const MerchantCategoryCard = ({ category, onPress, style }: MerchantCategoryCardProps) => (
  <Touchable onPress={onPress} style={[styles.card, style]}>
    <Image
      source={category.primaryImageUrl ? { uri: category.primaryImageUrl } : undefined}
      style={styles.picture}
    />
    <Text center numberOfLines={1} style={styles.name}>
      {category.name}
    </Text>
  </Touchable>
);

const styles = StyleSheet.create({
  card: {
    width: 140,
    borderRadius: 15,
    overflow: 'hidden',
    backgroundColor: colors.quarla.functional.black_500,
  },
  picture: { width: 140, height: PICTURE_HEIGHT },
  name: { ...typo.title5, padding: size.fixed.extraSmall },
});
