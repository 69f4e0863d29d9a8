/*
 * Draws a card with a heading and one row per person, each with an avatar, the joined name and a
 * line made from a purchase count. It holds no state and fetches nothing: the people come in
 * through props, and both their order and their number are the caller's choice. An empty list
 * gives a short note in place of the rows.
 */
import { StyleSheet, View } from 'react-native';
import { PersonAvatar } from '@/components/avatars/PersonAvatar';
import { Text } from '@/components/primitives/Text';
import type { DescendantUser } from '@/hooks/network/useInMyNetworkList';
import { colors } from '@/theme/colors';
import { layout } from '@/theme/layout';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { joinNames } from '@/utils/names';
import { getFormattedSubtitle } from './peopleTexts';

interface ActiveShoppersCardProps {
  title: string;
  subtitle: string;
  /**
   * Drawn in the order given, without sorting or cutting, so the caller must pass the leaders
   * first. MyNetwork passes at most three. Each userId must occur once, since it is the row's key.
   */
  stats: readonly DescendantUser[];
}

/** Those of the network who buy the most. */
export function ActiveShoppersCard({ title, subtitle, stats }: ActiveShoppersCardProps) {
  // The count is read from the first seat of the person's own account. Without an account or a
  // seat, undefined goes to getFormattedSubtitle, which therefore has to cope with it.
  return (
    <View style={styles.card}>
      <View>
        <Text style={typo.title4}>{title}</Text>
        <Text textColor={colors.secondaryText} style={typo.cardBody3}>
          {subtitle}
        </Text>
      </View>
      {stats.length === 0 ? (
        <Text center textColor={colors.secondaryText}>
          No activity yet
        </Text>
      ) : null}
      {stats.map((person) => (
        <View key={person.userId} style={styles.row}>
          <PersonAvatar size={32} person={person} />
          <View style={styles.texts}>
            <Text style={typo.title6}>{joinNames(person.firstName, person.lastName)}</Text>
            <Text textColor={colors.secondaryText} style={typo.cardBody4}>
              {getFormattedSubtitle(
                person.accountByOwnedAccountId?.seatsBySeatOwnerIdList[0]?.totalPurchaseCount,
              )}
            </Text>
          </View>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    gap: size.fixed.small,
    padding: size.fixed.small,
    borderRadius: 10,
    backgroundColor: colors.quarla.functional.black_500,
  },
  row: { ...layout.row.init, ...layout.row.vCenter, gap: size.fixed.extraSmall },
  texts: { flex: 1, gap: 2 },
});
