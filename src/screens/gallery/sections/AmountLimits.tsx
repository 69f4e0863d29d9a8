/*
 * Lets one type amounts as one of several members of the sandbox, to see how limits act on them.
 * Choices signs the member in, loads the funding sources and a few shops, and only then mounts
 * AmountPage, which sets up the entry, the limits and the check of the amount. The chosen source
 * is kept in the store, not in local state, and AmountPage reads it back from there.
 */
import { ApolloProvider } from '@apollo/client/react';
import { useEffect, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import graphqlClient from '@/api/graphql/client';
import { AmountKeys } from '@/components/amount/AmountKeys';
import { TransactionAmount, type TransactionAmountHandle } from '@/components/amount/TransactionAmount';
import { RoundedButton } from '@/components/buttons/RoundedButton';
import { TransactionType } from '@/constants/appEnums';
import { loadFundingSources } from '@/hooks/funding/loadFundingSources';
import { getPaymentMethodShortTitle } from '@/hooks/funding/methodTitles';
import { fetchQuery } from '@/hooks/generic/fetchQuery';
import { useLimitsAndStats } from '@/hooks/limits/useLimitsAndStats';
import { useTransactionAmountEntry } from '@/hooks/limits/useTransactionAmountEntry';
import { useTransactionValidator } from '@/hooks/limits/useTransactionValidator';
import { getMerchantCategories } from '@/hooks/merchants/discoverDocuments';
import { useMerchant } from '@/hooks/merchants/useMerchant';
import { useWalletStats } from '@/hooks/wallet/useWalletStats';
import { useKnownSources } from '@/store/known';
import type { AvailableTransactionType, PaymentMethod } from '@/store/records/funding';
import type { Merchant } from '@/store/records/merchants';
import { setGiftCardMerchant } from '@/store/slices/giftCard';
import { setFundingSource } from '@/store/slices/payment';
import { type RootState, store } from '@/store/store';
import { size } from '@/theme/size';
import { ChoiceRow } from '../ChoiceRow';
import { signInAs } from '../signInAs';
import { WithRoutes } from '../WithRoutes';

const members = ['Ada', 'Jo', 'Kai', 'Ivo'];
const types = [
  TransactionType.WITHDRAW,
  TransactionType.DEPOSIT,
  TransactionType.GIFT_CARD,
  TransactionType.VIRTUAL_CARD,
];

async function loadShops(): Promise<string[]> {
  const categories = (await fetchQuery(getMerchantCategories))?.getMerchantCategories?.categories ?? [];
  // Takes the first merchant of each category, three at most. A category without any adds nothing:
  // ['a', 'b'], [] and ['c'] give 'a' and 'c'.
  return categories.flatMap(({ merchantIds }) => merchantIds?.[0] ?? []).slice(0, 3);
}

/**
 * The screens are rendered inside WithRoutes, so the provider of the GraphQL client has to go
 * around it to reach them.
 */
export const AmountLimits = () => (
  <ApolloProvider client={graphqlClient}>
    <WithRoutes Page={Choices} />
  </ApolloProvider>
);

function Choices() {
  const { getMerchantByMerchantId } = useMerchant();
  const [member, setMember] = useState('');
  const [type, setType] = useState<TransactionType>(TransactionType.WITHDRAW);
  const [shops, setShops] = useState<Merchant[]>([]);
  const [shop, setShop] = useState<Merchant>();

  async function become(name: string) {
    // Takes AmountPage away, so that it does not go on with the former member's data while the
    // next one signs in.
    setMember('');
    await signInAs(name);
    // Waits for the sign-in, since the sources belong to the member.
    await loadFundingSources();
    const found = await Promise.all((await loadShops()).map(getMerchantByMerchantId));
    // Drops the merchants that were not found; the others keep the order of their ids, as
    // Promise.all does.
    setShops(found.flatMap((merchant) => merchant ?? []));
    // Comes last, since a name here is what mounts AmountPage.
    setMember(name);
  }
  function chooseShop(merchant: Merchant) {
    // The shop goes to two places: the store for the gift card's slice, and the state for the
    // mark, the key and the limits.
    store.dispatch(setGiftCardMerchant(merchant));
    setShop(merchant);
  }
  useEffect(() => {
    void become('Ada');
  }, []);

  // The key joins member, type and shop, so a change of any of them mounts AmountPage anew with an
  // empty entry. Without a shop its part is left blank, which is a key as well.
  return (
    <ScrollView contentContainerStyle={styles.screen}>
      <ChoiceRow names={members} chosen={member} onChoose={(name) => void become(name)} />
      <ChoiceRow names={types} chosen={type} onChoose={setType} />
      {type === TransactionType.GIFT_CARD && (
        <ChoiceRow
          names={shops.map(({ name }) => name ?? '')}
          chosen={shop?.name ?? ''}
          onChoose={(name) => shops.filter((merchant) => merchant.name === name).forEach(chooseShop)}
        />
      )}
      {member !== '' && (
        <AmountPage key={[member, type, shop?.merchantId].join()} type={type} merchant={shop} />
      )}
    </ScrollView>
  );
}

function AmountPage({ type, merchant }: { type: TransactionType; merchant?: Merchant }) {
  useWalletStats(true);
  const fundingSources = useSelector(({ payment }: RootState) => payment.fundingSources);
  const held = useKnownSources((known) => known);
  // Until the sources are known the list is empty, and so is the row of choices.
  const sources = held ? [...held.achAccounts, ...held.bankCards, ...held.paypalAccounts] : [];
  const nameOf = (source: PaymentMethod | null) => getPaymentMethodShortTitle(source) ?? '';
  const display = useRef<TransactionAmountHandle>(null);
  // The hook gets the ref itself, not the handle, because `current` is null until
  // TransactionAmount has mounted.
  const entry = useTransactionAmountEntry(type, display);
  // Follows the entry because it takes the amount from it; a new amount reaches the limits with
  // the next render.
  const limits = useLimitsAndStats(type, false, entry.transactionAmount, merchant);
  const { checkTransactionAmountValid } = useTransactionValidator(type);

  // The reset comes first, so that limits left from another type or member do not count while the
  // new ones load. It runs once for each mount, which the key in Choices makes once for each
  // member, type and shop.
  useEffect(() => {
    limits.resetLimitsAndStats();
    void limits.initLimitsAndStats();
  }, []);

  // Review stays disabled until the limits have loaded, and the amount is not even checked before
  // that, as `||` stops at its first true side.
  return (
    <View style={styles.page}>
      <ChoiceRow
        names={sources.map(nameOf)}
        chosen={nameOf(fundingSources[type as AvailableTransactionType].selectedFundingSource)}
        onChoose={(name) => {
          // The row knows only names, so a source is found again by its short title; of two with
          // the same title, the first is taken.
          const source = sources.find((each) => nameOf(each) === name);
          // Stored under the same type from which `chosen` is read, so the mark follows the press.
          if (source) store.dispatch(setFundingSource(source, type));
        }}
      />
      <TransactionAmount
        ref={display}
        displayedAmount={entry.transactionAmount}
        typed={entry.typed}
        enteredAmount={entry.enteredAmount}
        transactionType={type}
        isDisabled={entry.disabled}
        customTheme="multi2"
      />
      <AmountKeys
        typed={entry.typed}
        maxCharacters={entry.getMaxNumpadCharacters()}
        onPress={entry.onEnteredAmount}
      />
      <RoundedButton
        isFullWidth
        size="button1"
        theme="multi2"
        buttonText="Review"
        loading={limits.isLoadingLimitsAndStats}
        disabled={
          !limits.isLoadedLimitsAndStats || !checkTransactionAmountValid(entry.transactionAmount).isValid
        }
      />
    </View>
  );
}

/**
 * `flexGrow` stretches short contents to the full height, which gives `page` room to fill, and
 * still lets longer ones scroll.
 */
const styles = StyleSheet.create({
  screen: { flexGrow: 1, gap: size.fixed.extraSmall, padding: size.fixed.regular, paddingTop: 0 },
  page: { flex: 1, gap: size.fixed.small },
});
