import { useEffect, useRef, useState } from 'react';
import { useSelector } from 'react-redux';
import { hideAlert, showAlert } from '@/api/alerts';
import { logError } from '@/api/logger';
import { TransactionType, ZeltoNotificationLevel } from '@/constants/appEnums';
import { RozazEzuzodError } from '@/errors';
import { heldPinToken } from '@/hooks/security/heldToken';
import { askSensor, BioAuthTypeMapping } from '@/hooks/security/sensors';
import { useBioAuth } from '@/hooks/security/useBioAuth';
import type { PinCommand, PinRequest } from '@/hooks/security/usePinAuth';
import { setBioAuthPermissionCheckCompleted } from '@/store/memberActions';
import { setInputPIN, setPIN } from '@/store/slices/auth';
import { memberPermissions } from '@/store/slices/permissions';
import { type RootState, store } from '@/store/store';
import type { ConfirmPhone, PinNavigation } from './forgotPin';
import { confirmTexts, enableTexts, startTexts } from './pinTexts';
import { usePinEntry } from './usePinEntry';

export type SetBusy = (isBusy: boolean) => void;

export interface PinPadOptions {
  command: PinCommand;
  /**
   * The token of a PIN check, and the typed PIN. Called while the entry is still shown. When an earlier token still
   * counts, the pad calls at once and nothing has been typed: the token then stands for the digits too.
   */
  onSuccess: (setBusy: SetBusy, token: string | undefined, digits: string) => unknown;
  onFailure?: (message: string, setBusy: SetBusy) => unknown;
  onCancel?: () => void;
  loading?: boolean;
  showErrorInline?: boolean;
  /** Keeps the outcome out of the store. */
  forcePin?: boolean;
  /** Asks for the PIN although one was typed a moment ago. */
  updatePin?: boolean;
  transactionType?: TransactionType;
  /** Receives a PIN before it is checked. */
  setCurrentPin?: (digits: string) => void;
  /** The proven PIN that a new one replaces. */
  currentPin?: string;
}

export interface PinPadServices {
  navigation: PinNavigation;
  pinAuth: (request: PinRequest) => Promise<string | undefined>;
  getAndUpdateUserToRedux: () => Promise<void>;
  confirmPhone: ConfirmPhone;
}

const ERROR_SHOWN_MS = 2500;

function messageOf(error: unknown): string {
  if (typeof error === 'string') return error;
  return (error instanceof Error && error.message) || 'An unknown error occurred';
}

const requests: Record<PinCommand, (pin: string, currentPin?: string) => PinRequest> = {
  check: (pin) => ({ command: 'check', pin }),
  create: (pin) => ({ command: 'create', pin }),
  update: (newPin, pin) => ({ command: 'update', newPin, pin }),
  reset: (pin) => ({ command: 'reset', pin }),
};

/** Switching biometrics on along with a PIN check. */
function useSensorOffer({ command, transactionType }: PinPadOptions) {
  const { biometryType, isBiometryEnabled, updateBiometricAuthStatus } = useBioAuth();
  const hasPurchases = useSelector(
    ({ permissions, user }: RootState) =>
      memberPermissions(permissions, user.user.userId).numberOfPurchases > 0,
  );
  const [isAccepted, setIsAccepted] = useState(false);
  const sensor = biometryType && biometryType !== 'NONE' ? biometryType : undefined;

  async function accept() {
    try {
      if (await askSensor(sensor)) setIsAccepted(true);
    } catch (error) {
      logError(error, { fileName: 'Pin', functionName: 'enableBiometrics' });
    }
  }

  async function switchOn() {
    if (!isAccepted || transactionType === TransactionType.DEPOSIT) return;
    if (await updateBiometricAuthStatus(true)) store.dispatch(setBioAuthPermissionCheckCompleted(true));
  }

  return {
    sensor,
    name: sensor ? BioAuthTypeMapping[sensor] : '',
    isOffered: command === 'check' && !isAccepted && !isBiometryEnabled && !!sensor && hasPurchases,
    isAccepted,
    accept,
    switchOn,
  };
}

/** What happens on a PIN pad; `Pin` draws it. */
export function usePinPad(options: PinPadOptions & PinPadServices) {
  const { command, navigation, pinAuth, getAndUpdateUserToRedux, onSuccess, onFailure, onCancel } = options;
  const isCheck = command === 'check';
  const offer = useSensorOffer(options);
  const [isBusy, setBusy] = useState(false);
  const [errorText, setErrorText] = useState('');
  const [isConfirming, setIsConfirming] = useState(false);
  const submission = useRef<object>(undefined);
  const errorTimer = useRef<ReturnType<typeof setTimeout>>(undefined);

  const { first, current, press, erase, clear, start } = usePinEntry({
    isNewPin: !isCheck,
    isPaused: options.loading ?? false,
    onFirstEntry: () => setIsConfirming(true),
    onMismatch: () =>
      showAlert({
        level: ZeltoNotificationLevel.DANGER,
        title: 'Please try again',
        message: 'You entered the wrong 4-digit PIN.',
        autoDismiss: false,
        buttons: [{ text: 'OK', onPress: startAgain }],
      }),
    onComplete: (pin) => {
      hideAlert();
      void submit(pin);
    },
  });

  function startAgain() {
    setIsConfirming(false);
    start();
  }

  useEffect(() => {
    const token = isCheck && !options.updatePin && heldPinToken();
    if (token) void onSuccess(setBusy, token, token);
    return () => {
      submission.current = undefined;
      clearTimeout(errorTimer.current);
    };
  }, []);

  const hasPin = () => store.getState().user.user.hasPinCode === true;

  /** The server may take a first PIN and its answer be lost. Sent again, it would be refused as a second one. */
  async function order(pin: string): Promise<string | undefined> {
    const isFirstPin = command === 'create' && !hasPin();
    try {
      return await pinAuth(requests[command](pin, options.currentPin));
    } catch (error) {
      if (isFirstPin) await getAndUpdateUserToRedux();
      if (!isFirstPin || !hasPin()) throw error;
      hideAlert();
      return undefined;
    }
  }

  async function send(pin: string): Promise<string | undefined> {
    if (isCheck) options.setCurrentPin?.(pin);
    const token = await order(pin);
    if (!options.forcePin) {
      store.dispatch(setPIN(token));
      store.dispatch(setInputPIN(pin));
    }
    await offer.switchOn();
    await getAndUpdateUserToRedux();
    return token;
  }

  async function fail(error: unknown) {
    // The PIN's own failures have been reported.
    if (!(error instanceof RozazEzuzodError)) logError(error, { fileName: 'Pin', functionName: 'submit' });
    const message = messageOf(error);
    clear();
    await getAndUpdateUserToRedux();
    await onFailure?.(message, setBusy);
    if (!options.showErrorInline) return;
    setErrorText(message);
    errorTimer.current = setTimeout(() => setErrorText(''), ERROR_SHOWN_MS);
  }

  async function submit(pin: string) {
    const own = {};
    submission.current = own;
    // Whoever has left in the meantime no longer wants what the PIN was for.
    const isWanted = () => submission.current === own && (!isCheck || navigation.isFocused());
    setBusy(true);
    setErrorText('');
    try {
      const token = await send(pin);
      if (isWanted()) await onSuccess(setBusy, token, pin);
    } catch (error) {
      await fail(error);
    }
    start();
    setBusy(false);
  }

  function cancel() {
    if (!onCancel) return;
    submission.current = undefined;
    onCancel();
  }

  const texts = offer.isAccepted
    ? enableTexts(offer.name)
    : isConfirming
      ? confirmTexts
      : startTexts(command);

  return { first, current, press, erase, cancel, isBusy, errorText, offer, texts };
}
