import { ApolloProvider } from '@apollo/client/react';
import { useEffect, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import graphqlClient from '@/api/graphql/client';
import { resetToken, saveToken } from '@/api/tokens';
import { Numpad } from '@/components/amount/Numpad';
import { TransactionAmount, type TransactionAmountHandle } from '@/components/amount/TransactionAmount';
import { RoundedButton } from '@/components/buttons/RoundedButton';
import { Tag } from '@/components/widgets/Tag';
import { PaymentMethodType, TransactionType } from '@/constants/appEnums';
import { settings } from '@/constants/settings';
import { fetchQuery } from '@/hooks/generic/fetchQuery';
import { useLimitsAndStats } from '@/hooks/limits/useLimitsAndStats';
import { useTransactionAmountEntry } from '@/hooks/limits/useTransactionAmountEntry';
import { useTransactionValidator } from '@/hooks/limits/useTransactionValidator';
import { getMerchantCategories } from '@/hooks/merchants/discoverDocuments';
import { useMerchant } from '@/hooks/merchants/useMerchant';
import { getAndUpdateUserToRedux } from '@/hooks/session/loadMember';
import { useAccountSeats } from '@/hooks/session/useAccountSeats';
import { useWalletStats } from '@/hooks/wallet/useWalletStats';
import { deviceInfo } from '@/platform/deviceInfo';
import type { Merchant } from '@/store/records/merchants';
import { FORGET_MEMBER } from '@/store/rootReducer';
import { setGiftCardMerchant } from '@/store/slices/giftCard';
import { setFundingSource } from '@/store/slices/payment';
import { type RootState, store } from '@/store/store';
import { size } from '@/theme/size';
import { WithRoutes } from '../WithRoutes';

const members = ['Ada', 'Jo', 'Kai', 'Ivo'];
const types = [
  TransactionType.WITHDRAW,
  TransactionType.DEPOSIT,
  TransactionType.GIFT_CARD,
  TransactionType.VIRTUAL_CARD,
];
const sources = [PaymentMethodType.BANK_ACCOUNT, PaymentMethodType.BANK_CARD, PaymentMethodType.PAYPAL];

/** The sandbox opens a session without the sign-in screens. */
async function signIn(name: string): Promise<void> {
  const answer = await fetch(`${settings.apiHost}/sandbox/sessions`, {
    method: 'POST',
    headers: { 'Content-Type': 'application/json' },
    body: JSON.stringify({
      login: `${name.toLowerCase()}@zelto.test`,
      deviceId: await deviceInfo.uniqueId(),
    }),
  });
  const { userId, refreshToken, accessToken } = await answer.json();
  await resetToken();
  await graphqlClient.clearStore();
  store.dispatch({ type: FORGET_MEMBER });
  await saveToken(refreshToken, accessToken);
  store.dispatch({ type: 'SET_USER', user: { userId } });
  await getAndUpdateUserToRedux();
}

async function loadShops(): Promise<string[]> {
  const categories = (await fetchQuery(getMerchantCategories))?.getMerchantCategories?.categories ?? [];
  return categories.flatMap(({ merchantIds }) => merchantIds?.[0] ?? []).slice(0, 3);
}

export const AmountLimits = () => (
  <ApolloProvider client={graphqlClient}>
    <WithRoutes Page={Choices} />
  </ApolloProvider>
);

function Choices() {
  const { getAndUpdateAccountToRedux } = useAccountSeats();
  const { getMerchantByMerchantId } = useMerchant();
  const [member, setMember] = useState('');
  const [type, setType] = useState<TransactionType>(TransactionType.WITHDRAW);
  const [shops, setShops] = useState<Merchant[]>([]);
  const [shop, setShop] = useState<Merchant>();

  async function become(name: string) {
    setMember('');
    await signIn(name);
    await getAndUpdateAccountToRedux();
    const found = await Promise.all((await loadShops()).map(getMerchantByMerchantId));
    setShops(found.flatMap((merchant) => merchant ?? []));
    setMember(name);
  }
  function chooseShop(merchant: Merchant) {
    store.dispatch(setGiftCardMerchant(merchant));
    setShop(merchant);
  }
  useEffect(() => {
    void become('Ada');
  }, []);

  return (
    <ScrollView contentContainerStyle={styles.screen}>
      <Row names={members} chosen={member} onChoose={(name) => void become(name)} />
      <Row names={types} chosen={type} onChoose={setType} />
      {type === TransactionType.GIFT_CARD && (
        <Row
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
  const selected = useSelector(
    ({ payment }: RootState) =>
      payment.fundingSources[type as 'DEPOSIT'].selectedFundingSource?.payment_method_type,
  );
  const display = useRef<TransactionAmountHandle>(null);
  const entry = useTransactionAmountEntry(type, display);
  const limits = useLimitsAndStats(type, false, entry.transactionAmount, merchant);
  const { checkTransactionAmountValid } = useTransactionValidator(type);

  useEffect(() => {
    limits.resetLimitsAndStats();
    void limits.initLimitsAndStats();
  }, []);

  return (
    <View style={styles.page}>
      <Row
        names={sources}
        chosen={selected ?? ''}
        onChoose={(name) => store.dispatch(setFundingSource({ id: name, payment_method_type: name }, type))}
      />
      <TransactionAmount
        ref={display}
        displayedAmount={entry.transactionAmount}
        enteredAmount={entry.enteredAmount}
        transactionType={type}
        isDisabled={entry.disabled}
        customTheme="multi2"
      />
      <Numpad
        externalInput={{ input: entry.transactionAmount }}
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

function Row<Name extends string>({
  names,
  chosen,
  onChoose,
}: {
  names: readonly Name[];
  chosen: string;
  onChoose: (name: Name) => void;
}) {
  return (
    <View style={styles.row}>
      {names.map((name) => (
        <Tag key={name} name={name} isActive={name === chosen} onPress={() => onChoose(name)} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flexGrow: 1, gap: size.fixed.extraSmall, padding: size.fixed.regular, paddingTop: 0 },
  page: { flex: 1, gap: size.fixed.small },
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: size.fixed.extraSmall / 2 },
});
