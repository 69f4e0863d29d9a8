import { userErrorHandler } from '@/hooks/registration/registrationErrors';
import { afterAuth } from '@/hooks/session/afterAuth';
import { store } from '@/store/store';
import { isRegisteredName } from './isRegisteredName';
import { planSteps } from './steps';

const steps = store.getState().registration.screens;
const answered = {
  phoneNumber: '+1-213-555-0155',
  phoneNumberVerified: true,
  emailAddress: 'avery@example.com',
  firstName: 'Avery',
  lastName: 'Appleseed',
  dateOfBirth: '05/17/1990',
};

test.each([
  ['a first social sign-up', {}, { isSocial: true }, 8, 'REGPhoneNumber'],
  ['an unproven phone number', { phoneNumber: '+1' }, { isSocial: true }, 8, 'REGPhoneNumberVerification'],
  ['a refused phone number', { phoneNumber: '', phoneNumberVerified: false }, {}, 9, 'REGPhoneNumber'],
  ['an invited social sign-up', answered, { isSocial: true, isInvited: true }, 7, 'REGConsent'],
  ['a social sign-up without an invitation', answered, { isSocial: true }, 8, 'REGReferralCode'],
  ['a password that was not kept', { ...answered, referralCode: 'ADA' }, {}, 9, 'REGPassword'],
] as const)('%s goes on at its first open step', (_, answers, kind, count, resumesAt) => {
  const plan = planSteps({ steps, answers, isSocial: false, isInvited: false, ...kind });
  expect(plan.newScreens).toHaveLength(count);
  expect(plan.newScreens[plan.resumeAt]).toBe(resumesAt);
});

test('a name is letters and blanks, with no single letter between two words', () => {
  const taken = ['Jo', 'Mary Ann Lee', 'Ab Cd E', 'A Bc D', 'A  B'];
  const refused = ['', 'J', 'A B C', 'Al B Cy', 'Anne-Marie', "O'Neil", 'José', 'Jo3', ' Jo'];
  expect(taken.filter((name) => !isRegisteredName(name))).toEqual([]);
  expect(refused.filter(isRegisteredName)).toEqual([]);
});

test('a long name with a digit does not hold up the app', () => {
  const start = performance.now();
  expect(isRegisteredName(`${'a'.repeat(5000)}1`)).toBe(false);
  expect(isRegisteredName(`${'ab '.repeat(5000)}1`)).toBe(false);
  expect(performance.now() - start).toBeLessThan(500);
});

test('what the service has said of its refusal stays on the screen', async () => {
  const refusal = await afterAuth({ payload: { success: false, msg: 'Not today.' } }).catch((error) => error);
  userErrorHandler(refusal, store.dispatch, () => {});
  expect(store.getState().registration.error).toEqual({});
  userErrorHandler(new Error('Lost'), store.dispatch, () => {});
  expect(store.getState().registration.error).not.toEqual({});
});
