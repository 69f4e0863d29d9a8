/*
 * Collects the six-digit code that a member has to enter, either for a new e-mail address or for a
 * sign-in on a new device. The route parameters choose the wording and the way out: type 'email'
 * ends at the account info screen, anything else at the login screen. The typed code and the
 * countdown for resending live here, while CodeForm draws the field and calls back once the code
 * is complete. Each check runs under an overlay that stays until the move to the next screen is
 * done or has failed.
 */
import { useEffect, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import { showAlert } from '@/api/alerts';
import { parseError } from '@/api/parseError';
import { LoadingIndicator, type LoadingIndicatorHandle } from '@/components/overlays/LoadingIndicator';
import { Text } from '@/components/primitives/Text';
import { Touchable } from '@/components/primitives/Touchable';
import { ZeltoNotificationLevel } from '@/constants/appEnums';
import { Routes } from '@/constants/routeNames';
import { useNavigation, useRoute } from '@/hooks/app/navigationHooks';
import { useOneAtATime } from '@/hooks/generic/useOneAtATime';
import { useSecondsLeft } from '@/hooks/generic/useSecondsLeft';
import { getAndUpdateUserToRedux, noteSaved } from '@/hooks/session/loadMember';
import { useMFA } from '@/hooks/signIn/useMFA';
import { NavigationService } from '@/navigation/NavigationService';
import { system } from '@/platform/system';
import type { RootState } from '@/store/store';
import { colors } from '@/theme/colors';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { soon } from '@/utils/within';
import { CodeForm } from './CodeForm';

/**
 * Length of the wait given to the countdown hook. As long as seconds are left, a text with the
 * remaining time stands where the resend link would be.
 */
const WAIT_SECONDS = 10;

/** The backend tells an e-mail address without its middle, and of a phone number the end. */
const whereTo = (sentTo: string) =>
  sentTo.includes('@') ? sentTo : `your phone number ending in ${sentTo.replace(/\D/g, '')}`;

/** Asks for the code that was sent to a member on a new phone, or to a new e-mail address. */
export function EmailVerification() {
  // Without parameters both values are undefined, which the effect below answers with an alert.
  const { type, sentTo } = useRoute<'EmailVerification'>().params ?? {};
  const navigation = useNavigation();
  // Used for the subtitle only. If the store holds no address, even type 'email' falls back to the
  // wording for a new device.
  const emailAddress = useSelector(({ user }: RootState) => user.user.emailAddress);
  const { verifyCode, resendCode } = useMFA();
  const { secondsLeft, restart } = useSecondsLeft(WAIT_SECONDS);
  const overlay = useRef<LoadingIndicatorHandle>(null);
  const [code, setCode] = useState('');
  // CodeForm reports a complete code both when the last digit is typed and when the button is
  // pressed, so one code could be sent twice without this guard. Its busy flag is left out,
  // because the overlay shows the progress.
  const [, runAlone] = useOneAtATime();
  const isEmail = type === 'email';

  // Runs once, with the type that the screen was opened with. The form is still drawn behind the
  // alert, and OK leads back.
  useEffect(() => {
    if (type) return;
    showAlert({
      title: 'Sorry',
      message: 'No verification type is set.',
      buttons: [{ text: 'OK', onPress: () => navigation.goBack() }],
    });
  }, []);

  // Leaving by accident would lose the code that is on its way. The header still leads back.
  useEffect(() => system.onHardwareBack(() => navigation.isFocused()), [navigation]);

  // The countdown starts before the request, so the link is gone at the first tap and a second tap
  // cannot ask for yet another code meanwhile.
  async function resend() {
    restart();
    try {
      await resendCode();
      showAlert({
        level: ZeltoNotificationLevel.SUCCESS,
        title: 'New verification code sent.',
        message: sentTo
          ? `We sent it to ${whereTo(sentTo)}.`
          : 'Please check the email associated with your Zelto account.',
      });
    } catch (error) {
      // No new code was sent, so there is nothing to wait for: zero seconds bring the link back at
      // once.
      restart(0);
      parseError(error, {
        loggerDetails: { fileName: 'EmailVerification', functionName: 'resendVerificationCode' },
        isAwaited: true,
      });
    }
    // Reached after success and failure alike, because the catch block does not leave the
    // function.
    setCode('');
  }

  // Notes the verified address first, and only then waits for the member's data to be loaded
  // again.
  async function openAccountInfo() {
    noteSaved({ emailAddressVerified: true });
    await soon(getAndUpdateUserToRedux());
    // The member may have left meanwhile.
    if (!navigation.isFocused()) return;
    // Most come from there, and go on from there.
    if (NavigationService.isOpen('AccountInfo')) return navigation.goBack();
    // With initial: false the stack keeps its own first screen beneath the account info, so going
    // back from there has somewhere to lead.
    await NavigationService.navigate(Routes.DRAWER_NAV, {
      screen: 'DrawerNavStack',
      params: { screen: Routes.ACCOUNT_INFO, initial: false },
    });
  }

  // Handles the check and the navigation in one try block: an error in either is reported, and the
  // member stays here with the typed code still in the field.
  async function submit() {
    overlay.current?.show();
    try {
      await verifyCode(code);
      if (isEmail) await openAccountInfo();
      // The code counted, but no session came of it: the member signs in once more.
      else if (navigation.isFocused()) await NavigationService.navigate('loginWithEmail');
    } catch (error) {
      parseError(error, {
        loggerDetails: { fileName: 'EmailVerification', functionName: 'handleSubmit' },
        isAwaited: true,
      });
    }
    // Stands after the try block so that the overlay closes on both paths. An early return above
    // would leave it open.
    overlay.current?.hide();
  }

  // The second sentence of the subtitle appears only if sentTo is set, since filter(Boolean) drops
  // an undefined part. For example, a sentTo of '***1234' has no '@', loses its asterisks and
  // reads "We sent a code to your phone number ending in 1234."
  return (
    <>
      <CodeForm
        code={code}
        onChangeCode={setCode}
        subTitle={
          isEmail && emailAddress
            ? `We sent a one-time PIN to ${emailAddress}. Please enter the 6-digit code on the screen above.`
            : [
                'We noticed you are logging in from a new device. Before you can access your account, we need you to please verify yourself.',
                sentTo && `We sent a code to ${whereTo(sentTo)}.`,
              ]
                .filter(Boolean)
                .join(' ')
        }
        resend={
          secondsLeft > 0 ? (
            <Text center style={[styles.text, styles.resend]}>
              Didn’t receive code?<Text style={typo.p3Bold}>{` Please wait ${secondsLeft}s`}</Text>
            </Text>
          ) : (
            <Touchable onPress={resend} style={styles.resend}>
              <Text center style={styles.link}>
                Resend code
              </Text>
            </Touchable>
          )
        }
        onSubmit={() => runAlone(submit)}
      />
      <LoadingIndicator persist ref={overlay} />
    </>
  );
}

const styles = StyleSheet.create({
  text: { ...typo.p3, color: colors.secondaryText },
  resend: { alignSelf: 'center', paddingVertical: size.fixed.extraSmall },
  link: { ...typo.p3Bold, textDecorationLine: 'underline' },
});
