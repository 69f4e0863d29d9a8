import { useEffect, useState } from 'react';
import type { ThemeChoice } from '@/theme/themes';
import linking from '../../../assets/animations/linking.json';
import { AnimatedCover } from './AnimatedCover';

interface Props {
  /** What is being done, one caption after the other. The last one stays. */
  rotateText: readonly string[];
  theme?: ThemeChoice;
}

const CAPTION_MS = 5000;

/** Covers the screen while a bank or a card is being linked. */
export function LinkingAnimation({ rotateText, theme }: Props) {
  const [shown, setShown] = useState(0);

  useEffect(() => {
    if (shown >= rotateText.length - 1) return;
    const timer = setTimeout(() => setShown(shown + 1), CAPTION_MS);
    return () => clearTimeout(timer);
  }, [shown, rotateText.length]);

  return <AnimatedCover source={linking} theme={theme} caption={rotateText[shown]} />;
}
