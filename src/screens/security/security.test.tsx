import { act, fireEvent, screen, userEvent, waitFor } from '@testing-library/react-native';
import { useState } from 'react';
import { Text } from 'react-native';
import { hideAlert } from '@/api/alerts';
import { startNewSession } from '@/api/sessionState';
import { getAccessToken } from '@/api/tokens';
import { ChangePinModal } from '@/components/pin/ChangePinModal';
import { CheckPin } from '@/components/pin/CheckPin';
import { useNavigation } from '@/hooks/app/navigationHooks';
import { heldPinToken } from '@/hooks/security/heldToken';
import { standIns } from '@/platform/standIns';
import { setBiometryStatus } from '@/store/memberActions';
import { setPIN } from '@/store/slices/auth';
import { isBiometryEnabledFor } from '@/store/slices/biometry';
import { memberPermissions } from '@/store/slices/permissions';
import { store } from '@/store/store';
import { Blank, drawerWith, goBack, history, open, renderRoutes, typeFast } from '../../../sandbox/appRoutes';
import { sandboxForApp } from '../../../sandbox/appTesting';
import { signInOnPhone } from '../../../sandbox/signInOnPhone';
import { clientOf } from '../../../sandbox/testClient';
import { AuthCodeValidation } from './AuthCodeValidation';
import { BiometricPrompt } from './BiometricPrompt';
import { CheckPinBiometrics } from './CheckPinBiometrics';
import { CreatePin } from './CreatePin';
import { PrivacyAndSecurity } from './PrivacyAndSecurity';

const sandbox = sandboxForApp();
const drawerPages = {
  Home: Blank,
  BiometricPrompt,
  CheckPin,
  CheckPinBiometrics,
  CreatePin,
  PrivacyAndSecurity,
  ResetPinAuthCode: AuthCodeValidation,
};
const Purchase = () => <Text>The purchase</Text>;

function CardInPhone() {
  const [isOpen, setIsOpen] = useState(true);
  const navigation = useNavigation();
  return (
    <ChangePinModal isOpen={isOpen} navigation={navigation} onRequestModalClose={() => setIsOpen(false)} />
  );
}

const mainPages = { CreatePin, BiometricPromptOutsideDrawer: BiometricPrompt };

afterEach(() => jest.restoreAllMocks());

const press = (text: string) => userEvent.press(screen.getByText(text));
const isBiometryOn = () => {
  const { biometry, user } = store.getState();
  return isBiometryEnabledFor(biometry, user.user.userId);
};
const isOfferAnswered = () => {
  const { permissions, user } = store.getState();
  return memberPermissions(permissions, user.user.userId).enableBioAuthCheckCompleted;
};

async function typeNewPin(pin: string) {
  await typeFast(pin);
  await screen.findByLabelText('0 of 4 digits entered');
  await typeFast(pin);
}

describe('a first PIN', () => {
  beforeEach(() => signInOnPhone(sandbox, 'finn'));

  test('is created after a mismatch, and the declined offer ends where the member came from', async () => {
    await renderRoutes({ DrawerNav: drawerWith(drawerPages) });
    await open('PrivacyAndSecurity');
    expect(screen.queryByText('Face ID')).toBeNull();
    await press('PIN');
    await typeFast('1234');
    await screen.findByLabelText('0 of 4 digits entered');
    await typeFast('1235');
    // The alert can go in other ways than by its button.
    await act(hideAlert);
    await screen.findByText('Create a PIN');
    await screen.findByLabelText('0 of 4 digits entered');

    await typeNewPin('1234');
    await screen.findByText('Authentically you');
    expect(store.getState().auth.inputPin).toBe('1234');
    // The system's back button is an answer too, and closes one page.
    await goBack();
    expect(history()).toEqual(['Home', 'PrivacyAndSecurity']);
    expect(isOfferAnswered()).toBe(false);
    await screen.findByText('Face ID');
  });

  test('in the main stack leaves the purchase below open', async () => {
    const { CreatePin: _, ...withoutCreation } = drawerPages;
    await renderRoutes({ DrawerNav: drawerWith(withoutCreation), Purchase, ...mainPages });
    await open('Purchase');
    await open('CreatePin');
    await typeNewPin('1234');
    await screen.findByText('Authentically you');
    expect(history()).toEqual(['Home', 'Purchase', 'BiometricPromptOutsideDrawer']);
    standIns.next('biometrics', 'succeed');
    await press('Pay faster with Face ID');
    await screen.findByText('Face ID has been enabled');
    expect(history()).toEqual(['Home', 'Purchase']);
    expect([isBiometryOn(), isOfferAnswered()]).toEqual([true, true]);
  });

  test('counts although the answer to it was lost', async () => {
    await renderRoutes({ DrawerNav: drawerWith(drawerPages) });
    await open('CreatePin');
    await sandbox.fault({ on: '/api/v2/user/pin-code/create', happened: true });
    await typeNewPin('1234');
    await waitFor(() => expect(history()).not.toContain('CreatePin'));
    expect(store.getState().user.user.hasPinCode).toBe(true);
    expect(store.getState().alerts.alert).toBeNull();
  });

  test.each([
    ['the same', '1234', []],
    ['another one', '4321', ['Home', 'CreatePin']],
  ])('is %s as the one created meanwhile on another phone', async (_, pin, stays) => {
    await renderRoutes({ DrawerNav: drawerWith(drawerPages) });
    await open('CreatePin');
    await clientOf(sandbox).post('/user/pin-code/create', { pin: '1234' }, getAccessToken() ?? '');
    await typeNewPin(pin);
    if (stays.length === 0) {
      await waitFor(() => expect(history()).not.toContain('CreatePin'));
    } else {
      await screen.findByText('You already have a PIN');
      expect(history()).toEqual(stays);
      await press('Forgot PIN?');
      expect(history()).toEqual(['Home', 'ResetPinAuthCode']);
    }
    expect(await sandbox.requests('/api/v2/user/pin-code/check')).toHaveLength(1);
  });

  test('that the server refuses moves nobody', async () => {
    await renderRoutes({ DrawerNav: drawerWith(drawerPages) });
    await open('CreatePin');
    await sandbox.fault({ on: '/api/v2/user/pin-code/create', status: 400 });
    await typeNewPin('1234');
    await waitFor(() => expect(store.getState().alerts.alert?.level).toBe('danger'));
    await screen.findByLabelText('0 of 4 digits entered');
    expect(history()).toEqual(['Home', 'CreatePin']);
    expect(await sandbox.requests('/api/v2/user/pin-code/check')).toEqual([]);
  });
});

describe('a member with a PIN', () => {
  beforeEach(() => signInOnPhone(sandbox, 'ada'));

  test('resets it with the code from the own phone', async () => {
    await renderRoutes({ DrawerNav: drawerWith(drawerPages) });
    await open('CheckPin', {});
    const confirm = '/api/v2/user/confirm/phone';
    await sandbox.fault({ on: confirm, held: true });
    await press('Forgot PIN?');
    await sandbox.heldRequest();
    // The reply that allows the next step is still on its way.
    const field = screen.getByLabelText('Code of 6 digits');
    await userEvent.type(field, '000000');
    await press('Continue');
    await sandbox.release();
    const reset = '/api/v2/user/pin-code/reset';
    await waitFor(async () => expect((await sandbox.requests(reset))[0]?.status).toBeTruthy());
    const [early] = await sandbox.requests(reset);
    expect(early?.body).toMatchObject({ mfaToken: expect.any(String) });

    const code = await sandbox.lastCode('+12135550101');
    await userEvent.clear(field);
    await userEvent.type(field, String(code));
    await press('Continue');
    await screen.findByText('Create a PIN');
    await typeNewPin('8642');
    await screen.findByText('Authentically you');
    await press('Set up later in Privacy & Security');
    expect(history()).toEqual(['Home']);
  });

  test('goes back from a reset to the payment or the settings in which they forgot it', async () => {
    const back = () => userEvent.press(screen.getByRole('button', { name: 'Back' }));
    await renderRoutes({ DrawerNav: drawerWith({ ...drawerPages, Payment: Blank, CardInPhone }) });
    await open('Payment');
    await open('CheckPin', {});
    await press('Forgot PIN?');
    await back();
    expect(history()).toEqual(['Home', 'Payment']);

    await open('CheckPin', {});
    await press('Forgot PIN?');
    await open('CreatePin');
    await userEvent.press(screen.getByRole('button', { name: 'Close' }));
    expect(history()).toEqual(['Home', 'Payment']);

    await open('PrivacyAndSecurity');
    await press('PIN');
    await press('Forgot PIN?');
    expect(screen.queryByText('Enter your PIN')).toBeNull();
    await back();
    await screen.findByText('Enter your PIN');
    expect(history()).toEqual(['Home', 'Payment', 'PrivacyAndSecurity']);

    // Any page may show the pad in a window.
    await open('CardInPhone');
    await press('Forgot PIN?');
    expect(history().slice(-2)).toEqual(['CardInPhone', 'ResetPinAuthCode']);
    await back();
    expect(history().at(-1)).toBe('CardInPhone');
    expect(screen.queryByText('Enter your PIN')).toBeNull();
  });

  test('changes it: a wrong current PIN goes no further', async () => {
    await renderRoutes({ DrawerNav: drawerWith(drawerPages) });
    await open('PrivacyAndSecurity');
    await press('PIN');
    await typeFast('9999');
    await screen.findByText('This PIN is not right.');
    await screen.findByLabelText('0 of 4 digits entered');
    await waitFor(() => expect(screen.queryByText('THINKING...')).toBeNull());
    await typeFast('1234');
    await screen.findByText('Create a PIN');
    await typeNewPin('4321');
    await screen.findByText('Your PIN has been changed.');
    await waitFor(() => expect(screen.queryByText('Confirm your PIN')).toBeNull());
    const changes = await sandbox.requests('/api/v2/user/pin-code/update');
    expect(changes.map(({ body }) => body)).toEqual([{ pin: '1234', newPin: '4321' }]);
  });

  test('has the new PIN although the answer to the change was lost', async () => {
    await renderRoutes({ DrawerNav: drawerWith(drawerPages) });
    await open('PrivacyAndSecurity');
    await press('PIN');
    await typeFast('1234');
    await screen.findByText('Create a PIN');
    await sandbox.fault({ on: '/api/v2/user/pin-code/update', happened: true });
    await typeNewPin('4321');
    await waitFor(() => expect(screen.queryByText('Confirm your PIN')).toBeNull());
    expect(store.getState().alerts.alert).toBeNull();
  });

  test('switches biometrics on after a prompt, and the switch turns back when the server refuses', async () => {
    await renderRoutes({ DrawerNav: drawerWith(drawerPages) });
    await open('PrivacyAndSecurity');
    await act(() => store.dispatch(setPIN('just typed')));
    const toggle = async () => fireEvent(await screen.findByLabelText('Face ID'), 'valueChange', true);

    standIns.next('biometrics', 'cancel');
    await toggle();
    expect(store.getState().alerts.alert).toBeNull();
    standIns.next('biometrics', 'fail');
    await toggle();
    await screen.findByText('Your phone doesn’t let Zelto use Face ID now.');
    await act(hideAlert);
    expect(isBiometryOn()).toBe(false);

    standIns.next('biometrics', 'succeed');
    await sandbox.fault({ on: '/api/v2/user/biometric-auth', status: 400 });
    await toggle();
    await screen.findByText('Something went wrong, please try again.');
    expect(isBiometryOn()).toBe(false);
  });

  test('keeps biometrics off that they switched off on their way to another account', async () => {
    await renderRoutes({ DrawerNav: drawerWith(drawerPages) });
    await open('PrivacyAndSecurity');
    await act(() => {
      store.dispatch(setBiometryStatus(true));
      store.dispatch(setPIN('just typed'));
    });
    await sandbox.fault({ on: '/api/v2/user/biometric-auth', held: true, status: 400 });
    fireEvent(await screen.findByLabelText('Face ID'), 'valueChange', false);
    await sandbox.heldRequest();
    expect(isBiometryOn()).toBe(false);
    await act(async () => {
      startNewSession();
      await sandbox.release();
    });
    await waitFor(() => expect(screen.getByLabelText('Face ID')).not.toBeDisabled());
    expect(isBiometryOn()).toBe(false);
    expect(store.getState().alerts.alert).toBeNull();
  });

  test('is asked for the PIN and the face by a link that would switch biometrics on', async () => {
    store.dispatch(setPIN('held'));
    expect(heldPinToken()).toBe('held');
    await renderRoutes({ DrawerNav: drawerWith(drawerPages) });
    await open('CheckPinBiometrics');
    standIns.next('biometrics', 'cancel');
    await typeFast('1234');
    await waitFor(() => expect(history()).toEqual(['Home']));
    expect(isBiometryOn()).toBe(false);
  });
});
