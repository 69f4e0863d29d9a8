/*
 * Shows four figures on the member's dealings with one merchant, loaded through useMerchant. The
 * same load function serves the first request, the repeat after an empty result and the later
 * refreshes, and it decides what may replace the figures already held. The loader stands only
 * until the first answer, whether or not that brought figures.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useKeepFresh } from '@/hooks/app/useKeepFresh';
import { useAskAgain } from '@/hooks/generic/useAskAgain';
import { useMerchant } from '@/hooks/merchants/useMerchant';
import { colors } from '@/theme/colors';
import { layout } from '@/theme/layout';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { formatCurrency } from '@/utils/money';
import { Loader } from '../panels/Loader';
import { Text } from '../primitives/Text';

/**
 * Taken from the hook's own return type, so a change there shows up here at compile time.
 */
type Stats = Awaited<ReturnType<ReturnType<typeof useMerchant>['getMerchantTransactionStats']>>;

/** What the member has spent and earned at a merchant. What could not be loaded stays empty. */
export function MerchantDetailAbout({ merchantId }: { merchantId: string }) {
  const { getMerchantTransactionStats } = useMerchant();
  // The wrapper keeps two cases apart: undefined means no answer yet, while an object with empty
  // stats means the request ended without figures.
  const [answer, setAnswer] = useState<{ stats: Stats }>();
  const load = async () => {
    const stats = await getMerchantTransactionStats(merchantId);
    // A refresh that brings nothing keeps the figures on screen. An empty first result is still
    // stored, as that ends the loader and lets useAskAgain see the failure. The updater form
    // compares with the state at that moment, not with the one from when the request began.
    setAnswer((held) => (stats || !held ? { stats } : held));
  };
  // Runs once per mount, so a new merchantId on the same instance does not start a load here. The
  // void keeps the promise from being returned, since React expects a cleanup function or nothing.
  useEffect(() => void load(), []);
  useAskAgain(!!answer && !answer.stats, load);
  useKeepFresh(load);

  const stats = answer?.stats;
  // The constant assertion keeps each row a pair of label and value. The labels also serve as
  // React keys, so they must differ.
  const rows = [
    ["You've spent", formatCurrency(stats?.totalMerchantTransactionAmount)],
    ["You've earned", formatCurrency(stats?.totalMerchantCashbackValue)],
    ['Total transactions', stats?.totalMerchantTransactionCount],
    ['Avg. transactions', formatCurrency(stats?.averageMerchantTransactionAmount)],
  ] as const;
  return (
    <View style={styles.section}>
      <Text accessibilityRole="header" style={typo.h8}>
        Details
      </Text>
      <Loader loading={!answer} applyDefaultStyle={false} style={styles.waiting}>
        <View style={styles.card}>
          {rows.map(([label, value]) => (
            <View key={label} style={styles.row}>
              <Text style={styles.label}>{label}</Text>
              <Text style={typo.title5}>{value}</Text>
            </View>
          ))}
        </View>
      </Loader>
    </View>
  );
}

const styles = StyleSheet.create({
  section: { gap: size.fixed.small, paddingVertical: size.fixed.regular },
  // As high as what comes, so that nothing below moves.
  waiting: { ...layout.center, height: 158 },
  card: {
    gap: size.fixed.small,
    padding: size.fixed.regular,
    borderRadius: 15,
    backgroundColor: colors.black_500,
  },
  row: { ...layout.row.init, ...layout.row.vCenter, justifyContent: 'space-between' },
  label: { ...typo.cardBody1, color: colors.secondaryText },
});
