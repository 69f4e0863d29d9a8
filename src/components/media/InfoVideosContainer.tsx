/*
 * Shows one story at a time, with a spinner until it has loaded and the progress bars above. Taps,
 * the hidden buttons and the `next` given to ProgressArray all lead to `move`, which changes the
 * index or closes. The index is the key of the story, so each step mounts a new one, which reports
 * its length through `onLoaded`; only then do the bars get a duration that belongs to it.
 */
import { useState } from 'react';
import { ActivityIndicator, Dimensions, type GestureResponderEvent, StyleSheet } from 'react-native';
import { colors } from '@/theme/colors';
import { HiddenButton } from '../modals/HiddenButton';
import { TapArea } from '../modals/TapArea';
import { useLightStatusBar } from '../page/useLightStatusBar';
import type { InfoVideoStory } from './infoVideoStory';
import { ProgressArray } from './ProgressArray';
import { Story } from './Story';

export interface InfoVideosContainerProps {
  videos: InfoVideoStory[];
  onClose: () => void;
}

/**
 * On a window 390 wide this is 195: a tap at 196 goes on, one at 195 goes back.
 */
const middle = Dimensions.get('window').width / 2;

/** Plays stories one after another. A tap on the right half skips one, a tap on the left half goes back. */
export function InfoVideosContainer({ videos, onClose }: InfoVideosContainerProps) {
  const [index, setIndex] = useState(0);
  // Also says whether `duration` can be used: after a step that still holds the length of the
  // story before.
  const [isLoaded, setIsLoaded] = useState(false);
  const [duration, setDuration] = useState(0);
  const story = videos[index];
  useLightStatusBar();

  // Loading starts over before the index changes, so the new story is not taken for loaded. A step
  // beyond either end closes: with three stories, `next` at index 2 finds nothing at 3, and
  // `previous` at index 0 finds nothing at -1.
  const move = (step: 1 | -1) => {
    setIsLoaded(false);
    if (videos[index + step]) setIndex(index + step);
    else onClose();
  };
  const next = () => move(1);
  const previous = () => move(-1);

  // The position in the window: what lies under the finger may be a bar or a button with edges of its own.
  const tap = ({ nativeEvent }: GestureResponderEvent) => (nativeEvent.pageX > middle ? next() : previous());

  return (
    <TapArea testID="stories" onTap={tap} style={styles.area}>
      {story && (
        <Story
          key={index}
          story={story}
          onLoaded={(durationMs) => {
            setDuration(durationMs);
            setIsLoaded(true);
          }}
        />
      )}
      {!isLoaded && (
        <ActivityIndicator
          aria-label="Loading"
          color={colors.white}
          style={[StyleSheet.absoluteFill, styles.pass]}
        />
      )}
      <ProgressArray
        videos={videos}
        length={videos.map((_, position) => position)}
        currentIndex={index}
        isLoaded={isLoaded}
        duration={duration}
        next={next}
        onClose={onClose}
      />
      <HiddenButton label="Previous story" onPress={previous} />
      <HiddenButton label="Next story" onPress={next} />
    </TapArea>
  );
}

const styles = StyleSheet.create({
  area: { width: '100%', height: '90%', alignItems: 'center' },
  pass: { pointerEvents: 'none' },
});
