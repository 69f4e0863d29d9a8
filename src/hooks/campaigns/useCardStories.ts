import { useEffect } from 'react';
import { useSelector } from 'react-redux';
import type { RootState } from '@/store/store';
import { fetchVirtualCardCampaignStories } from './useEnrollmentCampaign';

/** What explains one-time cards in pictures. Not every way to a page that shows it has passed one that loads it. */
export function useCardStories(isWanted = true) {
  const stories = useSelector(
    ({ virtualCards }: RootState) => virtualCards.virtualCardEnrollmentCampaignStories,
  );
  useEffect(() => {
    if (isWanted && stories.length === 0) void fetchVirtualCardCampaignStories();
  }, []);
  return stories;
}
