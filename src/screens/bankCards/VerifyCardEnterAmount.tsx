/*
 * Takes the amount of the hold from a number pad, has it checked and shows the outcome. A press on
 * Verify runs verify, which sends the amount, starts a refresh of the payment methods and hands
 * the answer to show. That function confirms the card, counts a failed try or, without an answer,
 * lets the store decide. The count of failed tries drives the note under the amount and, at
 * MOST_ATTEMPTS, swaps Verify for Contact Support.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { hideAlert } from '@/api/alerts';
import { RISKIFIED_ACTION, riskifiedLogRequest } from '@/api/fraudBeacon';
import { tellCouldNot } from '@/api/tellFailure';
import { AmountInput } from '@/components/amount/AmountInput';
import { Numpad } from '@/components/amount/Numpad';
import { Button } from '@/components/buttons/Button';
import { VerifyCardVerticalContent } from '@/components/cards/VerifyCardVerticalContent';
import { PageHeader } from '@/components/headers/PageHeader';
import { Page } from '@/components/page/Page';
import { removePages, replacePages } from '@/hooks/app/closePages';
import { useNavigation, useRoute } from '@/hooks/app/navigationHooks';
import { useInsteadOfBack } from '@/hooks/app/useInsteadOfBack';
import { useWhenSeen } from '@/hooks/app/useWhenSeen';
import { MOST_ATTEMPTS, verificationPages, verifyHold } from '@/hooks/bankCards/cardVerification';
import { usePaymentMethods } from '@/hooks/funding/usePaymentMethods';
import { useOneAtATime } from '@/hooks/generic/useOneAtATime';
import { callZelto } from '@/hooks/support/contactZelto';
import { store } from '@/store/store';
import { colors } from '@/theme/colors';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { endingIn } from '@/utils/text';
import { soon } from '@/utils/within';

/** What a member has to know of the tries that are left. */
function attemptsLine(left: number): string {
  // No try has failed yet, so the note has no words.
  if (left >= MOST_ATTEMPTS) return ' ';
  if (left > 2) return `Incorrect amount - ${left} more attempts.`;
  // Has to come before the last line, which would turn 0 into '0 more attempt left'.
  if (left <= 0) return 'Verification failed. Please contact support.';
  // Only 2 and 1 are left for this line, so a test for 2 settles the plural: '2 more attempts
  // left', then '1 more attempt left'.
  return `${left} more attempt${left === 2 ? 's' : ''} left. If you’re verifying an international card, please contact support before proceeding. `;
}

/** The member reads the amount of the hold on the bank's statement and types it in. */
export function VerifyCardEnterAmount() {
  const navigation = useNavigation();
  const { bankCard } = useRoute<'VerifyCardEnterAmount'>().params;
  const whenSeen = useWhenSeen();
  const { getPaymentMethods } = usePaymentMethods();
  const [isVerifying, run] = useOneAtATime();
  // Kept as the text that the number pad hands over, and made a number only to be compared or
  // sent.
  const [amount, setAmount] = useState('0');
  // Tries from an earlier visit count too. A card without a verification record starts at 0. Only
  // the first render reads this value; later counts come from show.
  const [failedAttempts, setFailedAttempts] = useState(
    bankCard.bankChargeVerificationsByBankCardIdList?.[0]?.failedAttempts ?? 0,
  );
  const hasFailed = failedAttempts >= MOST_ATTEMPTS;

  // Whoever went back while a try is on its way would not learn that it is used up.
  useInsteadOfBack(isVerifying ? () => {} : undefined);

  // With an answer, its own verified flag decides, even if the store is behind. Undefined means
  // the call failed and its outcome is unknown, so the card in the store is asked.
  function show(answer: Awaited<ReturnType<typeof verifyHold>> | undefined) {
    // Read from the store at this moment, since show runs after waits and a value from the render
    // could be older than the refresh.
    const held = store.getState().payment.bankCards.find((card) => card.bankCardId === bankCard.bankCardId);
    if (answer ? answer.verified : held?.authChargeVerified) {
      // The wallet knows what got lost on the way.
      if (!answer) hideAlert();
      riskifiedLogRequest(RISKIFIED_ACTION.PAYMENT_VERIFY);
      replacePages(navigation, verificationPages, 'VerifyCardConfirmation', { bankCard });
    } else if (!answer) {
      // The page before shows what has become of the card. After the last try there is no other to ask for.
      if (held?.bankCardStatus === 'FAILED') hideAlert();
      removePages(navigation, ['VerifyCardEnterAmount']);
    } else if (answer.remainingAttempts < MOST_ATTEMPTS) {
      // Turns tries left into tries used: if MOST_ATTEMPTS were 5, an answer with 3 left would
      // give 2 failed ones, and attemptsLine would get 3 again.
      setFailedAttempts(MOST_ATTEMPTS - answer.remainingAttempts);
    }
  }

  async function verify() {
    // The failure is told here and becomes undefined, so the steps below still run and show can
    // tell a lost answer from a wrong amount.
    const answer = await verifyHold(bankCard.bankCardId ?? '', Number(amount)).catch((error) => {
      tellCouldNot(error, 'check this amount');
      return undefined;
    });
    // Started in both cases but awaited only without an answer, because only then does show base
    // its choice on the store.
    const wallet = getPaymentMethods();
    // Only the wallet knows what became of a try whose answer got lost.
    if (!answer) await soon(wallet);
    whenSeen(() => show(answer));
  }

  // Verify is disabled by a negated test so that text which is no number counts as well: NaN > 0
  // is false and disables it, while NaN <= 0 is also false and would leave it enabled. The first
  // value, '0', is held back in the same way.
  return (
    <Page>
      <PageHeader isGoBack hasDrawer={false} hasFiveDollar={false} />
      <ScrollView alwaysBounceVertical={false} contentContainerStyle={styles.content}>
        <VerifyCardVerticalContent
          title="Enter the small hold from ‘VidazAvu’ on your bank account."
          description={`Check your online bank statement for the card${endingIn(bankCard.lastFourDigits)}. Enter the exact amount of the hold (ex. $0.72) from ‘Vidazavu’.`}
        />
        <SafeAreaView edges={['bottom']} style={styles.footer}>
          <AmountInput
            value={amount}
            inputNote={attemptsLine(MOST_ATTEMPTS - failedAttempts)}
            inputNoteStyle={styles.attempts}
          />
          <Numpad disabled={hasFailed} onPress={setAmount} />
          <View>
            {hasFailed ? (
              <Button title="Contact Support" onPress={() => void callZelto()} />
            ) : (
              <Button
                theme="primary2"
                title="Verify"
                disabled={!(Number(amount) > 0)}
                isLoading={isVerifying}
                onPress={() => void run(verify)}
              />
            )}
          </View>
        </SafeAreaView>
      </ScrollView>
    </Page>
  );
}

/**
 * flexGrow lets short content fill the height, so space-between can push the number pad to the
 * bottom; taller content still scrolls.
 */
const styles = StyleSheet.create({
  content: { flexGrow: 1, justifyContent: 'space-between', paddingHorizontal: size.fixed.regular },
  footer: { gap: size.fixed.small, paddingBottom: size.fixed.regular },
  attempts: { ...typo.label3, color: colors.primary.color1 },
});
