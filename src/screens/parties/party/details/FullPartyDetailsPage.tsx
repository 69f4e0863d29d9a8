import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { BackButton } from '@/components/buttons/BackButton';
import { RoundedButton } from '@/components/buttons/RoundedButton';
import { RuleDivider } from '@/components/dividers/RuleDivider';
import { DarkPage } from '@/components/page/DarkPage';
import { PageSafeArea } from '@/components/page/PageSafeArea';
import { PartyModal } from '@/components/parties/PartyModal';
import { RSVPConfirmationModal } from '@/components/parties/RSVPConfirmationModal';
import { PrePartyChecklist } from '@/components/parties/sheets/PrePartyChecklist';
import { Text } from '@/components/primitives/Text';
import { SmartScroll, type SmartScrollHandle } from '@/components/scrolling/SmartScroll';
import { PartyStage } from '@/constants/appEnums';
import { useRoute } from '@/hooks/app/navigationHooks';
import { useModal } from '@/hooks/generic/useModal';
import { useJoinParty } from '@/hooks/parties/useJoinParty';
import { usePartyStage } from '@/hooks/parties/usePartyStage';
import { usePartySheet } from '@/screens/parties/cards/usePartySheet';
import type { PurchasePartyRecord } from '@/store/records/parties';
import { layout } from '@/theme/layout';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { ClosedParty } from '../ClosedParty';
import { JoinButtons } from '../JoinButtons';
import { Attendees } from './Attendees';
import { DetailsHeader } from './DetailsHeader';
import { Earnings } from './Earnings';
import { HowPartiesWork } from './HowPartiesWork';
import { MyActivity } from './MyActivity';

export interface FullPartyDetailsParams {
  party: PurchasePartyRecord;
  /** The page that it was opened from. */
  status?: 'live' | 'upcoming';
  hasPartyGoalBeenMet?: boolean;
  /** May be more than 100. */
  goalPercent?: number;
  peopleShoppedSoFar?: number;
}

/** All about one party, as it was when the page opened. */
export function FullPartyDetailsPage() {
  const { party, ...progress } = useRoute<'FullPartyDetailsPage'>().params;
  const page = useRef<SmartScrollHandle>(null);
  const { handleSelectedModal, sheet } = usePartySheet();
  const [isConfirming, confirm, closeConfirmation] = useModal();
  const { addUser, isLoading } = useJoinParty();
  const hasStarted = usePartyStage(party) !== PartyStage.UPCOMING;

  async function handleRSVPButtonClick() {
    if (await addUser(party.exclusive_rate_id)) confirm();
  }

  return (
    <DarkPage>
      <PageSafeArea>
        <SmartScroll ref={page} showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
          <View style={styles.bar}>
            <BackButton />
            <RoundedButton
              size="button3"
              presentation="subtle"
              buttonText="Learn"
              onPress={() => page.current?.scrollToEnd()}
            />
          </View>
          <DetailsHeader party={party} />
          <Earnings party={party} hasStarted={hasStarted} {...progress} />
          <RuleDivider size="sm" />
          {hasStarted && <MyActivity party={party} />}
          <Attendees party={party} />
          {party.is_paused ? (
            <ClosedParty reason="paused" />
          ) : (
            <JoinButtons
              hasJoined={party.is_rsvp !== false}
              isLoading={isLoading}
              onJoin={handleRSVPButtonClick}
              onGoing={confirm}
              onShare={() => handleSelectedModal('share')}
            />
          )}
          <RuleDivider size="sm" />
          <Text accessibilityRole="header" style={typo.h7}>
            Prepare to party
          </Text>
          <PrePartyChecklist partyData={party} handleSelectedModal={handleSelectedModal} />
          <HowPartiesWork party={party} />
        </SmartScroll>
      </PageSafeArea>
      <PartyModal {...sheet} partyData={party} />
      <RSVPConfirmationModal
        isVisible={isConfirming}
        party={party}
        done={closeConfirmation}
        onClose={closeConfirmation}
      />
    </DarkPage>
  );
}

const styles = StyleSheet.create({
  content: {
    gap: size.fixed.regular,
    paddingTop: size.fixed.extraSmall,
    paddingHorizontal: size.fixed.regular,
    paddingBottom: size.fixed.large,
  },
  bar: { ...layout.row.init, ...layout.row.vCenter, justifyContent: 'space-between' },
});
