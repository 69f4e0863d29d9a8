/*
 * Opens the media components from buttons: stories of pictures or video, web pages and the video
 * player. Media wraps the page in the routes that its navigation calls name. Stories and the
 * overlaid web page are driven by local state, while the other web pages and the player open as
 * screens through NavigationService. The video for the stories is recorded on the spot from a
 * canvas.
 */
import { Asset } from 'expo-asset';
import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { RoundedButton } from '@/components/buttons/RoundedButton';
import { InfoVideos } from '@/components/media/InfoVideos';
import type { InfoVideoStory } from '@/components/media/infoVideoStory';
import { VideoPlayer } from '@/components/media/VideoPlayer';
import { NativeWebViewer } from '@/components/web/NativeWebViewer';
import { ZeltoWebView } from '@/components/web/ZeltoWebView';
import { settings } from '@/constants/settings';
import { NavigationService } from '@/navigation/NavigationService';
import { colors } from '@/theme/colors';
import { size } from '@/theme/size';
import { Group } from '../Specimens';
import { WithRoutes } from '../WithRoutes';

/**
 * The shorthand keys become the route names, so they have to match the names that open() accepts.
 */
export function Media() {
  return <WithRoutes Page={MediaPage} routes={{ VideoPlayer, NativeWebViewer }} />;
}

/**
 * Turns the module number that require gives for an image into the address string a story takes.
 */
const picture = (module: number) => Asset.fromModule(module).uri;

/** Two seconds of moving colour, so that the gallery needs no video file. */
async function recordClip(): Promise<string> {
  const canvas = Object.assign(document.createElement('canvas'), { width: 270, height: 480 });
  const pen = canvas.getContext('2d');
  const recorder = new MediaRecorder(canvas.captureStream(30));
  const parts: Blob[] = [];
  // As start() gets no time slice, the data arrive once the recorder stops, just before its stop
  // event. The parts are thus complete when onstop joins them.
  recorder.ondataavailable = ({ data }) => parts.push(data);
  // The executor runs at once, so onstop is in place before recording starts.
  const whole = new Promise<string>((resolve) => {
    recorder.onstop = () => resolve(URL.createObjectURL(new Blob(parts, { type: recorder.mimeType })));
  });
  recorder.start();
  const started = performance.now();
  const draw = () => {
    const time = (performance.now() - started) / 2000;
    // Time runs from 0 to 1 over 2000 ms. Past 1, or without a drawing context, the recorder stops
    // and no further frame is asked for, which lets the promise resolve.
    if (!pen || time > 1) return recorder.stop();
    pen.fillStyle = colors.quarla.functional.black_100;
    // Repaints the whole canvas first; otherwise the bar would leave a trail.
    pen.fillRect(0, 0, 270, 480);
    pen.fillStyle = colors.zeltoOrange;
    // The bar rises from the bottom edge to the top: after 500 ms time is 0.25 and its top is at
    // 360. With 35 on either side, its 200 are centred in 270.
    pen.fillRect(35, 480 * (1 - time), 200, 60);
    requestAnimationFrame(draw);
  };
  draw();
  return whole;
}

function MediaPage() {
  // Null means closed. InfoVideos is then unmounted, so each opening starts afresh.
  const [stories, setStories] = useState<InfoVideoStory[] | null>(null);
  const [isPageOpen, setIsPageOpen] = useState(false);

  const pictures = () =>
    setStories([
      {
        type: 'IMAGE',
        order: 1,
        durationMs: 2500,
        url: picture(require('../../../../assets/shop/vouchers.jpg')),
      },
      {
        type: 'IMAGE',
        order: 2,
        durationMs: 2500,
        url: picture(require('../../../../assets/vouchers/voucher-banner-1.jpg')),
      },
    ]);
  // The stories open about two seconds after the press, when the recording is done. One clip
  // serves both, and durationMs equals its length.
  const withVideo = async () => {
    const url = await recordClip();
    setStories([
      { type: 'VIDEO', order: 1, durationMs: 2000, url },
      { type: 'VIDEO', order: 1, durationMs: 2000, url },
    ]);
  };
  // Returns a handler, so navigation happens on the press and not during render.
  const open = (name: 'VideoPlayer' | 'NativeWebViewer', params: object) => () =>
    NavigationService.navigate(name, params);

  return (
    <ScrollView contentContainerStyle={styles.page}>
      <Group row title="Stories" note="Tap right for the next, left for the one before">
        <RoundedButton presentation="light" buttonText="Two pictures" onPress={pictures} />
        <RoundedButton presentation="light" buttonText="Two videos" onPress={withVideo} />
      </Group>
      <Group row title="Web pages">
        <RoundedButton presentation="light" buttonText="Over the app" onPress={() => setIsPageOpen(true)} />
        <RoundedButton
          presentation="light"
          buttonText="As a screen"
          onPress={open('NativeWebViewer', { url: `http://${settings.siteHost}/sandbox`, title: 'Sandbox' })}
        />
        <RoundedButton
          presentation="light"
          buttonText="Another site"
          onPress={open('NativeWebViewer', { url: 'https://example.com/', title: 'Elsewhere' })}
        />
      </Group>
      <Group row title="VideoPlayer">
        <RoundedButton
          presentation="light"
          buttonText="A video that is not there"
          onPress={open('VideoPlayer', { videoUrl: 'https://localhost/missing.mp4' })}
        />
      </Group>
      {stories && <InfoVideos isOpen videos={stories} onModalClose={() => setStories(null)} />}
      <ZeltoWebView
        url={`${settings.siteHost}/sandbox`}
        visible={isPageOpen}
        close={() => setIsPageOpen(false)}
      />
    </ScrollView>
  );
}

const styles = StyleSheet.create({ page: { padding: size.fixed.regular } });
