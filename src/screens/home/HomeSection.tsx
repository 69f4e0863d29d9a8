import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { PageContainer } from '@/components/page/PageContainer';
import { Text } from '@/components/primitives/Text';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';

interface HomeSectionProps {
  title: string;
  /** Holds a row that scrolls sideways, from edge to edge. */
  isWide?: boolean;
  children: ReactNode;
}

/** A part of the home page under its heading. On every phone it lies in line with the cards between the parts. */
export const HomeSection = ({ title, isWide = false, children }: HomeSectionProps) => (
  <PageContainer style={[styles.section, isWide ? styles.wide : alignedSides]}>
    <Text accessibilityRole="header" style={[typo.h6, isWide && styles.heading]}>
      {title}
    </Text>
    {children}
  </PageContainer>
);

/** A container's own space at its sides is a share of its width. */
export const alignedSides = { paddingLeft: size.fixed.regular, paddingRight: size.fixed.regular };

const styles = StyleSheet.create({
  section: { gap: size.fixed.small },
  wide: { paddingLeft: 0, paddingRight: 0 },
  heading: { marginLeft: size.fixed.regular },
});
