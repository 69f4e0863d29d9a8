/**
 * What must happen once although a request can get lost or be repeated on its way. The app gives each of these
 * requests an `Idempotency-Key` and never repeats it by itself; the backend refuses one without a key and carries out
 * one key once. A new request of this kind gets its line here, and needs nothing else.
 */

/** What pays, by its stored id or the phone's pay sheet, and what the fraud checks go by. */
export const payer = [
  'bankAccountId',
  'bankCardId',
  'paypalVaultId',
  'BTPaymentNonce',
  'BTBilling',
  'BTInstrumentType',
  'BTDeviceData',
  'rskfdToken',
  'token',
] as const;

/**
 * What moves money. `paysFor` names the input fields that say what is paid: two requests that agree in these are one
 * movement. `mayDiffer` names all others, which may change from try to try. The amount stands first.
 *
 * A row is named after its root field; one with a `path` is a REST request. The app sends these by `sendMovement` alone.
 */
export const movements = {
  depositCashBalance: { paysFor: ['depositAmount', 'seatId'], mayDiffer: payer },
  purchaseGiftCard: {
    paysFor: ['value', 'offerId', 'seatId', 'exclusiveRateId'],
    mayDiffer: [
      ...payer,
      'method',
      'currency',
      'vidazavu',
      'vidazavuAmount',
      'postPrivacy',
      'isPartyPurchase',
      'warehouseMerchantId',
      'warehouseRewardRate',
      'warehouseDiscountRate',
      'cashbackVoucher',
    ],
  },
  purchaseVirtualCard: {
    paysFor: ['orderAmount', 'offerId', 'seatId'],
    mayDiffer: [...payer, 'vidazavuAmount', 'postPrivacy'],
  },
  withdrawMoney: {
    paysFor: ['amount', 'method', 'bankAccountId', 'paypalVaultId', 'venmoAccountId'],
    mayDiffer: ['token', 'isPendingWithdraw'],
  },
  /** To another member. */
  transferMoney: {
    path: 'POST /api/v2/peer-to-peer/transactions/transfer',
    paysFor: ['amount', 'receiver_user_id'],
    mayDiffer: ['token', 'note'],
  },
  /** A card for the phone's wallet. */
  createVirtualCard: {
    path: 'POST /api/v2/user/virtual-card/create',
    paysFor: ['purchase_amount', 'offer_id', 'seat_id'],
    mayDiffer: [
      'virtualCardPIN',
      'channel',
      'isTokenized',
      'addressId',
      'spendLimitDuration',
      'vidazavu_amount',
      'bank_account_id',
    ],
  },
} as const satisfies Record<string, MovementRow>;

interface MovementRow {
  paysFor: readonly string[];
  mayDiffer: readonly string[];
  path?: string;
}

export type MovementKind = keyof typeof movements;

/** Every field that a movement may be sent with. */
export type MovementField<Kind extends MovementKind> = (typeof movements)[Kind][
  | 'paysFor'
  | 'mayDiffer'][number];

/**
 * Root fields that place a hold, add or remove something, order or cancel something, or use up a try. A second removal
 * would be refused, and the member told that it failed.
 */
export const oneTimeFields = [
  'addBTPayMethod',
  'addNewAchAccount',
  'cancelVirtualCard',
  'createUserAddress',
  'deleteBankCard',
  'deleteBTPayMethod',
  'moveSeat',
  'moveSeatByReferralCode',
  'requestBankChargeVerification',
  'startChallenge',
  'updateAchAccountStatus',
  'updateVirtualCardBalance',
  'updateVirtualCardFundingSource',
  'verifyBankCharge',
] as const;

export type OneTimeField = (typeof oneTimeFields)[number];

/**
 * These undo a movement, which their input names by this field: the id of what it has made. The same can be wanted again
 * afterwards, and is then made anew.
 */
export const undoes: { [Field in OneTimeField]?: string } = {
  cancelVirtualCard: 'virtualCardId',
};

/** The same for REST, by method and path. A star stands for one part of the path. */
const oneTimePaths = [
  'DELETE /api/v2/cancel-scheduled-events/*/*',
  'POST /api/v1/payment/bank-card/add',
  'POST /api/v2/enrollment-campaigns/enroll/*',
  'POST /api/v2/parties/invite',
  'POST /api/v2/peer-to-peer/transactions/*/cancel',
  'POST /api/v2/plaid/exchange-public-token',
  'POST /api/v2/plaid/populate-user-data',
  'POST /api/v2/two-factor-auth/re-send',
  'POST /api/v2/two-factor-auth/verify',
  'POST /api/v2/user/account/delete',
  'POST /api/v2/user/change-password',
  'POST /api/v2/user/cip/verify',
  'POST /api/v2/user/confirm/*',
  'POST /api/v2/user/forgot-password',
  'POST /api/v2/user/login/traditional',
  'POST /api/v2/user/pin-code/*',
  'POST /api/v2/user/plaid-identity',
  'POST /api/v2/user/register',
];

const kinds = Object.keys(movements) as MovementKind[];
const rowOf = (kind: MovementKind): MovementRow => movements[kind];
const withPath = kinds.filter((kind) => rowOf(kind).path);

/** Every line above, for whoever walks them all. */
export const sentOnce = {
  fields: [...kinds.filter((kind) => !rowOf(kind).path), ...oneTimeFields] as string[],
  paths: [...withPath.map((kind) => String(rowOf(kind).path)), ...oneTimePaths],
};

const fields = new Set(sentOnce.fields);

/** Whether a line, in which a star stands for one part of the path, means this request. */
const means = (line: string) => {
  const pattern = new RegExp(`^${line.replaceAll('*', '[^/]+')}/?$`);
  return (method: string, path: string) => pattern.test(`${method.toUpperCase()} ${path}`);
};
const paths = sentOnce.paths.map(means);
const movementPaths = withPath.map((kind) => ({ kind, isMeant: means(String(rowOf(kind).path)) }));

/** The root field moves money. */
export const isMovement = (rootField: string): rootField is MovementKind =>
  Object.hasOwn(movements, rootField) && fields.has(rootField);

/** The movement that a REST request asks for. */
export const movementOfPath = (method: string, path: string): MovementKind | undefined =>
  movementPaths.find(({ isMeant }) => isMeant(method, path))?.kind;

export const isFieldSentOnce = (rootField: string): boolean => fields.has(rootField);

export const isPathSentOnce = (method: string, path: string): boolean =>
  paths.some((isMeant) => isMeant(method, path));

/** What a movement is, as a text to compare. A form writes the amount as text. */
export function movementText(kind: MovementKind, input: Readonly<Record<string, unknown>>): string {
  const [amount, ...target] = rowOf(kind).paysFor.map((field) => input[field] ?? null);
  return JSON.stringify([kind, Number(amount), ...target]);
}

/** The fields of an input that its row does not name: nobody has decided whether they make it another movement. */
export function undecidedFields(kind: MovementKind, input: object): string[] {
  const { paysFor, mayDiffer } = rowOf(kind);
  return Object.keys(input).filter((field) => !paysFor.includes(field) && !mayDiffer.includes(field));
}
