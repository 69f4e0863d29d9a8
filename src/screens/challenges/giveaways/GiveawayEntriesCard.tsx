/*
 * Draws a card that leads to the Giveaways page, with the prize between two cheques above and the
 * day's and the month's entries below. It fetches nothing: the figures come from whoever renders
 * it and are passed on to GiveawayPrize and EntryMarks. While loading is set, both counts are held
 * back, but the prize is drawn with whatever amount there is.
 */
import { Image, StyleSheet, View } from 'react-native';
import { rewardStatusImages } from '@/components/images/challenges';
import { Text } from '@/components/primitives/Text';
import { Touchable } from '@/components/primitives/Touchable';
import { useNavigation } from '@/hooks/app/navigationHooks';
import type { Decimal } from '@/store/records/amounts';
import { colors } from '@/theme/colors';
import { Ground } from '@/theme/ground';
import { layout } from '@/theme/layout';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { EntryMarks } from './EntryMarks';
import { GiveawayPrize } from './GiveawayPrize';

const { black_120, black_150, black_300, white } = colors.quarla.functional;

interface GiveawayEntriesCardProps {
  /**
   * Left out, it is passed on as undefined, and EntryMarks then counts 1.
   */
  dailyEntries?: number;
  /**
   * Printed as it comes, so a finished text will do as well as a number.
   */
  monthlyEntries?: number | string;
  /**
   * Without this the defaults would show one entry each before the true figures are known.
   */
  loading: boolean;
  /** In dollars. */
  rewardAmount?: Decimal | null;
}

/** This month's prize, and how many chances the member has for it. */
export function GiveawayEntriesCard({
  dailyEntries,
  monthlyEntries = 1,
  loading,
  rewardAmount,
}: GiveawayEntriesCardProps) {
  const navigation = useNavigation();
  // The cheques are placed absolutely, so only the prize's lines give the upper part its height.
  // They come first in order to lie behind the letters.
  return (
    <Ground name="dark">
      <Touchable onPress={() => navigation.navigate('Giveaways')} style={styles.card}>
        <View style={styles.prize}>
          <Image aria-hidden source={rewardStatusImages.Cheque} style={[styles.cheque, styles.first]} />
          <Image aria-hidden source={rewardStatusImages.Cheque} style={[styles.cheque, styles.second]} />
          <GiveawayPrize rewardAmount={rewardAmount} size={38} />
        </View>
        <View style={styles.entries}>
          <View style={styles.half}>
            <Text style={styles.label}>Daily entries</Text>
            <View style={styles.figure}>
              {!loading && <EntryMarks dailyEntries={dailyEntries} size={12} />}
            </View>
          </View>
          <View style={styles.rule} />
          <View style={styles.half}>
            <Text style={styles.label}>This month</Text>
            <View style={styles.figure}>
              {!loading && <Text style={styles.count}>{monthlyEntries}</Text>}
            </View>
          </View>
        </View>
      </Touchable>
    </Ground>
  );
}

/**
 * The cheques reach beyond the card's edges, and its hidden overflow cuts them off there. Both
 * halves flex alike, which keeps the rule between them in the middle.
 */
const styles = StyleSheet.create({
  card: { flexGrow: 1, borderRadius: 20, backgroundColor: black_120, overflow: 'hidden' },
  prize: { ...layout.center, flexGrow: 1, paddingVertical: size.fixed.small },
  cheque: { position: 'absolute', width: 56, height: 56 },
  first: { top: -6, left: -10 },
  second: { right: -10, bottom: -2, transform: [{ rotate: '180deg' }] },
  entries: { ...layout.row.init, borderTopWidth: 1, borderTopColor: black_150 },
  half: { flex: 1, alignItems: 'center', paddingVertical: size.fixed.extraSmall },
  rule: { width: 1, backgroundColor: black_150 },
  label: { ...typo.cardBody4, fontSize: 10, color: black_300 },
  // Nothing moves when the figures come.
  figure: { ...layout.center, height: 20 },
  count: { ...typo.title6, color: white },
});
