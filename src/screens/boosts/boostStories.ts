import type { InfoVideoStory } from '@/components/media/infoVideoStory';
import { settings } from '@/constants/settings';

/** How boosts work, in six clips. */
export const videos: InfoVideoStory[] = [7500, 5300, 12_000, 11_000, 7200, 5300].map((durationMs, index) => ({
  type: 'VIDEO',
  order: index + 1,
  durationMs,
  url: `${settings.storiesUrl}/campaigns/boosts/ZeltoBoosts-${index + 1}.mp4`,
}));
