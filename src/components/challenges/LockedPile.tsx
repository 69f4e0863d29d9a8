import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { colors } from '@/theme/colors';
import { layout } from '@/theme/layout';
import { Icon } from '../icons/Icon';

const { black_100, white } = colors.quarla.functional;

interface LockedPileProps {
  picture: ImageSourcePropType;
  size: number;
  isLocked?: boolean;
}

/** The picture of a reward level, pale and under a lock while it has not been reached. */
export const LockedPile = ({ picture, size, isLocked = true }: LockedPileProps) => (
  <View aria-hidden style={layout.center}>
    <Image
      source={picture}
      resizeMode="contain"
      style={[{ width: size, height: size }, isLocked && styles.pale]}
    />
    {isLocked && (
      <View style={styles.badge}>
        <Icon type="Zelto" name="Lock" size={14} color={white} />
      </View>
    )}
  </View>
);

const styles = StyleSheet.create({
  pale: { opacity: 0.33 },
  badge: {
    ...layout.center,
    position: 'absolute',
    width: 30,
    height: 30,
    borderRadius: 15,
    backgroundColor: black_100,
  },
});
