/*
 * Shows the progress bars, circles and the start-up loader at various values. One percentage
 * drives most of the bars and some circles, so a single button moves them together, while the
 * others keep fixed values for comparison. The loader group has its own two states: a counter that
 * restarts the loader and a flag that records whether it has called back.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { RoundedButton } from '@/components/buttons/RoundedButton';
import { Loader } from '@/components/overlays/Loader';
import { Text } from '@/components/primitives/Text';
import { GradientProgressBar } from '@/components/progress/GradientProgressBar';
import { GradientProgressCircle } from '@/components/progress/GradientProgressCircle';
import { ProgressBar } from '@/components/progress/ProgressBar';
import { ProgressCircle } from '@/components/progress/ProgressCircle';
import { ProgressCircleHalf } from '@/components/progress/ProgressCircleHalf';
import { colors } from '@/theme/colors';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { Group, Specimen } from '../Specimens';

const { functional } = colors.quarla;

export function Progress() {
  // The button adds 20 until 100 is reached and then starts over: 60, 80, 100, 0, 20. The test
  // comes before the addition, so the value never passes 100. The updater form reads the latest
  // value, so quick presses all count.
  const [percent, setPercent] = useState(60);
  // Used as the key of the loader. A new key makes React discard the old instance and mount a new
  // one, which is how the loader plays from its beginning.
  const [starts, setStarts] = useState(0);
  // Set by the startApp callback of the loader, and shown as the note of its group.
  const [isStarted, setIsStarted] = useState(false);
  // Both steps belong together: going from 0 to 1 remounts the loader, and clearing the flag
  // returns the note to its waiting text. Without the second step the note would still say that
  // the app has started while the loader plays again.
  const playAgain = () => {
    setStarts(starts + 1);
    setIsStarted(false);
  };
  // Some samples ignore the shared percentage on purpose of range: the bar at 3 shows a nearly
  // empty fill, and the row of circles runs from 1 to 100. The last bar uses a scale of its own,
  // from 100 to 200, on which 150 lies halfway.
  return (
    <>
      <Group title="GradientProgressBar" note={`${percent} %`}>
        <RoundedButton
          size="button4"
          presentation="subtle"
          buttonText="Add 20"
          onPress={() => setPercent((now) => (now >= 100 ? 0 : now + 20))}
        />
        <GradientProgressBar percent={percent} theme="multi2" />
        <GradientProgressBar percent={3} theme="dual6" />
        <GradientProgressBar percent={percent} progressColor={functional.green} height={8} />
        <GradientProgressBar percent={percent} theme="multi1" height={26}>
          <Text center textColor={functional.white} style={[typo.label4, styles.inFill]}>
            PARTY BONUS UNLOCKED
          </Text>
        </GradientProgressBar>
        <GradientProgressBar percent={percent} theme="multi3" hasIcon />
      </Group>
      <Group row title="GradientProgressCircle">
        {[1, 10, 25, 50, 75, 100].map((share) => (
          <Specimen key={share} label={`${share} %`}>
            <GradientProgressCircle percent={share} theme="multi1" size={72}>
              <Text style={typo.label3}>{share}</Text>
            </GradientProgressCircle>
          </Specimen>
        ))}
        <Specimen label="thick">
          <GradientProgressCircle percent={percent} theme="dual6" size={100} borderWidth={10} />
        </Specimen>
      </Group>
      <Group row title="ProgressCircle and ProgressCircleHalf">
        <Specimen label="progress 50">
          <ProgressCircle progress={50} />
        </Specimen>
        <Specimen label="of a limit">
          <ProgressCircle progress={percent} size={19} thickness={2} color={colors.green_100} />
        </Specimen>
        <Specimen label="indeterminate">
          <ProgressCircle indeterminate thickness={2} borderWidth={2} />
        </Specimen>
        <Specimen label="half">
          <ProgressCircleHalf progress={62.9} />
        </Specimen>
      </Group>
      <Group title="ProgressBar">
        <View style={styles.olderBar}>
          <ProgressBar value={percent} notes="Spend $100 to unlock" />
        </View>
        <View style={styles.olderBar}>
          <ProgressBar
            value={150}
            startingValue={100}
            endingValue={200}
            theme="primary2"
            showPointerIn="value"
          />
        </View>
      </Group>
      <Group title="Loader" note={isStarted ? 'The app has started' : 'The app starts when it has played'}>
        <RoundedButton presentation="light" buttonText="Play again" onPress={playAgain} />
        <View style={styles.start}>
          <Loader key={starts} startApp={() => setIsStarted(true)} />
        </View>
      </Group>
    </>
  );
}

/**
 * The line height of 26 equals the height of the bar that holds the text, which centres the single
 * line vertically. Change both together. The older bars get room above and to the left through
 * their wrapper.
 */
const styles = StyleSheet.create({
  inFill: { lineHeight: 26 },
  start: { width: 200, backgroundColor: functional.black_100 },
  olderBar: { paddingTop: size.fixed.large, paddingLeft: size.fixed.regular },
});
