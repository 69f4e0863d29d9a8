import { StyleSheet, View } from 'react-native';
import { RuleDivider } from '@/components/dividers/RuleDivider';
import { FundingSourceItem } from '@/components/funding/FundingSourceItem';
import { Icon } from '@/components/icons/Icon';
import { Text } from '@/components/primitives/Text';
import { type PaymentMethodType, TransactionType } from '@/constants/appEnums';
import { useRoute } from '@/hooks/app/navigationHooks';
import type { FundingChoice } from '@/hooks/funding/fundingChoice';
import { isRefusedForDeposit, obstacleLabels } from '@/hooks/funding/obstacles';
import { useFundingSources } from '@/hooks/funding/useFundingSources';
import { useMendObstacle } from '@/hooks/funding/useMendObstacle';
import { selectionTypeOf } from '@/hooks/funding/useTransactionFunding';
import type { FundingSourceOption } from '@/store/records/funding';
import { colors } from '@/theme/colors';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { nameOfSource } from '@/utils/cardNetworks';
import { FundingPage } from './FundingPage';

export interface UnavailableFundingSourceParams
  extends Pick<
    FundingChoice,
    'transactionType' | 'allowedPaymentMethodTypes' | 'chargeAmount' | 'rateService' | 'returnRoute'
  > {
  /** The kinds that the transaction does not accept at all. */
  disabledFundingSourceType?: readonly PaymentMethodType[];
}

const nameOf = (type: PaymentMethodType) =>
  type === 'BANK_CARD' ? 'Debit / Credit Card' : nameOfSource(type);

/** Says why some funding is missing from a choice. What is mended from here leaves the list. */
export function UnavailableFundingSource() {
  const {
    disabledFundingSourceType: types = [],
    transactionType = TransactionType.GIFT_CARD,
    allowedPaymentMethodTypes,
    chargeAmount,
    rateService,
    returnRoute,
  } = useRoute<'UnavailableFundingSource'>().params ?? {};
  const mendingOf = useMendObstacle(returnRoute);
  const { unavailableFundingSources: sources } = useFundingSources({
    transactionType: selectionTypeOf(transactionType),
    allowedPaymentMethodTypes,
    chargeAmount,
    rateService,
  });

  function labelOf(source: FundingSourceOption): string | undefined {
    // Its second line says why.
    if (source.obstacle === 'CARD_EXPIRED' || isRefusedForDeposit(source, transactionType)) return undefined;
    return (source.obstacle && obstacleLabels[source.obstacle]) ?? 'Unavailable';
  }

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
              isPrimary
              paymentMethod={source}
              transactionType={transactionType}
              label={labelOf(source)}
              labelAction={mendingOf(source, source.obstacle)}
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
