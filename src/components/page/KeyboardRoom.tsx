import { KeyboardAvoidingView, StyleSheet, type ViewProps } from 'react-native';
import { useScreensTop } from '@/platform/safeArea';

/** The part of a page that ends above the keyboard. */
export function KeyboardRoom({ style, ...rest }: ViewProps) {
  return (
    <KeyboardAvoidingView
      behavior="padding"
      // It compares its place within the screens with the keyboard's place in the window.
      keyboardVerticalOffset={useScreensTop()}
      {...rest}
      style={[styles.fill, style]}
    />
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
