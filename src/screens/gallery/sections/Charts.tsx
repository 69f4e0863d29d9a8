/*
 * Draws a growth chart whose selected day can be moved on the chart or with a slider, and a second
 * slider that moves in fixed steps. One day index drives the large figure, the chart's marker, the
 * slider and the legend, so they show the same day. The stepped slider keeps a separate state.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AreaChart } from '@/components/charts/AreaChart';
import { Slider } from '@/components/inputs/Slider';
import { LegendLabel } from '@/components/widgets/LegendLabel';
import { RollingFigure } from '@/components/widgets/RollingFigure';
import { colors } from '@/theme/colors';
import { layout } from '@/theme/layout';
import { size } from '@/theme/size';
import { formatNumber } from '@/utils/numbers';
import { OnBothGrounds } from '../Specimens';

/**
 * Readers and friends must have equal length, since one index reads both; 15 entries give indexes
 * 0 to 14.
 */
const readers = [40, 44, 52, 60, 75, 96, 128, 170, 240, 330, 470, 650, 900, 1250, 1720];
const friends = [10, 12, 12, 15, 22, 30, 31, 44, 60, 90, 120, 170, 230, 320, 450];
/**
 * Built from readers so the lengths match: 0 on the first day, 5 on each later one.
 */
const you = readers.map((_, day) => (day ? 5 : 0));
const { basic, primary } = colors;

const series = [
  { values: readers, color: primary.color2 },
  { values: friends, color: basic.yellow, share: 0.5 },
  { values: you, color: primary.color1, share: 0.09 },
];

function Growth() {
  // A zero-based index, while the text counts from one: 10 reads 'on day 11' and picks 470 readers
  // and 120 friends. The slider therefore ends at length minus one, 14.
  const [day, setDay] = useState(10);
  const text = `on day ${day + 1}`;
  return (
    <>
      <View style={styles.chart}>
        <RollingFigure
          title="Your readers:"
          number={readers[day] ?? 0}
          subTitle={text}
          style={styles.figure}
        />
        <AreaChart
          label="Readers and friends over 15 days, rising"
          series={series}
          place={day}
          onMove={setDay}
          axis={['day 1', 'day 5', 'day 10', 'day 15']}
          height={250}
        />
        <Slider label="Day" value={day} onChange={setDay} max={readers.length - 1} valueText={text} />
      </View>
      <View style={styles.legend}>
        <LegendLabel title="Readers:" value={formatNumber(readers[day] ?? 0)} color={primary.color2} />
        <LegendLabel title="Friends:" value={formatNumber(friends[day] ?? 0)} color={basic.yellow} />
        <LegendLabel title="You:" value={you[day]} color={primary.color1} />
      </View>
    </>
  );
}

function Steps() {
  // With a step of 25 from 0 to 100, the starting value falls on a stop.
  const [share, setShare] = useState(25);
  return (
    <Slider
      label="Share"
      value={share}
      onChange={setShare}
      min={0}
      max={100}
      step={25}
      trackColors={[primary.color2, colors.quarla.functional.black_300]}
    />
  );
}

export const Charts = () => (
  <OnBothGrounds>
    <Growth />
    <Steps />
  </OnBothGrounds>
);

/**
 * The figure lies over the top of the chart; without pointerEvents 'none' it would catch touches
 * meant for the chart below.
 */
const styles = StyleSheet.create({
  chart: { paddingTop: size.fixed.large },
  figure: { position: 'absolute', top: 0, left: 0, right: 0, zIndex: 1, pointerEvents: 'none' },
  legend: { ...layout.row.init, flexWrap: 'wrap', gap: size.fixed.small },
});
