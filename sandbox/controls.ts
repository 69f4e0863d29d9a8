/*
 * Builds the routes by which a test or the sandbox's page steers the sandbox from outside the app.
 * Most handlers read the fields of the body, find the member by login and leave the work to a
 * module of the world, so the rules stay there and hold for the app's requests as well. What is no
 * part of the world, such as faults, recorded requests, listeners and the next sign-in, hangs on
 * the sandbox in the request's context. Changes are made on the live objects, so the app's next
 * request meets them.
 */
import { Hono } from 'hono';
import { streamSSE } from 'hono/streaming';
import { give } from './createWorld.ts';
import type { OutsideEvent } from './events.ts';
import { type Env, fieldsOf, recordOf, worldOf } from './http/env.ts';
import { errorCodes, Refusal } from './refusal.ts';
import { resetSandbox } from './sandbox.ts';
import { linksOfAccount } from './world/accounts.ts';
import { statementOf } from './world/cardChecks.ts';
import { type AtTheShop, declineReasons, exchangeRates, payWithCard } from './world/cardPayments.ts';
import { testCards } from './world/cardVault.ts';
import { challengeNamed, challenges } from './world/challengeList.ts';
import { expireRun, moveOn, runsOf } from './world/challenges.ts';
import { daysAgo } from './world/days.ts';
import { rememberDevice } from './world/devices.ts';
import { SEED_LAST_FOUR } from './world/identityChecks.ts';
import { addressWith, type LinkRequest, linkParams } from './world/links.ts';
import { memberBehind, requireLogin } from './world/members.ts';
import { merchantNamed, merchants } from './world/merchants.ts';
import { ownAccountId } from './world/ownership.ts';
import { hasEnded } from './world/parties.ts';
import { moveParty } from './world/partyMoves.ts';
import { eventNames } from './world/pendingActions.ts';
import { SEED_PASSWORD, seeds } from './world/people.ts';
import { bookPurchase, remember } from './world/purchases.ts';
import { raiseAction } from './world/raisedActions.ts';
import { payRoyalties } from './world/royalties.ts';
import { endAllSessions, openSession } from './world/sessions.ts';
import { SET_UP_CHALLENGE, takeSteps } from './world/setUpChallenge.ts';
import { cardStatusOf, isForWallet, virtualCardsOf } from './world/virtualCards.ts';

/** What a test or a person asks of the sandbox itself. No part of the backend that the app knows. */
export function controls() {
  const routes = new Hono<Env>();

  routes.post('/reset', (c) => {
    resetSandbox(c.get('sandbox'));
    return c.json({});
  });

  routes.post('/faults', async (c) => {
    const fault = await fieldsOf(c);
    if (typeof fault.on !== 'string') throw new Refusal(400, 'A fault needs "on".');
    // A fault strikes once unless the body says otherwise: `times` comes before the spread, so {
    // on, times: 3 } keeps its 3. `on` is repeated after it because the check above has narrowed
    // only that one field to a string.
    c.get('sandbox').faults.add({ times: 1, ...fault, on: fault.on });
    return c.json({});
  });
  routes.delete('/faults', (c) => {
    c.get('sandbox').faults.clear();
    return c.json({});
  });

  routes.get('/faults/held', async (c) => {
    // The answer is held back until `arrival()` resolves. A test can so wait for the app's request
    // to be stuck before it looks at the screen and calls release.
    await c.get('sandbox').faults.arrival();
    return c.json({});
  });
  routes.post('/faults/release', (c) => {
    c.get('sandbox').faults.release();
    return c.json({});
  });

  routes.get('/requests', (c) => c.json(c.get('sandbox').requests));
  routes.delete('/requests', (c) => {
    // Empties the list in place. Whoever records requests holds this same array, and a new one
    // would part the two.
    c.get('sandbox').requests.length = 0;
    return c.json({});
  });

  routes.get('/statement', (c) => c.json(statementOf(worldOf(c))));
  routes.get('/outbox', (c) => c.json(worldOf(c).outbox));

  // Merges: settings that the body does not name keep their value, and the answer is the whole of
  // them.
  routes.patch('/settings', async (c) => c.json(Object.assign(worldOf(c).settings, await fieldsOf(c))));

  /** Signs a member in without the app: for tests that begin signed in. */
  routes.post('/sessions', async (c) => {
    const { login, deviceId = '' } = await fieldsOf(c);
    const member = requireLogin(worldOf(c), login);
    // The device is remembered before the session opens, so that the session belongs to a device
    // the member already has. Without a deviceId nothing is remembered.
    if (deviceId) rememberDevice(worldOf(c), member.userId, { deviceId: String(deviceId), name: '' });
    const tokens = await openSession(worldOf(c), member, String(deviceId));
    return c.json({ userId: member.userId, accountId: member.accountId, ...tokens });
  });
  routes.post('/sessions/revoke', async (c) => {
    endAllSessions(requireLogin(worldOf(c), (await fieldsOf(c)).login));
    return c.json({});
  });

  routes.patch('/members', async (c) => {
    const { login, changes } = await fieldsOf(c);
    // Writes the changes onto the member as they come, without checking names or values, so a test
    // can set any field, such as `kycStatus` or `actingAccountId`. The answer is the whole member.
    return c.json(Object.assign(requireLogin(worldOf(c), login), changes));
  });

  routes.post('/gifts', async (c) => {
    const { login, gifts, accountId } = await fieldsOf(c);
    const member = requireLogin(worldOf(c), login);
    // Gifts go to the member's own account unless the body names another, and then `ownAccountId`
    // settles whether and which. The userId remains the member's in both cases.
    const to = accountId === undefined ? member.accountId : ownAccountId(member, accountId);
    give(worldOf(c), { userId: member.userId, accountId: to }, recordOf(gifts));
    return c.json({});
  });

  /** A member buys a gift card on some other phone. */
  routes.post('/purchases', async (c) => {
    const { login, shop, dollars } = await fieldsOf(c);
    const { userId, accountId } = requireLogin(worldOf(c), login);
    const what = { shop: String(shop), dollars: Number(dollars), days: 0 };
    // The order matters: the purchase has to exist before it can be booked, and royalties are paid
    // on that same record.
    const purchase = remember(worldOf(c), { userId, accountId }, what);
    bookPurchase(worldOf(c), purchase);
    payRoyalties(worldOf(c), purchase);
    return c.json({ purchaseId: purchase.purchaseId });
  });

  /**
   * Brings a member's challenge on: by an amount, to its end, or out of time. Without a `level` every open milestone moves.
   * The account set-up is one of them, and takes a step at a time.
   */
  routes.post('/challenges', async (c) => {
    const { login, name, move, level, amount } = await fieldsOf(c);
    const world = worldOf(c);
    const member = requireLogin(world, login);
    // The set-up has to be handled first, as it is not in the list of challenges and its progress
    // is not kept as a run like the others.
    if (name === SET_UP_CHALLENGE) {
      // There is no run to expire, so the member is made to have joined 31 days ago, which puts
      // the set-up out of its time.
      if (move === 'expire') member.createdAt = daysAgo(31);
      else takeSteps(world, member, move === 'finish');
      return c.json({});
    }
    const run = runsOf(world, member.accountId).find(
      ({ challengeId }) => challengeId === challengeNamed(name).challengeId,
    );
    if (!run) throw new Refusal(404, `${login} has no challenge ${name}.`);
    if (move === 'expire') expireRun(run);
    else if (move === 'finish') moveOn(world, run);
    else moveOn(world, run, Number(level) || undefined, Number(amount) || 1);
    return c.json({});
  });

  /** Lets a party start or end soon, pauses it or lets it go on, or lets other members join it and buy in it. */
  routes.post('/parties', async (c) => {
    const { partyId, move } = await fieldsOf(c);
    moveParty(worldOf(c), partyId, move);
    return c.json({});
  });

  /** Asks something of a member, as the service would. */
  routes.post('/pending-actions', async (c) => {
    const { login, eventName } = await fieldsOf(c);
    raiseAction(worldOf(c), requireLogin(worldOf(c), login), eventName);
    return c.json({});
  });

  /** A shop charges a card that is named, or the latest one-time card of a member. */
  routes.post('/card-payments', async (c) => {
    const world = worldOf(c);
    // Whatever else the body holds is `wanted` and goes on to the payment as the shop's wishes.
    const { login, virtualCardId, shop, ...wanted } = await fieldsOf(c);
    // A named card is looked for among everybody's, wallet cards included, and needs no login.
    // Otherwise the last one in the member's list that is not for the wallet is charged, so the
    // list has to stay in the order in which cards were made.
    const card = virtualCardId
      ? world.virtualCards.find((each) => each.virtualCardId === virtualCardId)
      : virtualCardsOf(world, requireLogin(world, login).accountId).findLast((each) => !isForWallet(each));
    if (!card) throw new Refusal(404, 'There is no such card.');
    const { merchantId } = merchantNamed(String(shop));
    // `merchantId` comes after the spread, so the named shop decides and not a field of the body.
    // A payment that is declined is still a successful request: `approved` is false and `reason`
    // tells why.
    const reason = payWithCard(world, card, { ...(wanted as Omit<AtTheShop, 'merchantId'>), merchantId });
    return c.json({ approved: !reason, reason });
  });

  /** A day passes for the one-time cards. */
  routes.post('/one-time-cards/run-out', (c) => {
    const now = new Date().toISOString();
    // Cards for the wallet do not run out after a day and are passed over. A one-time card made
    // after this call keeps its full time.
    for (const card of worldOf(c).virtualCards) if (!isForWallet(card)) card.runsOutAt = now;
    return c.json({});
  });

  /** Whoever uses this member's invitation from now on finds it expired. */
  routes.post('/invitations/expire', async (c) => {
    const { accountId } = requireLogin(worldOf(c), (await fieldsOf(c)).login);
    // Marks the links that the account has at this moment.
    for (const link of linksOfAccount(worldOf(c), accountId)) link.expired = true;
    return c.json({});
  });

  /** The sign-in page lets this member in without a password, once. */
  routes.post('/next-sign-in', async (c) => {
    const { login } = await fieldsOf(c);
    // There is one place for this, so a second call before anybody signs in replaces the first
    // member.
    c.get('sandbox').nextSignIn = requireLogin(worldOf(c), String(login)).userId;
    return c.json({});
  });

  /** Opens a link in every app that listens, and answers the address that starts a new one with it. */
  routes.post('/links', async (c) => {
    const { events, appUrl } = c.get('sandbox');
    // Links are built on the address at which the caller reached the sandbox, so they also work
    // from a phone that knows it by another name than localhost.
    const { origin } = new URL(c.req.url);
    // Made once and used twice, so the open apps and the address for a new one carry the same
    // parameters. When `heardBy` is 0 no app was listening, and the address is the way to go.
    const params = await linkParams(worldOf(c), origin, (await fieldsOf(c)) as unknown as LinkRequest);
    return c.json({
      params,
      url: addressWith(appUrl, params),
      heardBy: events.emit({ type: 'link', params }),
    });
  });

  // The event goes out just as it was sent, since the cast checks nothing. The caller has to keep
  // to the shapes of `OutsideEvent`.
  routes.post('/events', async (c) =>
    c.json({ heardBy: c.get('sandbox').events.emit((await fieldsOf(c)) as OutsideEvent) }),
  );
  routes.get('/events', (c) =>
    streamSSE(c, async (stream) => {
      // Listens before the first write, so nothing that is emitted from then on is missed.
      const stop = c.get('sandbox').events.listen((event) => {
        // `emit` calls its listeners one after another without waiting, so a slow app does not
        // hold up the others.
        void stream.writeSSE({ data: JSON.stringify(event) });
      });
      // Without this an app that has gone would stay among the listeners and still be counted in
      // `heardBy`.
      stream.onAbort(stop);
      // Hono closes the stream when this function returns, so the loop has to last as long as the
      // app listens. The events themselves do not wait for it: they are written by the listener
      // above, even during the sleep.
      while (!stream.aborted) {
        // A comment opens the stream at once and keeps proxies from closing it.
        await stream.write(': here\n\n');
        await stream.sleep(15_000);
      }
    }),
  );

  /** Everything that the page shows. */
  routes.get('/state', (c) => {
    // The page shows the latest first. `reverse` turns an array round in place, so it follows a
    // `slice` or `filter`, which make a copy, and the world keeps its own order. Of 100 requests
    // the page gets the last 40, beginning with the hundredth.
    const { world, faults, events, requests, appUrl } = c.get('sandbox');
    // Requests, parties and cards are cut down to the fields that the page needs. A member with
    // two businesses brings three accounts, and one without any brings none.
    return c.json({
      appUrl,
      password: SEED_PASSWORD,
      lastFour: SEED_LAST_FOUR,
      members: seeds.map(({ firstName, lastName, phoneNumber, goodFor }) => ({
        name: `${firstName} ${lastName}`,
        login: `${firstName.toLowerCase()}@zelto.test`,
        phoneNumber,
        goodFor,
      })),
      // Whoever has one account only is never told which.
      accounts: [...world.members.values()].flatMap(({ accountId, firstName, businesses }) =>
        businesses.length > 0
          ? [
              { accountId, name: `${firstName}’s own` },
              ...businesses.map((business) => ({
                accountId: business.accountId,
                name: business.businessName,
              })),
            ]
          : [],
      ),
      testCards: testCards.map(({ number, goodFor }) => ({ number, goodFor })),
      statement: statementOf(world),
      liveCards: world.virtualCards
        .filter((card) => cardStatusOf(card) === 'ACTIVE')
        .reverse()
        .map((card) => ({
          virtualCardId: card.virtualCardId,
          name: `${memberBehind(world, card.accountId)?.firstName}’s ${isForWallet(card) ? 'wallet' : 'one-time'} card ••${card.number.slice(-4)}, up to $${card.limitCents / 100}`,
        })),
      shops: merchants.map(({ name }) => name),
      currencies: Object.keys(exchangeRates),
      declineReasons,
      errorCodes,
      eventNames,
      challenges: [
        { name: SET_UP_CHALLENGE, displayName: '$5 Account Setup' },
        ...challenges.map(({ name, displayName }) => ({ name, displayName })),
      ],
      parties: world.parties
        .filter((party) => !hasEnded(party))
        .map(({ exclusiveRateId, name, startDate, endDate }) => ({
          exclusiveRateId,
          name,
          startDate,
          endDate,
        })),
      settings: world.settings,
      outbox: world.outbox.slice(-30).reverse(),
      faults: faults.list(),
      listeners: events.listeners,
      requests: requests
        .slice(-40)
        .reverse()
        .map(({ at, method, path, operation, status, reason }) => ({
          at,
          method,
          path,
          operation,
          status,
          reason,
        })),
    });
  });

  return routes;
}
