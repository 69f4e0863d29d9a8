import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { LoadedWallet } from '@/components/funding/LoadedWallet';
import { NavBarTop } from '@/components/headers/NavBarTop';
import { PageSafeArea } from '@/components/page/PageSafeArea';
import { plainPage } from '@/components/page/plainPage';
import { Text } from '@/components/primitives/Text';
import { PullToRefresh } from '@/components/scrolling/PullToRefresh';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';

interface Props {
  title: string;
  onRefresh: () => void;
  children: ReactNode;
}

/** The frame of the pages that tell how far payment methods are trusted. */
export const LimitPage = ({ title, onRefresh, children }: Props) => (
  <PageSafeArea style={plainPage.page}>
    <NavBarTop alignment="center" />
    <ScrollView
      refreshControl={<PullToRefresh refreshing={false} onRefresh={onRefresh} />}
      contentContainerStyle={styles.content}
    >
      <Text accessibilityRole="header" style={typo.h5}>
        {title}
      </Text>
      <LoadedWallet>{children}</LoadedWallet>
    </ScrollView>
  </PageSafeArea>
);

const styles = StyleSheet.create({
  content: { gap: size.fixed.small, padding: size.fixed.regular, paddingBottom: size.fixed.extraLarge },
});
