/*
 * Draws an animation in a browser by letting the player write an SVG into an empty View. The
 * effect fetches the player, starts it and, when there is a progress value, follows that through a
 * listener. A change of source, progress, loop or resizeMode destroys the animation and builds a
 * new one.
 */
import type { AnimationItem } from 'lottie-web';
import { type ComponentRef, useEffect, useRef } from 'react';
import { View } from 'react-native';
import type { VectorAnimationProps } from './types';

/** The player is fetched with the first animation, not with the app. */
const loadPlayer = () => import('lottie-web/build/player/lottie_light');

export function VectorAnimation({
  source,
  progress,
  loop = true,
  resizeMode = 'contain',
  style,
}: VectorAnimationProps) {
  const box = useRef<ComponentRef<typeof View>>(null);

  useEffect(() => {
    const element = box.current as unknown as Element | null;
    // Unit tests draw no document.
    if (typeof document === 'undefined' || !element) return;
    let item: AnimationItem | undefined;
    let listener: string | undefined;
    // The player may arrive after the cleanup, and would then fill the box with an animation that
    // nothing destroys.
    let gone = false;

    void loadPlayer().then(({ default: player }) => {
      if (gone) return;
      const animation = player.loadAnimation({
        container: element,
        renderer: 'svg',
        loop: !progress && loop,
        autoplay: !progress,
        // The player writes into the record it is given.
        animationData: structuredClone(source),
        rendererSettings: {
          preserveAspectRatio: resizeMode === 'cover' ? 'xMidYMid slice' : 'xMidYMid meet',
        },
      });
      item = animation;
      // Frames count from 0: of 61 frames, 0.5 shows frame 30 and 1 shows the last, 60.
      const show = (value: number) => animation.goToAndStop(value * (animation.totalFrames - 1), true);
      if (progress) {
        show(0);
        listener = progress.addListener(({ value }) => show(value));
      }
    });

    return () => {
      gone = true;
      if (listener) progress?.removeListener(listener);
      item?.destroy();
    };
  }, [source, progress, loop, resizeMode]);

  return <View ref={box} style={style} />;
}
