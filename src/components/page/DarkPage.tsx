import { StyleSheet, View, type ViewProps } from 'react-native';
import { colors } from '@/theme/colors';
import { Ground } from '@/theme/ground';
import { useLightStatusBar } from './useLightStatusBar';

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

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.quarla.functional.black_100 },
});
