import { useState } from 'react';
import { RISKIFIED_ACTION, riskifiedLogRequest } from '@/api/fraudBeacon';
import { parseError } from '@/api/parseError';
import { PasswordField } from '@/components/inputs/PasswordField';
import { ResetForm } from '@/components/page/ResetForm';
import type { PinNavigation } from '@/components/pin/forgotPin';
import { useOneAtATime } from '@/hooks/generic/useOneAtATime';
import { pinAuth } from '@/hooks/security/usePinAuth';

/** Proves a forgotten PIN's owner with the account's password. */
export function ResetPinPasswordClass({ navigation }: { navigation: PinNavigation }) {
  const [password, setPassword] = useState('');
  const [isSubmitting, runAlone] = useOneAtATime();

  async function prove() {
    if (!password) return;
    riskifiedLogRequest(RISKIFIED_ACTION.PIN_CODE_RESET);
    try {
      await pinAuth({ password, command: 'reset' });
      if (navigation.isFocused()) navigation.navigate('CreatePin');
    } catch (error) {
      // `pinAuth` has told the member.
      const loggerDetails = { fileName: 'ResetPinPassword', functionName: 'handleSubmit' };
      parseError(error, { loggerDetails, showNotification: false });
    }
  }

  const submit = () => runAlone(prove);

  return (
    <ResetForm
      title="Forgot your PIN?"
      subTitle="Enter your password to proceed"
      input={
        <PasswordField
          autoFocus
          placeholder="Your Password"
          autoComplete="current-password"
          value={password}
          onChangeText={setPassword}
          onSubmitEditing={submit}
          returnKeyType="done"
        />
      }
      buttonText="Continue"
      isValid={password !== ''}
      isLoading={isSubmitting}
      onSubmit={submit}
    />
  );
}
