/*
 * Explains which funding cannot be used for a transaction, in two groups: whole kinds that it
 * refuses, and sources of the member that are unavailable. The kinds are listed as the route
 * params give them. The sources are looked up again through the hook that the choosing page uses,
 * and the ids in the params merely narrow that result. A row gets its label from the obstacle of
 * the source, and its action from mendingOf.
 */
import { StyleSheet, View } from 'react-native';
import { RuleDivider } from '@/components/dividers/RuleDivider';
import { FundingSourceItem } from '@/components/funding/FundingSourceItem';
import { Icon } from '@/components/icons/Icon';
import { Text } from '@/components/primitives/Text';
import { type PaymentMethodType, TransactionType } from '@/constants/appEnums';
import { allPaymentMethods } from '@/constants/fundingSources';
import { useRoute } from '@/hooks/app/navigationHooks';
import type { FundingChoice } from '@/hooks/funding/fundingChoice';
import { mendingOf } from '@/hooks/funding/labelRestriction';
import { isRefusedForDeposit, obstacleLabels } from '@/hooks/funding/obstacles';
import { useFundingSources } from '@/hooks/funding/useFundingSources';
import { selectionTypeOf } from '@/hooks/funding/useTransactionFunding';
import type { FundingSourceOption } from '@/store/records/funding';
import { colors } from '@/theme/colors';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { nameOfSource } from '@/utils/cardNetworks';
import { raiseInitials } from '@/utils/text';
import { FundingPage } from './FundingPage';

export interface UnavailableFundingSourceParams
  extends Pick<
    FundingChoice,
    'transactionType' | 'allowedPaymentMethodTypes' | 'chargeAmount' | 'rateService' | 'returnRoute'
  > {
  /** As they were when the page opened: what they are now is looked up. */
  unavailableFundingSources?: readonly Pick<FundingSourceOption, 'id'>[] | null;
  /** The kinds that the transaction does not accept at all. */
  disabledFundingSourceType?: readonly PaymentMethodType[];
}

/**
 * PaymentMethodType is imported as a type and has no value at run time here, hence the comparison
 * with a plain string.
 */
const nameOf = (type: PaymentMethodType) =>
  type === 'BANK_CARD' ? 'Debit / Credit Card' : raiseInitials(nameOfSource(type));

/** Says why some funding is missing from a choice. What is mended from here leaves the list. */
export function UnavailableFundingSource() {
  // When the params name no allowed types, the lookup gets the full list of payment methods.
  const {
    disabledFundingSourceType: types = [],
    unavailableFundingSources: wanted,
    transactionType = TransactionType.GIFT_CARD,
    allowedPaymentMethodTypes = allPaymentMethods,
    chargeAmount,
    rateService,
    returnRoute,
  } = useRoute<'UnavailableFundingSource'>().params ?? {};
  // The type is mapped for the lookup, while the labels and rows below get it unmapped.
  const { unavailableFundingSources } = useFundingSources({
    transactionType: selectionTypeOf(transactionType),
    allowedPaymentMethodTypes,
    chargeAmount,
    rateService,
  });

  // Keeps what is unavailable now and was so at opening. Opened with a and b, the page shows a
  // alone after b is mended, even if c has become unavailable since. Without ids in the params the
  // result is empty, and the section is left out.
  const sources = unavailableFundingSources?.filter(({ id }) => wanted?.some((each) => each.id === id));

  function labelOf(source: FundingSourceOption): string | undefined {
    // Its second line says why.
    if (source.obstacle === 'CARD_EXPIRED' || isRefusedForDeposit(source, transactionType)) return undefined;
    // A source without an obstacle, or with one that has no entry in obstacleLabels, gets the
    // general word.
    return (source.obstacle && obstacleLabels[source.obstacle]) ?? 'Unavailable';
  }

  // The groups are checked for emptiness separately, because the sources can go while the page is
  // open and the kinds, taken from the params, stay.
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
              labelAction={mendingOf(source, source.obstacle, returnRoute)}
              returnRoute={returnRoute}
            />
          ))}
        </View>
      )}
    </FundingPage>
  );
}

/**
 * Read during rendering, when the module has finished loading, so it may stand below the
 * component.
 */
const { black_300 } = colors.quarla.functional;

const styles = StyleSheet.create({
  kinds: { gap: size.fixed.extraSmall },
  note: { ...typo.subtitle3, color: colors.secondaryText },
  kind: { flexDirection: 'row', alignItems: 'center', gap: size.fixed.extraSmall },
  name: typo.title5,
  heading: { ...typo.h8, marginBottom: size.fixed.small },
});
