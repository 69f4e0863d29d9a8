import { type Case, check } from './after.testing';
import { setBranchParams } from './attribution';
import { isBiometryEnabledFor, resetBiometrySession, setBiometrySession } from './biometry';
import { INCREASE_USER_PURCHASE_COUNT, resetLocationPermissionState } from './permissions';

const tagged = (...names: string[]) => ({
  type: 'SET_USER' as const,
  user: {
    userId: 'u1',
    userTagsMembershipsByUserId: { nodes: names.map((name) => ({ userTagByUserTagId: { name } })) },
  },
});
const seats = (...ids: string[]) => ({
  type: 'SET_ALL_SEATS' as const,
  allSeats: ids.map((seatId) => ({ seatId, seatNumber: 2 })),
});
const selectSeat = { type: 'SET_SELECTED_SEAT', selectedSeat: { seatId: 's2', seatNumber: 1 } } as const;
const purchase = (userId: string | null) => ({ type: INCREASE_USER_PURCHASE_COUNT, userId }) as const;
const answerBiometricsOffer = (userId: string) =>
  ({
    type: 'permissions/SET_BIO_AUTH_PERMISSION_CHECK_COMPLETED',
    userId,
    enableBioAuthCheckCompleted: true,
  }) as const;
const restored = (slice: object) => ({ type: 'RESTORE_SLICE', restored: slice }) as never;

test.each<Case>([
  ['an enterprise tag among others', [tagged('A', 'ENTERPRISE')], (s) => s.user.isEnterpriseUser, true],
  [
    'a member without tags',
    [tagged('ENTERPRISE'), { type: 'SET_USER', user: { userId: 'u2' } }],
    (s) => s.user.isEnterpriseUser,
    false,
  ],
  [
    'only the addresses that an action carries',
    [
      { type: 'SET_USER_ADDRESS', addressLegal: { addressId: 'l' }, addressesBilling: [{ addressId: 'b' }] },
      { type: 'SET_USER_ADDRESS', addressesBilling: [] },
    ],
    ({ user }) => [user.addressLegal, user.addressesBilling],
    [{ addressId: 'l' }, []],
  ],
])('member: %s', check);

test.each<Case>([
  ['the first one, when none was', [seats('s1', 's2')], (s) => s.accountSeats.selectedSeat.seatId, 's1'],
  [
    'the same record, when the list still has it',
    [selectSeat, seats('s1', 's2')],
    (s) => s.accountSeats.selectedSeat.seatNumber,
    1,
  ],
  [
    'the first one, when it is gone',
    [selectSeat, seats('s3')],
    (s) => s.accountSeats.selectedSeat.seatId,
    's3',
  ],
])('the selected seat after new seats: %s', check);

test.each<Case>([
  [
    'purchases count for each member alone',
    [purchase('u1'), purchase('u1'), purchase('u2')],
    ({ permissions: { u1, u2 } }) => [u1, u2],
    [2, 1].map((numberOfPurchases) => ({ numberOfPurchases, enableBioAuthCheckCompleted: false })),
  ],
  [
    'with nobody signed in nothing is recorded',
    [purchase(null)],
    (s) => s.permissions,
    { pushAndLocationCheckCompleted: false },
  ],
  [
    "the first answer drops the earlier layout's common flag",
    [
      restored({ permissions: { pushAndLocationCheckCompleted: true, enableBioAuthCheckCompleted: true } }),
      answerBiometricsOffer('u1'),
      resetLocationPermissionState(),
    ],
    (s) => s.permissions,
    {
      pushAndLocationCheckCompleted: false,
      u1: { enableBioAuthCheckCompleted: true, numberOfPurchases: 0 },
    },
  ],
])('permissions: %s', check);

const biometry = (userId: string, isBiometryEnabled: boolean) =>
  ({ type: 'SET_BIOMETRY_STATUS', payload: { userId, isBiometryEnabled } }) as const;
const commonSwitch = restored({ biometry: { isBiometrySession: false, isBiometryEnabled: true } });

test.each<Case>([
  ['off at first', [], (s) => isBiometryEnabledFor(s.biometry, 'u1'), false],
  [
    'one switch per member, which outlives the session',
    [biometry('u1', true), setBiometrySession('t'), biometry('u2', false), resetBiometrySession()],
    (s) => ['u1', 'u2'].map((id) => isBiometryEnabledFor(s.biometry, id)),
    [true, false],
  ],
  ['on by the earlier common switch', [commonSwitch], (s) => isBiometryEnabledFor(s.biometry, 'u1'), true],
  [
    'the common switch ends with the first change',
    [commonSwitch, biometry('u1', false)],
    (s) => ['u1', 'u2'].map((id) => isBiometryEnabledFor(s.biometry, id)),
    [false, false],
  ],
])('biometrics: %s', check);

const social = (socialAuthObject: object) => ({ type: 'SOCIAL_AUTH', socialAuthObject }) as const;
const enter = (newRegistrationFields: object) =>
  ({ type: 'SET_REGISTRATION_FIELD', newRegistrationFields }) as const;

test.each<Case>([
  [
    'a second social start leaves nothing of the first',
    [enter({ firstName: 'Ada' }), social({ appleId: 'a' }), social({ appleId: '', googleId: 'g' })],
    (s) => s.registration.registrationObject,
    { firstName: 'Ada', googleId: 'g' },
  ],
  [
    'an e-mail start drops all six social fields',
    [
      social({ authToken: 't', googleId: 'g', facebookId: 'f', appleId: 'a' }),
      enter({ authorizationCode: 'c', refreshToken: 'r', firstName: 'Ada' }),
      { type: 'EMAIL_AUTH' },
    ],
    ({ registration }) => [registration.registrationObject, registration.socialAuth],
    [{ firstName: 'Ada' }, false],
  ],
  [
    'a new run of the steps asks for the password again',
    [enter({ firstName: 'Ada', password: 'p' }), { type: 'SET_SCREENS', newScreens: ['REGPassword'] }],
    ({ registration }) => [registration.registrationObject, registration.screens],
    [{ firstName: 'Ada', password: null }, ['REGPassword']],
  ],
  [
    'the dropped steps come back',
    [{ type: 'SET_SCREENS', newScreens: [] }, { type: 'RESET_SCREENS' }],
    (s) => s.registration.screens.length,
    9,
  ],
  [
    'an error without a way back',
    [
      { type: 'PUSH_ERROR', newError: {}, nextRoute: 'REGPhoneNumber' },
      { type: 'PUSH_ERROR', newError: { errorMessage: 'No' } },
    ],
    ({ registration }) => [registration.error, registration.nextRoute],
    [{ errorMessage: 'No' }, null],
  ],
])('sign-up: %s', check);

const referral = { referral_link_id: 'from-link' };

test.each<Case>([
  [
    "the link's own id stands in for a missing one",
    [{ type: 'SET_REFERRAL', referral, referralId: '' }],
    (s) => s.attribution.referralId,
    'from-link',
  ],
  [
    'the given id wins',
    [{ type: 'SET_REFERRAL', referral, referralId: 'given' }],
    (s) => s.attribution.referralId,
    'given',
  ],
  [
    'a reset leaves what else the link brought',
    [{ type: 'SET_REFERRAL', referral }, setBranchParams('{}'), { type: 'RESET_REFERRAL' }],
    ({ attribution }) => [attribution.referral, attribution.referralId, attribution.branchParams],
    [null, null, '{}'],
  ],
  [
    'no token of a link is kept, wherever it hides',
    [
      { type: 'SET_REFERRAL', referral: { ...referral, jwtToken: 't', tags: ['a', 'b'] } },
      setBranchParams(
        JSON.stringify({
          screen: 'Wallet',
          accessToken: 't',
          more: { authorizationCode: 'c' },
          url: 'zelto://login?refreshToken=t',
          next: 'https://a.test/?to=zelto%3A%2F%2Flogin%3FaccessToken%3Dt',
        }),
      ),
    ],
    ({ attribution }) => [attribution.referral, attribution.branchParams],
    [{ ...referral, tags: ['a', 'b'] }, '{"screen":"Wallet","more":{}}'],
  ],
])('referral: %s', check);
