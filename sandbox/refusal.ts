/**
 * Describes how the backend says no, and builds such answers from one table. A caller passes a
 * code to `refuse`, which looks up its row through `errorRecord` and wraps the record in a
 * `Refusal` for the caller to throw. A refusal can also be made directly from a status and a
 * message, and then has no record. The table's keys give the type of the codes, so a code without
 * a row does not compile. The record repeats the code, status and message so that it can be sent
 * on its own.
 */
export interface ErrorRecord {
  /**
   * Taken from the first column of the table. For some codes the app compares this spelling, so
   * correcting a typo there would break the match.
   */
  name: string;
  /**
   * The key of the row in the table, such as `BC-0004`; `errorRecord` writes the same value into
   * the field below.
   */
  code: string;
  /** The card vault names the code so, and the app reads it there. */
  errorCode: string;
  /**
   * The sentence shown to the member. `refuse` also makes it the message of the error, so the
   * portal's pages can show it without looking at the record.
   */
  message: string;
  /**
   * True for each record that `errorRecord` makes, including the one for an internal error.
   */
  user_friendly: boolean;
  /**
   * False for each record that `errorRecord` makes; no row of the table can change it.
   */
  transparent: boolean;
  /**
   * Has the same number as the `status` of the refusal when that was made by `refuse`. It matters
   * for GraphQL, where the answer itself is a 200 and the status can only be read in here.
   */
  status_code: number;
  /**
   * The short title from the table goes in here, apart from the message. The fields are optional
   * in the type, but `errorRecord` fills all three.
   */
  notification_details: { title?: string; level?: string; type?: string };
}

/** What the backend says no to. REST answers it with its status, GraphQL inside a 200 answer. */
export class Refusal extends Error {
  /**
   * The HTTP status for a REST answer. The portal does not pass it on: its forms answer a refusal
   * with a 400 page, even when this says 401.
   */
  readonly status: number;
  /**
   * Undefined when the refusal was made from a status and a message alone, as the portal does for
   * a sign-up that has to start again. Code that reads it must allow for that.
   */
  readonly record: ErrorRecord | undefined;

  /**
   * Nothing checks that `status` and `record` agree; `refuse` keeps them equal by taking both from
   * one row. The error's `name` stays `Error`, so tell a refusal by `instanceof`.
   */
  constructor(status: number, message: string, record?: ErrorRecord) {
    super(message);
    this.status = status;
    this.record = record;
  }
}

/** The refusals that the app tells apart by their code: name, status, title, message. */
const records = {
  'ARG-0001': ['InvalidArguments', 400, 'Check your entry.', 'Something in this request is not valid.'],
  'AUTH-0001': [
    'WrongCredentials',
    401,
    'We can’t log you in.',
    'Your email, phone number or password is not right.',
  ],
  'AUTH-0022': [
    'RegistrationNotAllowed',
    400,
    'We can’t open an account.',
    'Please contact support to find out more.',
  ],
  'AUTH-0024': [
    'UnverifiedPhoneNumber',
    400,
    'Phone number not verified.',
    'Please verify your phone number before you log in.',
  ],
  'AUTH-0026': [
    'RegistrationPhoneTaken',
    400,
    'Phone number taken.',
    'This phone number is already registered with Zelto.',
  ],
  'AUTH-0027': [
    'RegistrationEmailTaken',
    400,
    'Email taken.',
    'This email is already registered with Zelto.',
  ],
  'AUTH-0030': ['TooManyWrongCodes', 401, 'Too many wrong codes.', 'Please request a new code.'],
  'AUTH-0031': ['WrongCode', 400, 'Wrong code.', 'This code is not right. Please check it and try again.'],
  'AUTH-0032': [
    'PinLocked',
    400,
    'Your PIN is locked.',
    'Too many wrong PINs. Reset your PIN to use it again.',
  ],
  'AUTH-0033': [
    'PinExists',
    400,
    'You already have a PIN.',
    'Confirm a code or your password before you choose a new one.',
  ],
  'AUTH-0034': ['CodeExpired', 400, 'This code has expired.', 'Please request a new code.'],
  'AUTH-0035': ['PinNeeded', 403, 'Your PIN is needed.', 'Please enter your PIN to go on.'],
  'BA-0002': [
    'BankAccountDisabled',
    400,
    'Account unavailable.',
    'This bank account can’t pay at the moment.',
  ],
  'BA-0004': [
    'MissingBackupPayment',
    400,
    'A backup is needed.',
    'Please choose a card that pays if your bank does not.',
  ],
  'BA-0007': ['NotEnoughBalance', 400, 'Not enough money.', 'The bank account does not hold enough money.'],
  'BA-0009': ['BankAccountDeclined', 400, 'Payment declined.', 'Your bank declined this payment.'],
  'BC-0004': ['BankCardDeclined', 400, 'Card declined.', 'Your bank declined this card.'],
  'BC-0006': ['InsufficientFunds', 400, 'Insufficient funds.', 'This card does not have enough funds.'],
  'BC-0007': [
    'CardNotVerified',
    400,
    'We can’t verify this card.',
    'Please contact support to resolve this.',
  ],
  'BC-0028': ['CardRefused', 400, 'We can’t add this card.', 'Please check the number or use another card.'],
  'BC-0030': ['CardExpired', 400, 'This card has expired.', 'Please check the date or use another card.'],
  'BC-0031': [
    'NewCardDeclined',
    400,
    'Card declined.',
    'Your bank declined this card. Please use another one.',
  ],
  'BC-0033': ['WrongSecurityCode', 400, 'Wrong security code.', 'Please check the code on your card.'],
  'BC-0034': ['WrongZipCode', 400, 'Wrong ZIP code.', 'Please use the address that your bank has of you.'],
  'BC-0035': ['CardExists', 400, 'You already have this card.', 'It is among your funding sources.'],
  'BC-0036': ['PrepaidCard', 400, 'Prepaid cards can’t be added.', 'Please use a debit or credit card.'],
  'CBV-0001': ['BoostUsed', 400, 'Boost not available.', 'This boost has been used or has expired.'],
  'CBV-0004': ['BoostNotFound', 400, 'Boost not available.', 'We can’t find this boost.'],
  'G-0001': ['Internal', 500, 'Something went wrong.', 'Please try again later.'],
  'G-0009': [
    'VendorTimeout',
    400,
    'No answer from the vendor.',
    'The vendor of this card did not answer in time.',
  ],
  'G-0010': [
    'KeyOfAnotherRequest',
    422,
    'This was sent before.',
    'Please look at your history before you try again.',
  ],
  'M-0006': ['OutOfStock', 400, 'Out of stock.', 'This gift card is out of stock.'],
  'ER-0001': ['PartyEnded', 400, 'This party is over.', 'See what is coming up under Parties.'],
  'ER-0002': ['PartyPaused', 400, 'This party is paused.', 'Please come back a little later.'],
  'ER-0003': ['PartyFull', 400, 'This party is full.', 'Everybody who fits in has joined already.'],
  'ER-0004': ['PartyNotOpen', 400, 'Not open yet.', 'You can join this party once its RSVPs have opened.'],
  'ER-0005': [
    'PartyNotJoined',
    400,
    'You have not joined yet.',
    'Join the party first, then buy at its rate.',
  ],
  'ER-0006': [
    'PartyNotStarted',
    400,
    'Not started yet.',
    'You can buy at this rate once the party has started.',
  ],
  'ER-0007': [
    'PartySpendLimitReached',
    400,
    'More than you can spend here.',
    'This amount is beyond what you can still spend in this party.',
  ],
  // The app tells the first five apart by their names, as they are spelled.
  'N-0001': ['ReferralCodeNotFound', 400, 'Refer code not found.', 'Please check the code and try again.'],
  'N-0002': [
    'AccountMoveProhobitedExistingReferral',
    400,
    'You have been invited already.',
    'Whoever invited you stays your inviter.',
  ],
  'N-0003': [
    'AccountMoveProhibitedExistingDownlineNetwork',
    400,
    'You have a network already.',
    'An account with people below it can’t be moved.',
  ],
  'N-0004': [
    'SelfReferralDetected',
    400,
    'This is your own code.',
    'Please enter the code of somebody else.',
  ],
  'N-0005': ['UnableToMovePremierSeats', 400, 'This seat can’t be moved.', 'Please contact support.'],
  'N-0006': ['TooManyReferralCodes', 400, 'Too many tries.', 'Please contact support to enter a refer code.'],
  'N-0007': [
    'ReferralCodeTaken',
    400,
    'Code taken.',
    'Somebody else has this refer code. Please try another.',
  ],
  'PG-0002': ['PaymentDeclined', 400, 'Payment declined.', 'The payment was declined.'],
  'US-0001': [
    'NotTrustedYet',
    400,
    'We have to check your account.',
    'You can do this once your identity is verified and nothing is under review.',
  ],
  'US-0005': ['InvalidEmail', 400, 'Check your email.', 'This is not an email address.'],
  'US-0006': ['InvalidName', 400, 'Check your name.', 'Please enter your first and last name.'],
  'US-0007': [
    'InvalidUsername',
    400,
    'Check your username.',
    'A username has 5 to 25 lower-case letters and digits.',
  ],
  'US-0008': [
    'UsernameTaken',
    400,
    'Username taken.',
    'Somebody else has this username. Please choose another.',
  ],
  'US-0010': [
    'InvalidPhoneNumber',
    400,
    'Check your phone number.',
    'Please enter your mobile number and confirm it with the code we send.',
  ],
  'US-0011': [
    'IdentityProven',
    400,
    'Your identity is verified.',
    'Please contact support to change your name or birthday.',
  ],
  'W-0001': [
    'NotEnoughToWithdraw',
    400,
    'Not enough money.',
    'This is more than you can withdraw at the moment.',
  ],
  'W-0003': [
    'NoPayoutThere',
    400,
    'Account unavailable.',
    'Money can’t be sent to this account at the moment.',
  ],
  'W-0002': [
    'OutsideLimits',
    400,
    'Outside your limits.',
    'This amount is not within your limits at the moment.',
  ],
} as const;

/**
 * Follows the table by itself: a new row adds its code here, and a removed one makes its remaining
 * typed uses fail to compile.
 */
export type ErrorCode = keyof typeof records;

/**
 * `Object.keys` is typed as plain strings, hence the cast. The order is that of the rows, not a
 * sorted one: `W-0003` comes before `W-0002`.
 */
export const errorCodes = Object.keys(records) as ErrorCode[];

/**
 * Makes a fresh object on each call, so changing one record does not touch the table or another
 * refusal. `G-0010`, for example, gives the name `KeyOfAnotherRequest`, status 422 and the title
 * `This was sent before.`
 */
export function errorRecord(code: ErrorCode): ErrorRecord {
  // Read by position, so each row must keep the order name, status, title, message. Title and
  // message are both strings, and the compiler would not notice if they were swapped.
  const [name, status, title, message] = records[code];
  return {
    name,
    code,
    errorCode: code,
    message,
    user_friendly: true,
    transparent: false,
    status_code: status,
    notification_details: { title, level: 'warning', type: 'ALERT' },
  };
}

/**
 * Returns the refusal and does not throw it: the caller writes `throw refuse(...)`, which also
 * lets the compiler see that the code ends there. `refuse('AUTH-0030')` gives an error with status
 * 401 and the message `Please request a new code.`
 */
export function refuse(code: ErrorCode): Refusal {
  const record = errorRecord(code);
  return new Refusal(record.status_code, record.message, record);
}
