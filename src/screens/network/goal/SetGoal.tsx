/*
 * Lets the member choose an invite effort and a growth rate, shows the network size that follows,
 * and saves both as the goal. `SetGoal` waits for the network data and takes the starting values
 * from it; `GoalForm` then keeps its own state and recalculates on every render. Saving comes
 * first, and a success leads to the graph page with the calculated series as its parameters. The
 * network is then fetched again and the store is told of the goal.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { RISKIFIED_ACTION, riskifiedLogRequest } from '@/api/fraudBeacon';
import { logError } from '@/api/logger';
import { tellFailureInDialog } from '@/api/tellFailure';
import { Button } from '@/components/buttons/Button';
import { HeaderNavigation } from '@/components/headers/HeaderNavigation';
import { VolumeInput } from '@/components/inputs/VolumeInput';
import { NotLoaded } from '@/components/lists/NotLoaded';
import { PageSafeArea } from '@/components/page/PageSafeArea';
import { plainPage } from '@/components/page/plainPage';
import { Loader } from '@/components/panels/Loader';
import { Text } from '@/components/primitives/Text';
import { RollingFigure } from '@/components/widgets/RollingFigure';
import { useNavigation } from '@/hooks/app/navigationHooks';
import { useRunning } from '@/hooks/generic/useRunning';
import { saveNetworkGoal } from '@/hooks/network/saveNetworkGoal';
import { useNetwork } from '@/hooks/network/useNetwork';
import type { RootState } from '@/store/store';
import { useDispatch } from '@/store/useDispatch';
import { colors } from '@/theme/colors';
import { Ground } from '@/theme/ground';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { calculateNetworkGrowth, effortRange, growthSteps, storedGoal, YEAR_MONTH } from './networkGrowth';
import { SetGoalDisclousures } from './SetGoalDisclousures';
import { setGoalLayout } from './setGoalLayout';

/** How large a network the member wants, and what it takes. */
export function SetGoal() {
  const { data, hasFailed, refetch } = useNetwork();
  // The inputs start from the stored goal and never follow a later answer.
  const [start, setStart] = useState<ReturnType<typeof storedGoal>>();
  // Runs during rendering and once, since `start` is set from then on. If the data has no referral
  // link entry, `storedGoal` gets an empty object instead of failing.
  if (data && !start) setStart(storedGoal(data.getReferralLinkBySeatId ?? {}));
  // `start` is looked at before `hasFailed`, so a refetch that fails later does not replace the
  // form and lose what was entered.
  return (
    <PageSafeArea style={plainPage.page}>
      <SetGoalHeader />
      {start ? (
        <GoalForm {...start} refetch={refetch} />
      ) : hasFailed ? (
        <NotLoaded onRetry={() => void refetch()} />
      ) : (
        <Loader onRetry={() => void refetch()} />
      )}
    </PageSafeArea>
  );
}

/**
 * The graph page uses this header too.
 */
export const SetGoalHeader = () => (
  <View style={styles.inset}>
    <HeaderNavigation isGoBack rightElement={<View />} />
  </View>
);

interface GoalFormProps extends ReturnType<typeof storedGoal> {
  refetch: () => Promise<unknown>;
}

function GoalForm({ refetch, ...stored }: GoalFormProps) {
  const navigation = useNavigation();
  const dispatch = useDispatch();
  const seatId = useSelector(({ accountSeats }: RootState) => accountSeats.selectedSeat.seatId);
  // `??` falls back to 4 for null and undefined alone; a stored 0 would be kept. The growth rate
  // below works the same way with 25.
  const [inviteEffortGoal, setInviteEffortGoal] = useState(stored.inviteEffortGoal ?? 4);
  const [growthPercent, setGrowthPercent] = useState(stored.growthPercent ?? 25);
  const [isSaving, run] = useRunning();
  // Not kept in state, so the figures cannot lag behind the inputs. The empty defaults cover a
  // result with fewer than two series.
  const [totalNetworkArray = [], newUsersArray = []] = calculateNetworkGrowth(
    inviteEffortGoal,
    growthPercent,
  );

  // Works with the values of the render in which the button was pressed. If an input moves while
  // the goal is being saved, the saved goal and the series given to the graph still belong
  // together.
  async function setGoal() {
    if (!seatId) return;
    // Sent before saving, so an attempt that fails is logged as well.
    riskifiedLogRequest(RISKIFIED_ACTION.NETWORK_GOAL_UPDATE);
    try {
      await run(() => saveNetworkGoal(seatId, { inviteEffortGoal, growthPercent }));
    } catch (error) {
      logError(error);
      tellFailureInDialog(
        error,
        'Unexpected Error',
        'An unexpected error occurred while saving network goals. Please try again later.',
        [{ text: 'OK' }],
      );
      // Leaves out everything that follows a success; the form stays open with its values for
      // another try.
      return;
    }
    // Whoever has left meanwhile keeps the page that they went to.
    if (navigation.isFocused()) navigation.navigate('SetGoalGraph', { totalNetworkArray, newUsersArray });
    // The goal is saved by now, so a failed refetch is dropped without a message. This and the
    // dispatch also run for a member who has left the page.
    void refetch().catch(() => {});
    // Challenges can ask for a goal.
    dispatch({ type: 'SET_NETWORK_GOAL' });
  }

  // The footer lies outside the scroll view, so the figure and the button stay in place while the
  // inputs scroll. The size is rounded up, 12.2 to 13, and is 0 if the series has no entry for
  // that month.
  return (
    <>
      <ScrollView alwaysBounceVertical={false} contentContainerStyle={[styles.inset, styles.content]}>
        <Text accessibilityRole="header" style={typo.h5}>
          See how easy it is to grow your network.
        </Text>
        <Input
          title="Your invite effort:"
          hint="How many friends will you invite to Zelto in your first month?"
        >
          <VolumeInput
            value={inviteEffortGoal}
            minValue={effortRange.min}
            maxValue={effortRange.max}
            setValue={setInviteEffortGoal}
          />
        </Input>
        <Input
          title="Compound growth:"
          hint="How many of your friends, and their friends (and so on), will invite like you?"
        >
          <VolumeInput
            value={growthPercent}
            steps={growthSteps}
            sufix="%"
            color={colors.primary.color2}
            setValue={setGrowthPercent}
          />
        </Input>
      </ScrollView>
      <Ground name="dark">
        <View style={styles.footer}>
          <RollingFigure
            title="Your total network size: "
            number={Math.ceil(totalNetworkArray[YEAR_MONTH] ?? 0)}
            subTitle="at 1 year"
          />
          <Button title="Set Goal" isLoading={isSaving} onPress={() => void setGoal()} />
          <SetGoalDisclousures />
        </View>
      </Ground>
    </>
  );
}

const Input = ({ title, hint, children }: { title: string; hint: string; children: React.ReactNode }) => (
  <View style={styles.input}>
    <Text style={typo.title4}>{title}</Text>
    <Text textColor={colors.secondaryText} style={typo.cardBody1}>
      {hint}
    </Text>
    {children}
  </View>
);

const styles = StyleSheet.create({
  inset: { paddingHorizontal: setGoalLayout.contentHorizontalPadding },
  content: { gap: size.fixed.large, paddingVertical: size.fixed.regular },
  input: { gap: size.fixed.extraSmall },
  footer: {
    gap: size.fixed.small,
    padding: size.fixed.regular,
    backgroundColor: colors.gray.darkest,
  },
});
