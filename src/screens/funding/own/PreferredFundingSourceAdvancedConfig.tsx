/*
 * Shows the primary source and, below it, what pays for gift cards, one-time cards and deposits.
 * The inner component reads the known sources and the broken logins from the store, and a pure
 * function works out one source per kind from them. A row with a source opens the choice for that
 * kind, while a kind without one offers to add a source. Nothing is saved here.
 */
import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { Divider } from '@/components/dividers/Divider';
import { FundingSourceItem } from '@/components/funding/FundingSourceItem';
import { LoadedWallet } from '@/components/funding/LoadedWallet';
import { MenuButtonItem } from '@/components/lists/MenuButtonItem';
import { Text } from '@/components/primitives/Text';
import { PaymentMethodType, PaymentPreferenceOption, TransactionType } from '@/constants/appEnums';
import { useNavigation } from '@/hooks/app/navigationHooks';
import { type Circumstances, obstaclesTo } from '@/hooks/funding/obstacles';
import { type KnownSources, useKnownSources } from '@/store/known';
import type { PaymentMethod } from '@/store/records/funding';
import type { RootState } from '@/store/store';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { FundingPage } from '../FundingPage';
import { PreferredFundingSourceRow } from './PreferredFundingSourceRow';

const { GIFT_CARDS, ONE_TIME_CARDS, DEPOSITS } = PaymentPreferenceOption;

/**
 * The order here is the order on the page. The titles also serve as React keys and must stay
 * distinct, and each option needs an entry in the table of sourceOfKind.
 */
const kinds = [
  { title: 'Gift Cards', paymentOption: GIFT_CARDS },
  { title: '1-time Cards', paymentOption: ONE_TIME_CARDS },
  { title: 'Deposits', paymentOption: DEPOSITS },
] as const;

/** What pays for a kind of transaction: its own choice, or else what is used without one, which is the first that can. */
function sourceOfKind(
  { achAccounts, bankCards, paypalAccounts, preferredPaymentMethods: preferred }: KnownSources,
  option: (typeof kinds)[number]['paymentOption'],
  brokenLogins: Circumstances['brokenLogins'],
): PaymentMethod | undefined {
  // Can be an empty record when no primary is set; the filter on ids below drops it again.
  const primary = preferred.primaryPaymentMethod;
  const isBank = primary.payment_method_type === PaymentMethodType.BANK_ACCOUNT;
  const isDebit = ({ payment_method_sub_type }: PaymentMethod) => payment_method_sub_type === 'DEBIT';
  // Each list runs from the first to be tried to the last, with the primary in front. One-time
  // cards take bank accounts alone, so a primary of another type is left out there, and deposits
  // take just the debit cards among the bank cards.
  const { own, others, transactionType } = {
    [GIFT_CARDS]: {
      transactionType: TransactionType.GIFT_CARD,
      own: preferred.giftCardsPaymentMethod,
      others: [primary, ...achAccounts, ...bankCards, ...paypalAccounts],
    },
    [ONE_TIME_CARDS]: {
      transactionType: TransactionType.VIRTUAL_CARD,
      own: preferred.oneTimeCardsPaymentMethod,
      others: [...(isBank ? [primary] : []), ...achAccounts],
    },
    [DEPOSITS]: {
      transactionType: TransactionType.DEPOSIT,
      own: preferred.depositsPaymentMethod,
      others: [primary, ...achAccounts, ...bankCards.filter(isDebit)],
    },
  }[option];
  const held = others.filter(({ id }) => id);
  // With a restricted first account and a sound second one, the first has an obstacle and the
  // second is taken.
  const able = held.find((source) => obstaclesTo(source, { transactionType, brokenLogins }).length === 0);
  // A choice of the member's own stands even if something hinders it; obstacles count only among
  // the fallbacks. If none of those is able, the first one held still shows, and the result is
  // undefined only when nothing is held.
  return own.id ? own : (able ?? held[0]);
}

/** What the member pays each kind of transaction with. */
export const PreferredFundingSourceAdvancedConfig = () => (
  <FundingPage
    title="Advanced preferences"
    subtitle="Choose your preferred funding source for each transaction type."
  >
    <LoadedWallet>
      <Preferences />
    </LoadedWallet>
  </FundingPage>
);

function Preferences() {
  const navigation = useNavigation();
  const payment = useKnownSources((sources) => sources);
  const brokenLogins = useSelector(({ banking }: RootState) => banking.verifyMembers);

  const addNew = () => navigation.navigate('AddNewFundingSource');

  // Stays below the hooks, which React needs to run in the same order on each render.
  if (!payment) return null;
  return (
    <>
      <View>
        <Text style={typo.title4}>Primary</Text>
        <PreferredFundingSourceRow />
      </View>
      <Divider reset borderType="double" />
      <View>
        {kinds.map(({ title, paymentOption }, index) => {
          const source = sourceOfKind(payment, paymentOption, brokenLogins);
          return (
            <Fragment key={title}>
              {index > 0 && <Divider paddingSize={20} />}
              <Text accessibilityRole="header" style={styles.kind}>
                {title}
              </Text>
              {source ? (
                <FundingSourceItem
                  hasChevron
                  paymentMethod={source}
                  onPress={() => navigation.navigate('SelectFundingSource', { paymentOption })}
                />
              ) : (
                <MenuButtonItem title="Add new funding source" onPress={addNew} />
              )}
            </Fragment>
          );
        })}
      </View>
    </>
  );
}

const styles = StyleSheet.create({ kind: { ...typo.title4, marginBottom: size.fixed.extraSmall } });
