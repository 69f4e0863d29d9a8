/** The steps of the sign-up, by name. */
export { Consent } from './Consent';
export { DateOfBirth } from './DateOfBirth';
export { EmailAddress } from './EmailAddress';
export { FirstName, LastName } from './NameStep';
export { Password } from './Password';
export { PhoneNumber } from './PhoneNumber';
export { PhoneNumberVerification } from './PhoneNumberVerification';
export { ReferralCode } from './ReferralCode';
