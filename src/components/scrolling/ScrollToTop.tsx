/*
 * Draws a centred button with a fixed label in a block of full width and hands its presses to
 * `onPress`. It moves nothing itself, so the caller passes a handler that scrolls, for example
 * through the `scroll` of a `SmartScrollHandle`.
 */
import { StyleSheet, View } from 'react-native';
import { RoundedButton } from '@/components/buttons/RoundedButton';
import { Text } from '@/components/primitives/Text';
import { colors } from '@/theme/colors';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';

/** Ends a long list. */
export function ScrollToTop({ onPress }: { onPress?: () => void }) {
  return (
    <View style={styles.block}>
      <RoundedButton onPress={onPress} style={styles.face}>
        <Text textColor={colors.quarla.functional.black_100} style={typo.button3}>
          Back to top
        </Text>
      </RoundedButton>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { width: '100%', alignItems: 'center', marginVertical: size.fixed.extraSmall },
  face: { backgroundColor: colors.quarla.functional.black_500, alignItems: 'center' },
});
