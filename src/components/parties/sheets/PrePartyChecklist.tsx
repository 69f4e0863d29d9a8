import { useNavigation } from '@react-navigation/native';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { HelpCenterArticle, intercom } from '@/api/helpCentre';
import type { PurchasePartyRecord } from '@/store/records/parties';
import { colors } from '@/theme/colors';
import { Ground } from '@/theme/ground';
import { layout } from '@/theme/layout';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { icons } from '../../icons/icons';
import { backgroundImages } from '../../images/backgrounds';
import { illustrations } from '../../images/illustrations';
import { Image } from '../../primitives/Image';
import { Text } from '../../primitives/Text';
import { Touchable } from '../../primitives/Touchable';
import type { PartyModalName } from '../partyModalName';

export interface PrePartyChecklistProps {
  partyData: Pick<PurchasePartyRecord, 'is_paused'>;
  /** Leads on to another sheet of the page. */
  handleSelectedModal?: (name: PartyModalName) => void;
  /** Only where the list stands in a sheet. */
  closeModal?: () => void;
}

/** On a narrower phone, or with larger letters, the lines of the texts would break once more, after a word or two. */
const LINES_FIT_FROM = 375;

/** What helps to get the most of a party before it starts. */
export function PrePartyChecklist({ partyData, handleSelectedModal, closeModal }: PrePartyChecklistProps) {
  const navigation = useNavigation();
  const { width, fontScale } = useWindowDimensions();
  const hasRoomForLines = width / fontScale >= LINES_FIT_FROM;

  function inviteFriends() {
    if (partyData.is_paused) return;
    if (handleSelectedModal) return handleSelectedModal('share');
    closeModal?.();
    navigation.navigate('InviteContacts');
  }

  const steps = [
    {
      picture: backgroundImages.HotelBell1,
      title: 'Get notified',
      text: 'Add to your calendar or opt for notifications on\nyour phone.',
      onPress: () => handleSelectedModal?.('calendar'),
    },
    {
      picture: illustrations.Cherries,
      title: 'Invite your friends',
      text: 'You don’t have to invite anyone but more\nguests make it more likely everyone will\nearn a higher cashback rate.',
      onPress: inviteFriends,
    },
    {
      picture: illustrations.BalloonDog,
      title: 'Review the party guide',
      text: 'Check out our help center article for\nanswers to frequently asked questions.',
      onPress: () => void intercom.showArticle(HelpCenterArticle.ZELTO_PARTY),
    },
  ];

  return (
    <Ground name="dark">
      <View style={styles.list}>
        {steps.map(({ picture, title, text, onPress }) => (
          <Touchable key={title} onPress={onPress} style={styles.step}>
            <Image aria-hidden source={picture} resizeMode="contain" style={styles.picture} />
            <View style={styles.texts}>
              <View style={styles.title}>
                <Text style={typo.cardTitle1}>{title}</Text>
                <RoundChevron />
              </View>
              <Text textColor={black_300} style={typo.cardBody4}>
                {hasRoomForLines ? text : text.replaceAll('\n', ' ')}
              </Text>
            </View>
          </Touchable>
        ))}
      </View>
    </Ground>
  );
}

/** Says that a box leads on. The box takes the press. */
const RoundChevron = () => (
  <View style={styles.chevron}>
    <icons.ChevronRight width={12} height={12} color={colors.quarla.functional.white} />
  </View>
);

const { black_120, black_150, black_300 } = colors.quarla.functional;

const styles = StyleSheet.create({
  list: { gap: size.fixed.extraSmall },
  step: {
    ...layout.row.init,
    ...layout.row.vCenter,
    gap: size.fixed.extraSmall,
    padding: 12,
    borderRadius: 15,
    backgroundColor: black_120,
  },
  picture: { width: 40, height: 40 },
  texts: { flex: 1, gap: 4 },
  // Beside the title alone: the lines below need the whole width on a small phone.
  title: { ...layout.row.init, ...layout.row.vCenter, justifyContent: 'space-between' },
  chevron: { ...layout.center, width: 24, height: 24, borderRadius: 12, backgroundColor: black_150 },
});
