import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { Thumbnail } from '@/components/avatars/Thumbnail';
import { RuleDivider } from '@/components/dividers/RuleDivider';
import { Icon } from '@/components/icons/Icon';
import { ListItemAdvance } from '@/components/lists/ListItemAdvance';
import { Loader } from '@/components/panels/Loader';
import { PaymentMethodType, PaymentSelectionType, TransactionType } from '@/constants/appEnums';
import { useNavigation, useRoute } from '@/hooks/app/navigationHooks';
import type { FundingChoice } from '@/hooks/funding/fundingChoice';
import { NewFundingSource } from '@/hooks/funding/fundingSourceKinds';
import { getPaymentMethodIconFromPaymentMethod } from '@/hooks/funding/methodTitles';
import { useRatesOfSale } from '@/hooks/funding/useDynamicRates';
import { useBTClient } from '@/hooks/payments/useBTClient';
import { NavigationService } from '@/navigation/NavigationService';
import { paymentGateway } from '@/platform/paymentGateway';
import { setFundingSource } from '@/store/actions';
import { useKnownSources } from '@/store/known';
import { type RootState, store } from '@/store/store';
import { colors } from '@/theme/colors';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { FundingPage } from './FundingPage';
import { cards, type NewSource, newSources, sourceTerms } from './newSources';

export interface AddFundingSourceParams extends FundingChoice {
  navigationTitle?: string;
  navigationSubtitle?: string;
}

/** The kinds of funding source that can be added for one transaction, with what each earns or costs. */
export function AddFundingSource() {
  const navigation = useNavigation();
  const {
    transactionType = TransactionType.DEPOSIT,
    allowedPaymentMethodTypes = [],
    paymentSelectionType,
    maxPercentageRate,
    navigationTitle,
    navigationSubtitle,
    returnRoute,
    rateService = false,
  } = useRoute<'AddFundingSource'>().params ?? {};
  const isBackup = paymentSelectionType === PaymentSelectionType.BACKUP;
  const rows = useSelector(({ payment }: RootState) => payment.feePercentages[transactionType]) ?? [];
  const blockedPaymentTypes = useKnownSources((sources) => sources.blockedPaymentTypes);
  const { isPaymentRateNotAllowed } = useRatesOfSale(rateService);
  const { linkBTPaypal, BTLoading } = useBTClient();

  // A build without the payment gateway links no PayPal account.
  const offered = (isBackup ? cards : newSources).filter(
    ({ payment_method_type }) =>
      payment_method_type !== PaymentMethodType.PAYPAL || paymentGateway.isAvailable(),
  );
  const isRefused = (source: NewSource) =>
    blockedPaymentTypes?.includes(source.payment_method_type) ||
    !allowedPaymentMethodTypes.includes(source.payment_method_type) ||
    (transactionType === TransactionType.GIFT_CARD && isPaymentRateNotAllowed(source));

  function add({ payment_method_type }: NewSource): void {
    if (payment_method_type === PaymentMethodType.PAYPAL) {
      void linkBTPaypal((account) => {
        // Whoever has not waited may be confirming the payment by now.
        if (!navigation.isFocused()) return;
        if (account) store.dispatch(setFundingSource(account, transactionType));
        navigation.goBack();
      });
      return;
    }
    // What comes next leads back to the transaction, not to this list.
    navigation.goBack();
    if (payment_method_type === PaymentMethodType.BANK_ACCOUNT) {
      void NavigationService.navigate('ACHIntroduction', { backupOnly: false, returnRoute });
    } else {
      void NavigationService.navigate('CardNumber', { transactionType, isBackupPayment: isBackup });
    }
  }

  const heading = NewFundingSource[transactionType] ?? NewFundingSource.DEPOSIT;
  return (
    <FundingPage
      title={heading?.title}
      subtitle={heading?.subtitle}
      bar={{ title: navigationTitle, subtitle: navigationSubtitle }}
    >
      <View>
        {offered.map((source, index) => {
          const isDimmed = !isBackup && isRefused(source);
          const isCard = source.payment_method_type === PaymentMethodType.BANK_CARD;
          const isLoading = BTLoading && source.payment_method_type === PaymentMethodType.PAYPAL;
          return (
            <Fragment key={source.title}>
              {index > 0 && <RuleDivider size="sm" />}
              <ListItemAdvance
                title={source.title}
                titleStyle={typo.title4}
                subTitle={isBackup ? [] : sourceTerms(source, rows, transactionType, maxPercentageRate)}
                leftElement={
                  <Thumbnail
                    size={30}
                    uri={getPaymentMethodIconFromPaymentMethod(
                      isCard ? 'BANK_CARD_GENERAL' : source.payment_method_type,
                    )}
                  />
                }
                leftElementContainer={styles.icon}
                rightElement={
                  <Loader loading={isLoading} applyDefaultStyle={false} size={20}>
                    <Icon
                      type="MaterialCommunityIcons"
                      name="plus-circle-outline"
                      size={24}
                      color={colors.quarla.functional.green}
                    />
                  </Loader>
                }
                containerStyle={[styles.row, isDimmed && styles.dimmed]}
                disabled={isDimmed || isLoading}
                onPress={() => add(source)}
              />
            </Fragment>
          );
        })}
      </View>
    </FundingPage>
  );
}

const styles = StyleSheet.create({
  row: { minHeight: 60, paddingVertical: size.fixed.small },
  dimmed: { opacity: 0.5 },
  icon: { marginRight: size.fixed.small },
});
