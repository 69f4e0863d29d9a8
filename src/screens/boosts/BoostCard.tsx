/*
 * Draws one boost as a card of fixed width that can stand beside others in a row. The voucher and
 * the member's challenges go through boostLines for the two upper texts, while expiryLine supplies
 * the date at the foot.
 */
import { Image, StyleSheet, View } from 'react-native';
import { boosts } from '@/components/images/boosts';
import { Text } from '@/components/primitives/Text';
import { useByClock } from '@/hooks/app/useByClock';
import type { UserChallenge } from '@/store/records/challenges';
import type { CashbackVoucher } from '@/store/records/merchants';
import { colors } from '@/theme/colors';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { boostLines, expiryLine } from './boostTexts';

export interface BoostCardProps {
  voucher: CashbackVoucher;
  /** The member's own, by id. */
  challenges: Record<string, UserChallenge>;
}

/** A boost, with what it was given for and how long it lasts. */
export function BoostCard({ voucher, challenges }: BoostCardProps) {
  // A voucher of a type that boostLines doesn't know yields [''], which leaves the reason empty
  // and the name undefined.
  const [reason, name] = boostLines(voucher, challenges);
  return (
    <View style={styles.card}>
      <Image source={boosts.Rocket} style={styles.rocket} />
      <Text style={styles.muted}>{reason}</Text>
      <Text numberOfLines={2} ellipsizeMode="tail" style={typo.title5}>
        {name}
      </Text>
      <Text style={styles.date}>{useByClock(() => expiryLine(voucher))}</Text>
    </View>
  );
}

/**
 * Stands outside the sheet because date spreads it, and an object literal can't refer to its own
 * entries.
 */
const muted = { ...typo.cardBody3, color: colors.secondaryText };

const styles = StyleSheet.create({
  card: {
    width: 185,
    minHeight: 150,
    padding: size.fixed.small,
    borderRadius: 15,
    backgroundColor: colors.black_500,
  },
  rocket: { width: 40, height: 40, marginBottom: size.fixed.extraSmall },
  muted,
  date: { ...muted, marginTop: 'auto', paddingTop: 5 },
});
