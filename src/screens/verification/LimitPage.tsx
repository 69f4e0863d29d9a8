/*
 * Lays out a titled page that scrolls and can be pulled to refresh, with its content placed inside
 * LoadedWallet. It loads nothing itself; the page using it supplies the content and the way to
 * refresh.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { LoadedWallet } from '@/components/funding/LoadedWallet';
import { PlainPage } from '@/components/page/PlainPage';
import { Text } from '@/components/primitives/Text';
import { PullToRefresh } from '@/components/scrolling/PullToRefresh';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';

interface Props {
  title: string;
  /**
   * Called on a pull. The refreshing prop is fixed at false, so any sign of loading has to come
   * from the children.
   */
  onRefresh: () => void;
  children: ReactNode;
}

/** The frame of the pages that tell how far payment methods are trusted. */
export const LimitPage = ({ title, onRefresh, children }: Props) => (
  <PlainPage alignment="center">
    <ScrollView
      refreshControl={<PullToRefresh refreshing={false} onRefresh={onRefresh} />}
      contentContainerStyle={styles.content}
    >
      <Text accessibilityRole="header" style={typo.h5}>
        {title}
      </Text>
      <LoadedWallet>{children}</LoadedWallet>
    </ScrollView>
  </PlainPage>
);

const styles = StyleSheet.create({
  content: { gap: size.fixed.small, padding: size.fixed.regular, paddingBottom: size.fixed.extraLarge },
});
