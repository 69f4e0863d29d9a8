/*
 * Shows a party to someone who was invited, and leads on to it or to other parties. PartyInvite
 * loads the record again and again while it is in front, and shows AwaitedParty until there is
 * one. Invitation then works out whether the party has ended or is full, and from that follow both
 * the sentence shown and where the main button goes. InviteHeader presents inviter and merchant,
 * and Spots tells how many places are taken and which of the member's connections hold them.
 */
import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { useSelector } from 'react-redux';
import { HelpCenterArticle, intercom } from '@/api/helpCentre';
import { Avatar } from '@/components/avatars/Avatar';
import { PersonAvatar } from '@/components/avatars/PersonAvatar';
import { SocialAvatar } from '@/components/avatars/SocialAvatar';
import { CircleButton } from '@/components/buttons/CircleButton';
import { RoundedButton } from '@/components/buttons/RoundedButton';
import { BorderGradient } from '@/components/gradients/BorderGradient';
import { LinearTextGadient } from '@/components/gradients/LinearTextGadient';
import { DarkPage } from '@/components/page/DarkPage';
import { PageSafeArea } from '@/components/page/PageSafeArea';
import { PartyTimeLeft } from '@/components/parties/PartyTimeLeft';
import { atRate } from '@/components/parties/partyTexts';
import { Text } from '@/components/primitives/Text';
import { SmartScroll } from '@/components/scrolling/SmartScroll';
import { PartyStage } from '@/constants/appEnums';
import { useIsFocused, useNavigation } from '@/hooks/app/navigationHooks';
import { openSale } from '@/hooks/giftCards/openSale';
import { partyInviter } from '@/hooks/parties/partyInviter';
import { membersInFront, useConnectionIds } from '@/hooks/parties/partyMembers';
import { usePartyStage } from '@/hooks/parties/usePartyStage';
import { useViewedParty } from '@/hooks/parties/useViewedParty';
import type { PurchasePartyRecord } from '@/store/records/parties';
import type { RootState } from '@/store/store';
import { colors } from '@/theme/colors';
import { layout } from '@/theme/layout';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { formatDate } from '@/utils/dates';
import { AwaitedParty } from './AwaitedParty';

/** What a member sees first who follows a friend's link to a party. */
export function PartyInvite({ partyId }: { partyId: string }) {
  const navigation = useNavigation();
  // The party that it leads to lies above it. A failure here must not take the member from there.
  const isInFront = useIsFocused();
  // Asks every 500 ms, but only while this page is in front. Once another page covers it,
  // isWatched turns false, and it turns true again on return.
  const { party, isLost, waitAgain } = useViewedParty(partyId, {
    everyMs: 500,
    isWatched: isInFront,
    // Leaves for the shop, whereas Party goes back one page when its loading fails.
    onFailed: () => navigation.navigate('Shop'),
  });
  // Only a missing party brings up the waiting page. Once a record is there, the invitation stays,
  // whatever isLost says.
  if (!party) return <AwaitedParty isLost={isLost} onRetry={waitAgain} />;
  // The invitation is a component of its own, so its hooks and derived values can rely on a party
  // being there.
  return (
    <DarkPage>
      <Invitation party={party} />
    </DarkPage>
  );
}

function Invitation({ party }: { party: PurchasePartyRecord }) {
  const navigation = useNavigation();
  const { name, tiers, instant_rate, users, rsvp_max, is_rsvp, exclusive_rate_id } = party;
  // The stage comes from a hook and not from a field of the record, and InviteHeader asks the same
  // hook, so both go by the same rule.
  const hasEnded = usePartyStage(party) === PartyStage.ENDED;
  // Full only concerns people who have not joined. With 20 users and a maximum of 20, a newcomer
  // is turned away, while a member with is_rsvp true still gets in. Without a numeric maximum a
  // party is never full, and an is_rsvp of null counts as not joined.
  const isFull = typeof rsvp_max === 'number' && is_rsvp !== true && users.length >= rsvp_max;
  // Decides on three things at once: the inviting sentence, the line about the spots, and the
  // target of the main button.
  const isOpen = !hasEnded && !isFull;
  // Derived from the referral in the store and not from the party. Its name can be empty, in which
  // case the sentence speaks of "A friend".
  const inviter = partyInviter(useSelector(({ attribution }: RootState) => attribution.referral));
  // The first tier's rate goes before the instant one. Only null or undefined falls through, so a
  // tier rate of 0 is kept. If neither exists, the sentence drops "up to".
  const rate = tiers[0]?.rewardRatePercent ?? instant_rate;

  // The button looks the same in each case, only its target differs. For an open party the
  // navigation is handed to openSale as a callback, so that function determines when the party's
  // page opens. An ended or full party leads to the landing page instead.
  const letsParty = () =>
    isOpen
      ? void openSale(() => navigation.navigate('Party', { partyId: exclusive_rate_id }))
      : navigation.navigate('PartyLanding');

  // The footer stands outside the scrolling part, so the main button stays in view however long
  // the text is. It keeps clear of the bottom edge through its own safe area.
  return (
    <PageSafeArea>
      <View style={styles.bar}>
        <CircleButton hasBackground onPress={() => navigation.goBack()} />
        <RoundedButton
          size="button3"
          presentation="subtle"
          buttonText="What is a party?"
          onPress={() => void intercom.showArticle(HelpCenterArticle.ZELTO_PARTY)}
        />
      </View>
      <SmartScroll showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        <InviteHeader party={party} inviter={inviter} />
        {isOpen && (
          <>
            <PartySentence
              before={`${inviter.name || 'A friend'} is inviting you to earn ${rate == null ? '' : 'up to '}${atRate(rate, 'cashback')} at`}
              name={`${name}.`}
            />
            <Spots party={party} />
          </>
        )}
        {hasEnded && (
          <PartySentence
            before="Style by"
            name={name}
            after="has ended. Browse more Zelto parties to earn more together."
          />
        )}
        {isFull && (
          <PartySentence
            before="Style by"
            name={name}
            after="is full. Browse more Zelto parties to earn more together in the future."
          />
        )}
      </SmartScroll>
      <SafeAreaView edges={['bottom']} style={styles.footer}>
        <RoundedButton
          isFullWidth
          size="button1"
          presentation="gradient-horizontal"
          theme="multi9"
          buttonText="Let's party"
          onPress={letsParty}
        />
      </SafeAreaView>
    </PageSafeArea>
  );
}

function InviteHeader({
  party,
  inviter,
}: {
  party: PurchasePartyRecord;
  /**
   * Taken from partyInviter itself, so the type follows whatever that function returns.
   */
  inviter: ReturnType<typeof partyInviter>;
}) {
  const { logo_url, name, start_date, end_date } = party;
  // A live party shows its remaining time. Any other stage shows the start date, an ended party
  // included, or nothing if there is none.
  const isLive = usePartyStage(party) === PartyStage.LIVE;
  // The inviter's picture is hidden from screen readers. The logo of 48 sits in a gradient ring of
  // 54, which leaves 3 on each side, and is pulled 16 to the left over that picture.
  return (
    <View style={styles.header}>
      <View aria-hidden>
        <SocialAvatar
          size={54}
          primaryUrl={inviter.picture}
          primaryName={inviter.name}
          primaryUserId={inviter.seatId}
        />
      </View>
      <View style={styles.logo}>
        <BorderGradient isCircle theme="multi9" direction="horizontal" size={54}>
          <Avatar uri={logo_url.uri} size={48} color={colors.white} useZeltoAvatar />
        </BorderGradient>
      </View>
      <View style={styles.titles}>
        <Text accessibilityRole="header" numberOfLines={2} style={typo.h8}>
          {name}
        </Text>
        {isLive ? (
          <Text style={typo.cardBody3}>
            Live now{end_date ? ', ' : ''}
            <PartyTimeLeft endDate={end_date} textStyle={typo.cardBody3} />
          </Text>
        ) : (
          !!start_date && (
            <Text style={typo.cardBody3}>{formatDate(start_date, 'dddd, MMM DD @ hh:mm A')}</Text>
          )
        )}
      </View>
    </View>
  );
}

/** Only plain words can stand in one text, so the party's name is a line of its own. */
const PartySentence = ({ before, name, after }: { before: string; name: string; after?: string }) => (
  <View style={styles.sentence}>
    <Text style={typo.h5}>{before}</Text>
    <LinearTextGadient theme="multi9" gradientDirection="vertical" style={typo.h5}>
      {name}
    </LinearTextGadient>
    <Text style={typo.h5}>{after}</Text>
  </View>
);

/**
 * The most faces that Spots shows. It limits only the pictures, not the count in the text.
 */
const FRIENDS = 3;

/**
 * The faces and the number have different sources: the faces are the member's own connections, the
 * number covers all users of the party.
 */
function Spots({ party: { users, rsvp_max } }: { party: PurchasePartyRecord }) {
  const connectionIds = useConnectionIds();
  // Narrowed to connections before they are put in order, so no stranger can take one of the three
  // places. The slice then keeps the end of the ordered list: of five connections the last three
  // remain, of two both.
  const connections = users.filter(({ userId }) => connectionIds.has(userId));
  // The first of them lies on top.
  const friends = membersInFront(connections, connectionIds).members.slice(-FRIENDS);
  // With 12 users and a maximum of 50 the text reads "12 of 50 party spots filled". A missing or
  // zero maximum drops the middle part and gives "12 party spots filled". Without connections the
  // row of faces is left out, so that no empty gap precedes the text.
  return (
    <View style={styles.spots}>
      {friends.length > 0 && (
        <View aria-hidden style={styles.friends}>
          {friends.map(({ userId, userByUserId }, place) => (
            <PersonAvatar
              key={userId}
              hasBorder
              size={25}
              customBorderColor={colors.quarla.functional.black_100}
              person={{ userId, ...userByUserId }}
              containerStyle={place > 0 && styles.overlapping}
            />
          ))}
        </View>
      )}
      <Text style={typo.cardBody1}>
        {[users.length, ...(rsvp_max ? ['of', rsvp_max] : []), 'party spots filled'].join(' ')}
      </Text>
    </View>
  );
}

/**
 * Each face after the first moves 10 to the left over its neighbour, so three faces of 25 take 55
 * instead of 75. The scrolled content may grow, so it fills the height even when the text is
 * short.
 */
const styles = StyleSheet.create({
  bar: {
    ...layout.row.init,
    ...layout.row.vCenter,
    justifyContent: 'space-between',
    paddingHorizontal: size.fixed.regular,
    paddingVertical: size.fixed.extraSmall,
  },
  content: { flexGrow: 1, gap: size.fixed.large, padding: size.fixed.regular },
  header: { ...layout.row.init, ...layout.row.vCenter },
  logo: { marginLeft: -16 },
  titles: { flex: 1, gap: 6, marginLeft: size.fixed.small },
  sentence: { gap: 4 },
  spots: { ...layout.row.init, ...layout.row.vCenter, gap: size.fixed.extraSmall },
  friends: { flexDirection: 'row' },
  overlapping: { marginLeft: -10 },
  footer: { paddingHorizontal: size.fixed.regular, paddingVertical: size.fixed.small },
});
