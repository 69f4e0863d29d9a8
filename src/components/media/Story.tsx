/*
 * Shows one story, picture or video, and reports when it has loaded so that its time can be
 * counted from there. The report carries the story's own `durationMs`, whatever the real length of
 * a video.
 */
import { VideoView } from 'expo-video';
import { Image, StyleSheet, View } from 'react-native';
import { colors } from '@/theme/colors';
import type { InfoVideoStory } from './infoVideoStory';
import { usePlayingOn, useVideo } from './useVideo';

export interface StoryProps {
  story: InfoVideoStory;
  /**
   * A video can report this again, for instance when its player is ready once more after
   * buffering.
   */
  onLoaded: (durationMs: number) => void;
  /**
   * Never called for a picture.
   */
  onProgress?: (seconds: number) => void;
}

export function Story({ story, onLoaded, onProgress }: StoryProps) {
  const loaded = () => onLoaded(story.durationMs);
  return (
    <View style={styles.box}>
      {story.type === 'IMAGE' ? (
        // Also called after a failure: the sequence goes on without the picture.
        <Image source={{ uri: story.url }} resizeMode="contain" onLoadEnd={loaded} style={styles.fill} />
      ) : (
        <StoryVideo url={story.url} onLoad={loaded} onProgress={onProgress} />
      )}
    </View>
  );
}

interface StoryVideoProps {
  url: string;
  onLoad: () => void;
  onProgress?: (seconds: number) => void;
}

/**
 * A component of its own because hooks cannot be called conditionally: a picture then creates no
 * player.
 */
function StoryVideo({ url, onLoad, onProgress }: StoryVideoProps) {
  const player = useVideo(url, { onLoad, onProgress });
  usePlayingOn(player);
  return <VideoView player={player} nativeControls={false} playsInline style={styles.fill} />;
}

const styles = StyleSheet.create({
  box: { width: '100%', height: '95%', justifyContent: 'center', backgroundColor: colors.black },
  fill: { width: '100%', height: '100%' },
});
