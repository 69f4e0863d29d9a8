import { useState } from 'react';
import { emitKeptLink } from '@/api/keptLink';
import { logError } from '@/api/logger';
import { extractAndStoreAttributionInfo, storedClickId } from '@/api/marketingAttribution';
import { memberRequest } from '@/api/memberRequest';
import { currentSession, requireSession, SessionOverError } from '@/api/sessionState';
import { NavigationService } from '@/navigation/NavigationService';
import type { HomePageData } from '@/store/records/home';
import { DAY_MS } from '@/utils/dates';
import { withoutLinkSecrets } from '@/utils/linkSecrets';
import { newestAnswer } from '../generic/newestAnswer';
import { updateUserDetails } from '../members/useUpdateUserDetails';
import { getMerchantsAndOffersRSBatched } from '../merchants/rateBatches';

const NEWCOMER_DAYS = 7;

/** Does what the link asked for that brought the member here. One without an affiliate's click is then over. */
async function followKeptLink(userInfo: HomePageData['userInfo'], session: number): Promise<void> {
  const text = withoutLinkSecrets(userInfo?.referred_link_params || 'null');
  const params = JSON.parse(text);
  // Emptied below, it comes back as a record without fields.
  if (!params || Object.keys(params).length === 0) return;
  requireSession(session);
  const clickId = params['~click_id'];
  const age = Date.now() - Date.parse(userInfo?.created_at ?? new Date().toISOString());
  if (clickId && age < NEWCOMER_DAYS * DAY_MS && clickId !== storedClickId())
    extractAndStoreAttributionInfo(params);
  // A late answer opens nothing over what the member has begun meanwhile.
  await NavigationService.whenOnTab();
  requireSession(session);
  emitKeptLink(text, params);
  if (!clickId) await updateUserDetails({ referredLinkParams: {} });
}

/** A record with holes leaves out what it cannot show, not the whole page. */
export function withoutHoles(answer: HomePageData): HomePageData {
  const { merchants, nextUpParty: party } = answer;
  return {
    ...answer,
    merchants: merchants?.filter((merchant) => !!merchant?.merchant_id),
    nextUpParty: party && {
      ...party,
      logo_url: party.logo_url ?? {},
      tiers: (party.tiers ?? []).filter((tier) => !!tier),
    },
  };
}

const ask = newestAnswer();

/** The one request that feeds the home page. Several may run: what a purchase has changed must not come back. */
export function useHomePage() {
  const [homePageData, setHomePageData] = useState<HomePageData>({});
  /** How the last request ended, once one has. */
  const [outcome, setOutcome] = useState<'answered' | 'failed'>();

  async function load(): Promise<HomePageData | null> {
    try {
      const answer = await memberRequest<HomePageData>('/home-query', { version: 'v3' });
      // One that names no member holds nothing to show.
      setOutcome(answer?.userInfo?.user_id ? 'answered' : 'failed');
      return answer;
    } catch (error) {
      if (!(error instanceof SessionOverError)) setOutcome('failed');
      throw error;
    }
  }

  async function getHomePageQuery(): Promise<void> {
    const session = currentSession();
    const isNewest = ask();
    try {
      const received = await load();
      if (!received || !isNewest()) return;
      const answer = withoutHoles(received);
      setHomePageData(answer);
      const merchantIds = (answer.merchants ?? []).map(({ merchant_id }) => merchant_id);
      if (merchantIds.length > 0) void getMerchantsAndOffersRSBatched(merchantIds);
      await followKeptLink(answer.userInfo, session);
    } catch (error) {
      if (error instanceof SessionOverError) return;
      logError(error, { fileName: 'useHomePage', functionName: 'getHomePageQuery' });
    }
  }

  return { getHomePageQuery, homePageData, outcome };
}
