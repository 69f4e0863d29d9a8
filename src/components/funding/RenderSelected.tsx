/*
 * Puts a gradient border around its children when they are selected and otherwise returns them
 * bare. Since the wrapper comes and goes, React mounts the children anew at each change, and state
 * kept inside them is lost.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { PaddedGradientBorder } from '@/components/gradients/PaddedGradientBorder';
import { colors } from '@/theme/colors';

/** Frames the chosen row of a list. */
export function RenderSelected({ isSelected, children }: { isSelected?: boolean; children: ReactNode }) {
  if (!isSelected) return children;
  return (
    <PaddedGradientBorder
      theme="multi2"
      direction="secondaryGradient"
      borderThickness={1.5}
      backgroundColor={colors.quarla.functional.black_500}
      style={styles.frame}
      contentStyle={styles.content}
    >
      {children}
    </PaddedGradientBorder>
  );
}

/**
 * The inner radius is the outer one less the border: 15 - 1.5 = 13.5. Change them together.
 */
const styles = StyleSheet.create({
  frame: { borderRadius: 15 },
  content: { borderRadius: 13.5, overflow: 'hidden' },
});
