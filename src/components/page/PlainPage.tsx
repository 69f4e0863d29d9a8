import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { NavBarTop, type NavBarTopProps } from '../headers/NavBarTop';
import { DarkPage } from './DarkPage';
import { PageSafeArea } from './PageSafeArea';
import { plainPage } from './plainPage';

export interface PlainPageProps extends NavBarTopProps {
  /** In the colours of the parties. */
  isDark?: boolean;
  children?: ReactNode;
}

/** How most pages begin: clear of the status bar, below a bar with the way back. It takes what the bar does. */
export function PlainPage({ isDark = false, children, ...bar }: PlainPageProps) {
  const content = (
    <PageSafeArea style={isDark ? styles.dark : plainPage.page}>
      <NavBarTop {...bar} />
      {children}
    </PageSafeArea>
  );
  return isDark ? <DarkPage>{content}</DarkPage> : content;
}

const styles = StyleSheet.create({ dark: { flex: 1 } });
