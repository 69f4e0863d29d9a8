/**
 * What must happen once although a request can get lost or be repeated on its way. The app gives each of these
 * requests an `Idempotency-Key` and never repeats it by itself; the backend refuses one without a key and carries out
 * one key once. A new request of this kind gets its line here, and needs nothing else.
 */

/**
 * Root fields that pay, with the input fields that say what is paid for. Two requests that agree in these are one
 * movement: the PIN token, the pay sheet's nonce, the device data and the funding source may differ from try to try.
 */
export const movements = {
  depositCashBalance: ['depositAmount', 'seatId'],
  purchaseGiftCard: ['value', 'offerId', 'seatId', 'exclusiveRateId'],
  purchaseVirtualCard: ['orderAmount', 'offerId', 'seatId'],
  withdrawMoney: ['amount', 'method', 'bankAccountId', 'paypalVaultId', 'venmoAccountId'],
} as const;

export type MovementKind = keyof typeof movements;

/**
 * Root fields that place a hold, add or remove something, order or cancel something, or use up a try. A second removal
 * would be refused, and the member told that it failed.
 */
const oneTimeFields = [
  'addBTPayMethod',
  'addNewAchAccount',
  'cancelVirtualCard',
  'createUserAddress',
  'deleteBankCard',
  'deleteBTPayMethod',
  'moveSeat',
  'moveSeatByReferralCode',
  'requestBankChargeVerification',
  'updateAchAccountStatus',
  'updateVirtualCardBalance',
  'updateVirtualCardFundingSource',
  'verifyBankCharge',
];

/** The same for REST, by method and path. A star stands for one part of the path. */
const oneTimePaths = [
  'DELETE /api/v2/cancel-scheduled-events/*/*',
  'POST /api/v1/payment/bank-card/add',
  'POST /api/v2/peer-to-peer/transactions/transfer',
  'POST /api/v2/peer-to-peer/transactions/*/cancel',
  'POST /api/v2/plaid/exchange-public-token',
  'POST /api/v2/plaid/populate-user-data',
  'POST /api/v2/two-factor-auth/verify',
  'POST /api/v2/user/account/delete',
  'POST /api/v2/user/change-password',
  'POST /api/v2/user/cip/verify',
  'POST /api/v2/user/login/traditional',
  'POST /api/v2/user/pin-code/*',
  'POST /api/v2/user/plaid-identity',
  'POST /api/v2/user/register',
  'POST /api/v2/user/virtual-card/create',
];

/** Every line above, for whoever walks them all. */
export const sentOnce = { fields: [...Object.keys(movements), ...oneTimeFields], paths: oneTimePaths };

const fields = new Set(sentOnce.fields);
const paths = oneTimePaths.map((path) => new RegExp(`^${path.replaceAll('*', '[^/]+')}/?$`));

export const isMovement = (rootField: string): rootField is MovementKind =>
  Object.hasOwn(movements, rootField);

export const isFieldSentOnce = (rootField: string): boolean => fields.has(rootField);

export const isPathSentOnce = (method: string, path: string): boolean =>
  paths.some((pattern) => pattern.test(`${method.toUpperCase()} ${path}`));

/** What a movement is, as a text to compare. The amount stands first in its row; a form writes it as text. */
export function movementText(kind: MovementKind, input: Readonly<Record<string, unknown>>): string {
  const [amount, ...target] = movements[kind].map((field) => input[field] ?? null);
  return JSON.stringify([kind, Number(amount), ...target]);
}
