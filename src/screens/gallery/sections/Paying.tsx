/*
 * Walks through paying an amount: a numpad sets it, a selector shows the funding source and fee,
 * and a confirmation modal ends it with a line of text. The route wrapper renders the choices,
 * which hand the transaction types and the amount page on, and the page gets one type as its prop.
 * Amount, modal state and outcome live in that page. The selector and the modal are fed from one
 * shared transaction object, so both work under the same rules.
 */
import { ApolloProvider } from '@apollo/client/react';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import graphqlClient from '@/api/graphql/client';
import { Numpad } from '@/components/amount/Numpad';
import { RoundedButton } from '@/components/buttons/RoundedButton';
import { FundingSourceConfirmationModal } from '@/components/funding/FundingSourceConfirmationModal';
import { FundingSourceLabelAndFeeWithSelectorModal } from '@/components/funding/FundingSourceLabelAndFeeWithSelectorModal';
import { Text } from '@/components/primitives/Text';
import { PaymentMethodType, TransactionType } from '@/constants/appEnums';
import { allPaymentMethods } from '@/constants/fundingSources';
import type { ReturnRoute } from '@/hooks/app/returnRoute';
import { useConfirmationModal } from '@/hooks/funding/useConfirmationModal';
import { useBalance } from '@/hooks/wallet/useBalance';
import { colors } from '@/theme/colors';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { MemberAndType } from '../MemberAndType';
import { WithRoutes } from '../WithRoutes';

/**
 * The const assertion keeps the exact members in the type of the list instead of widening it to an
 * array of TransactionType.
 */
const types = [
  TransactionType.GIFT_CARD,
  TransactionType.DEPOSIT,
  TransactionType.VIRTUAL_CARD,
  TransactionType.PARTY,
] as const;

/** Per cent that the imagined purchase earns. */
const EARNS = 5;

/**
 * Used for deposits, where VIDAZAVU is left out of the allowed methods. Every other method stays,
 * in the order of the full list.
 */
const fromOutside = allPaymentMethods.filter((type) => type !== PaymentMethodType.VIDAZAVU);

/** The page is no route of the app, but it is this stack's own. */
const here = { route: 'Section', params: {} } as unknown as ReturnRoute;

/**
 * The Apollo client is provided outside the routes, so queries made by hooks inside the page find
 * it. Choices is declared further down, which works because the name is read only when this
 * component renders.
 */
export const Paying = () => (
  <ApolloProvider client={graphqlClient}>
    <WithRoutes Page={Choices} />
  </ApolloProvider>
);

/**
 * Kept as a component of its own because the route wrapper takes a component as Page, not an
 * element.
 */
const Choices = () => <MemberAndType types={types} Payment={AmountPage} />;

/**
 * Deposits and parties are the two special cases here: a deposit changes the rules and texts, a
 * party changes only the colours.
 */
function AmountPage({ type }: { type: TransactionType }) {
  useBalance();
  // Held as text because the numpad reports text and gets the same value back through
  // externalInput. Only the confirmation modal needs a number, so '50' becomes 50 there.
  const [amount, setAmount] = useState('50');
  const [outcome, setOutcome] = useState('');
  // While the modal is open, isOpen also turns off the error tooltip of the selector behind it.
  const [isOpen, open, close] = useConfirmationModal();
  const isDeposit = type === TransactionType.DEPOSIT;
  // The pages of parties are dark.
  const isDark = type === TransactionType.PARTY;
  // A gift card gives all payment methods and a rate of 5, a deposit gives the filtered methods
  // and a rate of 0. Change a rule here and not at one of the two places where the object is
  // spread, or they would disagree.
  const transaction = {
    transactionType: type,
    allowedPaymentMethodTypes: isDeposit ? fromOutside : allPaymentMethods,
    maxPercentageRate: isDeposit ? 0 : EARNS,
    returnRoute: here,
  };

  return (
    <View style={[styles.page, isDark && styles.dark]}>
      <Text center style={[typo.h4, isDark && { color: colors.white }]}>
        ${amount}
      </Text>
      <FundingSourceLabelAndFeeWithSelectorModal
        {...transaction}
        orderAmount={amount}
        showErrorTooltip={!isOpen}
        darkMode={isDark}
      />
      <Numpad darkMode={isDark} onPress={setAmount} externalInput={{ input: amount }} />
      <RoundedButton
        isFullWidth
        size="button1"
        theme="multi2"
        presentation="gradient-horizontal"
        buttonText="Review"
        onPress={open}
      />
      <Text center style={typo.cardBody2}>
        {outcome}
      </Text>
      <FundingSourceConfirmationModal
        {...transaction}
        transactionAmount={Number(amount)}
        merchantName={isDeposit ? undefined : 'Harbor Coffee'}
        titleText={isDeposit ? 'Deposit' : undefined}
        confirmText={isDeposit ? 'Available within 3 business days' : undefined}
        isDarkMode={isDark}
        isModalOpen={isOpen}
        closeModal={close}
        confirmAction={(postPrivacy) => {
          // Closing comes first, then the outcome is written. Empty parts are filtered out, so
          // without a postPrivacy value the line reads just 'Confirmed', with no trailing comma.
          close();
          setOutcome(['Confirmed', postPrivacy].filter(Boolean).join(', '));
        }}
      />
    </View>
  );
}

/**
 * The dark variant pulls its margin out by as much as it pads in, so the black ground grows on all
 * sides while the content keeps its place.
 */
const styles = StyleSheet.create({
  page: { gap: size.fixed.small },
  dark: { margin: -size.fixed.small, padding: size.fixed.small, backgroundColor: colors.black_100 },
});
