/*
 * Shows the components for choosing and describing a way to pay, fed with made-up payment methods.
 * FundingSources supplies the Apollo client and the routes, and Sources renders the samples inside
 * them. Local state holds the chosen row and the open wallet sheet, while the balance switch is
 * read from the Redux store. On mount, Sources also writes sample values into that shared store,
 * so the rest of the app sees them too.
 */
import { ApolloProvider } from '@apollo/client/react';
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import graphqlClient from '@/api/graphql/client';
import { RoundedButton } from '@/components/buttons/RoundedButton';
import { AddBannerCard } from '@/components/cards/AddBannerCard';
import { ApplyBalanceToggle } from '@/components/funding/ApplyBalanceToggle';
import { BackUpFundingSourceItem } from '@/components/funding/BackUpFundingSourceItem';
import { FundingSourceItem } from '@/components/funding/FundingSourceItem';
import { FundingSourceLabel } from '@/components/funding/FundingSourceLabel';
import { FundingSourceStackedLabel } from '@/components/funding/FundingSourceStackedLabel';
import { FundingTotalBreakdown } from '@/components/funding/FundingTotalBreakdown';
import { WalletModal } from '@/components/wallet/WalletModal';
import { WalletModalType } from '@/constants/appEnums';
import { getPaymentMethodSelectorLabels } from '@/hooks/funding/methodTitles';
import type { PaymentMethod } from '@/store/records/funding';
import { setActionBankVerifyMembers } from '@/store/slices/banking';
import { type RootState, store } from '@/store/store';
import { colors } from '@/theme/colors';
import { size } from '@/theme/size';
import { Group } from '../Specimens';
import { WithRoutes } from '../WithRoutes';

/**
 * The base for three rows: Sources spreads it and changes the id and bankInstitutionAuthId to get
 * a broken and a lost connection.
 */
const bank: PaymentMethod = {
  id: 'bank',
  payment_method_type: 'BANK_ACCOUNT',
  accountName: 'Everyday Checking',
  lastFour: '4821',
  bankInstitutionAuthId: 'harbor',
};
const card: PaymentMethod = {
  id: 'card',
  payment_method_type: 'BANK_CARD',
  payment_method_sub_type: 'CREDIT',
  cardProcesser: 'VISA',
  lastFourDigits: '4242',
  title: 'Visa',
  text: '****4242',
};
/**
 * Overrides the id as well as the card details, because selection compares ids and a shared one
 * would mark both rows.
 */
const amex: PaymentMethod = {
  ...card,
  id: 'amex',
  cardProcesser: 'AMERICAN_EXPRESS',
  lastFourDigits: '1005',
};
const paypal: PaymentMethod = { id: 'paypal', payment_method_type: 'PAYPAL', email: 'ada@zelto.test' };

/**
 * Fixed figures handed to WalletModal as a prop; they are independent of the balance that Sources
 * dispatches. The pending gift card amount is 0, so that case is covered too.
 */
const walletStats = {
  totalBalance: 183.95,
  totalAvailableBalance: 183.95,
  availableRewardsBalance: 9.45,
  availableCashBalance: 120.5,
  pendingCashBalance: 19.99,
  availableGiftCardBalance: 40,
  pendingGiftCardBalance: 0,
  inviteEarningStats: { earningTotal: 12 },
};

/**
 * The provider stands outside WithRoutes, so that the page and whatever the routes render can find
 * the client through context.
 */
export const FundingSources = () => (
  <ApolloProvider client={graphqlClient}>
    <WithRoutes Page={Sources} />
  </ApolloProvider>
);

function Sources() {
  // Selects the single flag, not the whole payment state, so other changes in the store do not
  // rerender the page through this hook. ApplyBalanceToggle gets the current value as a prop.
  const applyBalance = useSelector(({ payment }: RootState) => payment.fundingSources.GIFT_CARD.applyBalance);
  // Starts with the id of the sample card, so that its row is selected at first. null stands for
  // no choice.
  const [chosen, setChosen] = useState<string | null>('card');
  // Doubles as the visibility: undefined keeps the modal closed, and a type both opens it and
  // picks its content.
  const [sheet, setSheet] = useState<WalletModalType>();
  // Same card, differing in the second argument alone; the results are spread into the stacked
  // labels to compare the two forms.
  const both = getPaymentMethodSelectorLabels([card], true);
  const one = getPaymentMethodSelectorLabels([card], false);

  // Runs after the first render, so that render still sees the earlier store values. There is no
  // cleanup, and the values remain after the page is left.
  useEffect(() => {
    // The amount is a string, and it is below the 25 that the toggle and the breakdown get, so the
    // balance covers part of the sum: 25 less 7.99 leaves 17.01.
    store.dispatch({ type: 'SET_TOTAL_AVAILABLE_BALANCE', totalAvailableBalance: '7.99' });
    // Uses the same bankInstitutionAuthId as the 'broken' row below; the two strings must match
    // for the store entry to refer to that row's bank.
    store.dispatch(setActionBankVerifyMembers([{ memberId: 'm', bankInstitutionAuthId: 'broken' }]));
  }, []);

  // Builds the props that the rows share, so that one state drives them all. With 'card' chosen,
  // the row with that id gets isSelected true; pressing the bank row stores 'bank' and moves the
  // mark.
  const row = (method: PaymentMethod) => ({
    paymentMethod: method,
    isSelected: chosen === method.id,
    // A method without an id stores null. Its own id is undefined, which is not equal to null, so
    // such a row never shows as selected.
    onPress: () => setChosen(method.id ?? null),
  });

  // The rates and amounts are picked for their shapes: a whole number, a fraction, a negative
  // string such as "-0.5", and 1.239 with more than two decimals. The wallet buttons come from the
  // values of WalletModalType, so a new type gets its button by itself.
  return (
    <ScrollView contentContainerStyle={styles.page}>
      <Group title="FundingSourceItem">
        <View>
          <FundingSourceItem {...row(bank)} displayRate={3} />
          <FundingSourceItem {...row(card)} displayRate={2.5} />
          <FundingSourceItem {...row(paypal)} displayRate="-0.5" />
          <FundingSourceItem
            {...row({ ...bank, id: 'broken', bankInstitutionAuthId: 'broken' })}
            hasChevron
          />
          <FundingSourceItem
            {...row({ ...bank, id: 'lost', nickname: 'holiday', bankInstitutionAuthId: null })}
            label="Relink"
          />
          <FundingSourceItem {...row(amex)} transactionType="DEPOSIT" isLoading="amex" />
        </View>
        <BackUpFundingSourceItem paymentMethod={card} authChargeBackupPaymentMethod />
      </Group>
      <Group title="FundingSourceStackedLabel">
        <FundingSourceStackedLabel {...one} allPaymentMethodsUsed={[card]} feePercentage={1.5} />
        <FundingSourceStackedLabel {...both} allPaymentMethodsUsed={[card]} />
        <View style={styles.dark}>
          <FundingSourceStackedLabel darkMode {...one} allPaymentMethodsUsed={[card]} />
          <FundingSourceLabel hasFundingSource darkMode calculatedRate={2.5} />
        </View>
        <FundingSourceStackedLabel
          hasFundingSource={false}
          paymentLabelIconList={[]}
          allPaymentMethodsUsed={[]}
        />
      </Group>
      <Group row title="FundingSourceLabel">
        <FundingSourceLabel hasFundingSource calculatedRate={3} extraAmount={1.239} />
        <FundingSourceLabel hasFundingSource calculatedRate={-1.5} extraAmount={-1.5} />
        <FundingSourceLabel hasFundingSource calculatedRate={2.5} />
        <FundingSourceLabel
          hasFundingSource
          calculatedRate={2.5}
          maxPercentageRate={4}
          cashbackVoucherRewardValue={5}
        />
      </Group>
      <Group title="The balance">
        <ApplyBalanceToggle
          allowVidazAvu
          transactionType="GIFT_CARD"
          fundingAmount={25}
          applyZeltoBalance={applyBalance}
        />
        <FundingTotalBreakdown allPaymentMethodsUsed={[card]} transactionAmount="25" />
      </Group>
      <Group title="AddBannerCard">
        <AddBannerCard title="Add account" />
        <AddBannerCard hasGradientBackground label="New" title="Add a card" subTitle="Earn up to 5%" />
      </Group>
      <Group row title="WalletModal">
        {Object.values(WalletModalType).map((type) => (
          <RoundedButton key={type} presentation="light" buttonText={type} onPress={() => setSheet(type)} />
        ))}
      </Group>
      <WalletModal
        type={sheet}
        visible={!!sheet}
        close={() => setSheet(undefined)}
        canUseRewardsBalance={sheet === 'CASH_BALANCE'}
        walletStats={walletStats}
      />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { padding: size.fixed.regular, paddingTop: 0 },
  dark: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    padding: size.fixed.small,
    backgroundColor: colors.black_100,
  },
});
