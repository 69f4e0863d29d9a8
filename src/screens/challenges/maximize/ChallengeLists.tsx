/*
 * Draws the sections of the challenges screen, one for each group. Every view picks ids from the
 * challenges slice, has them joined with their records, filters them where needed and hands the
 * result to Section. Section turns the records into small cards and draws nothing when no card
 * comes of them. A press on a card travels back to the caller with the challenge's id.
 */
import type { ReactNode } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { shallowEqual, useSelector } from 'react-redux';
import { BannerCard } from '@/components/cards/BannerCard';
import { ReferBannerCard } from '@/components/cards/ReferBannerCard';
import { RuleDivider } from '@/components/dividers/RuleDivider';
import { boosts } from '@/components/images/boosts';
import { BoostCount } from '@/components/merchants/BoostCount';
import { SmallBoxContainer } from '@/components/network/SmallBoxContainer';
import { Text } from '@/components/primitives/Text';
import { referAudienceTypeEnum } from '@/constants/enums/challenges';
import { useNavigation } from '@/hooks/app/navigationHooks';
import { useBoosts } from '@/hooks/boosts/useBoosts';
import { themeOf } from '@/hooks/challenges/mapChallengeDetails';
import type { UserChallenge } from '@/store/records/challenges';
import type { ChallengesState } from '@/store/slices/challenges';
import type { RootState } from '@/store/store';
import { colors } from '@/theme/colors';
import { layout } from '@/theme/layout';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { addAmounts } from '@/utils/money';
import { type SmallChallengeEntry, SmallChallengesView } from './SmallChallengesView';

export interface ChallengeListProps {
  /** Gets the challenge's key in `challenges.list`. */
  onPressChallengeCard: (userChallengeId: string) => void;
}

/**
 * Pairs rather than bare records, because the key in the list has to reach the press handler.
 */
type Listed = [id: string, challenge: UserChallenge][];

/**
 * Joins the selected ids with their records and keeps the order of the ids.
 */
function useChallengesOf(select: (challenges: ChallengesState) => string[]): Listed {
  const list = useSelector(({ challenges }: RootState) => challenges.list);
  // A selector such as liveAndLocked builds a new array on each call. shallowEqual compares the
  // ids one by one, so an equal list does not cause a render. By the default comparison of
  // references it would do so after every change in the store.
  const ids = useSelector(({ challenges }: RootState) => select(challenges), shallowEqual);
  // One answer reaches the store in several steps. Between them an id may have no record.
  return ids.flatMap((id): Listed => (list[id] ? [[id, list[id]]] : []));
}

/**
 * Only the first audience counts. A challenge without audiences is not for referrers.
 */
const isForReferrers = ({ audienceType }: UserChallenge) =>
  referAudienceTypeEnum.some((audience) => audience === audienceType?.[0]);

/**
 * The views spread their own props after the fixed ones, so onPressChallengeCard passes through
 * them untouched.
 */
interface SectionProps extends ChallengeListProps {
  title: string;
  challenges: Listed;
  rule?: 'sm' | 'lg';
  isPale?: boolean;
  /** For a challenge without a picture. */
  otherPicture?: ReactNode;
  /** Above the cards. */
  children?: ReactNode;
}

const Picture = ({ uri, isPale }: { uri: string; isPale: boolean }) => (
  <Image source={{ uri }} resizeMode="contain" style={[styles.picture, isPale && styles.pale]} />
);

/** Without a challenge there is no section. */
function Section({
  title,
  challenges,
  rule = 'lg',
  isPale = false,
  otherPicture,
  onPressChallengeCard,
  children,
}: SectionProps) {
  // Returning an empty array drops a challenge, so records without data for a small card are
  // skipped here rather than drawn blank.
  const entries = challenges.flatMap(([id, challenge]): SmallChallengeEntry[] => {
    const { smallCardChallengeData, imageUrl } = challenge;
    if (!smallCardChallengeData) return [];
    return [
      {
        id,
        heroImage: imageUrl ? <Picture uri={imageUrl} isPale={isPale} /> : otherPicture,
        challenge: smallCardChallengeData,
        theme: themeOf(challenge),
        onPress: () => onPressChallengeCard(id),
      },
    ];
  });
  // Checked on the entries and not on the challenges: a group whose records all lack card data
  // disappears too, along with its rule, title and children.
  if (entries.length === 0) return null;
  return (
    <>
      <RuleDivider size={rule} />
      <View style={styles.section}>
        <Text accessibilityRole="header" style={styles.title}>
          {title}
        </Text>
        {children && <View style={styles.above}>{children}</View>}
        <SmallChallengesView challenges={entries} />
      </View>
    </>
  );
}

/**
 * Live challenges come before locked ones, and each group keeps the order it has in the store.
 */
const liveAndLocked = ({ sortedLiveUserChallenges, lockedChallenges }: ChallengesState) => [
  ...sortedLiveUserChallenges,
  ...lockedChallenges,
];

export function LiveChallengesView(props: ChallengeListProps) {
  // The counterpart of the filter in BrandChallengesView. Together they place each challenge that
  // is not for referrers in exactly one of the two sections. One with isBrandChallenge unset lands
  // here.
  const challenges = useChallengesOf(liveAndLocked).filter(
    ([, challenge]) => !isForReferrers(challenge) && !challenge.isBrandChallenge,
  );
  return (
    <Section title="Spend Bonuses" challenges={challenges} {...props}>
      <BoostsBanner />
    </Section>
  );
}

export function BrandChallengesView(props: ChallengeListProps) {
  const challenges = useChallengesOf(liveAndLocked).filter(
    ([, challenge]) => !isForReferrers(challenge) && challenge.isBrandChallenge,
  );
  return (
    <Section
      rule="sm"
      title="Brand Challenges"
      challenges={challenges}
      otherPicture={<Image source={boosts.Rocket} resizeMode="contain" style={styles.rocket} />}
      {...props}
    />
  );
}

export function ReferLiveChallengesView(props: ChallengeListProps) {
  // Reads the live ids alone, unlike the two views above, which take in locked ones as well.
  const challenges = useChallengesOf((slice) => slice.sortedLiveUserChallenges).filter(([, challenge]) =>
    isForReferrers(challenge),
  );
  return (
    <Section title="Refer Bonuses" challenges={challenges} {...props}>
      <ReferBannerCard />
    </Section>
  );
}

export function CompletedChallengesView(props: ChallengeListProps) {
  const challenges = useChallengesOf((slice) => slice.sortedCompletedChallenges);
  // Adds up the rewards of one type, with 0 for the other types and for a missing reward. For a
  // voucher of 2 and cash of 5 and 10, earned('CASH') passes 0, 5 and 10 to addAmounts, and
  // earned('VOUCHER') passes 2, 0 and 0. Completed challenges without card data count here
  // although Section shows no card for them.
  const earned = (type: UserChallenge['rewardType']) =>
    addAmounts(...challenges.map(([, { rewardType, reward }]) => (rewardType === type ? (reward ?? 0) : 0)));
  return (
    <Section title="Achievements" challenges={challenges} {...props}>
      <View style={styles.totals}>
        <SmallBoxContainer
          style={styles.total}
          topElement="Boosts Earned"
          middleElement={`${earned('VOUCHER')}`}
        />
        <SmallBoxContainer
          style={styles.total}
          topElement="Cash Earned"
          middleElement={`$${earned('CASH')}`}
        />
      </View>
    </Section>
  );
}

export function ExpiredChallengesView(props: ChallengeListProps) {
  const challenges = useChallengesOf((slice) => slice.sortedExpiredChallenges);
  // No children are given, so Section leaves out the box above the cards. isPale fades the
  // pictures to half opacity and nothing else.
  return <Section isPale title="Expired Bonuses" challenges={challenges} {...props} />;
}

function BoostsBanner() {
  const navigation = useNavigation();
  // Undefined while useBoosts has no result. Only a known count of 0 brings "Learn more", so until
  // then the subtitle reads "Apply at select stores".
  const count = useBoosts()?.usable.length;
  return (
    <BannerCard
      theme="multi1"
      backgroundColor={colors.quarla.functional.black_500}
      rightArrowHasBackground
      heroImage={<Image source={boosts.Rocket} style={styles.rocket} />}
      title={<BoostCount style={{ ...typo.title5, color: colors.black_100 }} />}
      subtitle={count === 0 ? 'Learn more' : 'Apply at select stores'}
      onPress={() => navigation.navigate('TabVoucher')}
    />
  );
}

const styles = StyleSheet.create({
  section: { gap: size.fixed.small, paddingVertical: size.fixed.large },
  title: { ...typo.h6, paddingHorizontal: size.fixed.regular },
  above: { paddingHorizontal: size.fixed.regular },
  // Lower than the middle, so that the marks in the corner stay free.
  picture: { width: 70, height: 70, marginTop: 10 },
  pale: { opacity: 0.5 },
  rocket: { width: 40, height: 40 },
  totals: { ...layout.row.init, gap: size.fixed.extraSmall },
  total: { flex: 1 },
});
