import { useEffect, useState } from 'react';
import { Platform, View, type ViewProps } from 'react-native';
import { useAnnouncement } from '@/hooks/generic/useAnnouncement';

interface LiveRegionProps extends ViewProps {
  /** What stands in it, for iPhones, which know no live regions. */
  says: string | null | undefined;
  /** The same text is said again on another occasion. */
  occasion?: string;
  isUrgent?: boolean;
}

/** Around a text that appears or changes by itself: a screen reader says it, wherever its cursor is. */
export function LiveRegion({ says, occasion, isUrgent = false, ...view }: LiveRegionProps) {
  useAnnouncement(says, occasion);
  // Android reads out what changes in a live region, and what has just become one, but none that comes with its text.
  const [isLive, setIsLive] = useState(Platform.OS !== 'android');
  useEffect(() => setIsLive(true), []);
  return (
    <View
      {...view}
      // Otherwise a plain view is left out on phones, and its children with nothing live around them.
      collapsable={false}
      accessibilityLiveRegion={isLive ? (isUrgent ? 'assertive' : 'polite') : 'none'}
    />
  );
}
