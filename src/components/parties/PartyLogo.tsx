/*
 * Draws a logo in a round place of one fixed size. A met goal puts it in a gradient ring.
 * Otherwise it stands in a plain View, with or without a thin border.
 */
import { StyleSheet, View } from 'react-native';
import { colors } from '@/theme/colors';
import { layout } from '@/theme/layout';
import { Avatar } from '../avatars/Avatar';
import { BorderGradient } from '../gradients/BorderGradient';

const LOGO = 40;
/**
 * The plain place is 47 wide around a logo of 40, so 3.5 remain on each side.
 */
const RING = 47;

/** The merchant's logo. Its ring shines once the party has reached its goal. */
export function PartyLogo({
  uri,
  isGoalMet,
  hasRing = true,
}: {
  uri?: string;
  isGoalMet?: boolean;
  hasRing?: boolean;
}) {
  const logo = (
    <Avatar uri={uri} size={LOGO} color={colors.white} useZeltoAvatar containerStyle={styles.logo} />
  );
  // Decided before hasRing is looked at: a met goal shows its ring even where hasRing is false.
  if (isGoalMet) {
    return (
      <BorderGradient isCircle theme="multi12" direction="horizontal" size={RING}>
        {logo}
      </BorderGradient>
    );
  }
  // The place keeps its full size without a ring, so the layout around it stays the same.
  return <View style={[styles.place, hasRing && styles.ring]}>{logo}</View>;
}

const styles = StyleSheet.create({
  logo: { backgroundColor: colors.white },
  place: { ...layout.center, width: RING, height: RING, borderRadius: RING / 2 },
  ring: { borderWidth: 1.5, borderColor: colors.quarla.functional.powder },
});
