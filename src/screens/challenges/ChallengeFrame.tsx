/*
 * Lays out a challenge or milestone page: a coloured hero with picture and badge, the texts, a
 * column of cards and the terms, all in one scroll view. The caller decides the state flags and
 * passes its own cards as children, while the lock, the picture, the fine print and the terms are
 * read from the challenge itself. If the page belongs to one shop, a bar for it is fixed over the
 * lower edge, and the scrolled content ends with room for it.
 */
import type { ReactNode } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { EarnLabel } from '@/components/challenges/EarnLabel';
import { GradientBackground } from '@/components/gradients/GradientBackground';
import { StickyNavBar } from '@/components/headers/StickyNavBar';
import { TopNavigation } from '@/components/headers/TopNavigation';
import { maximizeImages } from '@/components/images/maximize';
import { Label } from '@/components/labels/Label';
import { useInsets } from '@/components/modals/insets';
import { Page } from '@/components/page/Page';
import { PageSafeArea } from '@/components/page/PageSafeArea';
import { Text } from '@/components/primitives/Text';
import { SmartScroll } from '@/components/scrolling/SmartScroll';
import type { ChallengeDetails } from '@/hooks/challenges/mapChallengeDetails';
import type { EarnBadge } from '@/store/records/challenges';
import { colors } from '@/theme/colors';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { ChallengeTermsAndConditions } from './ChallengeTermsAndConditions';
import { LockedChallengeInfoCard } from './LockedChallengeInfoCard';
import { MerchantBar, useChallengeMerchant } from './MerchantBar';

const { black_150, black_400, black_450, white, yellow } = colors.quarla.functional;

/**
 * How far the page has to scroll before the sticky bar comes in.
 */
const BAR_AFTER = 90;

interface ChallengeFrameProps {
  challenge: ChallengeDetails;
  /** The way out, at the upper left. */
  button: ReactNode;
  /** In the bar that comes in when the page has scrolled. */
  barTitle?: string;
  /**
   * Colours the gradient of the hero and the label with the date.
   */
  theme?: string;
  title?: string | null;
  description?: string | null;
  /**
   * `false` is allowed so that a caller can write a condition followed by `&&` and the badge's
   * values.
   */
  badge?: EarnBadge | false;
  /** When it was finished or ran out, or how long it still runs. */
  date?: string;
  /**
   * This or `isExpired` turns the date's label from yellow to grey; only this one adds the
   * sparkles.
   */
  isCompleted: boolean;
  isExpired: boolean;
  /** It does not run. */
  isPale: boolean;
  /**
   * Its style stands last in the picture's list, so when both flags are set the opacity is 0.3 and
   * not 0.5. The gradient isn't touched by it.
   */
  isPicturePale?: boolean;
  /**
   * Only switches the box on or off. The text in it is that of the challenge, also on the page of
   * a milestone.
   */
  hasFineprint: boolean;
  /** Where it is worked on, if that is one shop. */
  merchantId?: string | null;
  /**
   * Placed below the locked notice and the fine print, in the same column and with the same gap.
   */
  children: ReactNode;
}

/** What the pages of a challenge and of one of its milestones have in common. */
export function ChallengeFrame({
  challenge,
  button,
  barTitle,
  theme,
  title,
  description,
  badge,
  date,
  isCompleted,
  isExpired,
  isPale,
  isPicturePale = false,
  hasFineprint,
  merchantId,
  children,
}: ChallengeFrameProps) {
  // Undefined without a shop or until its data is there. The bar and the room for it both hang on
  // this value, so they come and go together.
  const merchant = useChallengeMerchant(merchantId);
  const { bottom } = useInsets();
  // Taken from the challenge even on a milestone's page, since a milestone is locked along with
  // its challenge. A locked one shows the notice instead of a date, provided that the challenge to
  // finish first has a name.
  const { challengeIsLocked, preRequisiteChallengeDisplayName, preRequisiteChallengeId, imageUrl } =
    challenge;
  // The order in the hero is the order of the layers: gradient, sparkles, button, picture, badge.
  // The sparkles let touches through. `button` is mounted in the sticky bar and in the hero, so
  // each of the two has its own state. The shop's bar stands outside the scroll view, or it would
  // scroll away with the content.
  return (
    <Page>
      <SmartScroll
        showHeaderAfter={BAR_AFTER}
        header={
          <StickyNavBar
            accessoryLeft={button}
            accessoryCenter={
              barTitle && (
                <Text numberOfLines={1} style={typo.title5}>
                  {barTitle}
                </Text>
              )
            }
          />
        }
      >
        <View style={styles.hero}>
          <GradientBackground theme={theme} style={[StyleSheet.absoluteFill, isPale && styles.pale]} />
          {isCompleted && (
            <View style={styles.sparkles} pointerEvents="none">
              <maximizeImages.CompletedSparkles width={260} height={260} color={white} />
            </View>
          )}
          <PageSafeArea style={styles.top}>
            <TopNavigation accessoryLeft={button} />
          </PageSafeArea>
          {!!imageUrl && (
            <Image
              source={{ uri: imageUrl }}
              resizeMode="contain"
              style={[styles.picture, isPale && styles.pale, isPicturePale && styles.veryPale]}
            />
          )}
          {badge && (
            <View style={styles.badge}>
              <EarnLabel {...badge} size="label1" hasBorder borderColor={white} />
            </View>
          )}
        </View>
        <View style={styles.texts}>
          <Text center accessibilityRole="header" style={typo.h4}>
            {title}
          </Text>
          <Text center style={styles.description}>
            {description}
          </Text>
          {!!date && !challengeIsLocked && (
            <Label
              theme={theme}
              presentation="borderless"
              size="label3"
              backgroundColor={isCompleted || isExpired ? black_400 : yellow}
              text={date}
            />
          )}
        </View>
        <View style={styles.cards}>
          {challengeIsLocked && preRequisiteChallengeDisplayName && (
            <LockedChallengeInfoCard
              preRequisiteChallengeDisplayName={preRequisiteChallengeDisplayName}
              preRequisiteChallengeId={preRequisiteChallengeId}
            />
          )}
          {hasFineprint && (
            <View style={styles.fineprint}>
              <Text style={styles.small}>{challenge.challengeFineprint}</Text>
            </View>
          )}
          {children}
        </View>
        <ChallengeTermsAndConditions termsAndConditions={challenge.termsAndConditions} />
        {merchant && <View style={[styles.roomForBar, { marginBottom: bottom }]} />}
      </SmartScroll>
      {merchant && <MerchantBar {...merchant} />}
    </Page>
  );
}

/**
 * The badge starts at the hero's lower edge and moves down by half its own height, so one 30 high
 * sinks by 15. `roomForBar` is 100 high and gets the lower inset as a margin: with an inset of 34
 * the content ends 134 above the bottom, and the last lines can be scrolled clear of the bar.
 */
const styles = StyleSheet.create({
  hero: { minHeight: 330, alignItems: 'center', marginBottom: size.fixed.large },
  top: { width: '100%', padding: size.fixed.regular, paddingTop: size.fixed.extraSmall },
  sparkles: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center', opacity: 0.7 },
  picture: { width: 180, height: 180, marginBottom: 50 },
  pale: { opacity: 0.5 },
  veryPale: { opacity: 0.3 },
  // Its middle lies on the edge.
  badge: { position: 'absolute', bottom: 0, transform: [{ translateY: '50%' }] },
  texts: { alignItems: 'center', gap: size.fixed.extraSmall, paddingHorizontal: size.fixed.regular },
  description: { ...typo.cardBody2, color: black_150 },
  cards: { gap: size.fixed.small, marginTop: size.fixed.regular },
  fineprint: {
    marginHorizontal: size.fixed.regular,
    minHeight: 2 * size.fixed.small,
    padding: size.fixed.small,
    borderRadius: 15,
    backgroundColor: black_450,
  },
  small: { ...typo.cardBody4, color: black_150 },
  roomForBar: { height: 100, backgroundColor: white },
});
