import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect } from 'react';
import { screen } from '@/platform/screen';

const darkPagesInView = new Set<object>();

/** Clock and battery in white, as long as the dark page is in view that asks for it. */
export function useLightStatusBar() {
  const page = useContext(NavigationContext);
  useEffect(() => {
    // One dark page often leads to another, and which of them hears of it first is not settled.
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
