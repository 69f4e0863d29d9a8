import type { PinNavigation } from '@/components/pin/forgotPin';
import { Pin } from '@/components/pin/Pin';
import { useEnableBiometrics } from '@/hooks/security/useEnableBiometrics';
import { setBioAuthPermissionCheckCompleted } from '@/store/memberActions';
import { store } from '@/store/store';

/** Switches biometrics on for a member who proves the PIN. A link can open it, so a held token never counts. */
export function CheckPinBiometrics({ navigation }: { navigation: PinNavigation }) {
  const { enable } = useEnableBiometrics();

  function finish() {
    store.dispatch(setBioAuthPermissionCheckCompleted(true));
    // The member may have closed the page while the phone was still asking.
    if (navigation.isFocused()) navigation.goBack();
  }

  return (
    <Pin
      command="check"
      updatePin
      edges={['top', 'bottom']}
      navigation={navigation}
      description="Enter your PIN to manage Face ID."
      onSuccess={async (setBusy) => {
        setBusy(false);
        await enable();
        finish();
      }}
      onCancel={finish}
    />
  );
}
