import { useEffect, useRef, useState } from 'react';
import { useSelector } from 'react-redux';
import { hideAlert, showAlert } from '@/api/alerts';
import { isPinHeld } from '@/api/isRefusal';
import { logError } from '@/api/logger';
import { tellFailure } from '@/api/tellFailure';
import { TransactionType, ZeltoNotificationLevel } from '@/constants/appEnums';
import { RozazEzuzodError, UnconfirmedError } from '@/errors';
import { heldPinToken } from '@/hooks/security/heldToken';
import { askSensorOrTell, BioAuthTypeMapping } from '@/hooks/security/sensors';
import { switchBiometrics, useBioAuth } from '@/hooks/security/useBioAuth';
import type { PinCommand, PinRequest } from '@/hooks/security/usePinAuth';
import { noteSaved } from '@/hooks/session/loadMember';
import { setBioAuthPermissionCheckCompleted } from '@/store/memberActions';
import { setInputPIN, setPIN } from '@/store/slices/auth';
import { memberPermissions } from '@/store/slices/permissions';
import { type RootState, store } from '@/store/store';
import { soon } from '@/utils/within';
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
  provePin: (pin: string) => Promise<string | undefined>;
  getAndUpdateUserToRedux: () => Promise<void>;
  confirmPhone: ConfirmPhone;
}

interface PinPadActions {
  /** Sends a code to the phone of whoever forgot the PIN, and asks for it. */
  resetPin: () => void;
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
  const { biometryType, isBiometryEnabled } = useBioAuth();
  const hasPurchases = useSelector(
    ({ permissions, user }: RootState) =>
      memberPermissions(permissions, user.user.userId).numberOfPurchases > 0,
  );
  const [isAccepted, setIsAccepted] = useState(false);
  const sensor = biometryType && biometryType !== 'NONE' ? biometryType : undefined;
  const name = sensor ? BioAuthTypeMapping[sensor] : '';

  async function accept() {
    if (await askSensorOrTell(sensor)) setIsAccepted(true);
  }

  async function switchOn() {
    if (!isAccepted || transactionType === TransactionType.DEPOSIT) return;
    try {
      await switchBiometrics(true);
      store.dispatch(setBioAuthPermissionCheckCompleted(true));
    } catch (error) {
      tellFailure(error, {
        level: ZeltoNotificationLevel.WARNING,
        message: `${name} could not be switched on. You can try again in Privacy & Security.`,
      });
    }
  }

  return {
    sensor,
    name,
    isOffered: command === 'check' && !isAccepted && !isBiometryEnabled && !!sensor && hasPurchases,
    isAccepted,
    accept,
    switchOn,
  };
}

/** What happens on a PIN pad; `Pin` draws it. */
export function usePinPad(options: PinPadOptions & PinPadServices & PinPadActions) {
  const { command, navigation, pinAuth, getAndUpdateUserToRedux, onSuccess, onFailure, onCancel } = options;
  const isCheck = command === 'check';
  const offer = useSensorOffer(options);
  const [isBusy, setBusy] = useState(false);
  const [errorText, setErrorText] = useState('');
  const submission = useRef<object>(undefined);
  const alertId = useSelector(({ alerts }: RootState) => alerts.alert?.id);
  const mismatchAlert = useRef<string>(undefined);
  const errorTimer = useRef<ReturnType<typeof setTimeout>>(undefined);

  const { first, current, isTyped, press, erase, clear, start, finish, startIfFull } = usePinEntry({
    isNewPin: !isCheck,
    isPaused: options.loading ?? false,
    onMismatch: () => {
      showAlert({
        level: ZeltoNotificationLevel.DANGER,
        title: 'Please try again',
        message: 'You entered the wrong 4-digit PIN.',
        autoDismiss: false,
        buttons: [{ text: 'OK', onPress: start }],
      });
      mismatchAlert.current = store.getState().alerts.alert?.id;
    },
    onComplete: (pin) => {
      hideAlert();
      void submit(pin);
    },
  });

  // Whichever way the alert goes, closed, replaced or hidden, the member types a new PIN from the beginning.
  useEffect(() => {
    if (!mismatchAlert.current || mismatchAlert.current === alertId) return;
    mismatchAlert.current = undefined;
    startIfFull();
  }, [alertId]);

  useEffect(() => {
    const token = isCheck && !options.updatePin && heldPinToken();
    if (token) void onSuccess(setBusy, token, token);
    return () => {
      submission.current = undefined;
      clearTimeout(errorTimer.current);
    };
  }, []);

  /** The new PIN may be in force although nobody has said so: then it opens what it is to open. Answers its token. */
  async function proveInForce(pin: string, error: unknown): Promise<string | undefined> {
    const { cause } = error as Error;
    const isRefused = isPinHeld(cause ?? error);
    // After any other clear refusal a check would only use up a try.
    if (isCheck || !(isRefused || cause instanceof UnconfirmedError)) return undefined;
    await soon(getAndUpdateUserToRedux());
    if (!isRefused && !store.getState().user.user.hasPinCode) return undefined;
    const token = await options.provePin(pin);
    if (token) {
      // Their record may be behind.
      noteSaved({ hasPinCode: true });
      return token;
    }
    if (command !== 'update') {
      showAlert({
        level: ZeltoNotificationLevel.DANGER,
        message: 'You already have a PIN',
        autoDismiss: false,
        buttons: [{ text: 'Forgot PIN?', onPress: options.resetPin }],
      });
    }
    return undefined;
  }

  async function order(pin: string): Promise<string | undefined> {
    let token: string | undefined;
    try {
      token = await pinAuth(requests[command](pin, options.currentPin));
    } catch (error) {
      token = await proveInForce(pin, error).catch(() => undefined);
      if (!token) throw error;
      hideAlert();
    }
    // A first PIN comes without a token. Whoever made it to pay need not type it again a moment later.
    return token ?? (command === 'create' ? options.provePin(pin).catch(() => undefined) : undefined);
  }

  async function send(pin: string): Promise<string | undefined> {
    if (isCheck) options.setCurrentPin?.(pin);
    const token = await order(pin);
    if (!options.forcePin) {
      store.dispatch(setPIN(token));
      // Its age counts from now, also by the clock that nobody sets.
      heldPinToken();
      store.dispatch(setInputPIN(pin));
    }
    await soon(offer.switchOn().then(getAndUpdateUserToRedux));
    return token;
  }

  async function fail(error: unknown) {
    // The PIN's own failures have been reported.
    if (!(error instanceof RozazEzuzodError)) logError(error, { fileName: 'Pin', functionName: 'submit' });
    const message = messageOf(error);
    clear();
    await soon(getAndUpdateUserToRedux());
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
    // A pad that is being left does not look, or sound, as if it had refused the PIN.
    if (navigation.isFocused()) start();
    else finish();
    setBusy(false);
  }

  function cancel() {
    if (!onCancel) return;
    submission.current = undefined;
    onCancel();
  }

  const texts = offer.isAccepted ? enableTexts(offer.name) : first ? confirmTexts : startTexts(command);

  return { first, current, isTyped, press, erase, cancel, isBusy, errorText, offer, texts };
}
