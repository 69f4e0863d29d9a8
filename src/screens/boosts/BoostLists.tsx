/*
 * Shows the boosts that can still be used and those that have expired, each group as a row of
 * cards that scrolls sideways. Both groups come from useBoosts, and BoostRow hands its cards the
 * challenges from the store, which they need for their texts. The usable group keeps its heading
 * in every state, whereas the expired one vanishes when it has nothing to show.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { RuleDivider } from '@/components/dividers/RuleDivider';
import { PictureNotKnown } from '@/components/notKnown/NotKnown';
import { Text } from '@/components/primitives/Text';
import { useBoosts } from '@/hooks/boosts/useBoosts';
import type { CashbackVoucher } from '@/store/records/merchants';
import type { RootState } from '@/store/store';
import { colors } from '@/theme/colors';
import { layout } from '@/theme/layout';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { BoostCard } from './BoostCard';

function BoostRow({ boosts }: { boosts: CashbackVoucher[] }) {
  const challenges = useSelector((state: RootState) => state.challenges.list);
  return (
    <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.row}>
      {boosts.map((voucher) => (
        <BoostCard key={voucher.cashbackVoucherId} voucher={voucher} challenges={challenges} />
      ))}
    </ScrollView>
  );
}

export function AvailableBoosts() {
  // Exactly one of three things follows the heading. Undefined means not yet known and gives a
  // placeholder with the width and least height of a BoostCard, an empty list gives the hint, and
  // a filled one gives the row, with its count in the badge.
  const boosts = useBoosts()?.usable;
  return (
    <View style={styles.section}>
      <View style={styles.heading}>
        <Text accessibilityRole="header" style={typo.h8}>
          Available boosts
        </Text>
        {!!boosts?.length && (
          <View style={styles.badge}>
            <Text style={styles.count}>{boosts.length}</Text>
          </View>
        )}
      </View>
      {!boosts && (
        <View style={styles.title}>
          <PictureNotKnown width={185} height={150} />
        </View>
      )}
      {!!boosts?.length && <BoostRow boosts={boosts} />}
      {boosts?.length === 0 && (
        <View style={styles.none}>
          <Text style={typo.cardBody1}>
            You're all out of boosts. Refer friends or complete a challenge to earn more.
          </Text>
        </View>
      )}
    </View>
  );
}

/** Nothing at all while there are none. */
export function ExpiredBoosts() {
  const boosts = useBoosts()?.expired;
  // Not known and empty are treated alike. The divider belongs to this component so that it
  // disappears along with the list.
  if (!boosts?.length) return null;
  return (
    <>
      <RuleDivider size="lg" />
      <View style={styles.section}>
        <Text accessibilityRole="header" style={[typo.h8, styles.title]}>
          Expired boosts
        </Text>
        <BoostRow boosts={boosts} />
      </View>
    </>
  );
}

const { black_100, white } = colors.quarla.functional;
const margin = size.fixed.regular;

/**
 * The section pads only its top and bottom, so heading, title and none bring their own side
 * margins. The row puts that space inside the scrolled content instead, which lets cards slide
 * right up to the edge.
 */
const styles = StyleSheet.create({
  section: { gap: size.fixed.small, paddingVertical: margin },
  heading: { ...layout.row.init, ...layout.row.vCenter, gap: 8, marginHorizontal: margin },
  title: { marginHorizontal: margin },
  badge: { ...layout.center, minWidth: 22, height: 22, borderRadius: 11, backgroundColor: black_100 },
  count: { ...typo.title7, color: white },
  none: {
    marginHorizontal: margin,
    padding: margin,
    borderRadius: 15,
    backgroundColor: colors.black_500,
  },
  row: { gap: size.fixed.extraSmall, paddingHorizontal: margin },
});
