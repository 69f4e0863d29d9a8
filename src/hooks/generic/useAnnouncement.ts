import { useEffect } from 'react';
import { AccessibilityInfo, Platform } from 'react-native';

/**
 * Says aloud what has appeared by itself. Android and browsers read live regions, which an iPhone does not know: so an
 * element of that kind needs both. The same text is said again on another occasion.
 */
export function useAnnouncement(text: string | null | undefined, occasion?: string) {
  useEffect(() => {
    if (Platform.OS !== 'ios' || !text) return;
    // What the screen reader is saying would be cut off, or cut this off.
    AccessibilityInfo.announceForAccessibilityWithOptions(text, { queue: true });
  }, [text, occasion]);
}
