/*
 * Answers one request with everything about a gift card: its code, how to use it, its balance and
 * how it was paid for. The PIN token leads to a member, the member's accounts to the card, and the
 * card to its purchase, merchant and offer. reveal() puts these together, with paymentOf and
 * bankPayment for the payment part. It also changes the card, since each look while the code is
 * held back brings the code nearer.
 */
import { Hono } from 'hono';
import type {
  BankDebit,
  GiftCardAnswer,
  GiftCardPurchase,
} from '../../packages/backend-constants/src/giftCardAnswer.ts';
import { bearerOf, type Env, fieldsOf, worldOf } from '../http/env.ts';
import { balanceCheckOf } from '../world/balanceChecks.ts';
import { type BankAccount, loginOf } from '../world/bankAccounts.ts';
import { cardThatPaid, paypalThatPaid } from '../world/funding.ts';
import { type GiftCard, isPrepaid, offerOf, ownGiftCard } from '../world/giftCards.ts';
import { displayIdOf } from '../world/ids.ts';
import { accountIdsOf } from '../world/members.ts';
import { findMerchant, logoUrl } from '../world/merchants.ts';
import { ownerOfPinToken } from '../world/pins.ts';
import type { Purchase } from '../world/purchases.ts';
import { findPurchase, keptRewardOf } from '../world/purchases.ts';
import { usageInstructionsOf } from '../world/usageInstructions.ts';
import type { World } from '../world/world.ts';

/**
 * The shape of a bank debit in the answer. The status is fixed at 'SETTLED' and there is no backup
 * card, whatever the account.
 */
const bankPayment = (world: World, account: BankAccount): BankDebit => ({
  achStatus: 'SETTLED',
  bankCardByBackupBankCardId: null,
  bankAccountByBankAccountId: {
    lastFour: account.lastFour,
    plaidCredentialByPlaidCredentialId: { institutionLogo: loginOf(world, account).institutionLogo },
  },
});

/** How a card was paid for and what it earned. */
const paymentOf = (world: World, purchase: Purchase): GiftCardPurchase => {
  // The one sourceId is tried against cards, PayPal and bank accounts. Kinds that do not match
  // give null or an empty list, so a reader tells from what is filled in how the purchase was
  // paid. The payment methods are JSON text inside the JSON answer and have to be parsed a second
  // time.
  const { purchaseId, accountId, sourceId, paymentMethods } = purchase;
  return {
    purchaseId,
    status: purchase.status,
    purchaseDisplayId: displayIdOf(purchaseId),
    seatRewardValue: keptRewardOf(purchase) / 100,
    paymentMethod: JSON.stringify(paymentMethods),
    bankCardByPurchaseBankCardId: cardThatPaid(world, accountId, sourceId) ?? null,
    paypalByPaypalVaultId: paypalThatPaid(world, accountId, sourceId) ?? null,
    achTransactionsByPurchaseIdList: world.bankAccounts
      .filter((account) => account.accountId === accountId && account.bankAccountId === sourceId)
      .map((account) => bankPayment(world, account)),
  };
};

/** Everything about a card, its secrets included. */
function reveal(world: World, card: GiftCard, host: string): GiftCardAnswer {
  const purchase = findPurchase(world, card.purchaseId);
  const merchant = findMerchant(purchase?.merchantId);
  // Both lookups must succeed. This is a plain error and not a refusal, because the world's own
  // data is broken here and not the request.
  if (!purchase || !merchant) throw new Error(`Gift card ${card.giftCardId} was never bought.`);
  const offer = offerOf(purchase);
  // The counter says how many looks still come back without a code. At 2, the first and second
  // look give null and lower it to 1 and 0, and the third shows code and PIN.
  const isCodeHere = card.codeAfterLooks === 0;
  // The counter stops at 0, so a code that has once appeared is there on later looks too.
  if (!isCodeHere) card.codeAfterLooks -= 1;
  // The page is held back together with the code. One that begins with a slash gets the host put
  // in front below; any other address is sent as it is.
  const codePage = isCodeHere ? card.codePage : null;
  return {
    giftCardReveal: {
      code: isCodeHere ? card.code : null,
      pin: isCodeHere ? card.pin : null,
      barcodeType: card.barcodeType,
      barcode_generator_url: codePage?.startsWith('/') ? host + codePage : codePage,
      isVisaPrepaid: isPrepaid(offer),
      daysLeft: card.daysLeft,
    },
    usageInstructions: usageInstructionsOf(merchant, host),
    giftCardDetailsById: {
      giftCardId: card.giftCardId,
      accountId: card.accountId,
      status: card.status,
      currentValue: card.balanceCents / 100,
      purchaseValue: purchase.cents / 100,
      updatedAt: card.updatedAt,
      startDate: purchase.at,
      endDate: card.endDate,
      merchantByOfferingMerchantId: {
        name: merchant.name,
        type: merchant.type,
        logoUrl: logoUrl(host, merchant),
        websiteUrl: `${host}/shop-front`,
        ...balanceCheckOf(merchant, host),
      },
      offerByOfferId: offer
        ? {
            externalOfferStoreId: offer.externalOfferStoreId ?? null,
            termsAndConditions: offer.termsAndConditions,
            vendorByOfferingVendorId: { name: offer.vendor.vendorName },
          }
        : null,
      userPurchaseByPurchasedGiftCardId: paymentOf(world, purchase),
    },
  };
}

export function giftCards() {
  const routes = new Hono<Env>();

  /** The PIN token alone says who asks: an access token opens no card. */
  routes.post('/user/gift-card/query', async (c) => {
    const world = worldOf(c);
    // A PIN token gives a member and no session, so the card is looked for among all the accounts
    // that accountIdsOf names for that member.
    const member = ownerOfPinToken(world, bearerOf(c));
    const card = ownGiftCard(world, accountIdsOf(member), (await fieldsOf(c)).giftCardId);
    return c.json(reveal(world, card, new URL(c.req.url).origin));
  });

  return routes;
}
