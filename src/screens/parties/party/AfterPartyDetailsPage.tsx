import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Avatar } from '@/components/avatars/Avatar';
import { Icon } from '@/components/icons/Icon';
import { DarkPage } from '@/components/page/DarkPage';
import { PartyPicture } from '@/components/parties/PartyCard';
import { chipText, PartyChip } from '@/components/parties/PartyChip';
import { PartyTimeLeft } from '@/components/parties/PartyTimeLeft';
import { firstPicture } from '@/components/parties/partyTexts';
import { Text } from '@/components/primitives/Text';
import { SmartScroll } from '@/components/scrolling/SmartScroll';
import { settings } from '@/constants/settings';
import { useNavigation } from '@/hooks/app/navigationHooks';
import type { PartyMedia, PurchasePartyRecord } from '@/store/records/parties';
import { colors } from '@/theme/colors';
import { layout } from '@/theme/layout';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { GoalResult } from './GoalResult';
import { ResultCards } from './ResultCards';

/** The featured picture only stands in for pictures that the party's owner has taken away. */
function pictureOf(media: PartyMedia | null | undefined) {
  const pictures = media?.rsvp_media?.length === 0 ? media.featured_image : media?.rsvp_media;
  return firstPicture(pictures) ?? settings.partyPictureUrl;
}

/** A party that is over: what all have reached, and what this member has got. */
export function AfterPartyDetailsPage({ partyData: party }: { partyData: PurchasePartyRecord }) {
  const navigation = useNavigation();
  const insets = useSafeAreaInsets();
  return (
    <DarkPage>
      <PartyPicture url={pictureOf(party.party_media)} />
      <View style={[StyleSheet.absoluteFill, styles.overlay]} />
      <SmartScroll
        showsVerticalScrollIndicator={false}
        contentContainerStyle={[
          styles.content,
          {
            paddingTop: insets.top + size.fixed.extraSmall,
            paddingBottom: Math.max(insets.bottom, size.fixed.regular),
          },
        ]}
      >
        <View style={styles.header}>
          <Avatar uri={party.logo_url.uri} size={40} color={colors.white} useZeltoAvatar />
          <Text accessibilityRole="header" numberOfLines={2} style={styles.name}>
            {party.name}
          </Text>
          <Icon
            type="Feather"
            name="x"
            color={colors.white}
            aria-label="Close"
            onPress={() => navigation.goBack()}
          />
        </View>
        {!!party.end_date && (
          <View style={styles.inset}>
            <PartyChip isDark>
              <PartyTimeLeft endDate={party.end_date} textStyle={styles.ended} />
            </PartyChip>
          </View>
        )}
        <View style={styles.inset}>
          <GoalResult party={party} />
        </View>
        <ResultCards party={party} />
      </SmartScroll>
    </DarkPage>
  );
}

const styles = StyleSheet.create({
  overlay: { backgroundColor: 'rgba(23, 1, 0, 0.8)' },
  content: { flexGrow: 1, gap: size.fixed.regular },
  header: {
    ...layout.row.init,
    ...layout.row.vCenter,
    gap: size.fixed.extraSmall,
    paddingHorizontal: size.fixed.regular,
  },
  name: { ...typo.h7, flex: 1 },
  ended: { ...chipText, color: colors.white },
  inset: { paddingHorizontal: size.fixed.regular },
});
