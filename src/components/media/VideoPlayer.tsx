import { type RouteProp, StackActions, useNavigation, useRoute } from '@react-navigation/native';
import { VideoView } from 'expo-video';
import { type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { logError } from '@/api/logger';
import { system } from '@/platform/system';
import { colors } from '@/theme/colors';
import { layout } from '@/theme/layout';
import { IS_IOS } from '@/utils/device';
import { PageHeader } from '../headers/PageHeader';
import { useLightStatusBar } from '../page/useLightStatusBar';
import { Loader } from '../panels/Loader';
import { isSecure } from '../web/siteAddress';
import { AndroidVideoFullscreen, turn } from './AndroidVideoFullscreen';
import { useVideo } from './useVideo';

export interface VideoPlayerParams {
  videoUrl?: string;
  /** False for a landscape video. */
  vertical?: boolean;
}

const START_DELAY_MS = 300;

/** Plays one video over the whole screen, and leaves when it is over. */
export function VideoPlayer() {
  const navigation = useNavigation();
  useLightStatusBar();
  const { params } = useRoute<RouteProp<{ VideoPlayer: VideoPlayerParams | undefined }>>();
  const { videoUrl = '', vertical = true } = params ?? {};
  const player = useRef<FullscreenPlayer>(null);
  const [source] = useState(() => (isSecure(videoUrl) ? videoUrl : ''));

  // Players report a failure more than once, and their end after it. The page beneath must stay.
  const hasFailed = useRef(false);
  const hasLeft = useRef(false);
  const leave = () => {
    if (hasLeft.current) return;
    hasLeft.current = true;
    navigation.dispatch(StackActions.pop());
  };
  const fail = (error: unknown) => {
    if (error) logError(JSON.stringify(error));
    if (hasFailed.current || hasLeft.current) return;
    hasFailed.current = true;
    // A touch outside would close the dialog and leave the member on a black screen.
    system.dialog(
      'Sorry, this video cannot be loaded',
      'Please try again later.',
      [{ text: 'OK', onPress: leave }],
      { cancelable: false },
    );
  };
  const dismissed = () => {
    if (!hasFailed.current) leave();
  };

  useEffect(() => {
    hasLeft.current = false;
    if (!source) fail(`SRC FAILED TO LOAD - VIDEO: ${videoUrl}`);
    const start = setTimeout(() => {
      if (!hasFailed.current) player.current?.open();
    }, START_DELAY_MS);
    return () => {
      clearTimeout(start);
      hasLeft.current = true;
    };
  }, []);

  return (
    <View style={styles.screen}>
      <PageHeader isGoBack hasDrawer={false} />
      <View style={styles.rest}>
        <Loader color={colors.white} />
        {!!source && IS_IOS && (
          <PresentedVideo
            ref={player}
            source={source}
            vertical={vertical}
            onError={fail}
            onDismiss={dismissed}
          />
        )}
        {!!source && !IS_IOS && (
          <AndroidVideoFullscreen
            ref={(instance) => {
              player.current = instance;
            }}
            source={source}
            vertical={vertical}
            onEnd={() => player.current?.close()}
            onError={fail}
            onFullscreenPlayerDidDismiss={dismissed}
          />
        )}
      </View>
    </View>
  );
}

interface FullscreenPlayer {
  open(): void;
  close(): void;
}

interface PresentedVideoProps {
  ref: Ref<FullscreenPlayer>;
  source: string;
  vertical: boolean;
  onError: (error: unknown) => void;
  onDismiss: () => void;
}

type Player = ReturnType<typeof useVideo>;

function playAloud(player: Player) {
  player.muted = false;
  player.currentTime = 0;
  player.play();
}

function silence(player: Player) {
  player.muted = true;
  player.pause();
}

/** Hands the video to the phone's own full-screen presentation. */
function PresentedVideo({ ref, source, vertical, onError, onDismiss }: PresentedVideoProps) {
  const view = useRef<VideoView>(null);
  const close = () => {
    view.current?.exitFullscreen().catch(onDismiss);
  };
  const fail = (error: unknown) => {
    onError(error);
    // The phone's player would stay when the screen beneath it goes.
    close();
  };
  const [isWanted, setIsWanted] = useState(false);
  const [isReady, setIsReady] = useState(false);
  const onLoad = () => setIsReady(true);
  const player = useVideo(source, { onLoad, onEnd: close, onError: fail }, { muted: true });

  useImperativeHandle(ref, () => ({ open: () => setIsWanted(true), close }));

  // A video that fails while the phone's player is still coming up could not close it.
  useEffect(() => {
    if (!isWanted || !isReady) return;
    playAloud(player);
    // Where it is refused the video plays in the page.
    view.current
      ?.enterFullscreen()
      .catch((error) => logError(error, { fileName: 'VideoPlayer', functionName: 'enterFullscreen' }));
    if (vertical) return;
    // What keeps the app upright holds for the phone's player too, and would leave this video a narrow band.
    turn('allowTurning');
    return () => turn('lockPortrait');
  }, [isWanted, isReady]);

  const dismissed = () => {
    silence(player);
    onDismiss();
  };
  return (
    <VideoView
      ref={view}
      player={player}
      nativeControls={false}
      // A landscape video would lose its sides.
      contentFit={vertical ? 'cover' : 'contain'}
      onFullscreenExit={dismissed}
      style={styles.video}
    />
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.black },
  rest: { flex: 1 },
  video: { ...layout.absolute, borderTopLeftRadius: 25, borderTopRightRadius: 25, overflow: 'hidden' },
});
