import { Pressable, StyleSheet } from 'react-native';

/**
 * What a finger does by touching somewhere, offered to people who use a screen reader or a keyboard. Stands
 * last in its overlay, so that the overlay's own content is read first.
 */
export function HiddenButton({ label = 'Dismiss', onPress }: { label?: string; onPress?: () => void }) {
  if (!onPress) return null;
  return <Pressable role="button" aria-label={label} onPress={onPress} style={styles.line} />;
}

const styles = StyleSheet.create({
  line: { position: 'absolute', bottom: 0, left: 0, right: 0, height: 1 },
});
