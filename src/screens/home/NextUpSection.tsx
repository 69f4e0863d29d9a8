import { ScrollView, StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import { RuleDivider } from '@/components/dividers/RuleDivider';
import { HomePageNextUpEnum } from '@/constants/appEnums';
import { PARTIES } from '@/constants/campaignNames';
import { useByClock } from '@/hooks/app/useByClock';
import { useCampaignsWithAccessLevel } from '@/hooks/campaigns/useCampaignsWithAccessLevel';
import { themeOf } from '@/hooks/challenges/mapChallengeDetails';
import { usePartyConfig } from '@/hooks/parties/partyStatus';
import { useHasJoined } from '@/hooks/parties/useHasJoined';
import type { PartyRecord } from '@/store/records/parties';
import type { RootState } from '@/store/store';
import { size } from '@/theme/size';
import { isWithin24HoursFromNow } from '@/utils/dates';
import { HomePageMissionCard } from './HomePageMissionCard';
import { HomeSection } from './HomeSection';
import { missionTitle } from './missionTitle';
import { PayPartyCard } from './PayPartyCard';

interface NextUpSectionProps {
  partyData?: PartyRecord | null;
  isFiveDollarChallengeComplete: boolean;
}

/** What the member can do next, once the account is set up. */
export function NextUpSection({ partyData, isFiveDollarChallengeComplete }: NextUpSectionProps) {
  const { hasCampaignAccessActive } = useCampaignsWithAccessLevel();
  const next = useNextMilestone();
  if (!isFiveDollarChallengeComplete) return null;
  const party = partyData && hasCampaignAccessActive(PARTIES) ? partyData : undefined;
  if (!party && !next) return null;
  return (
    <>
      <RuleDivider size="lg" />
      <HomeSection isWide title="Next up">
        <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.row}>
          {party ? <WithParty party={party} /> : <NextMilestone />}
        </ScrollView>
      </HomeSection>
    </>
  );
}

/** A party that is on, or about to begin without the member, comes before the milestone. */
function WithParty({ party }: { party: PartyRecord }) {
  const isLive = usePartyConfig(party, false)?.status === 'live';
  const hasJoined = useHasJoined(party);
  const isDue = useByClock(
    () => !hasJoined && !!party.start_date && isWithin24HoursFromNow(party.start_date),
  );
  const card = <PayPartyCard key="party" party={party} />;
  const milestone = <NextMilestone key="milestone" />;
  return isLive || isDue ? [card, milestone] : [milestone, card];
}

function useNextMilestone() {
  const challenge = useSelector(({ challenges }: RootState) => challenges.list[challenges.topChallengeId]);
  const milestone = challenge?.milestonesData?.find(({ progress }) => (progress ?? 0) < 100);
  return challenge && milestone ? { challenge, milestone } : undefined;
}

function NextMilestone() {
  const next = useNextMilestone();
  if (!next) return null;
  const { challenge, milestone } = next;
  return (
    <HomePageMissionCard
      headerTitle={HomePageNextUpEnum.NEXT_MILESTONE}
      milestoneId={milestone.id}
      userChallengeId={challenge.userChallengeId}
      title={missionTitle(challenge, milestone)}
      instructions={milestone.shortDescription ?? milestone.instructions}
      progress={milestone.progress}
      logoUrl={challenge.imageUrl}
      theme={themeOf(challenge)}
    />
  );
}

const styles = StyleSheet.create({
  row: { gap: size.fixed.small, paddingHorizontal: size.fixed.regular },
});
