import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { PageHeader } from '@/components/headers/PageHeader';
import { PlainPage } from '@/components/page/PlainPage';
import { colors } from '@/theme/colors';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';

interface SettingsPageProps {
  /** In the bar. */
  barTitle?: string;
  title?: string;
  subTitle?: string;
  children: ReactNode;
}

/** The frame of the notification pages: a bar that stays, and under it everything else. */
export function SettingsPage({ barTitle, title, subTitle, children }: SettingsPageProps) {
  const { bottom } = useSafeAreaInsets();
  return (
    <PlainPage title={barTitle} alignment="center">
      <ScrollView
        bounces={false}
        contentContainerStyle={[styles.content, { paddingBottom: bottom + size.fixed.extraSmall }]}
      >
        {!!title && (
          <PageHeader
            escapeSafeArea
            isHeaderNavigationHidden
            resetHorizontalSpacing
            title={title}
            subTitle={subTitle}
            subTitleStyle={styles.subTitle}
          />
        )}
        {children}
      </ScrollView>
    </PlainPage>
  );
}

const styles = StyleSheet.create({
  content: { flexGrow: 1, paddingHorizontal: size.fixed.regular },
  subTitle: { ...typo.subtitle2, color: colors.quarla.functional.black_150 },
});
