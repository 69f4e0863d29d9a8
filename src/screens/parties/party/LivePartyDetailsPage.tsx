/*
 * Puts together the page of a running party and links its buttons to the sheets. The side, the
 * panel and the purchase all work on one usePartySheet, so a press anywhere on the page selects a
 * sheet in the same place. The price is worked out once and goes both to the buy button and to
 * LivePurchase, which keeps the two in agreement. Paying is reported upwards through onPaying,
 * which Party needs to hold this page in place until the payment is through.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { showAlert } from '@/api/alerts';
import { CircleButton } from '@/components/buttons/CircleButton';
import { PartyChip } from '@/components/parties/PartyChip';
import { PartyLogo } from '@/components/parties/PartyLogo';
import { Text } from '@/components/primitives/Text';
import { SelectAmountDenomType, ZeltoNotificationLevel } from '@/constants/appEnums';
import { useNavigation } from '@/hooks/app/navigationHooks';
import { loadFirstParties } from '@/hooks/parties/loadParties';
import { goalPercentOf, peopleShoppedIn } from '@/hooks/parties/partyGoal';
import { usePartySheet } from '@/screens/parties/cards/usePartySheet';
import type { PurchasePartyRecord } from '@/store/records/parties';
import { colors } from '@/theme/colors';
import { layout } from '@/theme/layout';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { LivePurchase } from '../purchase/LivePurchase';
import { usePartyPrice } from '../purchase/usePartyPrice';
import { EndsIn } from './EndsIn';
import { GoalPanel } from './GoalPanel';
import { LiveActions } from './LiveActions';
import { PartyScene } from './PartyScene';
import { PartySide } from './PartySide';

export interface PartyPageProps {
  partyData: PurchasePartyRecord;
  /**
   * Called here after a join. The confirmation itself is rendered by Party, outside this page, so
   * it does not depend on which stage's page is showing.
   */
  openRSVPConfirmationModal: () => void;
}

/**
 * Party passes the same props to the page of each stage, so its table of pages is typed with this
 * one.
 */
export interface LivePartyProps extends PartyPageProps {
  /** Told whether the member is about to pay, or paying. */
  onPaying: (isPaying: boolean) => void;
}

/** A party that is running: how far all have come, and the one thing that this member can do. */
export function LivePartyDetailsPage({
  partyData: party,
  openRSVPConfirmationModal,
  onPaying,
}: LivePartyProps) {
  const navigation = useNavigation();
  const { handleSelectedModal, sheet } = usePartySheet();
  // Undefined until the member first presses a buy button. After that it keeps the last choice,
  // even when the sheet is closed.
  const [amountKind, setAmountKind] = useState<SelectAmountDenomType>();

  // An obstacle is a text that says why buying is impossible at the moment. It doubles as the
  // title of the alert.
  const { price, obstacle } = usePartyPrice(party);

  // Both buy buttons come through here and differ only in the kind. With an obstacle the member
  // gets a warning, and neither the kind nor the sheet changes.
  function openEarnNowModal(kind: SelectAmountDenomType) {
    if (obstacle) return showAlert({ level: ZeltoNotificationLevel.WARNING, title: obstacle });
    // Set together with the sheet, so that LivePurchase knows which way of choosing the amount was
    // asked for when it opens.
    setAmountKind(kind);
    handleSelectedModal('earnNow');
  }

  const { has_party_goal_been_met: hasPartyGoalBeenMet, party_media: media } = party;
  // The lists tell of the bonus too.
  useEffect(() => {
    // Runs when the page opens with the goal already met, and again when the flag turns true while
    // it is open. Party loads the record anew about every second, so depending on the whole party
    // instead of the flag could reload the lists each time.
    if (hasPartyGoalBeenMet) void loadFirstParties();
  }, [hasPartyGoalBeenMet]);

  // The goal's numbers are worked out at the press and travel as parameters, so the details page
  // receives them as they stood at that moment.
  const openDetails = () =>
    navigation.navigate('FullPartyDetailsPage', {
      party,
      hasPartyGoalBeenMet,
      goalPercent: goalPercentOf(party),
      peopleShoppedSoFar: peopleShoppedIn(party),
      status: 'live',
    });

  // The pictures of the invitation are used again if the party says that both are the same,
  // otherwise the live ones. While the party is paused, a single chip replaces both "LIVE" and the
  // countdown. LivePurchase is a sibling of the scene, not a part of its panel.
  return (
    <>
      <PartyScene
        pictures={media?.is_rsvp_and_live_media_same ? media.rsvp_media : media?.live_media}
        top={
          <View style={styles.top}>
            <PartyLogo uri={party.logo_url.uri} isGoalMet={hasPartyGoalBeenMet} />
            <View style={styles.title}>
              <Text accessibilityRole="header" numberOfLines={1} style={typo.h7}>
                {party.name}
              </Text>
              <View style={styles.chips}>
                {party.is_paused ? (
                  <PartyChip isDark text="PAUSED" />
                ) : (
                  <>
                    <PartyChip isDark color={colors.quarla.functional.red} text="LIVE" />
                    <EndsIn endDate={party.end_date} />
                  </>
                )}
              </View>
            </View>
            <CircleButton hasBackground size="mid" onPress={() => navigation.goBack()} />
          </View>
        }
        side={
          <PartySide party={party} openShare={() => handleSelectedModal('share')} openDetails={openDetails} />
        }
        panel={
          <>
            <GoalPanel party={party} />
            <LiveActions
              party={party}
              price={price}
              onJoined={openRSVPConfirmationModal}
              onBuy={() => openEarnNowModal(SelectAmountDenomType.SINGLE_DENOMINATION)}
              onChooseAmount={() => openEarnNowModal(SelectAmountDenomType.MULTIPLE_DENOMINATION)}
            />
          </>
        }
      />
      <LivePurchase
        party={party}
        currentPrice={price}
        sheet={sheet}
        handleSelectedModal={handleSelectedModal}
        amountKind={amountKind}
        onPaying={onPaying}
      />
    </>
  );
}

/**
 * The title takes the width between logo and round button. That bounds the one-line name and gives
 * EndsIn its room to fill.
 */
const styles = StyleSheet.create({
  top: { ...layout.row.init, ...layout.row.vCenter, gap: size.fixed.extraSmall },
  title: { flex: 1, gap: 6 },
  chips: { ...layout.row.init, ...layout.row.vCenter, gap: 5 },
});
