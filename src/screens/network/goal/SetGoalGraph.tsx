/*
 * Shows the growth that follows from a goal, with a chart and a slider for picking the month. The
 * figures come from the route's parameters, while the curves are fixed data and look the same for
 * every goal. Chart and slider share one `month`: moving either moves the other, along with the
 * figure above the chart and two of the three legend values. Without usable parameters the page
 * closes.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Button } from '@/components/buttons/Button';
import { AreaChart, CHART_INSET } from '@/components/charts/AreaChart';
import { Slider, THUMB } from '@/components/inputs/Slider';
import { useHasNotch } from '@/components/modals/insets';
import { PageSafeArea } from '@/components/page/PageSafeArea';
import { plainPage } from '@/components/page/plainPage';
import { Text } from '@/components/primitives/Text';
import { LegendLabel } from '@/components/widgets/LegendLabel';
import { RollingFigure } from '@/components/widgets/RollingFigure';
import { useNavigation, useRoute } from '@/hooks/app/navigationHooks';
import { useCloseIf } from '@/hooks/app/useCloseIf';
import { colors } from '@/theme/colors';
import { Ground } from '@/theme/ground';
import { layout } from '@/theme/layout';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { formatNumber } from '@/utils/numbers';
import { YEAR_MONTH } from './networkGrowth';
import { SetGoalHeader } from './SetGoal';
import { SetGoalDisclousures } from './SetGoalDisclousures';
import { setGoalGraphData } from './setGoalGraphData';
import { setGoalLayout } from './setGoalLayout';

export interface SetGoalGraphParams {
  /** Month by month, as `calculateNetworkGrowth` tells. */
  totalNetworkArray: number[];
  /**
   * Read at the same index as `totalNetworkArray`, where 0 is the first month.
   */
  newUsersArray: number[];
}

/** How a network grows that has such a goal, month by month. */
export function SetGoalGraph() {
  const { params } = useRoute<'SetGoalGraph'>();
  // Keeps the parameters that the page was opened with; later ones do not change it.
  const [growth] = useState(params);
  // Both series need at least one entry. Opened without parameters, the page renders nothing below
  // the header while `useCloseIf` acts, so `Growth` does not meet missing arrays.
  const isComplete = !!growth?.totalNetworkArray?.length && !!growth.newUsersArray?.length;
  useCloseIf(!isComplete);
  return (
    <PageSafeArea style={plainPage.page}>
      <SetGoalHeader />
      {isComplete ? <Growth {...growth} /> : null}
    </PageSafeArea>
  );
}

/**
 * Months count from zero: 0 reads "at 1 month" and 1 "at 2 months". The index for a year has its
 * own wording, in line with the goal form.
 */
const monthText = (month: number) => {
  if (month === YEAR_MONTH) return 'at 1 year';
  return `at ${month + 1} ${month === 0 ? 'month' : 'months'}`;
};

const { totalNetwork, newUsers, directInvites, xAxis } = setGoalGraphData;

/**
 * Built once outside the component, so the chart gets the same array on each render. The first and
 * the last colour are also those of their legend labels and have to change together with them.
 */
const series = [
  { values: totalNetwork, color: colors.primary.color2 },
  { values: newUsers, color: colors.yellow_100, share: 0.5 },
  { values: directInvites, color: colors.primary.color1, share: 0.09 },
];

function Growth({ totalNetworkArray, newUsersArray }: SetGoalGraphParams) {
  const { navigate } = useNavigation();
  // Starts at the month that the goal form's footer shows, so the first figure here matches the
  // one the member has just seen.
  const [month, setMonth] = useState(YEAR_MONTH);
  const hasNotch = useHasNotch();
  // Rounds up, so 7.1 friends count as 8, and a month without an entry counts as 0. The invite
  // effort in the legend passes place 0 and therefore stays put while the other values follow the
  // slider.
  const figure = (values: number[], place = month) => Math.ceil(values[place] ?? 0);
  // The slider ends at the last index: 18 entries give 0 to 17, and 17 reads "at 18 months". The
  // chart shares that index, so the series should be as long as the fixed curves for thumb and
  // marker to agree.
  return (
    <ScrollView alwaysBounceVertical={false} contentContainerStyle={styles.content}>
      <Text accessibilityRole="header" style={typo.h5}>
        Exponential network growth on autopilot.
      </Text>
      <Text textColor={colors.secondaryText} style={typo.cardBody1}>
        See how little effort, comparatively, you need to do to grow your network. Your friends, and their
        friends, take care of the rest.
      </Text>
      <Ground name="dark">
        <View style={styles.panel}>
          <RollingFigure
            title="Your network:"
            number={figure(totalNetworkArray)}
            subTitle={monthText(month)}
            style={styles.figure}
          />
          <View style={styles.chart}>
            <AreaChart
              label="How a network grows over 18 months"
              series={series}
              place={month}
              onMove={setMonth}
              axis={xAxis}
              height={hasNotch ? 250 : 220}
            />
          </View>
          <View style={styles.slider}>
            <Slider
              label="Month"
              value={month}
              max={totalNetworkArray.length - 1}
              valueText={monthText(month)}
              onChange={setMonth}
            />
          </View>
        </View>
      </Ground>
      <View style={styles.legend}>
        <LegendLabel
          title="Your total network:"
          value={formatNumber(figure(totalNetworkArray))}
          color={colors.primary.color2}
        />
        <LegendLabel
          title="New friends:"
          value={formatNumber(figure(newUsersArray))}
          color={colors.basic.yellow}
        />
        <LegendLabel
          title="Your invite effort:"
          value={formatNumber(figure(totalNetworkArray, 0))}
          color={colors.primary.color1}
        />
      </View>
      <Button title="Invite Now" theme="primary1" onPress={() => navigate('Invite')} />
      <SetGoalDisclousures />
    </ScrollView>
  );
}

/**
 * With a thumb of 20 and an inset of 30, the slider starts at 30 - 10 = 20, which puts the centre
 * of a thumb at its left end at 30, where the inset ends. The chart gives up half a thumb on the
 * right for the same reason. The figure is taken out of the flow and lies over the chart, so it
 * costs no height.
 */
const styles = StyleSheet.create({
  content: {
    gap: size.fixed.regular,
    paddingHorizontal: setGoalLayout.contentHorizontalPadding,
    paddingVertical: size.fixed.small,
  },
  panel: {
    padding: size.fixed.small,
    borderRadius: 9,
    overflow: 'hidden',
    backgroundColor: colors.gray.darkest,
  },
  // The thumb moves beneath the chart's marker.
  chart: { marginRight: THUMB / 2 },
  slider: { marginLeft: CHART_INSET - THUMB / 2 },
  figure: { position: 'absolute', top: size.fixed.small, left: size.fixed.small, zIndex: 1 },
  legend: { ...layout.row.init, flexWrap: 'wrap', columnGap: size.fixed.regular, rowGap: 6 },
});
