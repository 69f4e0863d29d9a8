/*
 * Plays a video over the whole screen, and switches the status bar and the screen's orientation
 * along with it. A parent holds a reference and calls `open`; the back button calls `close`, which
 * tells the parent and puts the screen back. The `visible` state decides between the player in its
 * window and the small muted picture or nothing, and it also tells an unmount whether the screen
 * still has to be restored.
 */
import { VideoView } from 'expo-video';
import { Component } from 'react';
import { StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { logError } from '@/api/logger';
import { screen } from '@/platform/screen';
import { colors } from '@/theme/colors';
import { CircleButton } from '../buttons/CircleButton';
import { icons } from '../icons/icons';
import { ModalWindow } from '../modals/ModalWindow';
import { usePlaying, usePlayingOn, useVideo } from './useVideo';

export interface AndroidVideoFullscreenProps {
  source?: string;
  vertical?: boolean;
  /** Shows the video small and mute while it is not open. */
  thumb?: boolean;
  onEnd?: () => void;
  onError?: (error: unknown) => void;
  onClose?: () => void;
  onFullscreenPlayerDidDismiss?: () => void;
}

/**
 * The lock is asked for without waiting: a refusal is logged under the name of the call, and the
 * player goes on regardless.
 */
export function turn(to: 'lockPortrait' | 'lockLandscape' | 'allowTurning') {
  screen[to]().catch((error) => logError(error, { fileName: 'AndroidVideoFullscreen', functionName: to }));
}

/** A full-screen player with controls, opened and closed through its reference. */
export class AndroidVideoFullscreen extends Component<AndroidVideoFullscreenProps, { visible: boolean }> {
  override state = { visible: false };

  /**
   * An arrow function, as it is handed to the button without its instance. Both callbacks of the
   * parent run before the window goes, `onClose` first.
   */
  close = () => {
    this.props.onClose?.();
    this.onFullscreenPlayerDidDismiss();
    this.setState({ visible: false });
    this.restoreScreen();
  };

  open = () => {
    this.setState({ visible: true });
    screen.hideStatusBar();
    // A vertical video stays in the orientation the screen has; others are turned to landscape.
    if (!this.props.vertical) turn('lockLandscape');
  };

  onFullscreenPlayerDidDismiss = () => this.props.onFullscreenPlayerDidDismiss?.();

  /**
   * Portrait is locked whichever way the video was shown, so this undoes `open` for both kinds.
   */
  restoreScreen() {
    screen.showStatusBar();
    turn('lockPortrait');
  }

  override componentWillUnmount() {
    // A parent may drop the component while the video is open, and then `close` never runs.
    // Without this the app would stay in landscape with no status bar. After a `close` there is
    // nothing left to undo.
    if (this.state.visible) this.restoreScreen();
  }

  override render() {
    const { source = '', thumb = false, onEnd, onError } = this.props;
    if (!this.state.visible) return thumb ? <Thumb source={source} /> : null;
    return (
      // The back button does nothing here: the player has a control of its own.
      <ModalWindow visible animationType="slide" onRequestClose={() => {}} aria-label="Video">
        <SafeAreaView style={styles.screen}>
          <Player source={source} onEnd={onEnd} onError={onError} />
          <CircleButton hasBackground accessibilityLabel="Back" onPress={this.close} style={styles.back}>
            <icons.navigation.ArrowLeft width="100%" height="100%" />
          </CircleButton>
        </SafeAreaView>
      </ModalWindow>
    );
  }
}

function Player({
  source,
  onEnd,
  onError,
}: Pick<AndroidVideoFullscreenProps, 'onEnd' | 'onError'> & { source: string }) {
  const player = useVideo(source, { onEnd, onError });
  usePlaying(player);
  // The view's own full-screen mode is off, because the window around it already fills the screen.
  return <VideoView player={player} fullscreenOptions={{ enable: false }} style={styles.video} />;
}

function Thumb({ source }: { source: string }) {
  const player = useVideo(source, {}, { muted: true });
  usePlayingOn(player);
  return <VideoView player={player} nativeControls={false} style={styles.thumb} />;
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.black },
  video: { flex: 1 },
  thumb: { width: '100%', height: '100%' },
  back: { position: 'absolute', top: 20, left: 20, padding: 7 },
});
