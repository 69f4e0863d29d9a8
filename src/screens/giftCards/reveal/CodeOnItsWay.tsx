/*
 * Shows a notice with a button that runs the caller's `ask`. It shows neither the result nor a
 * failure, so whoever renders it has to put the code in its place once that arrives.
 */
import { StyleSheet, View } from 'react-native';
import { RoundedButton } from '@/components/buttons/RoundedButton';
import { Text } from '@/components/primitives/Text';
import { useOneAtATime } from '@/hooks/generic/useOneAtATime';
import { colors } from '@/theme/colors';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';

/** In place of the code of a card that is paid for, until the shop has sent it. */
export function CodeOnItsWay({ ask }: { ask: () => Promise<void> }) {
  // `isAsking` both turns on the spinner and disables the button, so a second press can't start
  // another request while one runs. The promise of `ask` has to settle before the button can be
  // pressed again.
  const [isAsking, runAlone] = useOneAtATime();
  return (
    <View style={styles.notice}>
      <Text center style={typo.title4}>
        Your code is on its way
      </Text>
      <Text center style={styles.text}>
        The card is paid for and yours. The shop hasn’t sent its code yet, which can take a few minutes.
      </Text>
      <RoundedButton
        presentation="heavy"
        buttonText="Check for the code"
        spinnerColor={colors.white}
        fullLoading={isAsking}
        disabled={isAsking}
        onPress={() => void runAlone(ask)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  notice: { alignItems: 'center', gap: size.fixed.small, padding: size.fixed.regular },
  text: { ...typo.p4, color: colors.secondaryText },
});
