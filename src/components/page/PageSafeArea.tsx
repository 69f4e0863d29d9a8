import { SafeAreaView, type SafeAreaViewProps } from 'react-native-safe-area-context';

/** Keeps clear of the status bar, never of the home indicator. A given `style` replaces the default one. */
export function PageSafeArea(props: Omit<SafeAreaViewProps, 'edges'>) {
  return <SafeAreaView style={{ flex: 1 }} {...props} edges={['top']} />;
}
