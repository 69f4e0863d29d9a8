/*
 * Draws tappable rows that suggest a better way to pay or a better amount. The flash deal row has
 * a plain yellow border, while the two rows about fees share the gradient border of `Framed`. The
 * rows hold no state, and each reports a press through `onPress`.
 */
import type { ReactNode } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import type { PaymentMethod } from '@/store/records/funding';
import { colors } from '@/theme/colors';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { formatCurrency } from '@/utils/money';
import { PaddedGradientBorder } from '../gradients/PaddedGradientBorder';
import { Icon } from '../icons/Icon';
import { virtualCardImages } from '../images/virtualCards';
import { Text } from '../primitives/Text';
import { Touchable } from '../primitives/Touchable';
import { FlashDealIcon } from './FlashDealIcon';

/** A slightly larger card that earns more. */
export interface FlashDealOffer {
  /**
   * Not drawn by `FlashDealRow`, whose text uses only `amountToAdd` and `potentialRate`.
   */
  denominationForEarnMore: string;
  /** Dollars. */
  amountToAdd: number;
  /** Per cent. */
  currentRate: number;
  /**
   * The full rate on the larger card: with 4 now and 10 here the row promises 10%, not the 6 in
   * between.
   */
  potentialRate: number;
}

const { black_100, white, yellow } = colors.quarla.functional;

export const FlashDealRow = ({ offer, onPress }: { offer: FlashDealOffer; onPress: () => void }) => (
  <Touchable onPress={onPress} style={[styles.row, styles.flash]}>
    <FlashDealIcon size={13} />
    <Text style={styles.text}>
      {`Add ${formatCurrency(offer.amountToAdd)} to earn ${offer.potentialRate}%`}
    </Text>
    <Icon type="Feather" name="plus" size={18} color={black_100} />
  </Touchable>
);

/**
 * The touchable lies outside the border, so the whole frame takes the press. Children are laid out
 * in a row, and one with `flex: 1` pushes the icon after it to the right end.
 */
const Framed = ({ onPress, children }: { onPress: () => void; children: ReactNode }) => (
  <Touchable onPress={onPress}>
    <PaddedGradientBorder
      theme="multi2"
      direction="secondaryGradient"
      borderThickness={1.5}
      backgroundColor={white}
      style={styles.frame}
      contentStyle={[styles.row, styles.framed]}
    >
      {children}
    </PaddedGradientBorder>
  </Touchable>
);

interface SwitchSourceRowProps {
  /**
   * Without a picture the row begins with its text. Screen readers skip the picture, as the title
   * already names the source.
   */
  image?: PaymentMethod['image'];
  /**
   * Set into a sentence: "Checking" becomes "Use Checking to skip fees".
   */
  title: string;
  onPress: () => void;
}

export const SwitchSourceRow = ({ image, title, onPress }: SwitchSourceRowProps) => (
  <Framed onPress={onPress}>
    {!!image && <Image aria-hidden source={image} style={styles.picture} />}
    <Text style={styles.text}>{`Use ${title} to skip fees`}</Text>
    <Icon type="Feather" name="repeat" size={16} color={black_100} />
  </Framed>
);

export const AddBankRow = ({ onPress }: { onPress: () => void }) => (
  <Framed onPress={onPress}>
    <Image aria-hidden source={virtualCardImages.Vault} style={styles.vault} />
    <View style={styles.texts}>
      <Text style={typo.title5}>Skip the fees</Text>
      <Text style={styles.note}>Add your bank account for no fees on this transaction</Text>
    </View>
    <Icon type="Feather" name="chevron-right" size={20} color={black_100} />
  </Framed>
);

/**
 * The inner radius is 15 - 1.5 = 13.5, less by the `borderThickness` in `Framed`. Change the two
 * together, or the corners no longer run parallel.
 */
const RADIUS = 15;

/**
 * `flash` is as thick as the gradient border, so all rows look alike in weight. `picture` is a
 * circle, its radius being half its side.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: size.fixed.extraSmall,
    paddingVertical: size.fixed.extraSmall,
    paddingHorizontal: size.fixed.small,
    minHeight: 48,
    borderRadius: RADIUS,
  },
  flash: { borderWidth: 1.5, borderColor: yellow },
  frame: { borderRadius: RADIUS, overflow: 'hidden' },
  framed: { borderRadius: RADIUS - 1.5 },
  text: { ...typo.title5, flex: 1 },
  texts: { flex: 1, gap: 2 },
  note: { ...typo.subtitle4, color: colors.secondaryText },
  picture: { width: 24, height: 24, borderRadius: 12 },
  vault: { width: 36, height: 36 },
});
