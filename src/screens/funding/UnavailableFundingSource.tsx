import { StyleSheet, View } from 'react-native';
import { RuleDivider } from '@/components/dividers/RuleDivider';
import { FundingSourceItem } from '@/components/funding/FundingSourceItem';
import { Icon } from '@/components/icons/Icon';
import { Text } from '@/components/primitives/Text';
import { PaymentMethodType, type TransactionType } from '@/constants/appEnums';
import { useRoute } from '@/hooks';
import type { ReturnRoute } from '@/hooks/app/returnRoute';
import { isRefusedForDeposit } from '@/hooks/funding/fundingOptions';
import type { FundingSourceOption } from '@/store/records/funding';
import { colors } from '@/theme/colors';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { nameOfSource } from '@/utils/cardNetworks';
import { FundingPage } from './FundingPage';

export interface UnavailableFundingSourceParams {
  /** The kinds that the transaction does not accept at all. */
  disabledFundingSourceType?: readonly PaymentMethodType[];
  unavailableFundingSources?: readonly FundingSourceOption[] | null;
  transactionType?: TransactionType;
  returnRoute?: ReturnRoute;
}

const nameOf = (type: PaymentMethodType) =>
  type === PaymentMethodType.BANK_CARD ? 'Debit / Credit Card' : nameOfSource(type);

/** Says why some funding is missing from a choice. */
export function UnavailableFundingSource() {
  const {
    disabledFundingSourceType: types = [],
    unavailableFundingSources: sources,
    transactionType,
    returnRoute,
  } = useRoute<'UnavailableFundingSource'>().params ?? {};
  return (
    <FundingPage title="Unavailable accounts" bar={{ hasHelp: true }}>
      {types.length > 0 && (
        <View style={styles.kinds}>
          <Text style={styles.note}>The following are unavailable for this category of transaction.</Text>
          {types.map((type) => (
            <View key={type} style={styles.kind}>
              <Icon type="Feather" name="x-circle" size={18} color={black_300} />
              <Text style={styles.name}>{nameOf(type)}</Text>
            </View>
          ))}
        </View>
      )}
      <RuleDivider size="lg" />
      {!!sources?.length && (
        <View>
          <Text accessibilityRole="header" style={styles.heading}>
            Your unavailable accounts
          </Text>
          {sources.map((source) => (
            <FundingSourceItem
              key={source.id}
              paymentMethod={source}
              transactionType={transactionType}
              showSubtitle={!!source.payment_method_type}
              // Its second line says why.
              label={
                source.label ?? (isRefusedForDeposit(source, transactionType) ? undefined : 'Unavailable')
              }
              labelAction={source.labelAction ?? undefined}
              returnRoute={returnRoute}
            />
          ))}
        </View>
      )}
    </FundingPage>
  );
}

const { black_300 } = colors.quarla.functional;

const styles = StyleSheet.create({
  kinds: { gap: size.fixed.extraSmall },
  note: { ...typo.subtitle3, color: colors.secondaryText },
  kind: { flexDirection: 'row', alignItems: 'center', gap: size.fixed.extraSmall },
  name: typo.title5,
  heading: { ...typo.h8, marginBottom: size.fixed.small },
});
