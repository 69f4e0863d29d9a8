/*
 * Draws a pressable tile with a centred picture and a title below it. The title is also the
 * accessibility label of the whole button, so the two cannot differ.
 */
import type { ReactNode } from 'react';
import { Image, type ImageProps, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Text } from '@/components/primitives/Text';
import { Touchable } from '@/components/primitives/Touchable';
import { colors } from '@/theme/colors';
import { layout } from '@/theme/layout';
import { typo } from '@/theme/typo';

export interface CardButtonProps {
  title: string;
  /**
   * Wins over `imgComponent` when both are given. With neither, the tile stays empty but keeps its
   * height.
   */
  img?: ImageProps['source'];
  /** In place of a picture. */
  imgComponent?: ReactNode;
  onClick: () => void;
  /** Its width. */
  containerStyle?: StyleProp<ViewStyle>;
}

/** A large tile with what it opens written below. */
export const CardButton = ({ title, img, imgComponent, onClick, containerStyle }: CardButtonProps) => (
  <Touchable accessibilityRole="button" accessibilityLabel={title} onPress={onClick} style={containerStyle}>
    <View style={styles.tile}>
      {img ? <Image source={img} style={styles.picture} resizeMode="contain" /> : imgComponent}
    </View>
    <Text center style={styles.title}>
      {title}
    </Text>
  </Touchable>
);

/**
 * The tile fills the width that `containerStyle` gives the button. Its height is fixed: a 50 high
 * picture leaves 15 above and below.
 */
const styles = StyleSheet.create({
  tile: {
    ...layout.center,
    width: '100%',
    height: 80,
    borderRadius: 15,
    backgroundColor: colors.quarla.functional.black_500,
  },
  picture: { width: 50, height: 50 },
  title: { ...typo.p4Bold, marginTop: 8 },
});
