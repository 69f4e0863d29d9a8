/*
 * Draws the coloured head of the network page: the title, the total size and a sideways row of up
 * to three warning cards. The cards concern the member's own eligibility, the people at risk and
 * the invites whose bonus is about to lapse, and each leads to the screen where something can be
 * done about it. Everything shown comes from props; the component itself only decides, through
 * useByClock, which deadlines are near or past. Each card is left out when its case does not
 * apply, so the row may be empty.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { SocialAvatar } from '@/components/avatars/SocialAvatar';
import { BackButton } from '@/components/buttons/BackButton';
import { GradientBackground } from '@/components/gradients/GradientBackground';
import { ForwardCircle } from '@/components/lists/ForwardCircle';
import { Text } from '@/components/primitives/Text';
import { settings } from '@/constants/settings';
import { useNavigation } from '@/hooks/app/navigationHooks';
import { useByClock } from '@/hooks/app/useByClock';
import type { PendingVoucherInvitee } from '@/hooks/boosts/usePendingVouchers';
import type { AtRiskMember } from '@/hooks/network/useNetworkUsersAtRisk';
import { colors } from '@/theme/colors';
import { layout } from '@/theme/layout';
import { size } from '@/theme/size';
import type { ThemeChoice } from '@/theme/themes';
import { typo } from '@/theme/typo';
import { formatDate } from '@/utils/dates';
import { formatNumber } from '@/utils/numbers';
import { bonusDollars, expiresSoon } from '../invite/inviteBonuses';
import { TimeLeft, Warning } from '../networkLabels';
import { expiredTexts, hasLostNetwork, isAlmostOver } from '../royalties/eligibility';
import { LearnButton } from '../royalties/RoyaltyPage';
import { AtRiskAvatar } from './AtRiskAvatar';
import { FullCard } from './networkCards';
import { atRiskLabel } from './peopleTexts';

interface NetworkHeaderProps {
  theme?: ThemeChoice;
  /**
   * Undefined means not known yet and is shown as a dash, while 0 is shown as a number.
   */
  totalNetworkSize?: number;
  maxersAtRisk: readonly AtRiskMember[];
  /** The end of the member's own eligibility. */
  eligibilityStatus?: string | null;
  /**
   * Not shown in the header itself; it is only handed on to NetworkShuffle, which has no query of
   * its own.
   */
  userNextNetworkCompressionDate?: string | null;
  stackAvatar?: ReactNode;
  /**
   * The caller filters by status. Here the list is narrowed once more, to those expiring soon.
   */
  myPendingInvites: readonly PendingVoucherInvitee[];
}

/** Of so many some lie beyond the card's edge. */
const FACES = 10;

/** The size of the network, and what the member should not miss. */
export function NetworkHeader({
  theme,
  totalNetworkSize,
  maxersAtRisk,
  eligibilityStatus: endDate,
  userNextNetworkCompressionDate: dateShuffle,
  stackAvatar,
  myPendingInvites,
}: NetworkHeaderProps) {
  const { navigate } = useNavigation();
  // Read through the hook rather than once, so that the card widths below follow a rotation or a
  // resized window.
  const { width } = useWindowDimensions();
  // Where the screen has no inset at the top this is 0, and the regular spacing takes its place
  // through Math.max. The 8 points are added in either case.
  const { top } = useSafeAreaInsets();
  // Invites without an expiry date are dropped before expiresSoon sees them. This list then drives
  // the whole bonus card: whether it appears, its dollar amount, its wording and its faces.
  const expiring = useByClock(() =>
    myPendingInvites.filter(({ expiryDate }) => expiryDate && expiresSoon(expiryDate)),
  );
  // Where both this and isEnding hold, this one wins in the label and the texts. The card also
  // requires an end date, since TimeLeft and formatDate need one.
  const isOver = useByClock(() => hasLostNetwork(endDate));
  const isEnding = useByClock(() => !!endDate && isAlmostOver(endDate));
  // Of three cards the next one shows at the edge.
  const hasAll = (isEnding || isOver) && maxersAtRisk.length > 0 && expiring.length > 0;
  // With a window 400 points wide this is 320, against 360 for the wider form. The bonus card uses
  // the narrow width at all times, the other two only when all three cases hold.
  const narrow = { width: 0.8 * width };
  const card = hasAll ? narrow : { width: 0.9 * width };

  // Labels count everybody, faces only the first ten: with 12 people at risk the label is made for
  // 12 and 10 avatars follow. The press hands the full list to NetworkShuffle, not the shortened
  // one, because that screen draws its rows from the route's params. The bonus text follows the
  // number as well, "1 referral" but "2 referrals".
  return (
    <GradientBackground theme={theme} style={{ paddingTop: Math.max(top, size.fixed.regular) + 8 }}>
      <View style={[styles.inset, styles.ends]}>
        <BackButton />
        <LearnButton url={settings.generalArticlesUrl} presentation="light" />
      </View>
      <Text accessibilityRole="header" style={[typo.h4, styles.inset, styles.title]}>
        My Network
      </Text>
      <View style={[styles.inset, styles.ends]}>
        <Text
          style={typo.cardBody1}
        >{`Total network size: ${totalNetworkSize === undefined ? '–' : formatNumber(totalNetworkSize)}`}</Text>
        {stackAvatar}
      </View>
      <ScrollView
        horizontal
        bounces={false}
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.cards}
      >
        {endDate && (isEnding || isOver) ? (
          <FullCard
            style={card}
            topLeftELement={<Warning text={`ELIGIBILITY ${isOver ? 'EXPIRED' : 'EXPIRING SOON'}`} />}
            topRightElement={<ForwardCircle isOnCard />}
            middleElement={<TimeLeft until={endDate} backgroundColor={colors.quarla.functional.black_400} />}
            bottomElement={
              <View style={styles.texts}>
                <Text style={typo.title5}>
                  {isOver
                    ? expiredTexts.title
                    : `Spend $20 by ${formatDate(endDate, 'MM/DD')} to keep your network`}
                </Text>
                <Text textColor={colors.secondaryText} style={typo.cardBody3}>
                  {isOver
                    ? expiredTexts.text
                    : 'Once you lose eligibility, you’ll lose your network and the royalties that come from it'}
                </Text>
              </View>
            }
            onPress={() => navigate('RoyaltiesEligibilityView')}
          />
        ) : null}
        {maxersAtRisk.length > 0 ? (
          <FullCard
            style={card}
            topLeftELement={<Warning text={atRiskLabel(maxersAtRisk.length)} />}
            topRightElement={<ForwardCircle isOnCard />}
            middleElement="Help these people become active this month so they don’t miss out."
            bottomElement={
              <Faces>
                {maxersAtRisk.slice(0, FACES).map((member) => (
                  <AtRiskAvatar key={member.userId} member={member} />
                ))}
              </Faces>
            }
            onPress={() => navigate('NetworkShuffle', { dateShuffle, maxersAtRisk })}
          />
        ) : null}
        {expiring.length > 0 ? (
          <FullCard
            style={narrow}
            topLeftELement={<Warning text={`$ ${bonusDollars(expiring.length)} EXPIRING SOON`} />}
            topRightElement={<ForwardCircle isOnCard />}
            middleElement={`Help these ${expiring.length} ${expiring.length > 1 ? 'referrals' : 'referral'} qualify their account so you can earn invite bonuses.`}
            bottomElement={
              <Faces>
                {expiring.slice(0, FACES).map(({ userId, firstName, avartarUrl }) => (
                  <SocialAvatar
                    key={userId}
                    size={32}
                    primaryUrl={avartarUrl}
                    primaryName={firstName}
                    primaryUserId={userId}
                  />
                ))}
              </Faces>
            }
            onPress={() => navigate('InviteBonuses')}
          />
        ) : null}
      </ScrollView>
    </GradientBackground>
  );
}

/**
 * A sideways scroller inside the sideways row of cards, so both compete for the same swipe. When
 * the faces fit and nothing here can scroll, the bounce has to be off, or this inner view would
 * still take the gesture on iOS.
 */
const Faces = ({ children }: { children: ReactNode }) => (
  <ScrollView
    horizontal
    // Few faces leave the swipe to the cards.
    alwaysBounceHorizontal={false}
    showsHorizontalScrollIndicator={false}
    style={styles.row}
    contentContainerStyle={styles.faces}
  >
    {children}
  </ScrollView>
);

/**
 * The 2 points of padding in faces match the 2 points by which the dot in AtRiskAvatar stands out.
 * A scroll view clips its content, so with less padding the dots would be cut at the bottom and on
 * the last face. Change the two together.
 */
const styles = StyleSheet.create({
  inset: { paddingHorizontal: size.fixed.regular },
  ends: { ...layout.row.init, ...layout.row.vCenter, justifyContent: 'space-between' },
  title: { marginTop: 35, marginBottom: size.fixed.extraSmall },
  cards: { gap: size.fixed.extraSmall, padding: size.fixed.regular },
  texts: { gap: 4 },
  // Beside a higher card it would grow, and the warning dots would leave their faces.
  row: { flexGrow: 0 },
  faces: { gap: size.fixed.extraSmall, paddingRight: 2, paddingBottom: 2 },
});
