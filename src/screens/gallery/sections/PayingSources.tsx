/*
 * Shows the figures behind the choice of a funding source: the charged amount, the extra amount,
 * validation errors, and which sources are available or blocked. An amount typed here goes into
 * the selection hook, whose charge amount then goes into the hook that lists the sources. Presses
 * on a row or the switch are dispatched to the store under the current transaction type, not kept
 * in local state. What is drawn as selected or applied comes back from the selection hook.
 */
import { ApolloProvider } from '@apollo/client/react';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import graphqlClient from '@/api/graphql/client';
import { LabelledSwitch } from '@/components/inputs/LabelledSwitch';
import { TextInput } from '@/components/inputs/TextInput';
import { ListItemAdvance } from '@/components/lists/ListItemAdvance';
import { Text } from '@/components/primitives/Text';
import { allPaymentMethods } from '@/constants/fundingSources';
import {
  getPaymentMethodIconFromPaymentMethod,
  getPaymentMethodSelectorLabels,
  getPaymentMethodShortTitle,
} from '@/hooks/funding/methodTitles';
import { obstacleLabels } from '@/hooks/funding/obstacles';
import { useFundingSources } from '@/hooks/funding/useFundingSources';
import { useSelectedFundingSource } from '@/hooks/funding/useSelectedFundingSource';
import { useBalance } from '@/hooks/wallet/useBalance';
import { setApplyBalance, setFundingSource } from '@/store/actions';
import {
  type AvailableTransactionType,
  availableTransactionTypes,
  type FundingSourceOption,
} from '@/store/records/funding';
import { store } from '@/store/store';
import { layout } from '@/theme/layout';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { formatCurrency } from '@/utils/money';
import { MemberAndType } from '../MemberAndType';
import { Group } from '../Specimens';
import { WithRoutes } from '../WithRoutes';

/** Per cent that the imagined purchase earns. */
const EARNS = 5;

/**
 * The providers wrap the routes because the page below runs the funding and balance hooks. Choices
 * is resolved at render time, so its later declaration does no harm.
 */
export const PayingSources = () => (
  <ApolloProvider client={graphqlClient}>
    <WithRoutes Page={Choices} />
  </ApolloProvider>
);

/**
 * Takes the list of types from the funding records, which is also where the prop type of
 * Transaction comes from, so the two stay in step.
 */
const Choices = () => <MemberAndType types={availableTransactionTypes} Payment={Transaction} />;

/**
 * Runs the hooks in a fixed order: the selection must come before the list of sources and the
 * label, because both read its result.
 */
function Transaction({ type }: { type: AvailableTransactionType }) {
  // Raw text from the input field, passed to the hook unparsed. The decimal keypad is only a hint
  // to the platform, so the text isn't guaranteed to be a number.
  const [amount, setAmount] = useState('50');
  const { totalAvailableBalance } = useBalance();
  // Both kinds of deposit earn nothing and don't allow VidazAvu. For instance, 'P2P_DEPOSIT'
  // passes allowVidazAvu false and a rate of 0, while a type that is no deposit passes true and 5.
  const isDeposit = type === 'DEPOSIT' || type === 'P2P_DEPOSIT';
  const funding = useSelectedFundingSource({
    transactionType: type,
    allowVidazAvu: !isDeposit,
    orderAmount: amount,
    maxPercentageRate: isDeposit ? 0 : EARNS,
  });
  // Asks with the charge amount from the selection, not with the typed amount. All payment methods
  // are allowed even for deposits, so this list isn't narrowed by the deposit rule above.
  const { availableFundingSources, unavailableFundingSources } = useFundingSources({
    transactionType: type,
    allowedPaymentMethodTypes: allPaymentMethods,
    chargeAmount: funding.chargeAmount,
  });
  // The label becomes the title of the group with the figures, so it follows both the methods in
  // use and the switch for the balance.
  const { paymentLabelText } = getPaymentMethodSelectorLabels(
    funding.allPaymentMethodsUsed,
    funding.applyBalance,
  );

  // One row builder for both lists. An option with an obstacle is disabled and shows the label of
  // that obstacle at the right; without one the right side stays empty. An option without
  // settlement data reads 'Fee 0%, 0 days', so zeros can also mean that the data is absent.
  // Selection is compared by id, which holds even if the hooks return different objects for the
  // same source.
  const rowOf = (option: FundingSourceOption) => (
    <ListItemAdvance
      key={option.id}
      title={getPaymentMethodShortTitle(option)}
      subTitle={`Fee ${option.settlement?.fee_percent ?? 0}%, ${option.settlement?.settlement_delay_days ?? 0} days`}
      leftThumbnail={getPaymentMethodIconFromPaymentMethod(option)}
      leftThumbnailStyle={styles.icon}
      containerStyle={styles.option}
      isSelected={option.id === funding.selectedFundingSource?.id}
      disabled={!!option.obstacle}
      onPress={() => store.dispatch(setFundingSource(option, type))}
      rightElement={<Text style={typo.cardBody2}>{option.obstacle && obstacleLabels[option.obstacle]}</Text>}
    />
  );

  // While the available sources are undefined the group says 'Not loaded'. An empty array is not
  // nullish, so a loaded list without entries shows no text at all. The unavailable group makes no
  // such distinction and is blank in both cases.
  return (
    <>
      <View style={styles.amount}>
        <TextInput
          aria-label="Amount"
          keyboardType="decimal-pad"
          value={amount}
          onChangeText={setAmount}
          style={styles.input}
        />
        <Text style={typo.cardBody2}>Apply {totalAvailableBalance}</Text>
        <LabelledSwitch
          label="Apply the balance"
          value={funding.applyBalance}
          onChange={(isOn) => store.dispatch(setApplyBalance(isOn, type))}
        />
      </View>
      <Group title={paymentLabelText}>
        <Text style={typo.cardBody2}>Charged {formatCurrency(funding.chargeAmount)}</Text>
        <Text style={typo.cardBody2}>Extra {formatCurrency(funding.extraAmount)}</Text>
        {funding.validationErrors.map((problem) => (
          <Text key={problem.type} style={typo.cardBody2}>
            {problem.type}: {problem.message}
          </Text>
        ))}
      </Group>
      <Group title="Available">
        <View>{availableFundingSources?.map(rowOf) ?? <Text style={typo.cardBody2}>Not loaded</Text>}</View>
      </Group>
      <Group title="Unavailable">
        <View>{unavailableFundingSources?.map(rowOf)}</View>
      </Group>
    </>
  );
}

/**
 * The input takes the width that the balance text and the switch leave over in the row.
 */
const styles = StyleSheet.create({
  amount: { ...layout.row.init, ...layout.row.vCenter, gap: size.fixed.small },
  input: { flex: 1 },
  option: { paddingVertical: size.fixed.extraSmall },
  icon: { width: 32, height: 32 },
});
