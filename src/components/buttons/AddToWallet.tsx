/*
 * Draws a black button with a small picture of cards in a wallet beside two lines of text. The
 * wallet's name decides the second line, the spoken label and the rounding of the corners. While
 * busy, a spinner takes the place of the picture and the text stays.
 */
import { StyleSheet, View } from 'react-native';
import Svg, { Path, Rect } from 'react-native-svg';
import { colors } from '@/theme/colors';
import { layout } from '@/theme/layout';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { IS_IOS } from '@/utils/device';
import { Spinner } from '../panels/Spinner';
import { Text } from '../primitives/Text';
import { Touchable, type TouchableProps } from '../primitives/Touchable';

const { black_150, pure_black, white } = colors.quarla.functional;

/**
 * `children` is left out because the button draws its own content.
 */
export interface AddToWalletProps extends Omit<TouchableProps, 'children'> {
  /** The phone's own, unless given. */
  wallet?: 'Apple Wallet' | 'Google Pay';
}

/** The button that puts a card into the phone's wallet. */
export function AddToWallet({
  wallet = IS_IOS ? 'Apple Wallet' : 'Google Pay',
  busy = false,
  disabled = false,
  style,
  ...rest
}: AddToWalletProps) {
  // A radius of 25 is half the height of 50, so the Google Pay button has fully round ends. The
  // caller's `style` comes last and can change either radius.
  const isApple = wallet === 'Apple Wallet';
  return (
    <Touchable
      accessibilityLabel={`Add to ${wallet}`}
      {...rest}
      busy={busy}
      disabled={disabled}
      style={[styles.button, { borderRadius: isApple ? 10 : 25, opacity: disabled ? 0.5 : 1 }, style]}
    >
      {busy ? <Spinner type="Circle" size={24} color={white} /> : <CardsInWallet />}
      <View>
        <Text textColor={white} style={typo.caption1}>
          Add to
        </Text>
        <Text textColor={white} style={typo.h8}>
          {wallet}
        </Text>
      </View>
    </Touchable>
  );
}

/**
 * Painted from first to last, so a later card covers the lower part of the one before. The colours
 * double as React keys and must differ.
 */
const cards = [
  colors.quarla.functional.blue,
  colors.quarla.functional.yellow,
  colors.quarla.functional.green,
];

function CardsInWallet() {
  // The cards start at 1, 5 and 9, which leaves a strip of four units of each in sight. The white
  // pocket must be drawn last: it covers them from 13 down, and its dip lets a little more of the
  // last card show.
  return (
    <Svg width={32} height={26} viewBox="0 0 32 26">
      {cards.map((color, place) => (
        <Rect key={color} x={2} y={1 + place * 4} width={28} height={14} rx={3} fill={color} />
      ))}
      <Path d="M0 13h9c1.6 0 2 3.5 7 3.5s5.4-3.5 7-3.5h9v9a4 4 0 0 1-4 4H4a4 4 0 0 1-4-4z" fill={white} />
    </Svg>
  );
}

const styles = StyleSheet.create({
  button: {
    ...layout.row.init,
    ...layout.center,
    gap: size.fixed.small,
    height: 50,
    paddingHorizontal: size.fixed.regular,
    backgroundColor: pure_black,
    // On a dark page the button would have no edge.
    borderWidth: 1,
    borderColor: black_150,
  },
});
