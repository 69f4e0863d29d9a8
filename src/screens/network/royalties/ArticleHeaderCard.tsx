/*
 * Draws a gradient header with a row of buttons, a title, an optional subtitle and an optional
 * block beneath. The gradient itself reaches the top edge, while the content inside is pushed down
 * by the safe area inset. All content comes in through props, and the component keeps no state.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { GradientBackground } from '@/components/gradients/GradientBackground';
import { Text } from '@/components/primitives/Text';
import { layout } from '@/theme/layout';
import { size } from '@/theme/size';
import type { ThemeChoice } from '@/theme/themes';
import { typo } from '@/theme/typo';

interface ArticleHeaderCardProps {
  theme?: ThemeChoice;
  title: string;
  subtitle?: string;
  leftButton?: ReactNode;
  rightButton?: ReactNode;
  bottomComponent?: ReactNode;
  /**
   * Must be true for bottomComponent to be drawn; passing the component alone has no effect.
   */
  hasBottomComponent?: boolean;
  bottomComponentStyle?: StyleProp<ViewStyle>;
}

/** The coloured head of a page, up to the top of the screen. */
export function ArticleHeaderCard({
  theme,
  title,
  subtitle,
  leftButton,
  rightButton,
  bottomComponent,
  hasBottomComponent = false,
  bottomComponentStyle,
}: ArticleHeaderCardProps) {
  // The top margin is the larger of inset and regular size, plus 8, and replaces the style's own
  // margin on that side. An inset of 50, where it is the larger, gives 58.
  const { top } = useSafeAreaInsets();
  return (
    <GradientBackground theme={theme}>
      <View style={[styles.content, { marginTop: Math.max(top, size.fixed.regular) + 8 }]}>
        <View style={styles.row}>
          {leftButton ?? <View />}
          {rightButton}
        </View>
        <Text accessibilityRole="header" style={[typo.h4, styles.title]}>
          {title}
        </Text>
        {subtitle ? <Text style={typo.cardBody1}>{subtitle}</Text> : null}
        {hasBottomComponent ? (
          <View style={[styles.bottom, bottomComponentStyle]}>{bottomComponent}</View>
        ) : null}
      </View>
    </GradientBackground>
  );
}

/**
 * The row pushes its children to opposite ends, which is why an empty View stands in for a missing
 * left button: alone, the right one would move to the left.
 */
const styles = StyleSheet.create({
  content: { margin: size.fixed.regular },
  row: { ...layout.row.init, ...layout.row.vCenter, justifyContent: 'space-between' },
  title: { marginTop: 35 },
  bottom: { marginTop: size.fixed.regular },
});
