import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import { screen } from '@/platform/screen';
import { colors } from '@/theme/colors';
import { Ground } from '@/theme/ground';

/** A page in the colours of the parties. What the kit draws on it follows by itself. */
export function DarkPage({ style, children, ...rest }: ViewProps) {
  useLightStatusBar();
  return (
    <Ground name="dark">
      <View {...rest} style={[styles.page, style]}>
        {children}
      </View>
    </Ground>
  );
}

const darkPagesInView = new Set<object>();

/** One dark page often leads to another, and which of them hears of it first is not settled. */
function useLightStatusBar() {
  const page = useContext(NavigationContext);
  useEffect(() => {
    const self = {};
    const show = (isInView: boolean) => () => {
      if (isInView) darkPagesInView.add(self);
      else darkPagesInView.delete(self);
      screen.setStatusBarText(darkPagesInView.size > 0 ? 'light' : 'dark');
    };
    const [enter, leave] = [show(true), show(false)];
    if (page?.isFocused() !== false) enter();
    const stops = page ? [page.addListener('focus', enter), page.addListener('blur', leave)] : [];
    return () => {
      for (const stop of stops) stop();
      leave();
    };
  }, [page]);
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.quarla.functional.black_100 },
});
