import type { RouteProp } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { startBiometrySession } from '@/hooks/security/heldToken';
import { NavigationService } from '@/navigation/NavigationService';
import type { PinNavigation } from './forgotPin';
import { Pin, type PinProps } from './Pin';
import type { SetBusy } from './usePinPad';

type OnToken = (token: string | undefined) => void;

export interface CheckPinParams {
  /**
   * What the PIN is for: each has a pad of its own, and what comes over one that waits leaves its answer alone. Without it
   * every opening is for something else.
   */
  proofFor?: string;
  description?: string;
  /** Called when the page has closed itself. */
  onSuccess?: OnToken;
  /** Called when the page has gone without a PIN, whichever way the member left it. */
  onLeave?: () => void;
  onCancelGoBack?: boolean;
}

type PassedOn = Pick<
  PinProps,
  | 'forcePin'
  | 'loading'
  | 'loadingText'
  | 'showOnSuccessLoadingIndicator'
  | 'hideX'
  | 'transactionType'
  | 'description'
>;

interface CheckPinProps extends PassedOn {
  navigation: PinNavigation;
  /** Only as a page of its own. What a surrounding screen passes as a property wins. */
  route?: RouteProp<{ CheckPin: CheckPinParams }>;
  onSuccess?: OnToken;
  onCancel?: () => void;
}

/**
 * Proves the member's PIN and hands on the token that money-moving requests carry. A page of its own, or part of the
 * screen that confirms a payment.
 */
export function CheckPin({ navigation, route, description, onSuccess, onCancel, ...rest }: CheckPinProps) {
  const params: Partial<CheckPinParams> = route?.params ?? {};
  const isProven = useRef(false);
  useEffect(
    () => () => {
      if (!isProven.current) params.onLeave?.();
    },
    [],
  );

  function succeed(setBusy: SetBusy, token: string | undefined) {
    isProven.current = true;
    setBusy(false);
    if (token) startBiometrySession(token);
    if (onSuccess) {
      onSuccess(token);
    } else if (params.onSuccess) {
      NavigationService.pop();
      params.onSuccess(token);
    }
  }

  return (
    <Pin
      {...rest}
      edges={['top', 'bottom']}
      command="check"
      navigation={navigation}
      description={description ?? params.description}
      onSuccess={succeed}
      onFailure={(_message, setBusy) => setBusy(false)}
      onCancel={onCancel ?? (params.onCancelGoBack ? NavigationService.goBack : undefined)}
    />
  );
}
