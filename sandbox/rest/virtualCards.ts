/*
 * Lists, creates and tokenizes wallet cards, and tells how much an account has spent towards the
 * cap of a card offer. Cards and spending go by the session's account, so they change when the
 * member switches to a business, while approved addresses go by the member.
 */
import { Hono } from 'hono';
import { type Env, fieldsOf, requireMember, worldOf } from '../http/env.ts';
import { refuse } from '../refusal.ts';
import { dollarsOf } from '../world/balances.ts';
import { cardLinkedOffersOf, cardMerchants, spentTowardsCap } from '../world/cardOffers.ts';
import { noteStep } from '../world/setUpChallenge.ts';
import { isForWallet, ownVirtualCard } from '../world/virtualCards.ts';
import { approvedAddressesOf, createWalletCard, tokenize, walletCardsOf } from '../world/walletCards.ts';

export function virtualCards() {
  const routes = new Hono<Env>();

  routes.get('/user/virtual-card/cards', async (c) => {
    const { session } = await requireMember(c);
    return c.json(walletCardsOf(worldOf(c), session.accountId, new URL(c.req.url).origin));
  });

  routes.get('/virtual-card/approved-addresses', async (c) =>
    c.json(approvedAddressesOf((await requireMember(c)).member)),
  );

  routes.post('/user/virtual-card/create', async (c) =>
    c.json(createWalletCard(worldOf(c), await requireMember(c), await fieldsOf(c))),
  );

  routes.post('/user/virtual-card/tokenize/add', async (c) => {
    const { member, session } = await requireMember(c);
    const { virtual_card_id, walletDetails } = await fieldsOf(c);
    // Only the session's account is searched, not the other accounts of the same member.
    const card = ownVirtualCard(worldOf(c), [session.accountId], virtual_card_id);
    // Both checks come before noteStep, so a refused request does not count as a step done.
    if (!isForWallet(card) || !walletDetails) throw refuse('ARG-0001');
    noteStep(member, 'ADD_CARD_TO_WALLET');
    return c.json(tokenize(worldOf(c), card, member));
  });

  routes.get('/user/card-linked-offer/user-spent/:id', async (c) => {
    const { session } = await requireMember(c);
    // The request names an offer, but spending is counted per merchant. The merchant that has the
    // offer is therefore found first, and an id that no merchant has is refused.
    const merchant = cardMerchants.find((each) =>
      cardLinkedOffersOf(each).some(({ cardLinkedOfferId }) => cardLinkedOfferId === c.req.param('id')),
    );
    if (!merchant) throw refuse('ARG-0001');
    const { accountId } = session;
    const capType = c.req.query('cap_type');
    return c.json({
      spent: dollarsOf(spentTowardsCap(worldOf(c), accountId, merchant.merchantId, capType)),
    });
  });

  return routes;
}
