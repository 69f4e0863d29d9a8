/*
 * Shows a single challenge, chosen by the route or, without an id there, the account set-up. The
 * id leads to a record, the record is mapped to what the screen needs, and the result fills the
 * shared frame, with set-up steps or milestone cards as its content. Until there is a record, the
 * page shows a loader, a retry or an empty notice in its place. The way out may first ask for push
 * messages, and goes back once at most for each button.
 */
import { useRef } from 'react';
import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import { logError } from '@/api/logger';
import { CircleButton } from '@/components/buttons/CircleButton';
import { ProgressCard } from '@/components/challenges/ProgressCard';
import { EmptyBox } from '@/components/lists/EmptyBox';
import { NotLoaded } from '@/components/lists/NotLoaded';
import { Page } from '@/components/page/Page';
import { PageSafeArea } from '@/components/page/PageSafeArea';
import { Loader } from '@/components/panels/Loader';
import { useNavigation, useRoute } from '@/hooks/app/navigationHooks';
import type { BankLinkNews } from '@/hooks/app/returnRoute';
import { useByClock } from '@/hooks/app/useByClock';
import { useOnReturn } from '@/hooks/app/useOnReturn';
import { openNotificationPromptModal } from '@/hooks/appSheet/promptSheets';
import { useAccountSetupData, useShowFiveDollarChallengeComplete } from '@/hooks/challenges/accountSetup';
import { type ChallengeDetails, mapChallengeDetails } from '@/hooks/challenges/mapChallengeDetails';
import { useChallengeRecord } from '@/hooks/challenges/useChallengeRecord';
import { useChallenges } from '@/hooks/challenges/useChallenges';
import { useTokenizedVirtualCards } from '@/hooks/digitalWallet/useTokenizedVirtualCards';
import { useOneAtATime } from '@/hooks/generic/useOneAtATime';
import { permissions } from '@/platform/permissions';
import type { RootState } from '@/store/store';
import { size } from '@/theme/size';
import { AccountSetupProgressCard } from './AccountSetupProgressCard';
import { ChallengeFrame } from './ChallengeFrame';
import { MilestoneProgressCard } from './MilestoneProgressCard';

export interface ChallengeDetailPageParams extends BankLinkNews {
  /** A key of `challenges.list`; the account set-up without one. */
  userChallengeId?: string;
}

/** One challenge with its milestones, or the account set-up with its steps. */
export function ChallengeDetailPage() {
  // The page can be opened without any params, hence the empty object.
  const { userChallengeId } = useRoute<'ChallengeDetailPage'>().params ?? {};
  const { getChallenges, askAtOnce, hasFailed, data: answer } = useChallenges();
  useOnReturn(getChallenges);
  useShowFiveDollarChallengeComplete();
  const setUpId = useSelector(({ challenges }: RootState) => challenges.registrationChallengeId);
  // One that has run out is no task any more. Whoever is still sent to it sees what became of it.
  const { fiveDollar } = useAccountSetupData();
  // The route's id goes first, then that of the registration challenge, then that of the five
  // dollar data. `||` also passes over an empty id, which `??` would keep.
  const { shownId, record } = useChallengeRecord(
    userChallengeId || setUpId || fiveDollar.userChallengeId || '',
  );
  // The mapping is handed over as a function because its result depends on the time as well as on
  // the record. Without a record it gives undefined, which leads to the branch below.
  const challenge = useByClock(() => record && mapChallengeDetails(record));
  const button = <CloseButton />;

  // An answer is checked before a failure: if the challenges have arrived and this one isn't among
  // them, another try is not offered. Only a failure without an answer shows the retry, and until
  // either is there the loader stays.
  if (!challenge) {
    return (
      <Page>
        <PageSafeArea style={styles.top}>{button}</PageSafeArea>
        {answer ? (
          <EmptyBox
            title="Nothing to see here"
            text="This challenge is not open to the account that you are in."
          />
        ) : hasFailed ? (
          <NotLoaded onRetry={getChallenges} />
        ) : (
          <Loader onRetry={askAtOnce} />
        )}
      </Page>
    );
  }
  // Compared by the id that is shown, not by the route's, so the set-up is known both when its id
  // was passed in and when it was the fallback.
  const isSetUp = shownId === setUpId;
  const { theme, challengeIsCompleted: isCompleted, challengeIsExpired: isExpired } = challenge;
  // Locked, upcoming and expired challenges are all pale, but only an expired one fades its
  // picture further. The set-up never shows the fine print and has a title of its own for the
  // sticky bar.
  return (
    <ChallengeFrame
      challenge={challenge}
      button={button}
      barTitle={isSetUp ? '$5 Account Setup' : undefined}
      theme={theme}
      title={challenge.challengeDisplayName}
      description={challenge.challengeLongDescription}
      badge={{
        theme,
        isCompleted,
        isExpired,
        rewardType: challenge.rewardType,
        reward: challenge.challengeReward,
      }}
      date={dateOf(challenge)}
      isCompleted={isCompleted}
      isExpired={isExpired}
      isPale={challenge.challengeIsLocked || challenge.challengeIsUpComing || isExpired}
      isPicturePale={isExpired}
      hasFineprint={!isSetUp && !!challenge.challengeFineprint}
      merchantId={challenge.merchantId}
    >
      {isSetUp ? (
        <SetUpSteps challenge={challenge} />
      ) : (
        <Milestones challenge={challenge} userChallengeId={shownId} />
      )}
    </ChallengeFrame>
  );
}

/**
 * Completed is asked first, so a challenge that was finished and has since ended still reads
 * "COMPLETED". `trimEnd` takes off the space that is left over when the date is an empty text.
 * While the challenge runs, the time left is shown instead.
 */
function dateOf(challenge: ChallengeDetails) {
  if (challenge.challengeIsCompleted) return `COMPLETED ${challenge.challengeCompletedDate}`.trimEnd();
  return challenge.challengeIsExpired
    ? `EXPIRED ${challenge.challengeEndDate}`.trimEnd()
    : challenge.challengeLeftDate;
}

/** Whoever leaves without push messages is asked for them now and then. */
function CloseButton() {
  const navigation = useNavigation();
  const [, runAlone] = useOneAtATime();
  // A ref and not state, because a second call has to see the change at once, without waiting for
  // a render.
  const isLeft = useRef(false);

  function leave() {
    // The sheet may close after the member has gone back already.
    if (isLeft.current) return;
    // Set before going back, so that a further call can't take a second page off the stack.
    isLeft.current = true;
    navigation.goBack();
  }

  // Checks the permission, then perhaps opens the sheet, then leaves. Both the check and the sheet
  // are awaited inside the `try`, so a failure of either is logged and still ends in `leave` and
  // the member can't get stuck here.
  async function close() {
    try {
      if ((await permissions.checkNotifications()) !== 'granted') {
        const isAsked = await openNotificationPromptModal({ textKey: 'CelebrateYourWins' }, leave);
        // The sheet has been given `leave` as its callback and now decides when the page goes;
        // leaving here too would pull the page away beneath it.
        if (isAsked) return;
      }
    } catch (error) {
      logError(error, { fileName: 'ChallengeDetailPage', functionName: 'close' });
    }
    leave();
  }

  return <CircleButton size="md" hasBackground onPress={() => void runAlone(close)} />;
}

/** The step that has to be taken before the one at this place. */
function stepBefore(steps: ChallengeDetails['mappedList'], index: number) {
  // Walks back over the open steps directly before this one. With done, open, open, open and index
  // 3, it goes from 3 to 2 to 1 and stops at the done step, so the answer is step 1. For index 1
  // it doesn't move, and nothing has to come first.
  let first = index;
  // The strict `false` also ends the walk at the start of the list, where the entry before the
  // first is undefined. With a plain `!` that would count as open and the loop would never end.
  while (steps[first - 1]?.isCompleted === false) first -= 1;
  return first < index ? steps[first] : undefined;
}

function SetUpSteps({ challenge }: { challenge: ChallengeDetails }) {
  // Loaded here once and handed to each row, so that the rows don't each ask for the cards.
  const { virtualCards } = useTokenizedVirtualCards();
  const { mappedList: steps, theme, challengeIsExpired } = challenge;
  // The title, the count of what is left and the bar all come from this number: 2 of 5 gives "3
  // left" and 40 percent. An empty list gives 0, as 0 / 0 would be NaN.
  const done = steps.filter(({ isCompleted }) => isCompleted).length;
  return (
    <>
      <ProgressCard
        isRegistrationChallenge
        theme={theme}
        title={`${done} of ${steps.length} steps`}
        instructions={`${steps.length - done} left`}
        progress={steps.length > 0 ? Math.round((done / steps.length) * 100) : 0}
        isExpired={challengeIsExpired}
      />
      {steps.map(({ id, title, type, isCompleted, action, registrationLeftLabel }, index) => (
        <AccountSetupProgressCard
          key={id}
          title={title}
          milestoneType={type}
          registrationLeftLabel={registrationLeftLabel}
          isCompleted={isCompleted}
          isDisabled={isCompleted}
          isExpired={challengeIsExpired}
          waitsFor={stepBefore(steps, index)?.title}
          action={action}
          virtualCards={virtualCards}
        />
      ))}
    </>
  );
}

function Milestones({
  challenge,
  userChallengeId,
}: {
  challenge: ChallengeDetails;
  userChallengeId: string;
}) {
  // The id is the one that is shown, because the route's own may be missing. Whether a milestone
  // pays out by itself is a property of the challenge, so each card gets the same value.
  return challenge.mappedList.map((milestone) => (
    <MilestoneProgressCard
      key={milestone.id}
      milestone={milestone}
      userChallengeId={userChallengeId}
      isCompleted={milestone.isCompleted}
      isExpired={milestone.isExpired}
      payoutOnMilestoneComplete={challenge.payoutOnMilestoneComplete}
    />
  ));
}

/**
 * Only for the page without a challenge; the frame pads its own top.
 */
const styles = StyleSheet.create({ top: { padding: size.fixed.regular } });
