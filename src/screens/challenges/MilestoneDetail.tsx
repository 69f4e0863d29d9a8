/*
 * Shows one milestone in the same frame as its challenge, with its progress and a way to go on.
 * The route's two ids lead to the challenge's record and then to the milestone within it. State,
 * reward and progress come from the milestone, while the lock, the kind of reward and the time
 * left come from the mapped challenge. A page whose milestone is gone closes itself once loading
 * has ended, and shows a loader until then.
 */
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { BackButton } from '@/components/buttons/BackButton';
import { CircleButton } from '@/components/buttons/CircleButton';
import { ReferBannerCard } from '@/components/cards/ReferBannerCard';
import { ProgressCard } from '@/components/challenges/ProgressCard';
import { Icon } from '@/components/icons/Icon';
import { Page } from '@/components/page/Page';
import { PageSafeArea } from '@/components/page/PageSafeArea';
import { Loader } from '@/components/panels/Loader';
import { Text } from '@/components/primitives/Text';
import { Touchable } from '@/components/primitives/Touchable';
import { milestonesType } from '@/constants/enums/challenges';
import { useNavigation, useRoute } from '@/hooks/app/navigationHooks';
import { useByClock } from '@/hooks/app/useByClock';
import { useCloseIf } from '@/hooks/app/useCloseIf';
import { mapChallengeDetails, withDate } from '@/hooks/challenges/mapChallengeDetails';
import { useChallengeRecord } from '@/hooks/challenges/useChallengeRecord';
import { type RootState, store } from '@/store/store';
import { colors } from '@/theme/colors';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { ChallengeFrame } from './ChallengeFrame';

const { black_150, black_400, black_500 } = colors.quarla.functional;

export interface MilestoneDetailParams {
  /**
   * Looked up among the milestones of the record that `userChallengeId` leads to, so the two ids
   * have to belong together.
   */
  milestoneId: string;
  /** A key of `challenges.list`. */
  userChallengeId: string;
}

/** One milestone of a challenge, and the way to get on with it. */
export function MilestoneDetail() {
  const { milestoneId, userChallengeId } = useRoute<'MilestoneDetail'>().params;
  const { record } = useChallengeRecord(userChallengeId);
  const isLoading = useSelector(({ challenges }: RootState) => challenges.isLoading);
  // Taken from the record and not from the mapped challenge. It is undefined both while the record
  // is missing and when the record has no such milestone.
  const milestone = record?.milestonesData?.find(({ id }) => id === milestoneId);
  // Another challenge may have taken its place.
  useCloseIf(!milestone && !isLoading);

  // Stands before the early return below, as hooks have to run in the same order on every render.
  const challenge = useByClock(() => record && mapChallengeDetails(record));
  const button = <BackButton />;
  // Both are needed: the challenge fills the frame, and the milestone fills what is in it.
  if (!challenge || !milestone) {
    return (
      <Page>
        <PageSafeArea style={styles.top}>{button}</PageSafeArea>
        <Loader />
      </Page>
    );
  }

  // A milestone without any progress counts as 0, so that the card reads "0% complete" and not
  // "undefined% complete".
  const { theme, isCompleted, isExpired, reward, updatedAt, progress = 0, milestoneType } = milestone;
  const { challengeIsLocked: isLocked, payoutOnMilestoneComplete, rewardType } = challenge;
  // Decides whether the invitation banner or the link to the shops is offered. Neither helps when
  // nothing counts yet or the milestone is done.
  const isOpen = !isLocked && !isCompleted;
  // Completed wins over expired, so a milestone that was finished in time isn't shown as run out.
  const pastDate = isCompleted ? 'COMPLETED' : isExpired ? 'EXPIRED' : undefined;
  // The badge needs a challenge that pays out by milestone and a reward above 0; a missing reward
  // counts as 0. A finished or expired milestone is dated by its last update, any other shows the
  // time that the challenge has left. The progress card is left out while the challenge is locked.
  return (
    <ChallengeFrame
      hasFineprint
      challenge={challenge}
      button={button}
      theme={theme}
      title={milestone.title}
      description={milestone.longDescription}
      badge={payoutOnMilestoneComplete && (reward ?? 0) > 0 && { theme, rewardType, reward, isCompleted }}
      date={pastDate ? withDate(pastDate, updatedAt) : challenge.challengeLeftDate}
      isCompleted={isCompleted}
      isExpired={isExpired}
      isPale={isLocked || challenge.challengeIsUpComing}
      // Another milestone of the challenge may count at another shop. While it is locked, no purchase counts.
      merchantId={isLocked ? undefined : (milestone.merchantId ?? challenge.merchantId)}
    >
      {!isLocked && (
        <ProgressCard
          isDisabled
          theme={theme}
          title={milestone.detailPageProgressBarTitle}
          instructions={`${progress}% complete`}
          progress={progress}
        />
      )}
      {isOpen && milestoneType === milestonesType.REFERRAL && (
        <View style={styles.banner}>
          <ReferBannerCard />
        </View>
      )}
      {isOpen && milestoneType === milestonesType.PURCHASE && <BrowseMerchants />}
    </ChallengeFrame>
  );
}

/**
 * Used both as the tab in the store and as the category in the route, which have to name the same
 * thing.
 */
const FOR_YOU = 'For You';

function BrowseMerchants() {
  const navigation = useNavigation();
  function open() {
    // Set before the page opens, so that the list already finds its tab on its first render.
    store.dispatch({ type: 'SET_CATEGORIES_TABS', categoriesTabs: [FOR_YOU] });
    navigation.navigate('PayMerchantsFullList', {
      showOnlyFavorites: false,
      merchantsCategory: FOR_YOU,
      noTags: false,
    });
  }
  return (
    <Touchable onPress={open} style={styles.browse}>
      <CircleButton size="md" backgroundColor={black_400}>
        <Icon type="Zelto" name="Maximize" size={20} />
      </CircleButton>
      <View style={styles.texts}>
        <Text style={typo.title5}>Browse Merchants</Text>
        <Text style={styles.muted}>Earn cashback at your favorite stores</Text>
      </View>
      <CircleButton size="sm" backgroundColor={black_400}>
        <Icon type="Zelto" name="ChevronRight" size={12} />
      </CircleButton>
    </Touchable>
  );
}

/**
 * `texts` takes the width between the two round buttons and so keeps the arrow at the right edge.
 */
const styles = StyleSheet.create({
  top: { padding: size.fixed.regular },
  banner: { marginHorizontal: size.fixed.regular },
  browse: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: size.fixed.small,
    marginHorizontal: size.fixed.regular,
    padding: size.fixed.small,
    borderRadius: 20,
    backgroundColor: black_500,
  },
  texts: { flex: 1 },
  muted: { ...typo.cardBody4, color: black_150 },
});
