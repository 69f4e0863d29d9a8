/*
 * Lets a member pick the source that pays one transaction, with a switch for applying the balance
 * where that is allowed. The route params are normalised into a description of the transaction,
 * from which a hook yields available and unavailable sources. Pressing an available one hands it
 * to pick, while the others sit behind a link to their own page. Below the list are a card for
 * adding a source and a link to the preferred account. The balance switch is kept in the store by
 * transaction type, so the normalised type has to be used for it.
 */
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { AddBannerCard } from '@/components/cards/AddBannerCard';
import { RuleDivider } from '@/components/dividers/RuleDivider';
import { ApplyBalanceToggle } from '@/components/funding/ApplyBalanceToggle';
import { FundingSourceItem } from '@/components/funding/FundingSourceItem';
import { Chevron } from '@/components/icons/Chevron';
import { NotLoaded } from '@/components/lists/NotLoaded';
import { Loader } from '@/components/panels/Loader';
import { AccountName } from '@/components/primitives/AccountName';
import { Text } from '@/components/primitives/Text';
import { Touchable } from '@/components/primitives/Touchable';
import { PaymentMethodType, PaymentSelectionType, TransactionType } from '@/constants/appEnums';
import { allPaymentMethods } from '@/constants/fundingSources';
import { useNavigation, useRoute } from '@/hooks/app/navigationHooks';
import type { FundingChoice } from '@/hooks/funding/fundingChoice';
import { FundingSource } from '@/hooks/funding/fundingSourceKinds';
import { getPaymentMethodShortTitle } from '@/hooks/funding/methodTitles';
import { useBalanceForTransaction } from '@/hooks/funding/useBalanceForTransaction';
import { useFundingSources } from '@/hooks/funding/useFundingSources';
import { selectionTypeOf } from '@/hooks/funding/useTransactionFunding';
import { useKnownSources } from '@/store/known';
import type { FundingSourceOption } from '@/store/records/funding';
import type { RootState } from '@/store/store';
import { colors } from '@/theme/colors';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { addAmounts } from '@/utils/money';
import { FundingPage } from './FundingPage';
import { useSourcePick } from './useSourcePick';
import { useSpendPowerOnce } from './useSpendPowerOnce';

export interface ChooseFundingSourceParams extends FundingChoice {
  navigationSubtitle?: string;
  /**
   * Suppresses the link to the unavailable page even when there is something to list there.
   */
  hideUnavailableFundingSource?: boolean;
}

/** The member picks what pays one transaction. */
export function ChooseFundingSource() {
  const navigation = useNavigation();
  const params = useRoute<'ChooseFundingSource'>().params ?? {};
  // The allowed types default to an empty list. A caller that leaves them out therefore sees no
  // balance switch, and every kind counts as disabled.
  const {
    allowedPaymentMethodTypes = [],
    paymentSelectionType = PaymentSelectionType.MAIN,
    chargeAmount = 0,
    orderAmount,
    onFundingSourceSelected,
    returnRoute,
    rateService,
  } = params;
  // Serves as a key into payment.fundingSources below, so a missing type becomes GIFT_CARD before
  // it is mapped.
  const transactionType = selectionTypeOf(params.transactionType ?? TransactionType.GIFT_CARD);
  const isMain = paymentSelectionType === PaymentSelectionType.MAIN;
  const isBalanceBlocked = useKnownSources(({ blockedPaymentTypes }) =>
    blockedPaymentTypes.includes(PaymentMethodType.VIDAZAVU),
  );
  // Both conditions have to hold: the transaction accepts the balance, and the balance is not
  // among the blocked types.
  const allowVidazAvu = allowedPaymentMethodTypes.includes(PaymentMethodType.VIDAZAVU) && !isBalanceBlocked;

  // A choice other than the main one is narrowed to bank cards, whatever the caller allowed. The
  // same object is spread into the params of the unavailable page, so both pages look sources up
  // by the same rules.
  const transaction = {
    transactionType,
    chargeAmount,
    rateService,
    allowedPaymentMethodTypes: isMain ? allowedPaymentMethodTypes : [PaymentMethodType.BANK_CARD],
  };
  const sources = useFundingSources({ ...transaction, paymentSelectionType });
  const { availableFundingSources: available, unavailableFundingSources: unavailable } = sources;
  const applyBalance = useSelector(
    ({ payment }: RootState) => payment.fundingSources[transactionType].applyBalance,
  );
  // An unknown balance counts as 0. With an order of 30 and a balance of 40 the switch is told
  // that the balance suffices; with an unknown balance it is not, as 30 <= 0 is false.
  const balance = useBalanceForTransaction(transactionType) ?? 0;
  // The params are spread first so that the normalised type replaces the raw one. The balance part
  // is the smaller amount: an order of 50 and a balance of 20 give 20. A missing order turns into
  // NaN, which falls to 0.
  const { appliedId, pick } = useSourcePick({
    ...params,
    transactionType,
    applyBalance,
    balancePart: Math.min(Number(orderAmount) || 0, balance),
  });
  useSpendPowerOnce(available);

  // Compared with the list of the caller, not with the narrowed one in the transaction. For a
  // backup choice this has no effect, because the link to these kinds is limited to the main one.
  const disabledTypes = allPaymentMethods.filter((type) => !allowedPaymentMethodTypes.includes(type));
  // Sources and whole kinds are added up for the link: 2 unavailable sources and 3 disabled kinds
  // read 'See Unavailable (5)'. A list that is not there yet counts as 0.
  const unavailableCount = (unavailable?.length ?? 0) + disabledTypes.length;
  const offersUnavailable = isMain && unavailableCount > 0 && !params.hideUnavailableFundingSource;

  // A virtual card skips the choice of kinds and goes straight to the bank account introduction.
  // Otherwise the next page gets the allowed types, against which a newly linked source is checked
  // before it is selected.
  function add(): void {
    if (transactionType === TransactionType.VIRTUAL_CARD) {
      navigation.navigate('ACHIntroduction', { returnRoute });
      return;
    }
    navigation.navigate('AddNewFundingSource', {
      isBackupPayment: !isMain,
      isAchVisible: true,
      isAchRecommended: true,
      isDebitCardVisible: true,
      isCreditCardVisible: true,
      isPaypalVisible: true,
      isVenmoVisible: true,
      transactionType,
      allowedPaymentMethodTypes,
      rateService,
      returnRoute,
    });
  }

  // A missing voucher value, or the number 0, gives way to the percentage rate, and without either
  // the result is 0.
  const earned = Number(params.cashbackVoucherRewardValue || params.maxPercentageRate || 0);
  // The fee is set against what is earned: 5 earned and a fee_percent of 1.5 call addAmounts with
  // 5 and -1.5. Without a settlement the fee is 0, and outside the main choice no rate is passed
  // to the row.
  const rateOf = ({ settlement }: FundingSourceOption) =>
    isMain ? addAmounts(earned, -Number(settlement?.fee_percent ?? 0)) : undefined;

  // The loading states are separate conditions and can overlap. With isFirstLoad and hasFailed
  // both set, the retry notice replaces the loader and there is no list. With hasFailed alone, the
  // notice stands above the list, which stays usable.
  return (
    <FundingPage
      title={(FundingSource[transactionType] ?? FundingSource.GIFT_CARD)?.title}
      bar={{
        subtitle: params.navigationSubtitle,
        buttonAction: {
          theme: 'black_500',
          size: 'medium',
          icon: { type: 'Feather', name: 'settings' },
          accessibilityLabel: 'Accounts and cards',
          onPress: () => navigation.navigate('AccountsAndCards'),
        },
      }}
    >
      {allowVidazAvu && (
        <>
          <ApplyBalanceToggle
            applyZeltoBalance={applyBalance}
            transactionType={transactionType}
            balanceSufficient={Number(orderAmount ?? chargeAmount) <= balance}
            allowVidazAvu={allowVidazAvu}
            fundingAmount={orderAmount}
            onFundingSourceSelected={onFundingSourceSelected}
          />
          <RuleDivider size="sm" />
        </>
      )}
      {sources.hasFailed && <NotLoaded onRetry={() => void sources.load()} />}
      {sources.isFirstLoad && !sources.hasFailed && (
        <Loader onRetry={sources.askAtOnce} style={styles.loader} />
      )}
      {!sources.isFirstLoad && (
        <>
          {(!!available?.length || offersUnavailable) && (
            <>
              <View>
                {available?.map((option) => (
                  <FundingSourceItem
                    key={option.id}
                    paymentMethod={option}
                    transactionType={transactionType}
                    isSelected={option.id === sources.paymentConfig.targetFundingSource?.id}
                    isLoading={appliedId}
                    returnRoute={returnRoute}
                    displayRate={rateOf(option)}
                    onPress={() => pick(option)}
                  />
                ))}
                {offersUnavailable && (
                  <Touchable
                    accessibilityRole="link"
                    onPress={() =>
                      navigation.navigate('UnavailableFundingSource', {
                        ...transaction,
                        unavailableFundingSources: unavailable,
                        disabledFundingSourceType: disabledTypes,
                        returnRoute,
                      })
                    }
                  >
                    <Text center style={styles.link}>{`See Unavailable (${unavailableCount})`}</Text>
                  </Touchable>
                )}
              </View>
              <RuleDivider size="sm" />
            </>
          )}
          <AddBannerCard theme="multi2" title="Add funding source" onPress={add} />
          <PreferredAccountLink />
        </>
      )}
    </FundingPage>
  );
}

function PreferredAccountLink() {
  const navigation = useNavigation();
  // May be unset. The name is then an empty string, and the link still works.
  const primary = useKnownSources(
    ({ preferredPaymentMethods }) => preferredPaymentMethods.primaryPaymentMethod,
  );
  return (
    <Touchable onPress={() => navigation.navigate('SelectFundingSource')} style={styles.preferred}>
      <View style={styles.texts}>
        <Text style={typo.title5}>Manage preferred account</Text>
        <AccountName name={(primary && getPaymentMethodShortTitle(primary)) ?? ''} style={styles.primary} />
      </View>
      <Chevron size={24} />
    </Touchable>
  );
}

/**
 * Has to stand above the StyleSheet call, which reads it while the module loads; a const declared
 * further down would not be initialised yet.
 */
const { black_400 } = colors.quarla.functional;

const styles = StyleSheet.create({
  loader: { minHeight: 200 },
  link: { ...typo.p3Bold, color: colors.secondaryText, paddingVertical: size.fixed.extraSmall },
  preferred: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: size.fixed.small,
    paddingVertical: size.fixed.small,
    paddingHorizontal: size.fixed.regular,
    borderWidth: 1,
    borderColor: black_400,
    borderRadius: 15,
  },
  texts: { flex: 1 },
  primary: { ...typo.subtitle4, color: colors.secondaryText, marginTop: 3 },
});
