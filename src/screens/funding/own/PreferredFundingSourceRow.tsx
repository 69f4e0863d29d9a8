/*
 * Shows the primary payment method with its spend power as a note, or a button that starts adding
 * a source when there is no primary. The primary's id ties the two store reads together: the first
 * finds the record, the second looks up the amount under that id. A press on the row opens the
 * source choice without params, which means the primary role there.
 */
import { useSelector } from 'react-redux';
import { MenuButtonItem } from '@/components/lists/MenuButtonItem';
import { useNavigation } from '@/hooks/app/navigationHooks';
import { useStoreAwareRedirects } from '@/hooks/funding/useStoreAwareRedirects';
import { useKnownSources } from '@/store/known';
import type { RootState } from '@/store/store';
import { typo } from '@/theme/typo';
import { formatCurrency } from '@/utils/money';
import { addCommasToValue } from '@/utils/numbers';
import { PreferenceRow } from './PreferenceRow';

/** What pays unless the member picks something else. */
export function PreferredFundingSourceRow() {
  const navigation = useNavigation();
  const { chooseFundingSource } = useStoreAwareRedirects();
  const primary = useKnownSources(
    ({ preferredPaymentMethods }) => preferredPaymentMethods.primaryPaymentMethod,
  );
  // Loaded where something is paid; until then nobody knows it.
  const spendPower = useSelector(
    (state: RootState) => state.spendPower.spendPower[primary?.id ?? '']?.final_spend_power,
  );

  // The note is left out only for null or undefined, so a spend power of 0 is still shown as an
  // amount.
  if (primary?.id) {
    return (
      <PreferenceRow
        title="Preferred account"
        source={primary}
        note={spendPower == null ? undefined : addCommasToValue(formatCurrency(spendPower))}
        onPress={() => navigation.navigate('SelectFundingSource')}
      />
    );
  }
  // Offers bank accounts, as the recommended kind, and debit cards.
  return (
    <MenuButtonItem
      title="Add a preferred funding source"
      titleStyle={typo.title5}
      isTitleOneLine={false}
      onPress={() =>
        chooseFundingSource({
          isBackupPayment: false,
          isAchVisible: true,
          isAchRecommended: true,
          isDebitCardVisible: true,
          isCreditCardVisible: false,
          isPaypalVisible: false,
          isVenmoVisible: false,
        })
      }
    />
  );
}
