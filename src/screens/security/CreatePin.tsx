import type { RouteProp } from '@react-navigation/native';
import { RISKIFIED_ACTION, riskifiedLogRequest } from '@/api/fraudBeacon';
import type { PinNavigation } from '@/components/pin/forgotPin';
import { Pin } from '@/components/pin/Pin';
import { useBioAuth } from '@/hooks/security/useBioAuth';
import { NavigationService } from '@/navigation/NavigationService';
import { leavePinPages } from './leavePinPages';

export interface CreatePinParams {
  /** Says that a reset leads here. The page is the same for a first PIN. */
  command?: string;
  onSuccess?: () => void;
}

interface CreatePinProps {
  navigation: PinNavigation;
  route: RouteProp<{ CreatePin: CreatePinParams | undefined }>;
}

const OFFER_OUTSIDE_DRAWER = 'BiometricPromptOutsideDrawer';

/** A first PIN, or the new one after a reset. A failure moves nobody; success ends where the member came from. */
export function CreatePin({ navigation, route }: CreatePinProps) {
  const { onSuccess } = route.params ?? {};
  const { isBiometryEnabled, navigateToBiometricPrompt } = useBioAuth();

  function leave() {
    const isWatched = navigation.isFocused();
    const isOutsideDrawer = navigation.getState()?.routeNames.includes(OFFER_OUTSIDE_DRAWER);
    leavePinPages(navigation);
    if (isWatched && !isBiometryEnabled) navigateToBiometricPrompt(NavigationService.goBack, isOutsideDrawer);
  }

  return (
    <Pin
      command="create"
      edges={['top']}
      navigation={navigation}
      onSuccess={(setBusy) => {
        setBusy(false);
        riskifiedLogRequest(RISKIFIED_ACTION.PIN_CODE_CREATE);
        leave();
        if (typeof onSuccess === 'function') onSuccess();
      }}
      onFailure={(_message, setBusy) => setBusy(false)}
      onCancel={() => leavePinPages(navigation)}
    />
  );
}
