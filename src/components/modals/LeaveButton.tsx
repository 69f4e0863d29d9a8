import { Pressable, StyleSheet } from 'react-native';

/**
 * Closes an overlay for people who use a screen reader or a keyboard; a finger has the backdrop. Stands last,
 * so that the overlay's own content is read first.
 */
export function LeaveButton({ onPress }: { onPress?: () => void }) {
  if (!onPress) return null;
  return <Pressable role="button" aria-label="Dismiss" onPress={onPress} style={styles.line} />;
}

const styles = StyleSheet.create({
  line: { position: 'absolute', bottom: 0, left: 0, right: 0, height: 1 },
});
