import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { useInsets } from '@/components/modals/insets';
import { PageFooter } from '@/components/page/PageFooter';
import { colors } from '@/theme/colors';
import { Ground } from '@/theme/ground';
import { size } from '@/theme/size';

/** The dark end of an article. */
export function ArticleFooter({ children }: { children: ReactNode }) {
  const { bottom } = useInsets();
  return (
    <PageFooter
      hasBackground
      containerStyle={[styles.footer, { paddingBottom: size.fixed.extraLarge + bottom }]}
    >
      <Ground name="dark">{children}</Ground>
    </PageFooter>
  );
}

const styles = StyleSheet.create({
  footer: {
    alignItems: 'center',
    gap: size.fixed.regular,
    paddingTop: size.fixed.extraLarge,
    paddingHorizontal: size.fixed.regular,
    borderTopLeftRadius: 30,
    borderTopRightRadius: 30,
    overflow: 'hidden',
    backgroundColor: colors.quarla.functional.black_100,
  },
});
