/*
 * Draws the deposit limits per transfer and per day, with a row that leads to identity
 * verification for members who are not verified yet. The figures come from the props while a list
 * was handed over and no request has been answered; after that the answer kept by the hook takes
 * their place. Either way `depositLimitTexts` turns limits and the day's payments into the two
 * texts that the rows show.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { RuleDivider } from '@/components/dividers/RuleDivider';
import { MenuButtonItem } from '@/components/lists/MenuButtonItem';
import { Text } from '@/components/primitives/Text';
import { prependIconToTitle } from '@/components/verification/prependIconToTitle';
import { TransactionType } from '@/constants/appEnums';
import { useNavigation } from '@/hooks/app/navigationHooks';
import { useKeepFresh } from '@/hooks/app/useKeepFresh';
import { useAskAgain } from '@/hooks/generic/useAskAgain';
import { getTransactionLimitsAndPaymentStats } from '@/hooks/limits/useTransactionLimits';
import type { Decimal } from '@/store/records/amounts';
import { colors } from '@/theme/colors';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { depositLimitTexts } from './transferLimits';

export interface TransferLimitsProps {
  isKycVerified: boolean;
  /** A list of limits. Anything else tells nothing: the page then asks for them. */
  depositLimits?: unknown;
  depositPaymentStats?: { this_day?: Decimal | null } | null;
}

/** A notification opens the page without figures, and nobody is told that they may deposit nothing. */
function useDepositLimits({
  depositLimits,
  depositPaymentStats,
}: Omit<TransferLimitsProps, 'isKycVerified'>) {
  const [asked, setAsked] = useState<Awaited<ReturnType<typeof getTransactionLimitsAndPaymentStats>>>();
  const [hasFailed, setHasFailed] = useState(false);
  // An empty list counts as given too, so the effect below asks for nothing then.
  const isGiven = Array.isArray(depositLimits);

  async function load() {
    const answer = await getTransactionLimitsAndPaymentStats(TransactionType.DEPOSIT);
    // A failed request leaves `asked` as it was: figures that are already on the page stay there
    // while the failure is noted for `useAskAgain`.
    setHasFailed(!answer);
    if (answer) setAsked(answer);
    return !!answer;
  }
  // Depends on whether a list is there, not on the list itself: a new array with each render
  // starts no request, but losing the list does.
  useEffect(() => {
    if (!isGiven) void load();
  }, [isGiven]);
  useAskAgain(hasFailed, load);
  // Handed over even if the props brought a list, so an answer can arrive in that case as well.
  useKeepFresh(load);

  // The props count until the first answer. From then on they are ignored, even if they change,
  // because what was asked for is newer.
  if (isGiven && !asked) return depositLimitTexts(depositLimits, depositPaymentStats?.this_day);
  // Before the first answer `asked` is undefined, so `depositLimitTexts` gets undefined for both
  // arguments and has to return texts for that as well.
  const stats = asked?.paymentStats as TransferLimitsProps['depositPaymentStats'];
  return depositLimitTexts(asked?.transactionLimits, stats?.this_day);
}

/** How much a member may deposit, and how to be allowed more. */
export function TransferLimits({ isKycVerified, ...deposits }: TransferLimitsProps) {
  const navigation = useNavigation();
  const { perTransfer, perDay } = useDepositLimits(deposits);
  return (
    <View style={styles.section}>
      <Text accessibilityRole="header" style={typo.h7}>
        Transfer Limits
      </Text>
      {!isKycVerified && (
        <MenuButtonItem
          borderBottom
          title={prependIconToTitle('Increase Transfer Limits', colors.zeltoOrange)}
          subtitle="Verify your identity to increase your daily, monthly and lifetime transfer limits."
          subtitleProps={{ numberOfLines: undefined }}
          onPress={() => navigation.navigate('VerifyCIPEntry')}
        />
      )}
      <Limit group="Per Transfer" text={perTransfer} />
      <Limit group="Per Day" text={perDay} />
    </View>
  );
}

const Limit = ({ group, text }: { group: string; text: string }) => (
  <View style={styles.group}>
    <Text style={styles.caption}>{group}</Text>
    <View style={styles.row}>
      <Text style={typo.p3}>Deposit</Text>
      <Text style={typo.p3Bold}>{text}</Text>
    </View>
    <RuleDivider size="sm" />
  </View>
);

const styles = StyleSheet.create({
  section: { gap: size.fixed.small },
  group: { gap: size.fixed.extraSmall },
  caption: { ...typo.p5, color: colors.secondaryText },
  row: { flexDirection: 'row', justifyContent: 'space-between' },
});
