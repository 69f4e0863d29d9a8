import type { PinNavigation } from '@/components/pin/forgotPin';
import { Pin } from '@/components/pin/Pin';
import { useRoute } from '@/hooks/app/navigationHooks';
import type { PinReturn } from '@/hooks/digitalWallet/useWalletPin';

export type CheckPinVirtualCardParams = PinReturn;

/** Asks for the PIN that a card for the phone's wallet takes as its own, and goes back to where it was wanted. */
export function CheckPinVirtualCard({ navigation }: { navigation: PinNavigation }) {
  const { params } = useRoute<'CheckPinVirtualCard'>();
  return (
    <Pin
      edges={['top', 'bottom']}
      command="check"
      // A proof from before does not tell the digits.
      updatePin
      navigation={navigation}
      title="Enter your PIN"
      description="Enter your secure 4-digit PIN. This helps protect your Zelto account."
      onSuccess={(setBusy) => {
        setBusy(false);
        navigation.navigate(params.route as 'BottomTabNavigator', params as object);
      }}
      onFailure={(_message, setBusy) => setBusy(false)}
      onCancel={navigation.goBack}
    />
  );
}
