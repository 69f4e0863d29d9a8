/*
 * Lets the member photograph a document or their face, with the camera in a frame, instructions
 * above and a shutter below. The page itself only lays things out: useCapture supplies the camera
 * ref, takes the photo and says when it is busy. While busy, a veil covers the picture and the
 * shutter is marked as busy too.
 */
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { PlainPage } from '@/components/page/PlainPage';
import { LiveRegion } from '@/components/primitives/LiveRegion';
import { Text } from '@/components/primitives/Text';
import { Touchable } from '@/components/primitives/Touchable';
import { replayPrivate } from '@/components/replayPrivacy';
import { useIsFocused } from '@/hooks/app/navigationHooks';
import { useUnfinished } from '@/hooks/app/useUnfinished';
import { DocumentCamera } from '@/platform/documentCamera';
import { colors } from '@/theme/colors';
import { layout } from '@/theme/layout';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { useCapture } from './useCapture';

interface Props {
  subject: 'document' | 'face';
  title: string;
  hint: string;
  isRetryAttempt?: boolean;
}

/** A camera, what to do before it, and one button. */
export function CapturePage({ subject, title, hint, isRetryAttempt }: Props) {
  useUnfinished();
  // The ref is filled only while DocumentCamera is mounted, which is only while this page has
  // focus. The retry flag is not used for the layout, just handed on.
  const { camera, isBusy, takePhoto, onCameraFailed } = useCapture(subject, isRetryAttempt);
  // The page stays below those that follow, which may need the camera themselves.
  const isFocused = useIsFocused();

  // The order inside the frame matters: the busy veil comes after the camera and so lies over it.
  // The replay marking wraps the whole frame, so it covers the picture as well as the veil.
  return (
    <PlainPage>
      <View style={styles.texts}>
        <Text center accessibilityRole="header" style={typo.h6}>
          {title}
        </Text>
        <Text center style={styles.hint}>
          {hint}
        </Text>
      </View>
      <View {...replayPrivate} style={styles.view}>
        <View style={[styles.frame, subject === 'face' && styles.face]}>
          {isFocused && (
            <DocumentCamera
              ref={camera}
              subject={subject}
              onFailed={onCameraFailed}
              style={layout.absolute}
            />
          )}
          {isBusy && (
            <LiveRegion
              says="Checking your photo"
              accessible
              role="status"
              aria-label="Checking your photo"
              style={styles.busy}
            >
              <ActivityIndicator size="large" color={colors.white} />
            </LiveRegion>
          )}
        </View>
      </View>
      <SafeAreaView edges={['bottom']} style={styles.footer}>
        <Touchable
          accessibilityLabel="Take photo"
          busy={isBusy}
          onPress={() => void takePhoto()}
          style={styles.shutter}
        >
          <View style={[styles.shutterDisc, isBusy && styles.dimmed]} />
        </Touchable>
      </SafeAreaView>
    </PlainPage>
  );
}

const { black_100, black_200, black_400, pure_black_half_transparent } = colors.quarla.functional;

/**
 * In a space 300 wide the document frame is about 231 high, from 300 / 1.3, while the face frame
 * is 240 wide and 300 high, from 240 / 0.8. The shutter measures 58 + 2 × 5 + 2 × 3 = 74, so its
 * radius of 40 exceeds half of that and keeps it round; change these sizes together.
 */
const styles = StyleSheet.create({
  texts: { gap: size.fixed.extraSmall, paddingHorizontal: size.fixed.regular },
  hint: { ...typo.p3, color: black_200 },
  view: { flex: 1, justifyContent: 'center', padding: size.fixed.regular },
  // The shape of an identity card, with room around it.
  frame: {
    width: '100%',
    maxHeight: '100%',
    aspectRatio: 1.3,
    overflow: 'hidden',
    borderRadius: 20,
    backgroundColor: black_400,
  },
  face: { alignSelf: 'center', width: '80%', aspectRatio: 0.8, borderRadius: 200 },
  busy: { ...layout.absolute, ...layout.center, backgroundColor: pure_black_half_transparent },
  footer: { alignItems: 'center', padding: size.fixed.regular },
  shutter: { padding: 5, borderWidth: 3, borderColor: black_100, borderRadius: 40 },
  shutterDisc: { width: 58, height: 58, borderRadius: 29, backgroundColor: black_100 },
  dimmed: { opacity: 0.4 },
});
