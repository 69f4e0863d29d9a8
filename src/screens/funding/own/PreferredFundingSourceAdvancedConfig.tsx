import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import { Divider } from '@/components/dividers/Divider';
import { FundingSourceItem } from '@/components/funding/FundingSourceItem';
import { LoadedWallet } from '@/components/funding/LoadedWallet';
import { MenuButtonItem } from '@/components/lists/MenuButtonItem';
import { Text } from '@/components/primitives/Text';
import { PaymentMethodType, PaymentPreferenceOption } from '@/constants/appEnums';
import { useNavigation } from '@/hooks/app/navigationHooks';
import { type KnownSources, useKnownSources } from '@/store/known';
import type { PaymentMethod } from '@/store/records/funding';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { FundingPage } from '../FundingPage';
import { PreferredFundingSourceRow } from './PreferredFundingSourceRow';

const { GIFT_CARDS, ONE_TIME_CARDS, DEPOSITS } = PaymentPreferenceOption;

const kinds = [
  { title: 'Gift Cards', paymentOption: GIFT_CARDS },
  { title: '1-time Cards', paymentOption: ONE_TIME_CARDS },
  { title: 'Deposits', paymentOption: DEPOSITS },
] as const;

/** What pays for a kind of transaction: its own choice, or else what is used without one. */
function sourceOfKind(
  { achAccounts, bankCards, paypalAccounts, preferredPaymentMethods: preferred }: KnownSources,
  option: (typeof kinds)[number]['paymentOption'],
): PaymentMethod | undefined {
  const primary = preferred.primaryPaymentMethod;
  const [bank] = achAccounts;
  const candidates = {
    [GIFT_CARDS]: [preferred.giftCardsPaymentMethod, primary, bank, bankCards[0], paypalAccounts[0]],
    [ONE_TIME_CARDS]: [
      preferred.oneTimeCardsPaymentMethod,
      primary.payment_method_type === PaymentMethodType.BANK_ACCOUNT ? primary : undefined,
      bank,
    ],
    [DEPOSITS]: [
      preferred.depositsPaymentMethod,
      primary,
      bank,
      bankCards.find((card) => card.payment_method_sub_type === 'DEBIT'),
    ],
  };
  return candidates[option].find((source) => source?.id);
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

  const addNew = () => navigation.navigate('AddNewFundingSource');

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
          const source = sourceOfKind(payment, paymentOption);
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
