/*
 * Asks for a mobile number, looks whether a member already has it and, if not, requests the
 * confirmation by SMS. The order matters: a number that is taken gets an offer to log in instead
 * of a code. When both calls succeed, the number is kept as unverified until
 * `PhoneNumberVerification` has accepted the code.
 */
import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import { isRefusal } from '@/api/isRefusal';
import { logError } from '@/api/logger';
import { PhoneInput } from '@/components/inputs/PhoneInput';
import { Text } from '@/components/primitives/Text';
import { UnconfirmedError } from '@/errors';
import { useNavigation } from '@/hooks/app/navigationHooks';
import { usePhoneNumber } from '@/hooks/generic/usePhoneNumber';
import { checkPhoneNumber } from '@/hooks/members/existenceChecks';
import { registrationError } from '@/hooks/registration/registrationErrors';
import { useMFA } from '@/hooks/signIn/useMFA';
import { system } from '@/platform/system';
import type { RootState } from '@/store/store';
import { colors } from '@/theme/colors';
import { typo } from '@/theme/typo';
import { RegistrationField } from './RegistrationField';

export function PhoneNumber() {
  const navigation = useNavigation();
  const { confirmPhone } = useMFA();
  const held = useSelector(({ registration }: RootState) => registration.registrationObject.phoneNumber);
  const phone = usePhoneNumber(held ?? '');

  // Nobody waits for the choice: the step fails as taken whichever button is pressed. OK carries
  // the number over to the login screen.
  function offerLogin(userLogin?: string) {
    system.dialog(
      'Continue to Login',
      'This\u00a0phone\u00a0number\u00a0is\u00a0already\u00a0registered with Zelto.',
      [
        { text: 'Cancel', style: 'cancel' },
        { text: 'OK', onPress: () => navigation.navigate('loginWithEmail', { userLogin }) },
      ],
    );
  }

  async function checkPhoneNumberAndSendAuthCode() {
    const { login: phoneNumber = '', country: cca2 } = phone;
    // A rejection here lies outside the `try` and reaches `RegistrationField` as it is, without
    // the sorting done below.
    if (await checkPhoneNumber(phoneNumber)) {
      offerLogin(phoneNumber);
      return registrationError('PhoneNumberTaken');
    }
    try {
      await confirmPhone({ phoneNumber, cca2 });
    } catch (error) {
      logError(error, { fileName: 'PhoneNumber', functionName: 'checkPhoneNumberAndSendAuthCode' });
      // Without an answer nobody has looked at the number.
      if (isRefusal(error)) return registrationError('PhoneNumberTaken');
      // An error already marked as unconfirmed passes unchanged; others are wrapped, so that the
      // person is not told the number is taken.
      return error instanceof UnconfirmedError ? error : new UnconfirmedError(error);
    }
    // `false` also undoes an earlier proof: with `true` left over from a former number, the code
    // step would let the new one through without a code.
    return { cca2, phoneNumber, phoneNumberVerified: false };
  }

  return (
    <RegistrationField
      name="REGPhoneNumber"
      title="Enter mobile number"
      input={
        <>
          <PhoneInput phone={phone} />
          <Text center style={styles.note}>
            We’ll use SMS to verify you own this number. Zelto will never share this information with
            Marketers.
          </Text>
        </>
      }
      isLocalValidated={!!phone.login}
      beforeDispatch={checkPhoneNumberAndSendAuthCode}
    />
  );
}

const styles = StyleSheet.create({ note: { ...typo.p3, color: colors.secondaryText } });
