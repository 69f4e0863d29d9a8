/*
 * Draws the page of a paused account: where the balance is going if a transfer is under way, and
 * otherwise what the member may ask for. Two local hooks feed it, one working out the pending
 * transfer from a running sweep, an accepted one and the withdrawal history, the other asking
 * whether withdrawing is allowed. Both keep "not known" apart from "no", and the button that moves
 * money needs a definite answer from each. A failure in either shows one notice, whose retry asks
 * again for the balance, the settings and the history.
 */
import { useCallback, useEffect, useEffectEvent, useState } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { useSelector } from 'react-redux';
import { intercom } from '@/api/helpCentre';
import { Button } from '@/components/buttons/Button';
import { Icon } from '@/components/icons/Icon';
import { ListItemAdvance } from '@/components/lists/ListItemAdvance';
import { NotLoaded } from '@/components/lists/NotLoaded';
import { Page } from '@/components/page/Page';
import { PageFooter } from '@/components/page/PageFooter';
import { Text } from '@/components/primitives/Text';
import { replayPrivate } from '@/components/replayPrivacy';
import { useFocusEffect, useNavigation } from '@/hooks/app/navigationHooks';
import { useByClock } from '@/hooks/app/useByClock';
import { useKeepFresh } from '@/hooks/app/useKeepFresh';
import { bankPicture } from '@/hooks/funding/paymentPictures';
import { usePaymentMethods } from '@/hooks/funding/usePaymentMethods';
import { logoutUser } from '@/hooks/session/logout';
import { acceptedSweep, runningSweep } from '@/hooks/transfers/sweepBalance';
import { getUserCashBalanceSettings } from '@/hooks/transfers/useUserCashBalanceSettings';
import { dataFetchLimit, type TransactionHistoryItem } from '@/hooks/wallet/transactionHistory';
import { useWithdrawalTransactions } from '@/hooks/wallet/transactionHooks';
import { useBalance } from '@/hooks/wallet/useBalance';
import { NavigationService } from '@/navigation/NavigationService';
import { useKnownBalance } from '@/store/known';
import type { RootState } from '@/store/store';
import { colors } from '@/theme/colors';
import { layout } from '@/theme/layout';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { formatCurrency } from '@/utils/money';
import { getAccountNameByType, getTransferOptionSubtitleByType } from '@/utils/transferHelpers';

const ICON_SIZE = 75;
/** Below it the longest button text does not fit in its usual size. */
const NARROW = 360;

interface PendingTransfer {
  /** Of the balance, still to come: null for none, missing while that is not known. */
  pendingTransfer?: TransactionHistoryItem | null;
  /**
   * Speaks of the history request alone, and can be true while a pendingTransfer is shown.
   */
  hasFailed: boolean;
  reload: () => void;
}

/**
 * Joins three sources, in this order: a sweep still running makes the answer unknown, an accepted
 * sweep wins over the history, and the history decides the rest. It is read again whenever the
 * screen gains focus.
 */
function usePendingTransfer(): PendingTransfer {
  // Not one at a time: what the balance paid of purchases has records too, and no row.
  const { withdrawalTransactionList, fetchWithdrawalTransactions, isLoading, failed } =
    useWithdrawalTransactions(dataFetchLimit);
  // A chargeback since is no transfer, and must not hide the one that is to come.
  const transfers = withdrawalTransactionList.filter(
    ({ withdrawMethod }) => withdrawMethod !== 'CHARGEBACK_SETTLEMENT',
  );
  // True from the moment a focus finds a sweep running until that sweep has settled and the
  // history has been asked for if needed. Meanwhile pendingTransfer is undefined, so no second
  // transfer is offered.
  const [isSweeping, setIsSweeping] = useState(false);
  // The member comes back from choosing where the money goes, be it while the request still runs.
  const reload = useEffectEvent(async () => {
    // Undefined when no sweep runs; the await below then goes straight on and the history is
    // fetched.
    const sweep = runningSweep();
    setIsSweeping(!!sweep);
    await sweep;
    // The history looks again by itself after a payment, once it has been loaded.
    if (!sweep || isLoading) fetchWithdrawalTransactions();
    setIsSweeping(false);
  });
  // The empty dependency list keeps the callback the same between renders, so it runs once per
  // focus and not after each render. The void keeps the promise from being returned, as an effect
  // may only return a cleanup function.
  useFocusEffect(useCallback(() => void reload(), []));

  const accepted = useByClock(() => acceptedSweep(transfers));
  // Relies on the list being newest first: only its first entry is looked at.
  const [latest] = transfers;
  // Depends on the current time, as a pending transfer stops being to come once its trigger date
  // has passed. A missing date is parsed from '' to NaN, and NaN > Date.now() is false, so such a
  // transfer does not count.
  const isToCome = useByClock(
    () => latest?.status === 'PENDING' && Date.parse(latest.triggerDate ?? '') > Date.now(),
  );
  const known = isToCome ? latest : null;
  // A transfer already found is shown even while the list loads again or has failed. Without one,
  // loading or failure gives undefined, and only a list that arrived gives null. So an empty list
  // is undefined while loading and null afterwards.
  return {
    pendingTransfer: isSweeping
      ? undefined
      : (accepted ?? (!isToCome && (isLoading || failed) ? undefined : known)),
    hasFailed: !!failed,
    reload: () => void fetchWithdrawalTransactions(),
  };
}

/** Until the answer is there, and without one, no money may leave. */
function useAllowWithdraw() {
  // Undefined until the first answer, which is how a refusal is told from not knowing yet.
  const [allowWithdraw, setAllowWithdraw] = useState<boolean>();
  const [hasFailed, setHasFailed] = useState(false);

  // Resolves to whether settings came. A failed request leaves the last allowWithdraw in place and
  // only notes the failure.
  async function load(): Promise<boolean> {
    const settings = await getUserCashBalanceSettings();
    // Only a literal true allows it; a missing or null field counts as no.
    if (settings) setAllowWithdraw(settings.allowWithdraw === true);
    setHasFailed(!settings);
    return !!settings;
  }
  useEffect(() => void load(), []);
  useKeepFresh(load);
  // Failure is passed on only while no answer has ever come. If the first load succeeds and a
  // later one fails, the old answer still holds and no notice appears; if the first fails, the
  // notice stays until a load succeeds.
  return { allowWithdraw: !!allowWithdraw, hasFailed: hasFailed && allowWithdraw === undefined, load };
}

/**
 * A pending transfer outranks allowWithdraw: with both true, the text tells of the transfer and
 * not of the options.
 */
function descriptionOf(isPending: boolean, allowWithdraw: boolean): string {
  if (isPending) {
    return 'Zelto will transfer your balance. Depending on your institution, please allow up to 18 business days to receive the funds.';
  }
  return allowWithdraw
    ? 'You can request to have your account reactivated or closed, and transfer any available cash balance to an account of your choosing.'
    : 'You can request to have your account reactivated or close your account permanently.';
}

/** What a member sees instead of the home page while the account is paused. */
export function FailedAccountScreen() {
  const navigation = useNavigation();
  const userId = useSelector(({ user }: RootState) => user.user.userId);
  const { refreshBalance } = useBalance(false);
  const availableCashBalance = useKnownBalance('availableCashBalance');
  const { getPaymentMethods } = usePaymentMethods();
  // What remains in history is hasFailed alone; in settings, below, it is hasFailed and load.
  const { pendingTransfer, reload, ...history } = usePendingTransfer();
  const { allowWithdraw, ...settings } = useAllowWithdraw();
  const { width } = useWindowDimensions();

  // Several places open this screen, and one of them may come late: after the member has logged out.
  useEffect(() => {
    if (!userId) void NavigationService.reset('Entry');
  }, [userId]);
  // An effect event sees the getPaymentMethods of the latest render without being a dependency, so
  // the accounts are asked for once on mount and not again when that function changes.
  const loadAccounts = useEffectEvent(() => void getPaymentMethods());
  useEffect(() => loadAccounts(), []);

  // The notice does not tell which request failed, so all three are repeated. None is awaited;
  // each brings its result in through its own state.
  function retry() {
    void refreshBalance();
    void settings.load();
    reload();
  }

  // Serves both "Edit" on a pending transfer and "Transfer your balance". On the way back the
  // screen gains focus, which makes usePendingTransfer look again.
  const chooseAccount = () =>
    navigation.navigate('WithdrawLanding', { withdrawLandingData: { isFailedStatusWithdraw: true } });

  // The transfer button compares with null on purpose: undefined means a transfer may exist. With
  // withdrawing allowed and a balance of 25 it is hidden at undefined and shown at null; an
  // unknown balance counts as 0 and hides it as well. The heading only asks whether there is a
  // transfer, so it reads "Your options:" in both cases.
  return (
    <Page>
      <SafeAreaView style={styles.fill}>
        <ScrollView contentContainerStyle={styles.content} alwaysBounceVertical={false}>
          <Icon type="MaterialIcons" name="pause-circle-filled" size={ICON_SIZE} color={colors.black_100} />
          <Text center accessibilityRole="header" style={typo.h1}>
            Account Paused
          </Text>
          <View {...replayPrivate}>
            <Text center style={typo.s1}>
              {pendingTransfer
                ? `${availableCashBalance === undefined ? 'Balance' : formatCurrency(availableCashBalance)} to be transferred to:`
                : 'Your options:'}
            </Text>
          </View>
          {pendingTransfer && <Destination transfer={pendingTransfer} onEdit={chooseAccount} />}
          <Text center style={typo.p3}>
            {descriptionOf(!!pendingTransfer, allowWithdraw)}
          </Text>
          {(history.hasFailed || settings.hasFailed) && <NotLoaded onRetry={retry} />}
        </ScrollView>
        <PageFooter containerStyle={styles.footer}>
          <Button
            title="Request account reactivation"
            textStyle={width < NARROW && typo.button3}
            theme="primary2"
            onPress={() => intercom.showMessenger()}
          />
          {allowWithdraw && pendingTransfer === null && (availableCashBalance ?? 0) > 0 && (
            <Button
              title="Transfer your balance"
              theme="black_500"
              textColor={colors.black_100}
              onPress={chooseAccount}
            />
          )}
          <Button title="Logout" theme="primary1" onPress={() => logoutUser()} />
          <View style={styles.close}>
            <Text center role="button" style={typo.p5} onPress={() => intercom.showMessenger()}>
              {'Permanently '}
              <Text style={styles.underlined}>close account</Text>
            </Text>
          </View>
        </PageFooter>
      </SafeAreaView>
    </Page>
  );
}

/** The account that will receive the balance. */
function Destination({ transfer, onEdit }: { transfer: TransactionHistoryItem; onEdit: () => void }) {
  // These fields can be missing from a history record, hence the fallbacks: the method becomes ''
  // and a logo that is not a string becomes null before the helpers get them.
  const { withdrawMethod, bankAccountName, bankLastFourDigits, paymentMethodSubType, bankLogo } = transfer;
  const type = withdrawMethod ?? '';
  const account = { accountName: bankAccountName, lastFour: bankLastFourDigits };
  return (
    <ListItemAdvance
      leftThumbnail={bankPicture(typeof bankLogo === 'string' ? bankLogo : null)}
      leftThumbnailStyle={styles.picture}
      title={getAccountNameByType(type, account)}
      titleEllipsizeMode="tail"
      subTitle={getTransferOptionSubtitleByType(type, { payment_method_sub_type: paymentMethodSubType })}
      containerStyle={styles.destination}
      rightElement={<Button widthAuto hasShadow size="small" theme="success" title="Edit" onPress={onEdit} />}
    />
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  content: { flexGrow: 1, ...layout.center, gap: size.fixed.small, padding: size.fixed.regular },
  destination: { alignSelf: 'stretch', paddingVertical: size.fixed.extraSmall },
  picture: { width: 43, height: 43, borderRadius: 8 },
  footer: { gap: size.fixed.extraSmall },
  close: { paddingVertical: size.fixed.extraSmall },
  underlined: { fontWeight: '500', textDecorationLine: 'underline' },
});
