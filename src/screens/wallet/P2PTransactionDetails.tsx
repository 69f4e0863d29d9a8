/*
 * Loads one transfer by the id from the route and shows its title, amount, status and parties.
 * `load` is the single way in: the effect, the automatic repeats and the buttons all call it, and
 * it fills either `transfer` or `hasFailed`. The page then shows the transfer if there is one,
 * else the failure, else a loader. `Transfer` only formats what it is handed and compares ids with
 * the current user.
 */
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { RoundedButton } from '@/components/buttons/RoundedButton';
import { PlainPage } from '@/components/page/PlainPage';
import { Loader } from '@/components/panels/Loader';
import { LiveRegion } from '@/components/primitives/LiveRegion';
import { Text } from '@/components/primitives/Text';
import { fullName, getTransactionStatus, getTransactionTitle } from '@/components/wallet/transactionTexts';
import { SupportChatWithUs } from '@/components/widgets/SupportChatWithUs';
import { useRoute } from '@/hooks/app/navigationHooks';
import { useCloseIf } from '@/hooks/app/useCloseIf';
import { useKeepFresh } from '@/hooks/app/useKeepFresh';
import { useAskAgain } from '@/hooks/generic/useAskAgain';
import { useOutcomeSeen } from '@/hooks/payments/useOutcomeSeen';
import type { TransactionHistoryItem } from '@/hooks/wallet/transactionHistory';
import { transferRow } from '@/hooks/wallet/transferRequests';
import { useP2P } from '@/hooks/wallet/useP2P';
import type { RootState } from '@/store/store';
import { colors } from '@/theme/colors';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { formatCurrency } from '@/utils/money';
import { DateCell, DetailRow } from './detailParts';

/**
 * Shown and announced from one constant, so screen and screen reader say the same.
 */
const FAILED = 'We could not load this transfer.';

export interface P2PTransactionDetailsParams {
  p2pTransactionId?: string;
}

/** A payment between members, or the request for one. */
export function P2PTransactionDetails() {
  const { p2pTransactionId } = useRoute<'P2PTransactionDetails'>().params ?? {};
  const { getTransactionById } = useP2P();
  const [transfer, setTransfer] = useState<TransactionHistoryItem>();
  // Gets `undefined` until the transfer has been loaded.
  useOutcomeSeen(transfer?.transactionId);
  const [hasFailed, setHasFailed] = useState(false);
  // Without an id there is nothing to load: `load` returns at once and the page is to close.
  useCloseIf(!p2pTransactionId);

  // `isAwaited` tells whether the answer is still wanted. It is a function so that it is asked
  // after the wait, not before; callers that pass none always count as waiting.
  async function load(isAwaited = () => true): Promise<void> {
    if (!p2pTransactionId) return;
    // Clears the failure first, so a repeat shows the loader again if no transfer has been loaded
    // yet.
    setHasFailed(false);
    try {
      const found = await getTransactionById(p2pTransactionId);
      // Drops a late answer, for instance to an id that has since changed, before it can replace
      // the current one.
      if (!isAwaited()) return;
      // An empty answer is treated like a failed request. A transfer that is already shown stays,
      // because the page checks `transfer` before `hasFailed`.
      if (found) setTransfer(transferRow(found));
      else setHasFailed(true);
    } catch {
      if (isAwaited()) setHasFailed(true); // It has been reported.
    }
  }

  // Each run has its own `isShown`. When the id changes or the page goes away, the cleanup
  // switches off the old run's flag and leaves the new one alone.
  useEffect(() => {
    let isShown = true;
    void load(() => isShown);
    return () => {
      isShown = false;
    };
  }, [p2pTransactionId]);
  useAskAgain(hasFailed, () => load());
  useKeepFresh(() => load());

  return (
    <PlainPage>
      <ScrollView contentContainerStyle={styles.content}>
        {transfer ? (
          <Transfer transfer={transfer} />
        ) : hasFailed ? (
          <LiveRegion says={FAILED} role="alert" style={styles.failed}>
            <Text center style={typo.p2}>
              {FAILED}
            </Text>
            <RoundedButton presentation="light" buttonText="Try again" onPress={() => void load()} />
          </LiveRegion>
        ) : (
          <Loader onRetry={() => void load()} />
        )}
      </ScrollView>
    </PlainPage>
  );
}

/**
 * Kept apart from the loading so that it can count on a transfer being there.
 */
function Transfer({ transfer }: { transfer: TransactionHistoryItem }) {
  const userId = useSelector(({ user }: RootState) => user.user.userId);
  // A status for which no text is found reads as completed, in green.
  const status = getTransactionStatus(transfer.status) ?? { label: 'Completed', color: colors.green_100 };
  // The sign follows the sender, the title the initiator, and these may be different members.
  // Someone who started a transfer of 20 but is not its sender sees the initiator's title above a
  // plus amount.
  const isSent = transfer.sender_user_id === userId;
  return (
    <>
      <Text center accessibilityRole="header" style={typo.h6}>
        {getTransactionTitle(transfer, transfer.initiator_user_id === userId)}
      </Text>
      <Text center style={typo.h2}>
        {`${isSent ? '-' : '+'}${formatCurrency(transfer.earnedAmount ?? 0)}`}
      </Text>
      <Text center style={[typo.p3Bold, { color: status.color }]}>
        {status.label}
      </Text>
      <View style={styles.rows}>
        <DetailRow
          title="From"
          right={fullName({ firstName: transfer.sender_first_name, lastName: transfer.sender_last_name })}
        />
        <DetailRow
          title="To"
          right={fullName({ firstName: transfer.receiver_first_name, lastName: transfer.receiver_last_name })}
        />
        <DetailRow title="Date" right={<DateCell date={transfer.dateTime} />} />
        <DetailRow title="Transaction ID" right={transfer.transactionDisplayId ?? transfer.transactionId} />
      </View>
      <SupportChatWithUs />
    </>
  );
}

/**
 * The side padding is on the rows alone, so the centred texts above them may use the full width of
 * the content.
 */
const styles = StyleSheet.create({
  content: { gap: size.fixed.extraSmall },
  failed: { alignItems: 'center', gap: size.fixed.small },
  rows: { paddingHorizontal: size.fixed.regular },
});
