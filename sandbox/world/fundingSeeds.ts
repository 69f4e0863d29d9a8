/*
 * Fills the wallets of a fixed cast of members with bank accounts, cards, PayPal accounts and
 * payment preferences. seedFunding goes through the members one by one; each gets a helper from
 * walletOf, whose methods write into the shared world. The helper derives ids from the owner's
 * name and the last digits, so a preference or a charge can point at an account by its digits
 * alone. What a seed says of an account or card is spread over the defaults and wins.
 */
import { billingAddressOf } from './addresses.ts';
import { addBankAccount, type BankAccount, openBankLogin } from './bankAccounts.ts';
import { bankLogos } from './bankLogo.ts';
import { inDays } from './days.ts';
import type { Domain } from './domain.ts';
import {
  addBankCard,
  addPaypalAccount,
  type BankCard,
  charge,
  type PaypalAccount,
  type PreferenceRole,
  prefer,
  type SourceType,
} from './funding.ts';
import { seedId } from './ids.ts';
import type { Standing } from './standing.ts';
import type { World } from './world.ts';

/**
 * One fixed moment for all seeded bank accounts and cards, so their dates do not move with the day
 * of the run.
 */
const SINCE = '2024-03-02T16:30:00.000Z';

/**
 * A seed may set any field of a bank account. The required ones are those for which the wallet has
 * no default. The bank and loginExpired describe the login and are taken out before the rest
 * reaches the account.
 */
interface BankSeed extends Partial<BankAccount> {
  /**
   * Must be a key of bankLogos, so that the lookup of the logo cannot miss.
   */
  at: keyof typeof bankLogos;
  accountName: string;
  lastFour: string;
  /**
   * Whole cents: 184_230 is $1,842.30.
   */
  cents: number;
  loginExpired?: boolean;
}

interface CardSeed extends Partial<BankCard> {
  cardProcesser: string;
  lastFourDigits: string;
}

/** Fills the wallet of one account. The ids come from the owner's name and the last digits. */
function walletOf(world: World, owner: string, accountId: string, addressId: string | null) {
  // Bank accounts and cards share this scheme, so the same digits twice in one wallet would give
  // two things one id. The digits must differ within a wallet.
  const idOf = (digits: string) => seedId(`${owner}’s ${digits}`);

  return {
    idOf,
    bank({ at, loginExpired = false, ...details }: BankSeed): void {
      // The ids of a login depend on owner and bank, not on the account: Cleo's 3311 and 3322,
      // both at First Harbor Bank, name the same login.
      const login = openBankLogin(world, {
        bankInstitutionAuthId: seedId(`${owner} at ${at}`),
        memberId: seedId(`${owner}’s login at ${at}`),
        accountId,
        institutionName: at,
        institutionLogo: bankLogos[at],
        loginExpired,
      });
      // The order of the fields matters. Because the details come last, Ada's Rainy Day turns
      // CHECKING into SAVING, and Hana's 1250 has a null address although her wallet has one to
      // give.
      addBankAccount(world, login, {
        bankAccountId: idOf(details.lastFour),
        type: 'CHECKING',
        addressId,
        createdAt: SINCE,
        updatedAt: SINCE,
        ...details,
      });
    },
    card(details: CardSeed): void {
      addBankCard(world, accountId, {
        bankCardId: idOf(details.lastFourDigits),
        cardholderName: owner,
        addressId,
        createdAt: SINCE,
        updatedAt: SINCE,
        ...details,
      });
    },
    paypal(email: string, special: Partial<PaypalAccount> = {}): void {
      // The id has no digits in it, so one owner has one PayPal id, and a second call for the same
      // owner would repeat it.
      addPaypalAccount(world, accountId, { paypalVaultId: seedId(`${owner}’s PayPal`), email, ...special });
    },
    prefer(
      role: PreferenceRole,
      payment_method_type: SourceType,
      digits: string,
      system_created = false,
    ): void {
      // Inside this method the name means the imported function, not the method itself. The id
      // comes from role and account, which gives an account one preference id per role.
      prefer(world, {
        paymentPreferenceId: seedId(`${role} of ${accountId}`),
        accountId,
        payment_method_id: idOf(digits),
        payment_method_type,
        payment_method_role: role,
        system_created,
      });
    },
  };
}

/**
 * A first name is the seed of a member's id, so the name here must be spelt as it is wherever else
 * that member is seeded.
 */
const livesAt = (world: World, name: string) => billingAddressOf(world, seedId(name));

/**
 * Two steps: the inner call makes the member's id, the outer one makes the account's id out of it.
 * The gift card and history seeds build the same text, and the three must stay alike to reach the
 * same account.
 */
const personal = (name: string) => seedId(`account of ${seedId(name)}`);

export const domain: Domain = {
  // Wallets add no state of their own to the world; the seeds write through the functions of other
  // modules.
  empty: () => ({}),
  seed: seedFunding,
};

function seedFunding(world: World): void {
  seedAda(world);
  seedBen(world);
  seedGia(world);
  seedHana(world);
  seedIvo(world);
  seedPlain(world, 'Cleo', 'Marsh', ['3311', '3322']);
  seedPlain(world, 'Jo', 'Tanaka', ['5501']);
  seedPlain(world, 'Kai', 'Brandt', ['5602']);
  seedXenia(world);
  // Pia has this one card, with authChargeVerified false, and gets no bank account or preference
  // here to fall back on.
  walletOf(world, 'Pia Sorensen', personal('Pia'), livesAt(world, 'Pia')).card({
    cardProcesser: 'VISA',
    lastFourDigits: '7715',
    authChargeVerified: false,
  });
}

/** Bank accounts and a card with nothing special about them: what is special is their owner. */
function seedPlain(world: World, name: string, lastName: string, accounts: string[]): void {
  // The full name marks the things in the wallet, while the first name alone finds the account and
  // the address.
  const wallet = walletOf(world, `${name} ${lastName}`, personal(name), livesAt(world, name));
  for (const lastFour of accounts) {
    wallet.bank({ at: 'First Harbor Bank', accountName: 'Checking', lastFour, cents: 250_000 });
  }
  // The card takes the first two digits of the first account and adds 99, so '3311' gives '3399'
  // and does not clash with the accounts. The list needs at least one entry, since the preference
  // below draws on the first as well.
  wallet.card({ cardProcesser: 'VISA', lastFourDigits: `${accounts[0]?.slice(0, 2)}99` });
  wallet.prefer('primary_payment_method', 'BANK_ACCOUNT', accounts[0] ?? '');
}

/** What is over stands beside what counts. */
function seedXenia(world: World): void {
  const xenia = walletOf(world, 'Xenia Moreau', personal('Xenia'), livesAt(world, 'Xenia'));
  xenia.bank({
    at: 'Cascade Credit Union',
    accountName: 'Old Savings',
    lastFour: '6611',
    cents: 0,
    status: 'REMOVED',
  });
  xenia.bank({ at: 'First Harbor Bank', accountName: 'Checking', lastFour: '6622', cents: 250_000 });
  // One charge check has six days left and one failed attempt; the other ran out twenty days ago
  // after five. Both dates are relative, so this stays true on whatever day the world is seeded.
  xenia.card({
    cardProcesser: 'VISA',
    lastFourDigits: '6699',
    authChargeVerified: false,
    verifications: [{ status: 'PENDING' }, { status: 'FAILED' }],
    chargeChecks: [
      { cents: 21, failedAttempts: 1, bankChargeExpiry: inDays(6) },
      { cents: 64, failedAttempts: 5, bankChargeExpiry: inDays(-20) },
    ],
  });
}

/** Everything that a wallet can hold, and nothing that keeps her from paying. */
function seedAda(world: World): void {
  const accountId = personal('Ada');
  const ada = walletOf(world, 'Ada Moreno', accountId, livesAt(world, 'Ada'));
  ada.bank({
    at: 'First Harbor Bank',
    accountName: 'Everyday Checking',
    lastFour: '4821',
    cents: 184_230,
    plaidCredentialId: seedId('Ada’s older link'),
  });
  ada.bank({
    at: 'Cascade Credit Union',
    accountName: 'Rainy Day',
    lastFour: '7730',
    cents: 60_000,
    type: 'SAVING',
  });
  ada.card({ cardProcesser: 'VISA', lastFourDigits: '4242' });
  ada.card({
    cardProcesser: 'MASTERCARD',
    cardType: 'CREDIT',
    lastFourDigits: '5100',
    authChargeVerified: false,
  });
  ada.card({
    cardProcesser: 'AMERICAN_EXPRESS',
    cardType: 'CREDIT',
    lastFourDigits: '1005',
    nickname: 'travel',
  });
  // This year is written out and does not move with the clock, unlike dates made with inDays.
  ada.card({ cardProcesser: 'DISCOVER', cardType: 'CREDIT', lastFourDigits: '6011', expirationYear: 2025 });
  ada.paypal('ada@zelto.test');
  ada.prefer('primary_payment_method', 'BANK_ACCOUNT', '4821');
  ada.prefer('backup_payment_method', 'BANK_CARD', '4242');
  // The charge wants an id rather than digits, which is why the wallet hands out idOf. It comes to
  // $120.50 on the account that is also her primary one.
  charge(world, {
    accountId,
    payment_method_type: 'BANK_ACCOUNT',
    payment_method_id: ada.idOf('4821'),
    cents: 12_050,
  });
}

/** His bank wants a backup whoever pays, and he never chose one. */
function seedBen(world: World): void {
  const ben = walletOf(world, 'Ben Okafor', personal('Ben'), livesAt(world, 'Ben'));
  ben.bank({
    at: 'First Harbor Bank',
    accountName: 'Checking',
    lastFour: '3305',
    cents: 32_000,
    needsBackup: true,
  });
  ben.card({ cardProcesser: 'VISA', lastFourDigits: '0119' });
  ben.prefer('primary_payment_method', 'BANK_ACCOUNT', '3305');
  // The last argument sets system_created, which marks the backup as chosen for him. Ada's backup
  // leaves it at the default of false.
  ben.prefer('backup_payment_method', 'BANK_CARD', '0119', true);
}

/**
 * Two wallets share one address: Gia's own and that of the bakery. The bakery's account id has a
 * text of its own instead of a member's name, and its owner name keeps the ids of its accounts
 * apart from hers.
 */
function seedGia(world: World): void {
  const addressId = livesAt(world, 'Gia');
  const gia = walletOf(world, 'Gia Romano', personal('Gia'), addressId);
  gia.bank({ at: 'Union Prairie Bank', accountName: 'Checking', lastFour: '2216', cents: 91_500 });
  gia.card({ cardProcesser: 'MASTERCARD', lastFourDigits: '8842' });
  gia.prefer('primary_payment_method', 'BANK_ACCOUNT', '2216');
  gia.prefer('backup_payment_method', 'BANK_CARD', '8842');
  gia.paypal('closed@zelto.test', { refusesPayouts: true });

  const bakery = walletOf(world, 'North Bay Bakery', seedId('account of the bakery'), addressId);
  bakery.bank({
    at: 'Cascade Credit Union',
    accountName: 'Business Checking',
    lastFour: '9090',
    cents: 1_250_000,
  });
  bakery.card({ cardProcesser: 'VISA', cardType: 'CREDIT', lastFourDigits: '7001' });
  bakery.prefer('primary_payment_method', 'BANK_ACCOUNT', '9090');
  bakery.prefer('backup_payment_method', 'BANK_CARD', '7001');
}

/**
 * Three accounts with the same $450, each different in one respect: an expired login, no address,
 * and a DISABLED status. No preference is set for her.
 */
function seedHana(world: World): void {
  const hana = walletOf(world, 'Hana Weber', personal('Hana'), livesAt(world, 'Hana'));
  hana.bank({
    at: 'First Harbor Bank',
    accountName: 'Checking',
    lastFour: '1140',
    cents: 45_000,
    plaidCredentialId: seedId('Hana’s older link'),
    loginExpired: true,
  });
  hana.bank({
    at: 'Cascade Credit Union',
    accountName: 'Joint Checking',
    lastFour: '1250',
    cents: 45_000,
    addressId: null,
  });
  hana.bank({
    at: 'Union Prairie Bank',
    accountName: 'Savings',
    lastFour: '1360',
    cents: 45_000,
    type: 'SAVING',
    status: 'DISABLED',
  });
  hana.card({ cardProcesser: 'VISA', lastFourDigits: '2024' });
}

function seedIvo(world: World): void {
  // Makes the fields of a limited standing, to be spread into a bank account, a card or a PayPal
  // account. Between them Ivo's sources cover levels 0, 1 and 2, each with its own amount spent,
  // such as $300 for the bank account.
  const limited = (limitedTierLevel: 0 | 1 | 2, limitedTierSpentCents: number): Standing => ({
    restrictionStatus: 'LIMITED',
    limitedTierLevel,
    limitedTierSpentCents,
  });
  const ivo = walletOf(world, 'Ivo Petrov', personal('Ivo'), livesAt(world, 'Ivo'));
  ivo.bank({
    at: 'First Harbor Bank',
    accountName: 'Checking',
    lastFour: '6604',
    cents: 150_000,
    ...limited(1, 30_000),
  });
  ivo.card({ cardProcesser: 'VISA', lastFourDigits: '6612', ...limited(1, 15_000) });
  ivo.card({ cardProcesser: 'MASTERCARD', lastFourDigits: '6620', ...limited(2, 12_000) });
  ivo.card({ cardProcesser: 'DISCOVER', lastFourDigits: '6638', ...limited(0, 0) });
  ivo.paypal('ivo@zelto.test', limited(2, 50_000));
}
