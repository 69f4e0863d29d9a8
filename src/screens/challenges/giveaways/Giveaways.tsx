/*
 * Lays out the giveaway's page as one scroll: a dark head with the month, the prize and the
 * member's entries, then the explanation, the past winners and the things to know. useGiveaway
 * supplies the figures, which go straight down to the parts that show them. Nothing here waits for
 * them, so a figure that is undefined is met by each part's own fallback. In the head, the cheques
 * and the prize's letters take their size from the window's width.
 */
import { Image, StyleSheet, useWindowDimensions, View } from 'react-native';
import { BackButton } from '@/components/buttons/BackButton';
import { RuleDivider } from '@/components/dividers/RuleDivider';
import { GradientBorderView } from '@/components/gradients/GradientBorderView';
import { rewardStatusImages } from '@/components/images/challenges';
import { useInsets } from '@/components/modals/insets';
import { Page } from '@/components/page/Page';
import { useLightStatusBar } from '@/components/page/useLightStatusBar';
import { Text } from '@/components/primitives/Text';
import { SmartScroll } from '@/components/scrolling/SmartScroll';
import { useByClock } from '@/hooks/app/useByClock';
import { useGiveaway } from '@/hooks/challenges/useGiveaway';
import { colors } from '@/theme/colors';
import { Ground } from '@/theme/ground';
import { layout } from '@/theme/layout';
import { size } from '@/theme/size';
import { useResolvedTheme } from '@/theme/themes';
import { typo } from '@/theme/typo';
import { getEndOfMonthFormatted } from '@/utils/dates';
import { IS_IOS } from '@/utils/device';
import { EntryMarks } from './EntryMarks';
import { GiveawayPrize } from './GiveawayPrize';
import { PastWinners } from './PastWinners';
import { ThingsToKnow } from './ThingsToKnow';

const { black_100, black_120, black_150, black_300, white } = colors.quarla.functional;

/** Of the page's width: on a narrow phone too the letters stay between the cheques. */
const PRIZE_SHARE = 0.23;
/**
 * Also of the width. The cheques must shrink along with the letters, or they would run into them
 * on a narrow phone.
 */
const CHEQUE_SHARE = 0.28;

/** The monthly giveaway: its prize, the member's entries, and how it works. */
export function Giveaways() {
  // The head is dark up to the top edge, so the status bar over it has to be light.
  useLightStatusBar();
  // The head takes the top inset as its own padding, so that its dark ground reaches up behind the
  // status bar. The bottom inset goes to the end of the scroll's content.
  const { top, bottom } = useInsets();
  const { width } = useWindowDimensions();
  // Square. On a width of 390 each side is 109.2, and the prize's letters come to 89.7 on iOS,
  // while elsewhere the limit of 84 holds.
  const cheque = { width: width * CHEQUE_SHARE, height: width * CHEQUE_SHARE };
  // As long as these are undefined, the entries show as 1 and the prize's middle line stays blank.
  const { dailyEntries, monthlyEntries, rewardAmount } = useGiveaway();
  return (
    <Page>
      <SmartScroll clockGround={black_100} contentContainerStyle={{ paddingBottom: bottom }}>
        <Ground name="dark">
          <View style={[styles.top, { paddingTop: Math.max(top, size.fixed.regular) }]}>
            <TopRow />
            <View style={styles.prize}>
              <Image
                aria-hidden
                source={rewardStatusImages.Cheque}
                style={[styles.cheque, cheque, styles.right]}
              />
              <Image
                aria-hidden
                source={rewardStatusImages.Cheque}
                style={[styles.cheque, cheque, styles.left]}
              />
              <GiveawayPrize
                rewardAmount={rewardAmount}
                size={Math.min(IS_IOS ? 92 : 84, width * PRIZE_SHARE)}
              />
            </View>
            <GiveawayEntries dailyEntries={dailyEntries} monthlyEntries={monthlyEntries} />
          </View>
        </Ground>
        <InfoSection />
        <RuleDivider size="lg" />
        <PastWinners />
        <ThingsToKnow />
      </SmartScroll>
    </Page>
  );
}

/**
 * The three children are spread over the row, with the empty one at the end as a counterweight to
 * the button. The hook may stand inside the JSX because every render reaches it.
 */
function TopRow() {
  return (
    <View style={styles.row}>
      <BackButton backgroundColor={black_120} />
      <Text accessibilityRole="header" style={styles.month}>
        {useByClock(() => getEndOfMonthFormatted('MMMM YYYY'))}
      </Text>
      <View style={styles.spacer} />
    </View>
  );
}

interface GiveawayEntriesProps {
  /**
   * Left undefined, it falls back to 1 in EntryMarks and not here.
   */
  dailyEntries?: number;
  monthlyEntries?: number | string;
}

/**
 * Unlike the smaller card, this one has no loading state: its fallbacks show at once and are
 * replaced when the figures come.
 */
function GiveawayEntries({ dailyEntries, monthlyEntries = 1 }: GiveawayEntriesProps) {
  // The same theme and gradient as the prize's letters, here for the border around the entries.
  const { secondaryGradient } = useResolvedTheme('multi11', 'multi11');
  return (
    <GradientBorderView gradientProps={secondaryGradient} style={styles.entries}>
      <View style={styles.half}>
        <Text style={styles.label}>DAILY ENTRIES</Text>
        <EntryMarks dailyEntries={dailyEntries} size={24} />
      </View>
      <View style={[styles.half, styles.atEnd]}>
        <Text style={[styles.label, styles.endsRight]}>ENTRIES THIS MONTH</Text>
        <View style={styles.figure}>
          <Text style={styles.count}>{monthlyEntries}</Text>
          <Image aria-hidden source={rewardStatusImages.GiveawayEntry} style={styles.entry} />
        </View>
      </View>
    </GradientBorderView>
  );
}

/**
 * The number of times a day is written into the text and has to agree with the number of marks in
 * EntryMarks.
 */
const InfoSection = () => (
  <View style={styles.info}>
    <Text accessibilityRole="header" style={typo.h6}>
      Get more chances to win
    </Text>
    <Text style={styles.infoText}>
      Each time you open the Zelto app, you’ll receive entries to the Zelto monthly giveaway, up to 3 times a
      day.
    </Text>
  </View>
);

/**
 * The cheques reach 45 and 55 beyond the sides of the prize's box, whatever their size. Their
 * turns of 20 and 200 degrees are half a circle apart, so the same picture points opposite ways.
 */
const styles = StyleSheet.create({
  top: { paddingHorizontal: size.fixed.regular, paddingBottom: size.fixed.large, backgroundColor: black_100 },
  row: { ...layout.row.init, ...layout.row.vCenter, justifyContent: 'space-between' },
  month: { ...typo.title5, color: white },
  // As wide as the button, so that the month stands in the middle.
  spacer: { width: 30 },
  prize: { ...layout.center, paddingVertical: size.fixed.extraLarge },
  cheque: { position: 'absolute' },
  right: { top: -10, right: -45, transform: [{ rotate: '20deg' }] },
  left: { bottom: 5, left: -55, transform: [{ rotate: '200deg' }] },
  entries: {
    ...layout.row.init,
    gap: size.fixed.small,
    padding: size.fixed.small,
    borderWidth: 1,
    borderRadius: 20,
    backgroundColor: black_100,
  },
  half: { flex: 1, gap: size.fixed.extraSmall },
  atEnd: { alignItems: 'flex-end' },
  label: { ...typo.label4, color: black_300 },
  endsRight: { textAlign: 'right' },
  figure: { ...layout.row.init, ...layout.row.vCenter, gap: 6 },
  count: { ...typo.h6, color: white },
  entry: { width: 24, height: 24 },
  info: { gap: size.fixed.extraSmall, padding: size.fixed.regular, paddingVertical: size.fixed.large },
  infoText: { ...typo.cardBody1, color: black_150 },
});
