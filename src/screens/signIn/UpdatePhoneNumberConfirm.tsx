/*
 * Finishes a change of phone number in two stages on one page. First it takes the code sent to the
 * new number, with a timed link for sending another; once the code is accepted, the same page
 * shows a success message and a button to the login screen. The isVerified flag switches the
 * header, the body, the footer and the hardware back button together. Nothing sets it back to
 * false, so the second stage ends only by leaving for the login screen.
 */
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { parseError } from '@/api/parseError';
import { Button } from '@/components/buttons/Button';
import { kitSizes } from '@/components/buttons/kitSizes';
import { PageHeader } from '@/components/headers/PageHeader';
import { TextInput } from '@/components/inputs/TextInput';
import { legacyImages } from '@/components/legacyImages';
import { KeyboardRoom } from '@/components/page/KeyboardRoom';
import { Page } from '@/components/page/Page';
import { PageFooter } from '@/components/page/PageFooter';
import { Image } from '@/components/primitives/Image';
import { Text } from '@/components/primitives/Text';
import { Touchable } from '@/components/primitives/Touchable';
import { replayPrivate } from '@/components/replayPrivacy';
import { useNavigation, useRoute } from '@/hooks/app/navigationHooks';
import { useOneAtATime } from '@/hooks/generic/useOneAtATime';
import { useSecondsLeft } from '@/hooks/generic/useSecondsLeft';
import { leaveSession } from '@/hooks/signIn/leaveSession';
import { useMFA } from '@/hooks/signIn/useMFA';
import { NavigationService } from '@/navigation/NavigationService';
import { system } from '@/platform/system';
import { colors } from '@/theme/colors';
import { layout } from '@/theme/layout';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';

/**
 * Counts from the opening of the page, as the first code was sent before it.
 */
const FIRST_WAIT_SECONDS = 45;
/**
 * Used after each resend, so later waits are longer than the first one.
 */
const NEXT_WAIT_SECONDS = 60;
/**
 * From this many digits on the button can be pressed. Whether the code is right is for the check
 * to say.
 */
const SHORTEST_CODE = 4;
/**
 * Further digits are cut off while typing or pasting.
 */
const LONGEST_CODE = 8;

/** Takes the code that was sent to the new number, and leads to the login screen. */
export function UpdatePhoneNumberConfirm() {
  // Shown on the page and later handed to the login screen. Without parameters it is an empty
  // string.
  const { phoneNumber = '' } = useRoute<'UpdatePhoneNumberConfirm'>().params ?? {};
  const navigation = useNavigation();
  const { verifyCode, resendCode } = useMFA();
  const { secondsLeft, restart } = useSecondsLeft(FIRST_WAIT_SECONDS);
  const [code, setCode] = useState('');
  // The flag shows the progress on the button, and runAlone keeps a second press from starting
  // another check.
  const [isChecking, runAlone] = useOneAtATime();
  const [isVerified, setIsVerified] = useState(false);

  // The number has changed: there is nothing to go back to.
  useEffect(
    () => system.onHardwareBack(() => isVerified && navigation.isFocused()),
    [isVerified, navigation],
  );

  // The flag is set only after verifyCode has resolved, so a rejected code cannot reach the
  // success stage.
  async function verifyAuthCode() {
    try {
      await verifyCode(code);
      setIsVerified(true);
    } catch (error) {
      parseError(error, {
        loggerDetails: { fileName: 'UpdatePhoneNumberConfirm', functionName: 'verifyAuthCode' },
        isAwaited: true,
      });
      // An empty field also disables the button, so the same wrong code cannot be sent again by
      // another press.
      setCode('');
    }
  }

  // Starts the 60 seconds before the request, which disables the link at once. A second tap during
  // a slow request therefore has no effect.
  async function resendPhoneCode() {
    restart(NEXT_WAIT_SECONDS);
    try {
      await resendCode();
    } catch (error) {
      // Nothing was sent, so the wait is dropped and the link can be pressed again right away.
      restart(0);
      parseError(error, {
        loggerDetails: { fileName: 'UpdatePhoneNumberConfirm', functionName: 'resendPhoneCode' },
        isAwaited: true,
      });
    }
  }

  // Ends the session state before the history is replaced. The login screen takes userLogin as the
  // first value of its field, so the member has only the password left to type.
  function openLogin() {
    leaveSession();
    void NavigationService.reset('loginWithEmail', { userLogin: phoneNumber });
  }

  // One second left still blocks the link; at zero it turns active and loses its half opacity. The
  // label shows the number in both cases, for example "Resend code (45)" and "Resend code (0)".
  const isWaiting = secondsLeft > 0;
  // The field keeps digits only: a pasted '12 34-56' becomes '123456', and '1234567890' is cut to
  // '12345678'. The number and the code are each wrapped in replayPrivate, while the rest of the
  // page is not. The layout is centred only after success, because the form reads from the top.
  return (
    <Page>
      <PageHeader
        isGoBack={!isVerified}
        hideWallet
        hasDrawer={false}
        navigationTitle="Verify number"
        navigationContainerStyle={styles.header}
      />
      <KeyboardRoom>
        <ScrollView
          alwaysBounceVertical={false}
          keyboardShouldPersistTaps="handled"
          contentContainerStyle={[styles.content, isVerified && layout.center]}
        >
          {isVerified ? (
            <>
              <Image source={legacyImages.earn.successAvatar} style={styles.success} />
              <Text center style={typo.title3}>
                Your phone number has been successfully verified.
              </Text>
            </>
          ) : (
            <>
              <Text style={typo.p2}>{'Enter the 6-digit code that was sent to '}</Text>
              <View {...replayPrivate}>
                <Text style={typo.h6}>{phoneNumber}</Text>
              </View>
              <View {...replayPrivate} style={styles.box}>
                <Text style={styles.caption}>SECRET CODE</Text>
                <TextInput
                  autoFocus
                  defaultStyle={false}
                  accessibilityLabel="Secret code"
                  keyboardType="numeric"
                  textContentType="oneTimeCode"
                  autoComplete="one-time-code"
                  value={code}
                  onChangeText={(text) => setCode(text.replace(/\D/g, '').slice(0, LONGEST_CODE))}
                  style={styles.field}
                />
              </View>
              <Touchable
                disabled={isWaiting}
                onPress={resendPhoneCode}
                style={[styles.resend, isWaiting && styles.waiting]}
              >
                <Text style={styles.link}>{`Resend code (${secondsLeft})`}</Text>
              </Touchable>
            </>
          )}
        </ScrollView>
        <PageFooter>
          {isVerified ? (
            <Button title="Continue" theme="primary2" onPress={openLogin} />
          ) : (
            <Button
              title="Verify code"
              theme="primary1"
              disabled={code.length < SHORTEST_CODE}
              isLoading={isChecking}
              onPress={() => runAlone(verifyAuthCode)}
            />
          )}
        </PageFooter>
      </KeyboardRoom>
    </Page>
  );
}

/**
 * Width and height share this value, which keeps the picture's box square.
 */
const SUCCESS = 110;

/**
 * The half opacity of waiting goes with the disabled state of the resend link, and both follow
 * isWaiting.
 */
const styles = StyleSheet.create({
  // Keeps the title in its place when the back button has gone.
  header: { minHeight: kitSizes.CircleButton.md.border.height },
  content: { flexGrow: 1, gap: size.fixed.small, padding: size.fixed.small },
  success: { width: SUCCESS, height: SUCCESS },
  box: {
    borderWidth: 1,
    borderRadius: 6,
    borderColor: colors.quarla.functional.black_400,
    paddingHorizontal: size.fixed.small,
    paddingTop: size.fixed.extraSmall,
  },
  caption: { ...typo.caption3, color: colors.secondaryText },
  field: { ...typo.subtitle1, height: 44, padding: 0 },
  resend: { alignSelf: 'flex-start', paddingVertical: size.fixed.extraSmall },
  waiting: { opacity: 0.5 },
  link: { ...typo.p3, color: colors.secondaryText, textDecorationLine: 'underline' },
});
