import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { NavBarTop, type NavBarTopProps } from '@/components/headers/NavBarTop';
import { PageSafeArea } from '@/components/page/PageSafeArea';
import { plainPage } from '@/components/page/plainPage';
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
  const { bottom } = useSafeAreaInsets();
  return (
    <PageSafeArea style={plainPage.page}>
      <NavBarTop alignment="center" {...bar} />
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
    </PageSafeArea>
  );
}

const styles = StyleSheet.create({
  content: { gap: size.fixed.regular, padding: size.fixed.regular },
  subtitle: {
    ...typo.subtitle3,
    color: colors.secondaryText,
    marginTop: -size.fixed.extraSmall,
  },
});
