/*
 * Puts together the page of an upcoming party by filling the slots of PartyScene: start chips and
 * a back button on top, the side column, the shop name with its rates, and a panel with the
 * checklist, the attendance line and the join actions. One sheet state from usePartySheet serves
 * the whole page. The children report a modal name to handleSelectedModal, and PartyModal renders
 * from the resulting sheet props. Whether the member is going decides the wording, picture and
 * target of the first row of the panel.
 */
import { StyleSheet, View } from 'react-native';
import { Avatar } from '@/components/avatars/Avatar';
import { CircleButton } from '@/components/buttons/CircleButton';
import { RuleDivider } from '@/components/dividers/RuleDivider';
import { Icon } from '@/components/icons/Icon';
import { icons } from '@/components/icons/icons';
import { illustrations } from '@/components/images/illustrations';
import { parties } from '@/components/images/parties';
import { PartyModal } from '@/components/parties/PartyModal';
import { Image } from '@/components/primitives/Image';
import { Text } from '@/components/primitives/Text';
import { Touchable } from '@/components/primitives/Touchable';
import { useNavigation } from '@/hooks/app/navigationHooks';
import { useConnectionIds } from '@/hooks/parties/partyMembers';
import { usePartySheet } from '@/screens/parties/cards/usePartySheet';
import { colors } from '@/theme/colors';
import { layout } from '@/theme/layout';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { displayUsersFriendsInfo } from './attendance';
import type { PartyPageProps } from './LivePartyDetailsPage';
import { PartyScene } from './PartyScene';
import { PartySide } from './PartySide';
import { RSVPActions } from './RSVPActions';
import { StartChips } from './StartChips';
import { WhatToExpect } from './WhatToExpect';

/** A party that is still to come: when, what for, and who else will be there. */
export function RSVPDetailsPage({ partyData: party, openRSVPConfirmationModal }: PartyPageProps) {
  const navigation = useNavigation();
  const connectionIds = useConnectionIds();
  // The handler and the sheet belong together: what the side column, the panel, the shop row or
  // the modal itself selects through the first shows up in the second. A second call of the hook
  // elsewhere on the page would have to share its state to reach this modal.
  const { handleSelectedModal, sheet } = usePartySheet();
  // Only an explicit true counts as going. With false, null or undefined the panel row offers the
  // party details instead of the checklist.
  const isGoing = party.is_rsvp === true;

  // The modal is a sibling of the scene, not a child, so it stays out of the scroll view and its
  // padding. A successful join goes another way: RSVPActions calls onJoined, which is the page's
  // openRSVPConfirmationModal prop.
  return (
    <>
      <PartyScene
        pictures={party.party_media?.rsvp_media}
        top={
          <View style={styles.top}>
            <StartChips party={party} />
            <CircleButton hasBackground size="mid" onPress={() => navigation.goBack()} />
          </View>
        }
        side={
          <PartySide
            party={party}
            openShare={() => handleSelectedModal('share')}
            openDetails={() => navigation.navigate('FullPartyDetailsPage', { party, status: 'upcoming' })}
          />
        }
        panel={
          <>
            <Touchable
              onPress={() => handleSelectedModal(isGoing ? 'partyChecklist' : 'details')}
              style={styles.checklist}
            >
              <Image
                source={isGoing ? parties.Cake : illustrations.BalloonDog}
                resizeMode="contain"
                style={styles.picture}
              />
              <Text style={[typo.cardTitle1, styles.grow]}>
                {isGoing ? 'Review the pre-party checklist' : 'View the party details'}
              </Text>
              <icons.navigation.ChevronRight width={18} height={18} />
            </Touchable>
            <RuleDivider size="sm" color={colors.white} style={styles.divider} />
            {displayUsersFriendsInfo(party, connectionIds)}
            <RSVPActions
              party={party}
              handleSelectedModal={handleSelectedModal}
              onJoined={openRSVPConfirmationModal}
            />
          </>
        }
      >
        <Touchable onPress={() => handleSelectedModal('details')} style={styles.shop}>
          <Avatar uri={party.logo_url.uri} size={30} color={colors.white} useZeltoAvatar />
          <Text accessibilityRole="header" numberOfLines={1} style={[typo.cardTitle1, styles.name]}>
            {party.name}
          </Text>
          <Icon type="Zelto" name="InfoOutline" size={16} />
        </Touchable>
        <WhatToExpect party={party} />
      </PartyScene>
      <PartyModal {...sheet} partyData={party} handleSelectedModal={handleSelectedModal} />
    </>
  );
}

/**
 * The shop row is as wide as its content, up to the full width. Only its name may shrink, so a
 * long name is cut to one line while the avatar and icon keep their places. The radius of 22 is
 * half the minimum height of 44, which gives round ends.
 */
const styles = StyleSheet.create({
  top: { ...layout.row.init, ...layout.row.vCenter, gap: size.fixed.extraSmall },
  shop: {
    ...layout.row.init,
    ...layout.row.vCenter,
    alignSelf: 'flex-start',
    maxWidth: '100%',
    gap: 8,
    minHeight: 44,
    paddingHorizontal: size.fixed.extraSmall,
    borderRadius: 22,
    backgroundColor: colors.quarla.functional.pure_black_half_transparent,
  },
  name: { flexShrink: 1 },
  checklist: { ...layout.row.init, ...layout.row.vCenter, gap: size.fixed.extraSmall, minHeight: 44 },
  picture: { width: 40, height: 40 },
  grow: { flex: 1 },
  divider: { opacity: 0.25 },
});
