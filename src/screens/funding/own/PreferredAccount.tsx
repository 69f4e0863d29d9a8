/*
 * Shows a set-up page with a single row: the primary payment method if there is one, otherwise an
 * offer to add a debit card. The page frame wraps LoadedWallet, and the row inside reads the known
 * sources from the store. A press leads to the choice of another source in the first case and to
 * the entry of a card number in the second.
 */
import { StyleSheet } from 'react-native';
import { FundingSourceItem } from '@/components/funding/FundingSourceItem';
import { LoadedWallet } from '@/components/funding/LoadedWallet';
import { Icon } from '@/components/icons/Icon';
import { ListItemAdvance } from '@/components/lists/ListItemAdvance';
import { useNavigation } from '@/hooks/app/navigationHooks';
import { useKnownSources } from '@/store/known';
import { size } from '@/theme/size';
import { FundingPage } from '../FundingPage';
import { PlusButton } from './PlusButton';

/** A step of the account set-up: what the member pays with unless they say otherwise. */
export const PreferredAccount = () => (
  <FundingPage
    title="Add a preferred account"
    subtitle="We’ll default to this when you transact. Only bank accounts can be preferred."
  >
    <LoadedWallet>
      <Primary />
    </LoadedWallet>
  </FundingPage>
);

function Primary() {
  const navigation = useNavigation();
  const primary = useKnownSources(
    ({ preferredPaymentMethods }) => preferredPaymentMethods.primaryPaymentMethod,
  );
  // The id is tested, not just the record: a role that nobody plays can be an empty object, which
  // would pass a plain truth test.
  if (primary?.id) {
    return (
      <FundingSourceItem
        isInUse
        paymentMethod={primary}
        onPress={() => navigation.navigate('SelectFundingSource')}
      />
    );
  }
  return (
    <ListItemAdvance
      title="Debit Card"
      subTitle="Boost your credit score"
      leftElement={<Icon type="Zelto" name="DebitCard" size={30} />}
      leftElementContainer={styles.icon}
      rightElement={<PlusButton />}
      onPress={() => navigation.navigate('CardNumber')}
    />
  );
}

const styles = StyleSheet.create({ icon: { marginRight: size.fixed.small } });
