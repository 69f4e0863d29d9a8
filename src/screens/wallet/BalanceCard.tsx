/*
 * Shows one part of the wallet balance as a pressable row, or an invitation to verify in its
 * place. `type` decides which: 'Verify' leads to `VerifyCard`, the other values to a row whose
 * title, picture and labels follow from the same props. Nothing is stored or fetched here; figures
 * come in as numbers, are formatted on render, and a press goes straight to the caller's
 * `onPress`.
 */
import {
  Image,
  type ImageSourcePropType,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { RoundedButton } from '@/components/buttons/RoundedButton';
import { GradientView } from '@/components/gradients/GradientView';
import { icons } from '@/components/icons/icons';
import { Label } from '@/components/labels/Label';
import { Text } from '@/components/primitives/Text';
import { Touchable } from '@/components/primitives/Touchable';
import { colors } from '@/theme/colors';
import { layout } from '@/theme/layout';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { formatCurrency } from '@/utils/money';

/**
 * The keys serve three ends: they form the `type` union, select the picture and are printed in the
 * title, so 'Gift Card' reads "Gift Card Balance". Renaming a key changes the visible text.
 */
const pictures = {
  Rewards: require('../../../assets/wallet/blue_gemstones.png') as ImageSourcePropType,
  Cash: require('../../../assets/wallet/cash_fold_angled.png') as ImageSourcePropType,
  'Gift Card': require('../../../assets/wallet/gift_card_angled.png') as ImageSourcePropType,
};

interface BalanceCardProps {
  /** "Verify" offers the identity check in place of a cash balance. */
  type: keyof typeof pictures | 'Verify';
  /**
   * Left out, it counts as 0 and is still printed.
   */
  amount?: number;
  /** On its way. */
  transitAmount?: number;
  /**
   * Matters for 'Rewards' alone. Left out there, it counts as false and the card shows as locked.
   */
  canUseRewardsBalance?: boolean;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
}

const {
  black_100,
  black_150,
  black_200,
  black_350,
  black_500,
  pure_black,
  pure_black_transparent,
  white,
  yellow,
} = colors.quarla.functional;

export function BalanceCard({
  type,
  amount = 0,
  transitAmount = 0,
  canUseRewardsBalance,
  onPress,
  style,
}: BalanceCardProps) {
  // Returning here also narrows `type` to the keys of `pictures`, which the lookup further down
  // relies on.
  if (type === 'Verify') return <VerifyCard onPress={onPress} style={style} />;
  // 'Rewards' without the permission gives true; 'Cash' gives false whatever the flag says. The
  // lock is a label only: the card can still be pressed.
  const isLocked = type === 'Rewards' && !canUseRewardsBalance;
  return (
    <Touchable onPress={onPress} style={[styles.card, style]}>
      <View style={styles.texts}>
        <Text style={styles.name}>{`${type} Balance`}</Text>
        <Text style={typo.h6}>{formatCurrency(amount)}</Text>
        {transitAmount !== 0 && (
          <Label
            size="label4"
            presentation="dynamic"
            backgroundColor={yellow}
            text={`${formatCurrency(transitAmount)} IN TRANSIT`}
          />
        )}
        {isLocked && (
          <Label
            size="label4"
            presentation="dynamic"
            backgroundColor={black_350}
            leftIcon={<icons.libraryIcons.Lock width={12} height={12} color={black_100} />}
            text="LOCKED"
          />
        )}
      </View>
      <Image source={pictures[type]} style={styles.picture} />
      <icons.navigation.ChevronRight width={16} height={16} color={black_200} />
    </Touchable>
  );
}

/**
 * Runs from left to right, since only x changes. The suffix CC is the alpha in hex, 204 of 255 or
 * 80%, so `pure_black` has to be a six-digit hex colour.
 */
const shade = {
  start: { x: 0, y: 0 },
  end: { x: 1, y: 0 },
  locations: [0, 1],
  colors: [pure_black_transparent, `${pure_black}CC`],
};

/**
 * Siblings are drawn in order: picture, shade, then text and button, so the shade must stay
 * between the first and the rest. Here the button takes the press, not the whole card.
 */
const VerifyCard = ({ onPress, style }: Pick<BalanceCardProps, 'onPress' | 'style'>) => (
  <View style={[styles.verify, style]}>
    <Image
      source={require('../../../assets/images/quarla/wallet/space.png') as ImageSourcePropType}
      resizeMode="stretch"
      style={layout.cover}
    />
    <GradientView {...shade} style={StyleSheet.absoluteFill} />
    <View style={styles.texts}>
      <Text style={[typo.h9, styles.white]}>Cash Balance</Text>
      <Text style={[typo.cardBody4, styles.white]}>
        Hold cash balance with Zelto and deposit funds to use instantly anywhere.
      </Text>
    </View>
    <View style={styles.button}>
      <RoundedButton
        isFullWidth
        theme="dual4"
        size="button3"
        presentation="gradient-horizontal"
        buttonText="Get verified"
        onPress={onPress}
      />
    </View>
  </View>
);

/**
 * `flex: 1` on `texts` gives the text what the fixed widths leave and so pushes picture, arrow or
 * button to the right edge. `overflow: 'hidden'` cuts the background of the verify card to its
 * round corners.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: size.fixed.extraSmall,
    height: 80,
    paddingHorizontal: size.fixed.small,
    borderRadius: 15,
    backgroundColor: black_500,
  },
  texts: { flex: 1, alignItems: 'flex-start', gap: 3 },
  name: { ...typo.cardBody3, color: black_150 },
  picture: { width: 70, height: 70 },
  verify: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: size.fixed.extraSmall,
    height: 96,
    paddingHorizontal: size.fixed.small,
    borderRadius: 15,
    overflow: 'hidden',
  },
  button: { width: 125 },
  white: { color: white },
});
