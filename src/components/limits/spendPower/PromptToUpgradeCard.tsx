/*
 * Draws a gradient-framed card in one of three states, chosen from the store and the member's
 * tags. Business members and those tagged as leads get nothing. A member whose upgrade is flagged
 * in the store gets a text about the running application, and the rest get the offer, where a
 * press calls onPress.
 */
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { CircleButton } from '@/components/buttons/CircleButton';
import { PaddedGradientBorder } from '@/components/gradients/PaddedGradientBorder';
import { icons } from '@/components/icons/icons';
import { spendPowerImages } from '@/components/images';
import { Image } from '@/components/primitives/Image';
import { Text } from '@/components/primitives/Text';
import { Touchable } from '@/components/primitives/Touchable';
import { useUserTags } from '@/hooks/members/useUserTags';
import type { RootState } from '@/store/store';
import { colors } from '@/theme/colors';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';

/** Offers the business account, or says that its application is under way. Businesses need neither. */
export function PromptToUpgradeCard({ onPress }: { onPress: () => void }) {
  // The hooks stand above the early return, since React needs them to run in the same order on
  // each render.
  const member = useSelector(({ user }: RootState) => user.user);
  const isUpgraded = useSelector(({ user }: RootState) => user.upgradedToBusinessAccount);
  const { currentUserHasTag } = useUserTags();
  // This check comes before isUpgraded is looked at, so a tagged member sees no card even while an
  // application is in process. The type is compared in lower case, so 'Business' and 'BUSINESS'
  // match too, and a missing type does not match.
  if (member.verificationType?.toLowerCase() === 'business' || currentUserHasTag('BUSINESS_ACCOUNT_LEAD')) {
    return null;
  }
  return (
    <Touchable onPress={isUpgraded ? undefined : onPress}>
      <PaddedGradientBorder
        theme="dual5"
        direction="secondaryGradient"
        borderThickness={2}
        backgroundColor={colors.white}
        style={styles.frame}
        contentStyle={styles.card}
      >
        <View style={styles.texts}>
          <Image source={spendPowerImages.ZeltoPower} style={styles.logo} />
          <Text style={typo.p4}>
            {isUpgraded
              ? `Zelto Power application in process. Check ${member.emailAddress || 'your email'} for further instructions.`
              : 'Upgrade to a Zelto Business account to unlock higher spend power and industrial-scale cashback.'}
          </Text>
        </View>
        {!isUpgraded && (
          <CircleButton size="md" hasBackground>
            <icons.navigation.ChevronRight width="100%" height="100%" />
          </CircleButton>
        )}
      </PaddedGradientBorder>
    </Touchable>
  );
}

/**
 * The inner radius is the outer one less the border, 15 - 2 = 13, which keeps the two curves
 * parallel.
 */
const styles = StyleSheet.create({
  frame: { borderRadius: 15 },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: size.fixed.small,
    padding: size.fixed.small,
    borderRadius: 13,
  },
  texts: { flex: 1, gap: size.fixed.extraSmall },
  logo: { width: 54, height: 18 },
});
