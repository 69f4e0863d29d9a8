import { settings } from '@/constants/settings';
import type { InfoVideoStory } from './infoVideoStory';

/** How to earn with gift cards, in short clips. */
export const giftCardStories: InfoVideoStory[] = [2000, 5000, 5000, 7000, 5000, 7000, 6000, 5000].map(
  (durationMs, index) => ({
    type: 'VIDEO',
    order: index + 1,
    durationMs,
    url: `${settings.storiesUrl}/gift-cards/how-to-${index + 1}.mp4`,
  }),
);
