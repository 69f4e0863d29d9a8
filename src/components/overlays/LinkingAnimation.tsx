import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { VectorAnimation } from '@/platform/vectorAnimation';
import { colors } from '@/theme/colors';
import { layout } from '@/theme/layout';
import { size } from '@/theme/size';
import type { ThemeChoice } from '@/theme/themes';
import { typo } from '@/theme/typo';
import linking from '../../../assets/animations/linking.json';
import { GradientBackground } from '../gradients/GradientBackground';
import { Loader } from '../panels/Loader';
import { Text } from '../primitives/Text';

interface Props {
  /** What is being done, one caption after the other. The last one stays. */
  rotateText: readonly string[];
  theme?: ThemeChoice;
}

const CAPTION_MS = 5000;

/** Covers the screen while a bank or a card is being linked. */
export function LinkingAnimation({ rotateText, theme = 'multi2' }: Props) {
  const [shown, setShown] = useState(0);

  useEffect(() => {
    if (shown >= rotateText.length - 1) return;
    const timer = setTimeout(() => setShown(shown + 1), CAPTION_MS);
    return () => clearTimeout(timer);
  }, [shown, rotateText.length]);

  return (
    <View accessibilityViewIsModal style={[layout.absolute, styles.cover]}>
      <GradientBackground theme={theme} style={styles.fill}>
        <VectorAnimation source={linking} resizeMode="cover" style={layout.absolute} />
        <View role="status" accessibilityLiveRegion="polite" style={styles.progress}>
          <Loader
            applyDefaultStyle={false}
            type="ArcAlt"
            size={40}
            color={colors.quarla.functional.black_100}
          />
          <Text center style={typo.h8}>
            {rotateText[shown]}
          </Text>
        </View>
      </GradientBackground>
    </View>
  );
}

const styles = StyleSheet.create({
  cover: { zIndex: 2 },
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
