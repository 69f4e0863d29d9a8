import { useEffect, useEffectEvent, useRef } from 'react';
import { AccessibilityInfo, Platform } from 'react-native';
import { useRestsBeneath } from '../app/useIsCovered';

/** Several places may say the same at once, such as the parts of a page that could not load. */
const ONCE_WITHIN_MS = 1000;
let last = { text: '', at: 0 };

/**
 * Says aloud on an iPhone what has appeared by itself. Android and browsers read live regions, which an iPhone does not know:
 * `LiveRegion` is both. The same text is said again on another occasion.
 */
export function useAnnouncement(text: string | null | undefined, occasion?: string) {
  const isCovered = useRestsBeneath();
  const say = useEffectEvent(() => {
    if (Platform.OS !== 'ios' || !text || isCovered) return;
    const now = Date.now();
    const isEcho = text === last.text && now - last.at < ONCE_WITHIN_MS;
    last = { text, at: now };
    // What the screen reader is saying would be cut off, or cut this off.
    if (!isEcho) AccessibilityInfo.announceForAccessibilityWithOptions(text, { queue: true });
  });
  useEffect(say, [text, occasion]);
}

/** Says on an iPhone what the member's last key has made of a text. With the next key that is old, and gives way. */
export function useTypedAnnouncement(text: string | undefined) {
  const before = useRef(text);
  useEffect(() => {
    const isTyped = text !== before.current;
    before.current = text;
    if (isTyped && text && Platform.OS === 'ios') {
      AccessibilityInfo.announceForAccessibilityWithOptions(text, { queue: false });
    }
  }, [text]);
}
