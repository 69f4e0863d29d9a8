/*
 * Shows the wallet that deviceWallet finds in the store as one row, whose press opens the details
 * page with that wallet as route params; without a wallet it renders nothing.
 */
import { useSelector } from 'react-redux';
import { FundingSourceItem } from '@/components/funding/FundingSourceItem';
import { useNavigation } from '@/hooks/app/navigationHooks';
import { deviceWallet } from '@/hooks/funding/useOwnSource';

/** The phone's own wallet, once the member pays with it. */
export function NativePaymentRow() {
  const navigation = useNavigation();
  const wallet = useSelector(deviceWallet);
  if (!wallet) return null;
  return (
    <FundingSourceItem
      hasChevron
      paymentMethod={wallet}
      onPress={() => navigation.navigate('DisplayPaymentMethodDetails', wallet)}
    />
  );
}
