import { StyleSheet, View } from 'react-native';
import { CircleButton } from '@/components/buttons/CircleButton';
import { RoundedButton } from '@/components/buttons/RoundedButton';
import { Icon } from '@/components/icons/Icon';
import { icons } from '@/components/icons/icons';
import type { PartyModalName } from '@/components/parties/partyModalName';
import { closedReason } from '@/hooks/parties/liveParty';
import { useJoinParty } from '@/hooks/parties/useJoinParty';
import type { PurchasePartyRecord } from '@/store/records/parties';
import { colors } from '@/theme/colors';
import { layout } from '@/theme/layout';
import { size } from '@/theme/size';
import { ClosedParty } from './ClosedParty';

const { black_100, powder } = colors.quarla.functional;

/** Joining a party that is ahead, and once that is done bringing others along. */
export function RSVPActions({
  party,
  handleSelectedModal,
  onJoined,
}: {
  party: PurchasePartyRecord;
  handleSelectedModal: (name: PartyModalName) => void;
  onJoined: () => void;
}) {
  const { addUser, isLoading } = useJoinParty();
  const closed = closedReason(party);
  if (closed) return <ClosedParty reason={closed} />;

  async function handleRSVPButtonClick() {
    if (party.is_rsvp) return handleSelectedModal('partyChecklist');
    if (await addUser(party.exclusive_rate_id)) onJoined();
  }
  const share = () => handleSelectedModal('share');

  return party.is_rsvp === false ? (
    <View style={styles.row}>
      <View style={styles.grow}>
        <RoundedButton
          isFullWidth
          size="button1"
          presentation="gradient-horizontal"
          theme="multi12"
          buttonText="RSVP"
          loading={isLoading}
          onPress={handleRSVPButtonClick}
        />
      </View>
      <CircleButton size="lg" backgroundColor={powder} accessibilityLabel="Share party" onPress={share}>
        <icons.PaperPlaneFill width={20} height={20} color={black_100} />
      </CircleButton>
    </View>
  ) : (
    <View style={styles.row}>
      <RoundedButton
        size="button1"
        presentation="accent-border"
        buttonText="Going"
        rightElement={<Icon type="Zelto" name="Check" size={16} color={powder} />}
        loading={isLoading}
        onPress={handleRSVPButtonClick}
      />
      <View style={styles.grow}>
        <RoundedButton
          isFullWidth
          size="button1"
          presentation="accent"
          buttonText="Share party"
          leftElement={<icons.PaperPlaneFill width="100%" height="100%" color={black_100} />}
          onPress={share}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { ...layout.row.init, ...layout.row.vCenter, gap: size.fixed.extraSmall },
  grow: { flex: 1 },
});
