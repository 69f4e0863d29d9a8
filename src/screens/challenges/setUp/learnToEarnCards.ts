import { ofSession } from '@/api/sessionState';
import { giftCardStories } from '@/components/media/giftCardStories';
import type { InfoVideoStory } from '@/components/media/infoVideoStory';

interface LearnToEarnCard {
  id: string;
  theme: string;
  title: string;
  description: string;
  stories: InfoVideoStory[];
}

export const learnToEarnCards: LearnToEarnCard[] = [
  {
    id: 'gift-cards',
    theme: 'multi1',
    title: 'Gift Cards',
    description: 'Earn more at select stores.',
    stories: giftCardStories,
  },
];

/** Which cards the member has opened. The phone forgets it with the session; the backend keeps the step. */
export const openedCards = ofSession(() => new Set<string>());
