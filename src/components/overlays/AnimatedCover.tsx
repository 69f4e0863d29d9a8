/*
 * Layers a gradient, an animation that fills it and, if there is a caption, a spinner with that
 * caption near the bottom. All of it goes through `Cover`, which hands it to the nearest
 * `Coverable` to be drawn beside the page, or draws it in place where there is none. It keeps no
 * state: it covers for as long as the caller renders it.
 */
import { StyleSheet, View } from 'react-native';
import { LiveRegion } from '@/components/primitives/LiveRegion';
import { VectorAnimation } from '@/platform/vectorAnimation';
import { colors } from '@/theme/colors';
import { layout } from '@/theme/layout';
import { size } from '@/theme/size';
import type { ThemeChoice } from '@/theme/themes';
import { typo } from '@/theme/typo';
import { GradientBackground } from '../gradients/GradientBackground';
import { Loader } from '../panels/Loader';
import { onTop } from '../primitives/platformShadow';
import { Text } from '../primitives/Text';
import { Cover } from './Cover';

interface Props {
  /** An animation file as its JSON. */
  source: object;
  /**
   * An undefined theme falls back to `multi2`, so a caller can pass on its own optional theme as
   * it is.
   */
  theme?: ThemeChoice;
  /** Stands under a spinner. Without it there is neither. */
  caption?: string;
}

/** Covers the screen with an animation for as long as something runs that the member has to wait for. */
export function AnimatedCover({ source, theme = 'multi2', caption }: Props) {
  // The caption follows the animation so that it is drawn above it. An empty caption counts as
  // none.
  return (
    <Cover>
      <View accessibilityViewIsModal style={[layout.absolute, styles.cover]}>
        <GradientBackground theme={theme} style={styles.fill}>
          <VectorAnimation source={source} resizeMode="cover" style={layout.absolute} />
          {!!caption && (
            <LiveRegion says={caption} role="status" style={styles.progress}>
              <Loader
                applyDefaultStyle={false}
                type="ArcAlt"
                size={40}
                color={colors.quarla.functional.black_100}
              />
              <Text center style={typo.h8}>
                {caption}
              </Text>
            </LiveRegion>
          )}
        </GradientBackground>
      </View>
    </Cover>
  );
}

const styles = StyleSheet.create({
  cover: onTop(2),
  fill: { flex: 1 },
  progress: {
    position: 'absolute',
    bottom: 100,
    left: 0,
    right: 0,
    alignItems: 'center',
    gap: size.fixed.small,
  },
});
