import { PaymentMethodType, PaymentPreferenceOption } from '@/constants/appEnums';
import { allPaymentMethods } from '@/constants/fundingSources';
import { aboveThisPage, useNavigation } from '../app/navigationHooks';
import type { FundingChoice } from './fundingChoice';
import type { TransactionValidationError } from './transactionValidations';
import { useStoreAwareRedirects } from './useStoreAwareRedirects';
import type { FundedTransaction, TransactionFunding } from './useTransactionFunding';

const { BANK_ACCOUNT, BANK_CARD, CREDIT_CARD, VENMO, PAYPAL, APPLE_PAY, GOOGLE_PAY } = PaymentMethodType;

interface Flow extends Omit<FundedTransaction, 'transactionType'> {
  funding: TransactionFunding;
  returnRoute: FundingChoice['returnRoute'];
  onFundingSourceSelected?: FundingChoice['onFundingSourceSelected'];
}

/** The pages on which a member changes what pays a transaction, or mends it. */
export function useFundingPages({ funding, returnRoute, onFundingSourceSelected, ...transaction }: Flow) {
  const navigation = useNavigation();
  const { chooseFundingSource, backupFundingSource } = useStoreAwareRedirects();

  const { allowedPaymentMethodTypes: allowed } = transaction;
  const allows = (...types: PaymentMethodType[]) => types.some((type) => allowed.includes(type));
  const choice: FundingChoice = {
    ...transaction,
    transactionType: funding.selectionType,
    chargeAmount: funding.chargeAmount,
    availableFundingSources: funding.availableFundingSources,
    unavailableFundingSources: funding.unavailableFundingSources,
    shouldGoBackOnFundingSourceSelected: true,
    onFundingSourceSelected,
    returnRoute,
    isAchRecommended: true,
    isAchVisible: allows(BANK_ACCOUNT),
    isDebitCardVisible: allows(BANK_CARD),
    isCreditCardVisible: allows(CREDIT_CARD),
    isVenmoVisible: allows(VENMO),
    isPaypalVisible: allows(PAYPAL),
    isNativeVisible: allows(APPLE_PAY, GOOGLE_PAY),
  };

  const choose = () => chooseFundingSource(choice);
  const addNew = () => navigation.navigate('AddNewFundingSource', choice, aboveThisPage);

  function relink(): void {
    const { bankInstitutionAuthId } = funding.fundingSourceInUse ?? {};
    navigation.navigate('ACHLinkPlaid', { bankInstitutionAuthId, returnRoute });
  }

  return {
    choose,
    addNew,
    chooseBackup: () =>
      navigation.navigate(
        'SelectFundingSource',
        { ...choice, paymentOption: PaymentPreferenceOption.BACKUP },
        aboveThisPage,
      ),
    /** Opens what the problem's further button names. */
    solveOtherwise({ buttonLocation }: TransactionValidationError) {
      if (buttonLocation === 'MaximizeYourExperience')
        navigation.navigate(buttonLocation, { fiveDollarChallenge: false, goBack: true });
      else {
        const isNoneListed = !funding.unavailableFundingSources?.length;
        navigation.navigate('UnavailableFundingSource', {
          ...choice,
          // Where none of the member's own is of an accepted kind, the kinds say why.
          disabledFundingSourceType: isNoneListed
            ? allPaymentMethods.filter((type) => !allowed.includes(type))
            : undefined,
        });
      }
    },
    /** Opens the page on which the problem can be solved. */
    mend({ actionLocation }: TransactionValidationError) {
      switch (actionLocation) {
        case 'ChooseFundingSource':
          return choose();
        case 'AddNewFundingSource':
          return addNew();
        case 'RelinkBank':
          return relink();
        case 'SetBackup':
          return backupFundingSource({
            allowedPaymentMethodTypes: [BANK_CARD],
            paymentOption: PaymentPreferenceOption.BACKUP,
            isBackupPayment: true,
            returnRoute,
          });
        case 'LimitsAndVerifications':
          return navigation.navigate(actionLocation);
        default:
          navigation.navigate(actionLocation, choice);
      }
    },
  };
}
