/*
 * Builds the past of the seeded members: purchases, refunds, earnings, transfers, deposits and
 * payouts. seedHistory runs the steps in order, then books the purchases, and last has
 * explainBalance replace opening balances by movements that come to the same. Dates count back
 * from the present, and those made through day avoid one month that is kept empty. Two gifts,
 * dailyPurchases and past, clear parts of a receiver's past and write new ones with the same
 * tools.
 */
import { seatsOf } from './accounts.ts';
import { centsOf, pocketCents } from './balances.ts';
import { bankAccountsOf } from './bankAccounts.ts';
import { depositCash } from './cashDeposits.ts';
import { DAY_MS, daysAgo, inDays } from './days.ts';
import type { Domain, Receiver } from './domain.ts';
import { type Bonus, type Cashback, payBonus, payCashback } from './earnings.ts';
import { bankCardsOf, paypalAccountsOf } from './funding.ts';
import { seedId } from './ids.ts';
import { memberBehind } from './members.ts';
import { merchants } from './merchants.ts';
import { yearStart } from './months.ts';
import { JOINED } from './people.ts';
import { bookPurchase, type Purchase, remember } from './purchases.ts';
import { refundPurchase } from './refunds.ts';
import { type Transfer, transfer } from './transfers.ts';
import type { CardDetails } from './virtualCards.ts';
import { takeOut, type WithdrawalPart } from './withdrawals.ts';
import type { Gifts, World } from './world.ts';

/**
 * Each key here has its function under give in the domain below.
 */
declare module './world.ts' {
  interface Gifts {
    /** So many gift cards a day, for so many days, all over the town. */
    dailyPurchases: { days: number; aDay: number };
    /**
     * Purchases that were refunded, virtual cards that were never used, and payouts that two balances shared. The
     * latest first, a day apart.
     */
    /** `cardUses`: how many days ago one-time cards were used. */
    past: { refunds?: number; unusedCards?: number; payouts?: number; cardUses?: number[] };
  }
}

/**
 * The domains named in seedsAfter come first, because the history looks up accounts, cards and
 * opening balances, and its booking loop runs over whatever purchases are there by then.
 */
export const domain: Domain = {
  empty: () => ({}),
  seed: seedHistory,
  seedsAfter: ['amountLimits', 'balances', 'crowd', 'fundingSeeds', 'giftCardSeeds', 'parties', 'purchases'],
  give: { dailyPurchases: giveDailyPurchases, past: givePast },
};

/** Cashback in per cent. */
const USUAL_RATE = 5;

/**
 * Built with the same text as in the funding and gift card seeds, so that the history lands on the
 * accounts they filled.
 */
const personal = (name: string): Receiver => ({
  userId: seedId(name),
  accountId: seedId(`account of ${seedId(name)}`),
});

/** Nothing happened to Ada in one month: whoever lists her past has to step across it. */
const EMPTY_MONTH = 7;

/**
 * Returns the number of days unchanged unless it falls seven calendar months back, by UTC. On 15
 * October 2024, 200 days lead to 29 March, so the answer is 231, which leads to 27 February. One
 * step of 31 days is enough, as no month is longer.
 */
function day(days: number): number {
  const now = new Date();
  const then = new Date(now.getTime() - days * DAY_MS);
  const months = 12 * (now.getUTCFullYear() - then.getUTCFullYear()) + now.getUTCMonth() - then.getUTCMonth();
  return months === EMPTY_MONTH ? day(days + 31) : days;
}

/**
 * The date for a number of days, moved out of the empty month where needed.
 */
const at = (days: number) => daysAgo(day(days));

/**
 * The order counts. seedEarnings looks for a party purchase made by buyFromEverything, the booking
 * loop needs the purchases of all steps before it, and explainBalance must come last because it
 * fills the gap that the other movements leave.
 */
function seedHistory(world: World): void {
  buyFromEverything(world);
  seedRefunds(world);
  seedEarnings(world);
  seedTransfers(world);
  seedMoneyMovements(world);
  seedGold(world);
  for (const purchase of world.purchases) bookPurchase(world, purchase);
  for (const accountId of world.accounts.keys()) explainBalance(world, accountId);
}

/** All that she spent was last year, which makes her a gold member through this one. */
function seedGold(world: World): void {
  // The days back to the start of the year, rounded up. Forty more put both purchases, $1,200
  // together, about six weeks before it, whatever the day of the run.
  const days = Math.ceil((Date.now() - Date.parse(yearStart())) / DAY_MS);
  for (const [index, shop] of ['Pinewood Beds', 'Big Crate Wholesale'].entries()) {
    const purchaseId = seedId(`Xenia at ${shop}`);
    remember(world, personal('Xenia'), { shop, dollars: 600, days: days + 40 + index, purchaseId });
  }
}

/** Purchases by every way of payment, and virtual cards in every state. */
function buyFromEverything(world: World): void {
  const ada = personal('Ada');
  const [seatId = null] = seatsOf(world, ada.accountId).map((seat) => seat.seatId);
  // Makes a purchase and then lays the details over it, so a given reward or status replaces what
  // remember has set. The id uses the days as asked, not as moved by day, and therefore stays the
  // same from one month to the next. Shop and days together must be unique.
  const buy = (
    shop: string,
    dollars: number,
    days: number,
    details: Partial<Purchase> = {},
    virtualCard?: CardDetails,
  ) =>
    Object.assign(
      remember(world, ada, {
        shop,
        dollars,
        days: day(days),
        type: details.type === 'VIRTUAL_CARD' ? details.type : undefined,
        purchaseId: seedId(`Ada at ${shop} ${days} days ago`),
        virtualCard,
      }),
      details,
    );
  // Pays part or all of a purchase from Ada's pockets, with the purchase's own time and id on the
  // withdrawal.
  const payFromBalance = (
    purchase: Purchase,
    parts: [pocket: WithdrawalPart['pocket'], dollars: number][],
  ) => {
    const taken = parts.map(([pocket, dollars]) => ({ pocket, seatId, cents: centsOf(dollars) }));
    const { accountId, purchaseId, at } = purchase;
    const paid = takeOut(world, {
      accountId,
      purchaseId,
      at,
      method: 'VIDAZAVU',
      to: null,
      status: 'COMPLETED',
      parts: taken,
    });
    // Takes the amount from the withdrawal just made, so that purchase and withdrawal agree.
    purchase.balanceCents = paid.cents;
  };
  const [visa] = bankCardsOf(world, ada.accountId);
  const [paypal] = paypalAccountsOf(world, ada.accountId);

  // Of the $50.30, the balance pays 10 + 20.10 = $30.10, which leaves $20.20 for the card. Both
  // methods are listed, the balance first.
  const mixed = buy('Copper Pan', 50.3, 5, {
    paymentMethods: ['VIDAZAVU', 'BANK_CARD'],
    sourceId: visa?.bankCardId ?? null,
  });
  payFromBalance(mixed, [
    ['giftCard', 10],
    ['cash', 20.1],
  ]);
  // The two parts come to the full $15, so there is no other source to name.
  const whole = buy('Harbor Coffee', 15, 9, { paymentMethods: ['VIDAZAVU'], sourceId: null });
  payFromBalance(whole, [
    ['giftCard', 5],
    ['cash', 10],
  ]);
  buy('Lens Loft', 75, 16, { paymentMethods: ['PAYPAL'], sourceId: paypal?.paypalVaultId ?? null });
  buy('Arcade Alley', 20, 33, { isBoosted: true, rewardCents: 600 });
  // seedEarnings finds this purchase again by the same seed text. If the wording changes here, it
  // has to change there.
  buy('Harbor Coffee', 25, 27, { exclusiveRateId: seedId('past party') });
  buy('Bluebird Bakehouse', 15, 47, { exclusiveRateId: seedId('past party 1') });
  const virtual = { type: 'VIRTUAL_CARD' } as const;
  buy('Hammerstone Tools', 64.19, 7, { ...virtual });
  // The last argument describes the virtual card and the one before it the purchase; the two have
  // separate statuses. The ACTIVE, CANCELLED and EXPIRED cards below get a reward of zero.
  buy('Paintbox Home', 18.4, 1, { ...virtual, status: 'PENDING' }, { isCollected: false });
  buy('Tidy Acorn', 40, 2, { ...virtual, rewardCents: 0 }, { status: 'ACTIVE' });
  buy('Voltbarn', 90, 45, { ...virtual, rewardCents: 0 }, { status: 'CANCELLED' });
  buy('Lamplighter', 30, 52, { ...virtual, rewardCents: 0 }, { status: 'EXPIRED' });
}

/**
 * The order matters: the position sets the price and date of each refund, and winChallenge takes
 * the first twelve. Names added at the end leave the existing refunds as they are.
 */
const shops = [
  'Kettle & Clove',
  'Pink Door Gelato',
  'Sugar Foundry',
  'Crumb & Cup',
  'Fireside Pizza',
  'Taqueria Limonar',
  'Burger Ferry',
  'Saltwhistle Fish House',
  'Smokestack Grill',
  'Spice Caravan',
  'Olive & Oar',
  'Carrot Social',
  'Orchard Lane Market',
  'The Daily Barrow',
  'Honeycomb Pantry',
  'Cellar Nine',
  'Farmgate Direct',
  'Barley & Bloom',
  'Juniper Thread',
  'Northfold',
  'Marlow Street Shoes',
  'Velvet Fern',
  'Bowtie Brothers',
  'Fox & Fedora',
  'Sable Optics',
];

/** More than two pages of them. */
function seedRefunds(world: World): void {
  for (const [index, shop] of shops.entries()) {
    // Twenty-five purchases, from 22 to 430 days back before day moves any of them. The prices
    // rise by $1.35 from $20 to $52.40.
    const days = 22 + index * 17;
    const purchase = remember(world, personal('Ada'), {
      shop,
      dollars: 20 + index * 1.35,
      days: day(days),
      purchaseId: seedId(`Ada’s refund ${index}`),
    });
    // Every fifth refund, starting with the first, has $2.50 of restocking cost; the others have
    // none.
    refundPurchase(world, purchase, {
      restockingCents: index % 5 === 0 ? 250 : 0,
      at: at(days - 3),
    });
  }
}

/**
 * The last entry is spread over the bonus and can add a category, an invitee or a purchase, or
 * replace a default.
 */
type BonusSeed = [type: string, dollars: number, days: number, more?: Partial<Bonus>];

function seedEarnings(world: World): void {
  const { accountId } = personal('Ada');
  // The purchase for which the party bonus below is paid. It was made 27 days ago for $25, so the
  // 1 % still owed is the $0.25 in the list, dated two days later.
  const party = world.purchases.find(
    (purchase) => purchase.accountId === accountId && purchase.exclusiveRateId === seedId('past party'),
  );
  const bonuses: BonusSeed[] = [
    ['Account Setup', 5, 790, { category: 'CHALLENGE' }],
    ['$5 Quickstart', 5, 780, { category: 'CHALLENGE' }],
    ['5 for $10', 10, 400, { category: 'MILESTONE' }],
    ['Birthday', 3, 75],
    ['$5 Invite', 5, 2, { inviteeUserId: seedId('Finn') }],
    [
      // 6 % that all have reached, less the 5 % that were paid at once.
      'Zelto Party',
      0.25,
      25,
      { purchaseId: party?.purchaseId ?? null, exclusiveRateId: party?.exclusiveRateId ?? null },
    ],
  ];
  for (const [type, dollars, days, more] of bonuses) {
    // The id comes from the type, so a type may occur once in the list.
    const depositId = seedId(`Ada’s bonus ${type}`);
    payBonus(world, { accountId, depositId, type, cents: centsOf(dollars), at: at(days), ...more });
  }

  winChallenge(world, personal('Noa'));

  // Purchases by other people from which Ada gets a share. The last entry of a row changes the
  // cashback, not the purchase, apart from the pending case handled below.
  const bought: [buyer: string, shop: string, dollars: number, days: number, Partial<Cashback>?][] = [
    ['Ben', 'Second Orbit', 48, 4, { status: 'PENDING' }],
    ['Ben', 'Lamplighter', 120, 13],
    ['Eva', 'Fern & Fig', 36.5, 20, { cents: 100 }],
    ['Hana', 'Pinewood Beds', 310, 35, { type: 'NETWORK' }],
    ['Hana', 'Willow Sofa Works', 85, 58, { type: 'NETWORK' }],
    ['Ivo', 'Humming Ear Audio', 99, 90, { type: 'NETWORK' }],
    ['Ivo', 'Big Crate Wholesale', 64, 100, { type: 'NETWORK', status: 'CANCELLED' }],
    ['Abel Quist', 'Quickstep', 60, 12, { cents: 30 }],
    ['Bea Ferro', 'Harbor Coffee', 18, 28, { cents: 9 }],
    ['Milo Dupont', 'Trail & Tent', 100, 50, { type: 'NETWORK', cents: 10 }],
  ];
  for (const [buyer, shop, dollars, days, more] of bought) {
    // Made from buyer and shop, so one buyer needs a different shop in each row.
    const purchaseId = seedId(`${buyer} at ${shop}`);
    const purchase = remember(world, personal(buyer), { shop, dollars, days: day(days), purchaseId });
    // A cashback that is still pending goes with a purchase that is not completed yet.
    if (more?.status === 'PENDING') purchase.status = 'PROCESSING';
    // Unless the row says otherwise, the share is as large as the buyer's own reward and of type
    // INVITER. Eva's row sets it to 100 cents, and Hana's rows keep the amount but make it
    // NETWORK.
    payCashback(world, {
      accountId,
      cashbackId: seedId(`Ada’s share of ${purchaseId}`),
      purchaseId,
      type: 'INVITER',
      cents: purchase.rewardCents,
      at: purchase.at,
      ...more,
    });
  }
}

/** Every milestone of the 2K Challenge, paid out since, and a year of purchases. */
function winChallenge(world: World, to: Receiver): void {
  const { accountId } = to;
  // Twelve virtual card purchases, thirty days apart, from $240 up to $405: $3,870 in all.
  for (const [index, shop] of shops.slice(0, 12).entries()) {
    remember(world, to, {
      shop,
      dollars: 240 + index * 15,
      days: day(95 + index * 30),
      type: 'VIRTUAL_CARD',
    });
  }
  // The amounts add up to exactly $2,000, the sum that is paid out below. A changed amount here
  // needs the same change there.
  const milestones: [type: string, dollars: number, days: number][] = [
    ['5 for $10', 10, 400],
    ['10 for $20', 20, 340],
    ['2-by-10 for $50', 50, 290],
    ['$10 for $100', 100, 250],
    ['Real Money', 500, 160],
    ['Zelto-2-K', 1320, 120],
  ];
  for (const [type, dollars, days] of milestones) {
    const bonus = { accountId, type, category: 'MILESTONE', cents: centsOf(dollars), at: at(days) } as const;
    payBonus(world, { ...bonus, depositId: seedId(`Noa’s bonus ${type}`) });
  }
  const seatId = seatsOf(world, accountId)[0]?.seatId ?? null;
  const parts = [{ pocket: 'rewards' as const, seatId, cents: centsOf(2000) }];
  // Dated 100 days ago, after the last milestone at 120, so that the money is earned before it
  // leaves.
  takeOut(world, { accountId, method: 'BANK_ACH', to: null, status: 'COMPLETED', parts, at: at(100) });
}

function seedTransfers(world: World): void {
  const [ada, ben, gia] = [seedId('Ada'), seedId('Ben'), seedId('Gia')];
  // Sender, receiver, dollars and days ago. A row without more is a PAYMENT, and its status is
  // left to transfer.
  const made: [from: string, to: string, dollars: number, days: number, Partial<Transfer>?][] = [
    [ada, ben, 18, 3],
    [ben, ada, 12.5, 8],
    [ada, gia, 30, 15, { type: 'REQUEST' }],
    [gia, ada, 22, 29, { type: 'REQUEST', status: 'COMPLETED' }],
    [ada, ben, 40, 38, { status: 'CANCELLED' }],
  ];
  for (const [index, [senderUserId, receiverUserId, dollars, days, more]] of made.entries()) {
    // The id comes from the position in the list, so new rows belong at its end if the others are
    // to keep theirs.
    transfer(world, {
      p2pTransactionId: seedId(`transfer ${index}`),
      type: 'PAYMENT',
      senderUserId,
      receiverUserId,
      cents: centsOf(dollars),
      at: at(days),
      ...more,
    });
  }
}

/** Deposits and withdrawals of every kind, more than two pages of them. */
function seedMoneyMovements(world: World): void {
  const { accountId } = personal('Ada');
  // Taken by position: the first two accounts that bankAccountsOf lists serve as the main one and
  // the savings. Where something is absent the movements get null or undefined instead.
  const [bank, savings] = bankAccountsOf(world, { accountId });
  const [card] = bankCardsOf(world, accountId);
  const [paypal] = paypalAccountsOf(world, accountId);
  const [seatId = null] = seatsOf(world, accountId).map((seat) => seat.seatId);
  const bankId = bank?.bankAccountId ?? null;
  // For the deposit from the bank account: the account pays and the first card is named as its
  // backup.
  const backup = { sourceId: bankId, backupCardId: card?.bankCardId ?? null };

  // Amounts here are already in cents: $100 with a fee of $1.50.
  depositCash(world, { accountId, cents: 10_000, feeCents: 150, sourceId: card?.bankCardId, at: at(12) });
  depositCash(world, { accountId, cents: 2500, paymentMethodType: 'APPLE_PAY', feeCents: 75, at: at(50) });
  depositCash(world, { accountId, cents: 6000, paymentMethodType: 'BANK_ACCOUNT', ...backup, at: at(70) });
  const fromPaypal = { paymentMethodType: 'PAYPAL', sourceId: paypal?.paypalVaultId };
  depositCash(world, { accountId, cents: 4000, feeCents: 120, ...fromPaypal, at: at(130) });
  // A reward paid into the gift card pocket instead of cash, with no fee and no source named.
  const diamond = { pocket: 'giftCard', reason: 'DIAMOND_REWARD', paymentMethodType: 'VIDAZAVU' } as const;
  depositCash(world, { accountId, cents: 5000, ...diamond, at: at(61) });

  // The dollars go by position, rewards first and cash second, and parts of zero are dropped. So
  // 20.1 and 4.2 give parts of 2010 and 420 cents, while 0 and 60 give a single cash part. The ids
  // are made from the days, which is why each call needs a different number of them.
  const pay = (
    method: string,
    to: string | null,
    days: number,
    ...dollars: [rewards: number, cash?: number]
  ) =>
    takeOut(world, {
      withdrawId: seedId(`Ada’s payout ${days} days ago`),
      payoutId: seedId(`payout ${days}`),
      accountId,
      method,
      to,
      at: at(days),
      parts: dollars
        .map((amount = 0, index) => ({
          pocket: index === 0 ? ('rewards' as const) : ('cash' as const),
          seatId,
          cents: centsOf(amount),
        }))
        .filter(({ cents }) => cents > 0),
    });
  pay('BANK_ACH', bankId, 1, 12);
  pay('BANK_ACH', savings?.bankAccountId ?? null, 2, 8.25);
  pay('PAYPAL', paypal?.paypalVaultId ?? null, 6, 20.1, 4.2);
  pay('VENMO', world.members.get(seedId('Ada'))?.phoneNumber ?? null, 14, 15);
  pay('PREPAID_VISA', null, 47, 0, 60);
  pay('CHARGEBACK_SETTLEMENT', null, 66, 0, 9.99);
  // Eighteen payouts of $21.50, twenty days apart, each from two pockets and so with two records
  // in the history.
  for (let days = 80; days <= 420; days += 20) pay('BANK_ACH', bankId, days, 1.5, 20);

  // The seat can be given, so that one payout can draw on the rewards of two seats, as the last
  // one here does.
  const fromRewards = (dollars: number, seat = seatId) => ({
    pocket: 'rewards' as const,
    seatId: seat,
    cents: centsOf(dollars),
  });
  const toBank = { accountId, method: 'BANK_ACH', to: bankId };
  takeOut(world, { ...toBank, at: at(21), status: 'FAILED', parts: [fromRewards(7)] });
  // She had another seat then.
  const parts = [fromRewards(9), fromRewards(3.4, seedId('Ada’s former seat'))];
  takeOut(world, { ...toBank, at: at(40), parts });
}

/**
 * Members start with a balance. Here it becomes movements that come to the same, so that their history accounts for
 * every cent.
 */
function explainBalance(world: World, accountId: string): void {
  // An opening entry is known by its time alone, JOINED. Another movement of this account at that
  // very moment would be taken for one too. Entries of the outside pocket are not part of a
  // balance.
  const isOpening = (entry: { accountId: string; at: string; pocket: string }) =>
    entry.accountId === accountId && entry.at === JOINED && entry.pocket !== 'outside';
  // Shaped like a world with nothing but a ledger, so that pocketCents can read the old balance
  // from it.
  const opening = { ledger: world.ledger.filter(isOpening) };
  // An account that was given no opening balance keeps its movements as they are.
  if (opening.ledger.length === 0) return;
  // The opening entries have to go before missing is called, or they would count as held and hide
  // the gap.
  world.ledger = world.ledger.filter((entry) => !isOpening(entry));

  // What the account should have, less what its movements have brought so far. With 5000 cents
  // meant and 3200 held, 1800 are missing; a negative result means that too much came in. It reads
  // the ledger anew on each call, so it takes account of what was added in between.
  const missing = (pocket: 'cash' | 'rewards' | 'giftCard') => {
    const meant = pocketCents(opening, accountId, pocket);
    const held = pocketCents(world, accountId, pocket);
    return { available: meant.available - held.available, pending: meant.pending - held.pending };
  };
  const bankId = bankAccountsOf(world, { accountId })[0]?.bankAccountId ?? null;
  const fromBank = { paymentMethodType: 'BANK_ACCOUNT', sourceId: bankId };
  const onItsWay = missing('cash').pending;
  // The pending cash is settled first. This deposit also brings $30 at once, which the look at the
  // available cash below then takes into account.
  if (onItsWay > 0) {
    const expectedAt = inDays(3);
    const inParts = { cents: 3000, laterCents: onItsWay, expectedAt, at: at(2) };
    depositCash(world, { ...fromBank, ...inParts, accountId });
  }
  // Earlier than the other dated movements of this history, the oldest of which is 790 days back.
  const since = at(800);
  for (const pocket of ['cash', 'giftCard'] as const) {
    const { available } = missing(pocket);
    // A gap is closed by an old deposit, a surplus by a payout. When both sides agree, nothing is
    // added.
    if (available > 0) depositCash(world, { ...fromBank, accountId, pocket, cents: available, at: since });
    else if (available < 0) payOut(pocket, -available);
  }
  // Rewards are earned and not deposited, so a gap here is closed by a purchase whose reward is
  // just as large.
  const rewards = missing('rewards').available;
  if (rewards > 0) earnByPurchase(rewards);
  else if (rewards < 0) payOut('rewards', -rewards);

  function earnByPurchase(cents: number): void {
    const userId = memberBehind(world, accountId)?.userId ?? '';
    // Turns the reward into a price in dollars: 500 cents at 5 % need a purchase of 500 / 5 =
    // $100.
    const dollars = cents / USUAL_RATE;
    const bought = { shop: 'Second Orbit', dollars, days: day(800), type: 'VIRTUAL_CARD' } as const;
    const purchase = remember(world, { userId, accountId }, bought);
    // Set outright, so that rounding or another rate cannot leave a difference of some cents.
    purchase.rewardCents = cents;
    // Booked here, because the loop in seedHistory has already gone over the purchases by now.
    bookPurchase(world, purchase);
  }

  // Dated ten days ago, long after the deposits that bring in the opening balance. The cents come
  // in as a positive number.
  function payOut(pocket: WithdrawalPart['pocket'], cents: number): void {
    const parts = [{ pocket, seatId: seatsOf(world, accountId)[0]?.seatId ?? null, cents }];
    takeOut(world, { accountId, method: 'BANK_ACH', to: bankId, status: 'COMPLETED', parts, at: at(10) });
  }
}

function giveDailyPurchases(
  world: World,
  to: Receiver,
  { days, aDay }: { days: number; aDay: number },
): void {
  // Purchases of every type go, along with the gift cards; other accounts are not touched.
  world.purchases = world.purchases.filter(({ accountId }) => accountId !== to.accountId);
  world.giftCards = world.giftCards.filter(({ accountId }) => accountId !== to.accountId);
  // The index over aDay spreads the purchases evenly through the day: with four a day, number 6 is
  // 1.5 days old. The shops go round the list of merchants, and the prices run from $5 to $94 and
  // begin again.
  for (let index = 0; index < days * aDay; index += 1) {
    const { name } = merchants[index % merchants.length] ?? {};
    if (name) remember(world, to, { shop: name, dollars: 5 + (index % 90), days: index / aDay });
  }
}

/**
 * Clears the account's purchases, virtual cards and withdrawals even when no counts are given, and
 * then writes what was asked for. The ledger is not cleared here.
 */
function givePast(
  world: World,
  to: Receiver,
  { refunds = 0, unusedCards = 0, payouts = 0, cardUses = [] }: Gifts['past'],
): void {
  const { accountId } = to;
  world.purchases = world.purchases.filter((each) => each.accountId !== accountId);
  world.virtualCards = world.virtualCards.filter((each) => each.accountId !== accountId);
  world.withdrawals = world.withdrawals.filter((each) => each.accountId !== accountId);
  for (let days = 1; days <= unusedCards; days += 1) {
    const virtualCard = { status: 'ACTIVE' } as const;
    remember(world, to, { shop: 'Trail & Tent', dollars: 20, days, type: 'VIRTUAL_CARD', virtualCard });
  }
  // The days are given one by one, and the empty details leave the card's status to remember.
  for (const days of cardUses) {
    remember(world, to, { shop: 'Trail & Tent', dollars: 20, days, type: 'VIRTUAL_CARD', virtualCard: {} });
  }
  for (let days = 1; days <= refunds; days += 1) {
    // Refunds begin where the unused cards end: after three of those, the first refunded purchase
    // is four days old.
    const purchase = remember(world, to, { shop: 'Trail & Tent', dollars: 20, days: unusedCards + days });
    // Else the refund would take back a cashback that was never paid.
    bookPurchase(world, purchase);
    refundPurchase(world, purchase);
  }
  const seatId = seatsOf(world, accountId)[0]?.seatId ?? null;
  for (let days = 1; days <= payouts; days += 1) {
    // Two pockets, $10.10 of cash and $5.20 of rewards, so that each payout shows as two records.
    const parts = [
      { pocket: 'cash' as const, seatId, cents: 1010 },
      { pocket: 'rewards' as const, seatId, cents: 520 },
    ];
    // Goes straight through daysAgo, so these payouts do not step over the month that is empty for
    // Ada.
    const at = daysAgo(days);
    takeOut(world, { accountId, method: 'PAYPAL', to: null, status: 'COMPLETED', parts, at });
  }
}
