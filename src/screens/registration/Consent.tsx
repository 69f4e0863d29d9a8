/*
 * Presents the full agreement as a sign-up step; without a `beforeDispatch` of its own, it has no
 * answer that could be refused.
 */
import { AgreementLinks } from './AgreementLinks';
import { ConsentText } from './ConsentText';
import { RegistrationField } from './RegistrationField';

export function Consent() {
  return (
    <RegistrationField
      name="REGConsent"
      page={<ConsentText />}
      isLocalValidated
      goNextButton={false}
      readAndAcceptButton
      buttonText="I have read and accept"
      agreementText={<AgreementLinks />}
    />
  );
}
