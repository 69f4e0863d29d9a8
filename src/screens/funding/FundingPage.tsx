/*
 * Lays out a title, an optional subtitle and the given content in a scrolling page, and hands the
 * bar props to the page around it.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { NavBarTopProps } from '@/components/headers/NavBarTop';
import { PlainPage } from '@/components/page/PlainPage';
import { Text } from '@/components/primitives/Text';
import { colors } from '@/theme/colors';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';

interface FundingPageProps {
  title?: string;
  subtitle?: string;
  bar?: NavBarTopProps;
  children?: ReactNode;
}

/** The frame of the pages about what pays. */
export function FundingPage({ title, subtitle, bar, children }: FundingPageProps) {
  // Added to the bottom padding, so that the last item can be scrolled clear of the system area at
  // the foot of the screen.
  const { bottom } = useSafeAreaInsets();
  return (
    <PlainPage alignment="center" {...bar}>
      <ScrollView
        alwaysBounceVertical={false}
        contentContainerStyle={[styles.content, { paddingBottom: bottom + size.fixed.large }]}
      >
        <Text accessibilityRole="header" style={typo.h5}>
          {title}
        </Text>
        {!!subtitle && <Text style={styles.subtitle}>{subtitle}</Text>}
        {children}
      </ScrollView>
    </PlainPage>
  );
}

/**
 * The negative margin takes back some of the gap between the children, which draws the subtitle
 * closer to the title.
 */
const styles = StyleSheet.create({
  content: { gap: size.fixed.regular, padding: size.fixed.regular },
  subtitle: {
    ...typo.subtitle3,
    color: colors.secondaryText,
    marginTop: -size.fixed.extraSmall,
  },
});
