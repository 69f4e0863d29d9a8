/*
 * Explains the earnings of a gift card before the member goes on to buy it. One box tells the
 * instant rate, and a party with tiers gets a second box for the bonus, joined to the first by a
 * short line. Continue leads to the purchase, or to the sheet about the spending limit if all has
 * been spent. The rates, the goal and the number of people come from the party hooks, so this code
 * only words and draws them.
 */
import type { ReactNode } from 'react';
import { type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { hasSpentAll } from '@/hooks/parties/liveParty';
import { hasReachedGoal } from '@/hooks/parties/partyGoal';
import { bonusRateOf } from '@/hooks/parties/partyRates';
import { calculateNumberOfPeopleStillNeedToShop } from '@/hooks/parties/partyRecords';
import type { PurchasePartyRecord } from '@/store/records/parties';
import { colors } from '@/theme/colors';
import { layout } from '@/theme/layout';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { RoundedButton } from '../../buttons/RoundedButton';
import { BorderGradient } from '../../gradients/BorderGradient';
import { illustrations } from '../../images/illustrations';
import { parties } from '../../images/parties';
import { Image } from '../../primitives/Image';
import { Text } from '../../primitives/Text';
import { PartyPanel } from '../PartyPanel';
import type { PartyModalName } from '../partyModalName';
import { bonusText, earnAt } from '../partyTexts';
import { DismissButton, type PartySheetProps } from './SheetFoot';

export interface EarnNowInfoModalProps extends PartySheetProps {
  /** Goes on to the purchase. */
  openPrepayment?: () => void;
  /**
   * Continue calls this when all has been spent. Without it that press does nothing.
   */
  handleSelectedModal?: (name: PartyModalName) => void;
}

/** What a purchase earns at once, and what it may earn when the party ends. */
export function EarnNowInfoModal({
  partyData,
  closeModal,
  openPrepayment,
  handleSelectedModal,
}: EarnNowInfoModalProps) {
  const { merchant_name, instant_rate, tiers } = partyData;
  // Only tells whether there are tiers at all. The rate in the bonus box comes from bonusRateOf,
  // so the order of the list does not matter here.
  const [tier] = tiers;

  function goOn() {
    // One sheet makes room for the other in the same window.
    if (hasSpentAll(partyData)) return handleSelectedModal?.('spendReached');
    // Reached only while there is something left to spend. This sheet closes before the purchase
    // opens, whereas the way to 'spendReached' returns above without closing, since PartyModal
    // just changes what its open window holds.
    closeModal();
    openPrepayment?.();
  }

  // A rate of 5 reads "Earn 5%" over "Earn up to 5% when you buy now". Null or undefined reads
  // "Earn cashback" over "Earn cashback when you buy now". A rate of 0 is still shown as a number.
  return (
    <PartyPanel>
      <View style={styles.head}>
        <Text center accessibilityRole="header" style={typo.h7}>
          {merchant_name ? `${merchant_name} gift card` : 'Gift card'}
        </Text>
        <Text center textColor={black_300} style={typo.cardBody3}>
          Exclusions apply
        </Text>
      </View>
      <View>
        <Box badge={<Badge picture={illustrations.Coin} style={styles.filled} />}>
          <Text style={typo.h7}>{earnAt(instant_rate)}</Text>
          <Text textColor={black_300} style={typo.cardBody3}>
            {`Earn ${instant_rate == null ? 'cashback' : `up to ${instant_rate}%`} when you buy now`}
          </Text>
        </Box>
        {tier && (
          <>
            <View style={styles.line} />
            <Bonus party={partyData} />
          </>
        )}
      </View>
      <RoundedButton isFullWidth size="button1" presentation="accent" buttonText="Continue" onPress={goOn} />
      <DismissButton onPress={closeModal} />
    </PartyPanel>
  );
}

function Bonus({ party }: { party: PurchasePartyRecord }) {
  // Badge, caption and caption colour all follow this one answer, so they cannot contradict each
  // other.
  const isUnlocked = hasReachedGoal(party);
  // Shown only while the bonus is locked.
  const people = calculateNumberOfPeopleStillNeedToShop(party);
  return (
    <Box
      badge={
        isUnlocked ? (
          <BorderGradient theme="multi12" direction="vertical" style={styles.ring}>
            <Badge picture={parties.Cake} style={styles.ringed} />
          </BorderGradient>
        ) : (
          <Badge picture={illustrations.Lock} style={styles.outlined} />
        )
      }
    >
      <View style={styles.status}>
        <Text textColor={isUnlocked ? yellow_200 : powder} style={typo.caption1}>
          {isUnlocked ? 'BONUS UNLOCKED' : `UNLOCK IF ${people} MORE PEOPLE SHOP`}
        </Text>
        <Image aria-hidden source={illustrations.Target} resizeMode="contain" style={styles.target} />
      </View>
      <Text style={typo.h7}>{bonusText(bonusRateOf(party))}</Text>
      <Text textColor={black_300} style={typo.cardBody3}>
        You’ll get bonus cashback on your spend when the party ends.
      </Text>
    </Box>
  );
}

/**
 * The words take the width that the badge leaves, so a long text wraps instead of pushing out of
 * the box.
 */
const Box = ({ badge, children }: { badge: ReactNode; children: ReactNode }) => (
  <View style={styles.box}>
    {badge}
    <View style={styles.words}>{children}</View>
  </View>
);

/**
 * The given style comes after the common one and may override it: the badge within the gradient
 * makes itself smaller that way.
 */
const Badge = ({ picture, style }: { picture: ImageSourcePropType; style: object }) => (
  <View style={[styles.badge, style]}>
    <Image aria-hidden source={picture} resizeMode="contain" style={styles.picture} />
  </View>
);

/**
 * The style sheet reads these as the module loads, so they have to stay above it. The components
 * further up read them only when they render.
 */
const { black_100, black_120, black_300, powder } = colors.quarla.functional;
const { yellow_200 } = colors.quarla.gradient;

/**
 * Other sizes follow from it: the picture is 52 × 0.6 = 31.2 wide, and the badge within the
 * gradient 52 - 4 = 48.
 */
const BADGE = 52;
/**
 * Both the padding of a box and part of the line's margin. With half a badge added, 26, the line
 * starts under the middle of the badges; a box with another padding would put it out of place.
 */
const INSET = size.fixed.small;

const styles = StyleSheet.create({
  head: { gap: 4 },
  box: {
    ...layout.row.init,
    ...layout.row.vCenter,
    gap: size.fixed.small,
    padding: INSET,
    borderRadius: 15,
    backgroundColor: black_120,
  },
  words: { flex: 1, gap: 4 },
  line: { width: 1, height: size.fixed.small, marginLeft: INSET + BADGE / 2, backgroundColor: powder },
  badge: { ...layout.center, width: BADGE, height: BADGE, borderRadius: BADGE / 2 },
  filled: { backgroundColor: powder },
  outlined: { borderWidth: 1, borderColor: powder },
  ring: { borderRadius: BADGE / 2 },
  ringed: { width: BADGE - 4, height: BADGE - 4, backgroundColor: black_100 },
  picture: { width: BADGE * 0.6, height: BADGE * 0.6 },
  status: { ...layout.row.init, ...layout.row.vCenter, gap: 5 },
  target: { width: 14, height: 14 },
});
