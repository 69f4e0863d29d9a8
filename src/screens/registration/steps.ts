import type { RegistrationObject, RegistrationStep } from '@/store/slices/registration';

/** The steps whose answers are held. Fields that are no step's own give names that match none. */
export function mapFieldsToSteps(answers: RegistrationObject): string[] {
  const steps = Object.entries(answers)
    .filter(([, value]) => value)
    .map(([field]) => `REG${field.charAt(0).toUpperCase()}${field.slice(1)}`);
  return answers.phoneNumberVerified ? [...steps, 'REGPhoneNumber', 'REGPhoneNumberVerification'] : steps;
}

const providerIds = ['appleId', 'facebookId', 'googleId'] as const;

/** Whether a half-finished sign-up began with another account of a provider: its answers are then none of this person's. */
export function isOfSomebodyElse(answers: RegistrationObject, profile: RegistrationObject): boolean {
  const begunWith = providerIds.filter((id) => answers[id]);
  return begunWith.length > 0 && !begunWith.some((id) => answers[id] === profile[id]);
}

/** The answers that the provider does not contradict. The others are shown once more: somebody else may have typed them. */
export const undisputed = (answers: RegistrationObject, profile: RegistrationObject): RegistrationObject =>
  Object.fromEntries(
    Object.entries(answers).filter(([field, value]) => {
      const other = profile[field as keyof RegistrationObject];
      return !other || other === value;
    }),
  );

interface SignUp {
  /** The steps as they were held, or all of them. */
  steps: RegistrationStep[];
  answers: RegistrationObject;
  isSocial: boolean;
  /** Somebody's invitation stands in for a refer code. */
  isInvited: boolean;
}

/** The steps of one sign-up, and the position of the one at which it goes on. */
export function planSteps({ steps, answers, isSocial, isInvited }: SignUp) {
  const needless = [isInvited && 'REGReferralCode', isSocial && 'REGPassword'];
  const newScreens = steps.filter((step) => !needless.includes(step));
  const done = mapFieldsToSteps(answers);
  const firstOpen = newScreens.findIndex((step) => !done.includes(step));
  // A password is never kept, so it is always asked for again.
  const resumeAt = isSocial ? firstOpen : Math.min(firstOpen, newScreens.indexOf('REGPassword'));
  return { newScreens, resumeAt };
}
