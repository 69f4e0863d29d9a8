import type { InfoVideoStory } from '@/components/media/infoVideoStory';
import { settings } from '@/constants/settings';

const clip = (name: string, durationMs: number): InfoVideoStory[] => [
  { type: 'VIDEO', order: 1, durationMs, url: `${settings.storiesUrl}/articles/${name}.mp4` },
];

export const boostsStory = clip('boosts', 49_000);
export const partiesStory = clip('parties', 103_000);
