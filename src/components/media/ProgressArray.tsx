/*
 * Draws one bar for each story position and a close button under the row. The bars get the same
 * index, loading state and duration, and each works out from its own position whether it is full,
 * running or empty. Only the running bar uses the duration, and it calls `next` when it is full,
 * so the row keeps no timer of its own.
 */
import { StyleSheet, View } from 'react-native';
import { colors } from '@/theme/colors';
import { Icon } from '../icons/Icon';
import type { InfoVideoStory } from './infoVideoStory';
import { ProgressBar } from './StoryProgressBar';

export interface ProgressArrayProps {
  videos: InfoVideoStory[];
  /** The positions of the stories: one bar each. */
  length: number[];
  /**
   * Counted from 0. With positions 0 to 7 and a value of 2, bars 0 and 1 are full, bar 2 runs and
   * a screen reader hears 3 of 8.
   */
  currentIndex: number;
  /**
   * While this is false the current bar stays empty.
   */
  isLoaded: boolean;
  /**
   * In milliseconds, for the story on show.
   */
  duration: number;
  next: () => void;
  onClose: () => void;
}

export function ProgressArray({
  length,
  currentIndex,
  isLoaded,
  duration,
  next,
  onClose,
}: ProgressArrayProps) {
  return (
    <>
      <View
        accessible
        role="progressbar"
        aria-label="Story"
        aria-valuemin={1}
        aria-valuenow={currentIndex + 1}
        aria-valuemax={length.length}
        style={styles.row}
      >
        {length.map((index) => (
          <ProgressBar
            key={index}
            index={index}
            currentIndex={currentIndex}
            active={index === currentIndex ? 1 : index < currentIndex ? 2 : 0}
            isLoaded={isLoaded}
            duration={duration}
            next={next}
          />
        ))}
      </View>
      <Icon
        type="MaterialCommunityIcons"
        name="close"
        size={40}
        color={colors.white}
        containerStyle={styles.close}
        aria-label="Close"
        onPress={onClose}
      />
    </>
  );
}

const styles = StyleSheet.create({
  row: {
    position: 'absolute',
    top: '1%',
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'center',
    width: '98%',
    height: 30,
  },
  close: { position: 'absolute', top: '4%', right: 5 },
});
