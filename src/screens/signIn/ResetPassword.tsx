/*
 * Takes a phone number, asks for a reset code to be sent to it, and opens the screen where that
 * code is entered. A number typed on the login screen may arrive as a parameter and fills the
 * field.
 */
import { parseError } from '@/api/parseError';
import { PhoneInput } from '@/components/inputs/PhoneInput';
import { ResetForm } from '@/components/page/ResetForm';
import { useNavigation, useRoute } from '@/hooks/app/navigationHooks';
import { useOneAtATime } from '@/hooks/generic/useOneAtATime';
import { usePhoneNumber } from '@/hooks/generic/usePhoneNumber';
import { forgotPassword } from '@/hooks/session/signIn';

/** Asks for the phone number to which the code for a new password goes. */
export function ResetPassword() {
  const { params } = useRoute<'ResetPassword'>();
  const navigation = useNavigation();
  const phone = usePhoneNumber(params?.phoneNumber ?? undefined);
  const [isLoading, runAlone] = useOneAtATime();

  async function submit() {
    // phone.login is the number in the form that the request takes, and is empty until there is
    // one. The button depends on the same value.
    const phoneNumber = phone.login;
    if (!phoneNumber) return;
    try {
      await forgotPassword({ phoneNumber });
      // Opens only after the request went through. The code screen gets exactly the number that
      // was sent, since it checks the code against it.
      navigation.navigate('ResetPasswordCode', { phoneNumber: true, username: phoneNumber });
    } catch (error) {
      parseError(error, {
        loggerDetails: { fileName: 'ResetPassword', functionName: 'handleSubmit' },
        isAwaited: true,
      });
    }
  }

  return (
    <ResetForm
      title="Forgot your password?"
      input={<PhoneInput phone={phone} />}
      subTitle="Enter the phone number of your account and we'll send you a code to create a new password"
      buttonText="Reset"
      isValid={!!phone.login}
      isLoading={isLoading}
      onSubmit={() => runAlone(submit)}
    />
  );
}
