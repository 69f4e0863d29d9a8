/*
 * Shows a spinning coin and a line of text in a window of its own, over a dimmed backdrop. The
 * outer component holds the defaults and opens or closes the window; the inner one draws what
 * stands in it. Visibility is wholly the caller's: there is no timer here that would end it.
 */
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import { LiveRegion } from '@/components/primitives/LiveRegion';
import { VectorAnimation } from '@/platform/vectorAnimation';
import { colors } from '@/theme/colors';
import { layout } from '@/theme/layout';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import coinSpin from '../../../assets/animations/coin-spin.json';
import { ModalWindow } from '../modals/ModalWindow';
import { Text } from '../primitives/Text';

interface Props {
  isVisible?: boolean;
  text?: string;
  textStyle?: StyleProp<TextStyle>;
  backdropColor?: string;
}

/** Covers the screen while a sign-in or a new password is on its way. */
export function CoinLoadingIndicator({
  isVisible = false,
  text = 'Loading...',
  textStyle,
  backdropColor = 'black',
}: Props) {
  return (
    <ModalWindow transparent animationType="fade" visible={isVisible}>
      <SpinningCoin text={text} textStyle={textStyle} backdropColor={backdropColor} />
    </ModalWindow>
  );
}

/** By itself, so that a page reads the animation when it first spins, not when the page opens. */
function SpinningCoin({ text, textStyle, backdropColor }: Omit<Props, 'isVisible'>) {
  // The backdrop is a sibling of the box, not its parent, since opacity also applies to whatever
  // lies inside a view: the coin and text would fade to 0.3 with it.
  return (
    <View style={styles.screen} accessibilityViewIsModal>
      <View style={[layout.absolute, styles.backdrop, { backgroundColor: backdropColor }]} />
      <LiveRegion says={text} role="status" style={styles.box}>
        <VectorAnimation source={coinSpin} style={styles.coin} />
        <Text center style={[typo.h8, textStyle]}>
          {text}
        </Text>
      </LiveRegion>
    </View>
  );
}

/**
 * The `99` added to the box's white is the alpha pair of a hex colour, 153 of 255 or 60 percent,
 * so `colors.white` has to be a six-digit hex.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, ...layout.center },
  backdrop: { opacity: 0.3 },
  box: {
    alignItems: 'center',
    gap: size.fixed.extraSmall,
    padding: size.fixed.regular,
    borderRadius: size.fixed.regular,
    backgroundColor: `${colors.white}99`,
  },
  coin: { width: 76, height: 73 },
});
