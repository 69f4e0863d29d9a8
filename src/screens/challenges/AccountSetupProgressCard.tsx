/*
 * Draws one row of the account set-up list and decides what a press on it does. A row that waits
 * for another step answers with an alert that names that step, and an open one leads to the page
 * where it is taken. The identity step is special: a member who owes no proof reports it done from
 * here, without a page. While that report runs, the row is busy and a spinner takes the arrow's
 * place.
 */
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { showAlert } from '@/api/alerts';
import { tellCouldNot } from '@/api/tellFailure';
import { CircleButton } from '@/components/buttons/CircleButton';
import { MilestoneIcon } from '@/components/challenges/MilestoneIcon';
import { Icon } from '@/components/icons/Icon';
import { Label } from '@/components/labels/Label';
import { Spinner } from '@/components/panels/Spinner';
import { Text } from '@/components/primitives/Text';
import { Touchable } from '@/components/primitives/Touchable';
import { ZeltoNotificationLevel } from '@/constants/appEnums';
import { useNavigation } from '@/hooks/app/navigationHooks';
import { pushRoute } from '@/hooks/app/pushRoute';
import { reportStep } from '@/hooks/challenges/useReportStep';
import type { TokenizedVirtualCards } from '@/hooks/digitalWallet/walletCards';
import { useOneAtATime } from '@/hooks/generic/useOneAtATime';
import type { MilestoneAction } from '@/store/records/challenges';
import { isIdentityInReview, owesProof } from '@/store/records/member';
import type { RootState } from '@/store/store';
import { colors } from '@/theme/colors';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';

const { black_400, black_500, green, infoYellow } = colors.quarla.functional;

export interface AccountSetupProgressCardProps {
  title?: string | null;
  milestoneType?: string | null;
  /** The picture that the step has of its own. */
  registrationLeftLabel?: string;
  /**
   * Dims the row and swaps the arrow for a check mark, but doesn't stop presses; `isDisabled` does
   * that, so a finished step needs both.
   */
  isCompleted?: boolean;
  /** A step before it is still open. */
  isUpcoming?: boolean;
  /** The title of the step that has to be taken first. */
  waitsFor?: string | null;
  /**
   * Takes the press away whatever the other props say.
   */
  isDisabled?: boolean;
  /** Nothing counts any more. */
  isExpired?: boolean;
  /**
   * Holds the route and its params. Without one, a step that isn't waiting for another can't be
   * pressed.
   */
  action?: MilestoneAction;
  /** The member's cards for the phone's wallet. The page loads them once for all steps. */
  virtualCards?: TokenizedVirtualCards;
}

/** The first card of each offer is the one that its page shows. */
function firstOfEachOffer({
  vcTokenized = [],
  ...others
}: TokenizedVirtualCards = {}): TokenizedVirtualCards {
  // A card stays if no earlier card has its offer: for offers A, B, A the first matching places
  // are 0, 1, 0, so the card at place 2 drops out and the order of the rest is kept.
  const isFirst = ({ offer_id }: (typeof vcTokenized)[number], index: number) =>
    vcTokenized.findIndex((card) => card.offer_id === offer_id) === index;
  // The other fields pass through untouched, and a missing argument gives an empty list of cards.
  return { ...others, vcTokenized: vcTokenized.filter(isFirst) };
}

/** A step of the account set-up, which leads to where it is taken. */
export function AccountSetupProgressCard({
  title,
  milestoneType,
  registrationLeftLabel,
  isCompleted = false,
  waitsFor,
  isUpcoming = !!waitsFor,
  isDisabled = false,
  isExpired = false,
  action,
  virtualCards,
}: AccountSetupProgressCardProps) {
  const navigation = useNavigation();
  // Both selectors return a plain boolean, so a change elsewhere in the user's record doesn't
  // render the row again. For any other type of step both are false.
  const isInReview = useSelector(
    ({ user }: RootState) => milestoneType === 'KYC_COMPLETE' && isIdentityInReview(user.user),
  );
  /** Proven elsewhere, they have nothing to do on the step's own page. */
  const isProvenAlready = useSelector(
    ({ user }: RootState) => milestoneType === 'KYC_COMPLETE' && !owesProof(user.user),
  );
  const [isReporting, runAlone] = useOneAtATime();
  // A waiting step stays pressable as long as there is a title to name, since the press explains
  // why it is closed. `isUpcoming` falls back to `waitsFor` in the parameters, so `waitsFor` has
  // to be unpacked before it.
  const isPressable = !isDisabled && (isUpcoming ? !!waitsFor : !!action);

  function open() {
    // This comes before everything else, so that a waiting step can neither be reported nor
    // opened, even if it has an action.
    if (isUpcoming) {
      return showAlert({
        level: ZeltoNotificationLevel.INFO,
        title: 'One step at a time',
        message: `“${waitsFor}” comes first.`,
      });
    }
    if (!action) return;
    // Once the challenge has expired there is nothing to report, and the press goes on to the
    // step's own page.
    if (isProvenAlready && !isExpired) {
      // The report goes through `runAlone`, whose flag drives the spinner. A failure is told to
      // the member by the callback.
      return void runAlone(() =>
        reportStep('KYC_COMPLETE', 0, (cause) => tellCouldNot(cause, 'complete this step')),
      );
    }
    // These two types need params made here: the bank link is told to return to the challenge
    // page, and the wallet page gets the loaded cards, one for each offer. Other types use the
    // action's route and params as they are.
    if (milestoneType === 'LINK_BANK_ACCOUNT') {
      pushRoute(navigation, 'ACHIntroductionV2', { returnRoute: { route: 'ChallengeDetailPage' } });
    } else if (milestoneType === 'ADD_CARD_TO_WALLET') {
      pushRoute(navigation, action.navigateTo, { virtualCards: firstOfEachOffer(virtualCards) });
    } else pushRoute(navigation, action.navigateTo, action.params);
  }

  return (
    <Touchable
      keepsTouches
      busy={isReporting}
      activeOpacity={0.2}
      onPress={isPressable ? open : undefined}
      style={styles.card}
    >
      <View style={[styles.start, (isCompleted || isUpcoming) && styles.dimmed]}>
        {registrationLeftLabel ? (
          <MilestoneIcon type={registrationLeftLabel} />
        ) : (
          <View style={styles.noIcon} />
        )}
        <Text numberOfLines={1} style={styles.title}>
          {title}
        </Text>
      </View>
      {isCompleted ? (
        <View accessible role="img" aria-label="Done">
          <Icon type="Zelto" name="Check" size={22} color={green} />
        </View>
      ) : (
        <>
          {isInReview && (
            <Label text="IN REVIEW" size="label5" presentation="borderless" backgroundColor={infoYellow} />
          )}
          {isReporting ? (
            <Spinner type="Circle" size={24} />
          ) : (
            <CircleButton size="sm" backgroundColor={black_400} style={isUpcoming && styles.dimmed}>
              <Icon type="Zelto" name="ChevronRight" size={12} />
            </CircleButton>
          )}
        </>
      )}
    </Touchable>
  );
}

/**
 * The left part and the title both take the free width, so a long title is cut to one line instead
 * of pushing the mark at the right out of the row.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: size.fixed.extraSmall,
    minHeight: 68,
    marginHorizontal: size.fixed.regular,
    padding: size.fixed.small,
    borderRadius: 20,
    backgroundColor: black_500,
  },
  start: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: size.fixed.small },
  dimmed: { opacity: 0.5 },
  // All titles of the list begin in one line.
  noIcon: { width: 40 },
  title: { ...typo.title5, flex: 1 },
});
