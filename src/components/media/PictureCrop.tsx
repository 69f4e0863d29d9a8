/*
 * Shows a picture behind a round frame and lets it be moved and enlarged until the right part lies
 * inside. Drag, pinch and slider all end in `moveTo`, which writes the zoom and the offsets as
 * shared values, so that the picture follows the finger without a new render. Only the slider's
 * place is React state, and a pinch has to report it back. On confirming, the shared values are
 * read once and `cropSquare` makes the result from them.
 */
import { Image } from 'expo-image';
import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import {
  GestureDetector,
  usePanGesture,
  usePinchGesture,
  useSimultaneousGestures,
} from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle, useSharedValue } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { colors } from '@/theme/colors';
import { Ground } from '@/theme/ground';
import { layout } from '@/theme/layout';
import { size } from '@/theme/size';
import { RoundedButton } from '../buttons/RoundedButton';
import { Slider } from '../inputs/Slider';
import { type CropSquare, cropSquare, type PictureSize, shownSize, withinPicture } from './cropSquare';

export interface PictureCropProps {
  /** Its size in pixels, as a picker tells it. */
  picture: PictureSize & { uri: string };
  /** The part that the member wants, in pixels of the picture. */
  onDone: (square: CropSquare) => void;
  onCancel: () => void;
  isBusy?: boolean;
}

/**
 * The largest zoom. Pinch and slider both stop here, and both conversions between zoom and place
 * are built on it.
 */
const MOST = 4;
/** The slider's places from the whole picture to `MOST` times as large. */
const PLACES = 60;
/**
 * Place 0 gives 1, place 20 gives 2 and place 60 gives 4.
 */
const zoomAt = (place: number) => 1 + (place / PLACES) * (MOST - 1);

/** Lets a member choose the square of a picture that will be their portrait: moved, pinched, or by the slider. */
export function PictureCrop({ picture, onDone, onCancel, isBusy = false }: PictureCropProps) {
  const window = useWindowDimensions();
  // The frame is as wide as the window less a margin on both sides, but no wider than `LARGEST`.
  // The offsets are measured in the same points as this side.
  const side = Math.min(window.width - 2 * size.fixed.regular, LARGEST);
  const [place, setPlace] = useState(0);
  const zoom = useSharedValue(1);
  const x = useSharedValue(0);
  const y = useSharedValue(0);
  // Where the picture lay when a drag began.
  const start = useSharedValue({ zoom: 1, x: 0, y: 0 });

  // Runs on the UI thread for the gestures and on the JavaScript thread for the slider, hence the
  // worklet. The limits come from the size at the new zoom: a picture that shrinks has less room
  // to move, and an old offset could otherwise leave a gap in the frame.
  const moveTo = (nextZoom: number, nextX: number, nextY: number) => {
    'worklet';
    const { width, height } = shownSize(picture, side, nextZoom);
    zoom.set(nextZoom);
    x.set(withinPicture(width, side, nextX));
    y.set(withinPicture(height, side, nextY));
  };
  const drag = usePanGesture({
    enabled: !isBusy,
    // `translationX` and `translationY` count from the start of the drag, so they are added to
    // this place; added to the current offset, they would pile up with each update.
    onActivate: () => start.set({ zoom: zoom.get(), x: x.get(), y: y.get() }),
    onUpdate: ({ translationX, translationY }) =>
      moveTo(zoom.get(), start.get().x + translationX, start.get().y + translationY),
  });
  const pinch = usePinchGesture({
    enabled: !isBusy,
    onUpdate: ({ scaleChange }) => {
      // `scaleChange` is the factor since the last update, so it applies to the current zoom. At
      // 3.5 a factor of 1.5 would give 5.25 and is held at 4.
      const next = Math.min(Math.max(zoom.get() * scaleChange, 1), MOST);
      // Taken from the limited zoom: once that stands at 4, growth is 1 and the offsets stay put
      // however far the fingers spread.
      const growth = next / zoom.get();
      moveTo(next, x.get() * growth, y.get() * growth);
      // The reverse of `zoomAt`: a zoom of 2.5 gives place 30. React state can't be set from the
      // UI thread, so the call is sent over.
      scheduleOnRN(setPlace, Math.round(((next - 1) / (MOST - 1)) * PLACES));
    },
  });
  const slideTo = (target: number) => {
    const next = zoomAt(target);
    // Has to be read before `moveTo` overwrites the zoom. From zoom 2 to 4 it is 2, and an offset
    // of 30 becomes 60, so the same spot of the picture stays in the middle of the frame.
    const growth = next / zoom.get();
    moveTo(next, x.get() * growth, y.get() * growth);
    setPlace(target);
  };

  // The view keeps its size at zoom 1, and the transform alone enlarges it.
  const whole = shownSize(picture, side, 1);
  // Moving stands before scaling, so the offsets are points on the screen and are not multiplied
  // by the zoom.
  const placed = useAnimatedStyle(() => ({
    transform: [{ translateX: x.get() }, { translateY: y.get() }, { scale: zoom.get() }],
  }));
  return (
    <Ground name="dark">
      <View style={styles.column}>
        <GestureDetector gesture={useSimultaneousGestures(drag, pinch)}>
          <View
            accessible
            role="img"
            aria-label="Your picture, in a round frame"
            style={[styles.window, { width: side, height: side }]}
          >
            <Animated.View style={[whole, placed]}>
              <Image
                source={{ uri: picture.uri }}
                contentFit="cover"
                // Phones would load it for its size before the zoom.
                allowDownscaling={false}
                style={StyleSheet.absoluteFill}
              />
            </Animated.View>
            <View style={[styles.shade, { margin: -SHADE, borderRadius: side / 2 + SHADE }]} />
          </View>
        </GestureDetector>
        <Slider
          label="Zoom"
          value={place}
          max={PLACES}
          onChange={slideTo}
          valueText={`${Math.round(zoomAt(place) * 100)}%`}
        />
        <View style={styles.buttons}>
          <RoundedButton
            presentation="subtle"
            size="button2"
            buttonText="Cancel"
            disabled={isBusy}
            onPress={onCancel}
          />
          <RoundedButton
            presentation="accent"
            size="button2"
            buttonText="Use picture"
            loading={isBusy}
            onPress={() => onDone(cropSquare(picture, { side, zoom: zoom.get(), x: x.get(), y: y.get() }))}
          />
        </View>
      </View>
    </Ground>
  );
}

const LARGEST = 420;
/** Thick enough to reach the corners from the circle. */
const SHADE = 180;
/**
 * `pure_black` has to be a six-digit hex colour, because the shade appends two digits for its
 * opacity.
 */
const { black_100, pure_black } = colors.quarla.functional;

const styles = StyleSheet.create({
  column: { gap: size.fixed.regular, padding: size.fixed.regular, backgroundColor: black_100 },
  window: { ...layout.center, alignSelf: 'center', overflow: 'hidden', borderRadius: 15 },
  // It takes the touches: a browser would drag the picture itself.
  shade: { ...layout.absolute, borderWidth: SHADE, borderColor: `${pure_black}99` },
  buttons: { ...layout.row.init, justifyContent: 'space-between' },
});
