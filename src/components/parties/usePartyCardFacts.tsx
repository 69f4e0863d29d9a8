import { PartyStage } from '@/constants/appEnums';
import type { PartyCardConfig } from '@/hooks/parties/partyStatus';
import { usePartyStage } from '@/hooks/parties/usePartyStage';
import type { PartyRecord } from '@/store/records/parties';
import { EndChipTime } from './PartyChip';
import { type EarnedTier, earnText, featuredPicture, startText } from './partyTexts';

/** What every large card tells of its party. */
export const usePartyCardFacts = (
  party: PartyRecord,
  status: PartyCardConfig['status'] | undefined,
  earnedTier: EarnedTier,
) => ({
  avatar: party.logo_url,
  title: party.name,
  subtitle: earnText(party, status === 'past', earnedTier),
  backgroundImg: featuredPicture(party),
  date: startText(party),
  endDate: <EndChipTime endDate={party.end_date} />,
  hasPartyGoalBeenMet: party.has_party_goal_been_met,
  partyHasNotStarted: usePartyStage(party) === PartyStage.UPCOMING,
});
