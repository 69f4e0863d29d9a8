import { askAgainLater } from '@/api/askAgain';
import { memberRequest } from '@/api/memberRequest';
import { parseError } from '@/api/parseError';
import { currentSession } from '@/api/sessionState';
import { PARTIES, VIRTUAL_CARDS } from '@/constants/campaignNames';
import { getErrorStatus } from '@/errors/errorRecords';
import {
  setPartiesEnrollmentCampaignStories,
  setVirtualCardEnrollmentCampaignStories,
} from '@/store/actions';
import type { InfoVideoStory } from '@/store/records/stories';
import { store } from '@/store/store';

const fileName = 'useEnrollmentCampaign';

interface EnrollmentCampaign {
  onboarding_slides: InfoVideoStory[];
}

async function reported<Answer>(functionName: string, request: Promise<Answer>): Promise<Answer> {
  try {
    return await request;
  } catch (error) {
    parseError(error, { loggerDetails: { fileName, functionName } });
    throw error;
  }
}

const getEnrollmentCampaign = (name: string): Promise<EnrollmentCampaign[] | null> =>
  reported(
    'getEnrollmentCampaign',
    memberRequest(`/enrollment-campaigns/campaign/${encodeURIComponent(name)}`),
  );

const enrollUserInCampaign = (id: string): Promise<unknown> =>
  reported(
    'enrollUserInCampaign',
    memberRequest(`/enrollment-campaigns/enroll/${encodeURIComponent(id)}`, { method: 'POST' }),
  );

/** Loads what a campaign shows to newcomers, in its order. A failure leaves the stories that are there. */
function loaderOfStories(
  campaignName: string,
  keep: (stories: InfoVideoStory[]) => Parameters<typeof store.dispatch>[0],
  loggerDetails: { fileName: string; functionName: string },
) {
  return async function load(): Promise<void> {
    const session = currentSession();
    try {
      const [campaign] = (await getEnrollmentCampaign(campaignName)) ?? [];
      if (!campaign?.onboarding_slides) throw new Error(`The campaign ${campaignName} has no stories.`);
      store.dispatch(keep([...campaign.onboarding_slides].sort((one, other) => one.order - other.order)));
    } catch (error) {
      // Of a failed request the member has been told.
      parseError(error, { loggerDetails, showNotification: false });
      const isOffline = !getErrorStatus(error);
      if (isOffline && session === currentSession()) askAgainLater(load);
    }
  };
}

export const fetchPartiesCampaignStories = loaderOfStories(PARTIES, setPartiesEnrollmentCampaignStories, {
  fileName,
  functionName: 'fetchPartiesCampaign',
});

export const fetchVirtualCardCampaignStories = loaderOfStories(
  VIRTUAL_CARDS,
  setVirtualCardEnrollmentCampaignStories,
  {
    fileName: 'VirtualCardEntry',
    functionName: 'fetchCampaign',
  },
);

/** Loads the stories that are not there yet. */
async function initCampaignStories(): Promise<void> {
  const { virtualCards } = store.getState();
  if (virtualCards.virtualCardEnrollmentCampaignStories.length === 0) await fetchVirtualCardCampaignStories();
  const { party } = store.getState();
  if (party.partiesEnrollmentCampaignStories.length === 0) await fetchPartiesCampaignStories();
}

/** The campaigns by which features open: what they tell newcomers, and joining one. */
export const useEnrollmentCampaign = () => ({
  getEnrollmentCampaign,
  enrollUserInCampaign,
  fetchPartiesCampaignStories,
  fetchVirtualCardCampaignStories,
  initCampaignStories,
});
