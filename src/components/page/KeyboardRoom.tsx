import { KeyboardAvoidingView, StyleSheet, type ViewProps } from 'react-native';
import { useUnfinished } from '@/hooks/app/useUnfinished';
import { useScreensTop } from '@/platform/safeArea';

interface KeyboardRoomProps extends ViewProps {
  /** Nothing typed here is lost with the page. */
  isForSearch?: boolean;
}

/** The part of a page that ends above the keyboard. */
export function KeyboardRoom({ isForSearch = false, style, ...rest }: KeyboardRoomProps) {
  useUnfinished(!isForSearch);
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
