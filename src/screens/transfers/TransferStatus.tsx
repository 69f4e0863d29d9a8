/*
 * Shows the outcome of a withdrawal from the route's params alone: a heading, the amount with its
 * account, a message and, on success, a timeline of two steps. When it opens, it hands the
 * withdrawal's id to `useOutcomeSeen` and drops the idempotency key. Continue closes this page
 * together with an open wallet and then opens the wallet anew. Whether the footer offers support
 * is decided by the caller, while Help is there for both outcomes.
 */
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { intercom } from '@/api/helpCentre';
import { Button } from '@/components/buttons/Button';
import { MainButton } from '@/components/buttons/MainButton';
import { RoundedButton } from '@/components/buttons/RoundedButton';
import { Icon } from '@/components/icons/Icon';
import { icons } from '@/components/icons/icons';
import { PageFooter } from '@/components/page/PageFooter';
import { PlainPage } from '@/components/page/PlainPage';
import { Image } from '@/components/primitives/Image';
import { Text } from '@/components/primitives/Text';
import { closePages } from '@/hooks/app/closePages';
import { useNavigation, useRoute } from '@/hooks/app/navigationHooks';
import { removeIdempotencyKey } from '@/hooks/payments/useIdempotentTransaction';
import { useOutcomeSeen } from '@/hooks/payments/useOutcomeSeen';
import { colors } from '@/theme/colors';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { goToWallet } from './goToWallet';
import { estimatedCompletion, transferDay } from './transferDates';

export interface TransferStatusParams {
  /**
   * Whoever opens the page supplies finished texts. Nothing is fetched or calculated from them
   * here, so `message` has to fit `success`.
   */
  transferStatusDetails: {
    success: boolean;
    /**
     * May be missing or null, and goes to `useOutcomeSeen` in that form.
     */
    withdrawId?: string | null;
    accountName: string;
    message: string;
    hasContactSupport: boolean;
    /** With its currency: "$12.00". */
    amount: string;
  };
}

/**
 * The lightest use is for the step that is done; the other two mark what is still to come, in its
 * texts and in its line and dot.
 */
const { black_100, black_300, black_400 } = colors.quarla.functional;

/** What has become of a withdrawal. */
export function TransferStatus() {
  const navigation = useNavigation();
  const { success, withdrawId, accountName, message, hasContactSupport, amount } =
    useRoute<'TransferStatus'>().params.transferStatusDetails;
  useOutcomeSeen(withdrawId);
  // Runs once, after a failure just as after a success, so that a later transaction does not go
  // out under the key of this one. React takes whatever the function returns for a cleanup, so it
  // must return nothing or a function.
  useEffect(removeIdempotencyKey, []);

  function goOn() {
    // A wallet that is still open shows the history and the sums of before. And it may stand on the page where the
    // withdrawal began.
    closePages(navigation, ['TransferStatus', 'Wallet']);
    // Opened after the closing, so that the new wallet is not among the pages named to be closed.
    goToWallet({ screen: 'Wallet' });
  }

  // The sign depends on the outcome: "$12.00" to an account named Savings reads "+$12.00 •
  // Savings" on success and "$12.00 • Savings" on failure.
  return (
    <PlainPage
      accessoryLeft={<View />}
      accessoryRight={
        <RoundedButton
          size="button4"
          presentation="subtle"
          buttonText="Help"
          onPress={() => void intercom.showMessenger()}
        />
      }
    >
      <ScrollView alwaysBounceVertical={false} contentContainerStyle={styles.content}>
        <Image source={icons.wallet.BigCoin} style={styles.coin} />
        <Text center accessibilityRole="header" style={typo.h3}>
          {success ? 'Transfer Initiated' : 'Your transfer didn’t go through'}
        </Text>
        <Text center numberOfLines={1} style={typo.p2}>
          {`${success ? '+' : ''}${amount} • ${accountName}`}
        </Text>
        {success && <Timeline />}
        <Text center style={styles.message}>
          {message}
        </Text>
      </ScrollView>
      <PageFooter containerStyle={styles.footer}>
        <MainButton theme="multi2" buttonText="Continue" onPress={goOn} />
        {hasContactSupport && (
          <Button
            theme="gray_on_white"
            title="Contact Support"
            onPress={() => navigation.navigate('Support')}
          />
        )}
      </PageFooter>
    </PlainPage>
  );
}

/**
 * Drawn on success alone. The first step is shown as done, the second as an estimate.
 */
function Timeline() {
  // Both days are worked out once, in the initialiser of the state. A page left open past midnight
  // thus keeps a matching pair and does not move the start of the withdrawal with a later render.
  // The setter is not needed and left out.
  const [[today, completion]] = useState(() => [transferDay(Date.now()), transferDay(estimatedCompletion())]);
  return (
    <View style={styles.timeline}>
      <View style={styles.step}>
        <View style={styles.mark}>
          <Icon type="Ionicons" name="checkmark-circle" size={24} color={black_100} />
        </View>
        <View>
          <Text style={typo.p3Bold}>Withdrawal Initiated</Text>
          <Text style={typo.p5}>{`${today} • Today`}</Text>
        </View>
      </View>
      <View style={styles.line} />
      <View style={styles.step}>
        <View style={styles.mark}>
          <View style={styles.dot} />
        </View>
        <View>
          <Text style={[typo.p3Bold, styles.later]}>Withdrawal Completed</Text>
          <Text style={[typo.p5, styles.later]}>{`Est. ${completion}`}</Text>
        </View>
      </View>
    </View>
  );
}

const COIN = 200;
/**
 * The width of the column that holds the check mark and the dot. The line starts at 24 / 2 = 12,
 * the middle of that column, which joins the two marks. The icon states its size of 24 by itself,
 * so both numbers have to change together.
 */
const MARK = 24;

/**
 * `flexGrow` lets short content fill the height and sit in the middle, while longer content can
 * still scroll.
 */
const styles = StyleSheet.create({
  content: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: size.fixed.extraSmall,
    padding: size.fixed.regular,
  },
  coin: { width: COIN, height: COIN, marginTop: -50 },
  timeline: { alignSelf: 'center', paddingVertical: size.fixed.regular },
  step: { flexDirection: 'row', alignItems: 'center', gap: size.fixed.small },
  mark: { width: MARK, alignItems: 'center' },
  line: { width: 1, height: size.fixed.regular, marginLeft: MARK / 2, backgroundColor: black_400 },
  dot: { width: 10, height: 10, borderRadius: 5, backgroundColor: black_400 },
  later: { color: black_300 },
  message: { ...typo.p4, color: colors.secondaryText },
  footer: { gap: size.fixed.extraSmall },
});
