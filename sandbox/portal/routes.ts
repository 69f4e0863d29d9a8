/*
 * Leads a visitor from a form to an open session and back to the app. A request reads its context
 * from the query string, does its work on the sandbox's world, and ends in `goOn`, which either
 * returns to the app with tokens or shows one more step. A sign-up makes no member at first: its
 * details wait in `world.signUps` under the token of the code that was sent, and `join` turns them
 * into a member once that code is spent. Refusals become a message on a page, while other errors
 * are thrown on.
 */
import { Hono } from 'hono';
import { isLocalOrigin } from '../http/cors.ts';
import { type Call, type Env, recordOf, worldOf } from '../http/env.ts';
import { parseBody } from '../recorder.ts';
import { Refusal } from '../refusal.ts';
import { changePassword } from '../rest/codes.ts';
import { askForCode, checkPassword, enter, greet, hintAt } from '../rest/signIn.ts';
import { findReferral } from '../world/accounts.ts';
import { type Proof, requireProof, spendProof } from '../world/codes.ts';
import { readDevice } from '../world/devices.ts';
import { inviterOf } from '../world/links.ts';
import type { Member } from '../world/members.ts';
import { checkSignUp, invitationExpired, signUp } from '../world/signUp.ts';
import type { World } from '../world/world.ts';
import { codePage, newPasswordPage, returnPage, signInPage, signUpPage } from './pages.ts';

/** The web page on which members sign in and sign up. It ends by going back to the app. */
export function portal() {
  const routes = new Hono<Env>();

  routes.get('/', async (c) => {
    const sandbox = c.get('sandbox');
    const member = sandbox.world.members.get(sandbox.nextSignIn ?? '');
    // Counts for one visit only, and is cleared before the wait below so that a second request
    // meanwhile finds the form.
    sandbox.nextSignIn = undefined;
    return member
      ? goOn(c, await enter(sandbox.world, member, deviceOf(c)))
      : c.html(signInPage({ query: queryOf(c) }));
  });
  routes.get('/sign-up', (c) => {
    // A lost invitation has no inviter either, so this page shows the reason together with an
    // empty refer code field.
    const error = hasLostInvitation(c) ? invitationExpired().message : undefined;
    return c.html(signUpPage({ query: queryOf(c), inviter: invitationOf(c)?.inviter, error }));
  });
  routes.get('/password', (c) => goBack(c, { loginWithPassword: 'true' }));
  routes.get('/apple', (c) => goBack(c, { loginWithPassword: 'true', loginWithApple: 'true' }));

  routes.post('/sign-in', async (c) => {
    const values = await formOf(c);
    try {
      const member = checkPassword(worldOf(c), values.login ?? '', values.password ?? '');
      // The `await` before `goOn` keeps a rejected promise inside this `try`; without it the
      // refusal would pass by the page below.
      return await goOn(c, await greet(worldOf(c), member, deviceOf(c)));
    } catch (error) {
      return c.html(signInPage({ query: queryOf(c), values, error: reasonOf(error) }), 400);
    }
  });

  routes.post('/sign-up', async (c) => {
    const world = worldOf(c);
    const values = await formOf(c);
    const { inviter, referralLinkId } = invitationOf(c) ?? {};
    const referral = { referralCode: values.referralCode, referralLinkId };
    try {
      // Their page still named the inviter, and so had no field for a code.
      if (hasLostInvitation(c) && values.referralCode === undefined) throw invitationExpired();
      // Comes before the code is asked for, so an entry that is refused here sends no message.
      const { member } = checkSignUp(world, values, referral);
      const { token } = askForCode(world, {
        purpose: 'phone',
        userId: null,
        channel: 'sms',
        to: member.phoneNumber,
      });
      // Keeps the link's parameters as they are now, for `join` to put on the member later.
      world.signUps.set(token, { details: values, referral, linkParams: linkParamsOf(c) });
      return c.html(codePage({ query: queryOf(c), token, to: member.phoneNumber }));
    } catch (error) {
      // After a lost invitation `inviter` is undefined, so the page now has the refer code field.
      // The next post then sends at least an empty string, and the check above lets it through.
      const page = signUpPage({ query: queryOf(c), values, inviter, error: reasonOf(error) });
      return c.html(page, 400);
    }
  });

  routes.post('/code', async (c) => {
    const world = worldOf(c);
    const { token = '', code } = await formOf(c);
    // Read before `join` takes the entry out of the map, so the form can still be filled again if
    // the sign-up itself is refused.
    const waiting = world.signUps.get(token);
    try {
      const proof = requireProof(world, token, 'device', 'phone');
      try {
        spendProof(world, proof, code);
      } catch (error) {
        // While the proof is still there, the code can be tried again on the same page. Once it is
        // gone, the outer `catch` sends the visitor back to a form.
        if (!world.proofs.has(token)) throw error;
        const page = codePage({ query: queryOf(c), token, to: whereTo(proof), error: reasonOf(error) });
        return c.html(page, 400);
      }
      // A device proof belongs to a member who exists already; a phone proof stands for a sign-up
      // that is still waiting.
      const member = proof.purpose === 'device' ? world.members.get(proof.userId ?? '') : join(world, proof);
      if (!member) throw new Refusal(401, 'Please start again.');
      return await goOn(c, await enter(world, member, deviceOf(c)));
    } catch (error) {
      const failed = { query: queryOf(c), error: reasonOf(error) };
      if (!waiting) return c.html(signInPage(failed), 400);
      // Nobody tells everything twice.
      const inviter = invitationOf(c)?.inviter;
      return c.html(
        signUpPage({ ...failed, values: waiting.details as Record<string, string>, inviter }),
        400,
      );
    }
  });

  routes.post('/new-password', async (c) => {
    const world = worldOf(c);
    const { token, password } = await formOf(c);
    try {
      const member = changePassword(world, token, password);
      // A new password need not open the session: `greet` can still ask for a further step, which
      // `goOn` then shows.
      return await goOn(c, await greet(world, member, deviceOf(c)));
    } catch (error) {
      return c.html(signInPage({ query: queryOf(c), error: reasonOf(error) }), 400);
    }
  });

  return routes;
}

const queryOf = (c: Call) => new URL(c.req.url).search;

async function formOf(c: Call): Promise<Record<string, string>> {
  const fields = await c.req.parseBody();
  // A field that the form did not have stays undefined, which differs from one left empty.
  return Object.fromEntries(Object.entries(fields).map(([name, value]) => [name, String(value)]));
}

/**
 * This `parseBody` is the recorder's JSON reader, not the form reader of the request. Without the
 * parameter `readDevice` gets undefined.
 */
const deviceOf = (c: Call) => readDevice(parseBody(c.req.query('mobileDeviceDetails') ?? ''));

/** Whoever signs up has just typed the number. Whoever knows a password need not be its owner. */
const whereTo = (proof: Proof) => (proof.purpose === 'phone' ? proof.to : hintAt(proof));

/** What the link said with which the app was opened. */
const linkParamsOf = (c: Call) => recordOf(parseBody(c.req.query('branchParams') ?? ''));

/** The invitation with which the app was opened, as long as it still counts. */
function invitationOf(c: Call) {
  const { referral_link_id } = linkParamsOf(c);
  const world = worldOf(c);
  // Looked up anew on each request, so an invitation can stop counting between the page and its
  // post.
  const link = referral_link_id ? findReferral(world, { referralLinkId: referral_link_id }) : undefined;
  if (!link) return undefined;
  const { member, business } = inviterOf(world, link);
  return {
    referralLinkId: link.referralLinkId,
    inviter: business?.businessName ?? member.firstName ?? 'A member',
  };
}

/** The app was opened with one that counts no more. */
const hasLostInvitation = (c: Call) => !!linkParamsOf(c).referral_link_id && !invitationOf(c);

function join(world: World, { token, to }: Proof): Member | undefined {
  const waiting = world.signUps.get(token);
  if (!waiting) return undefined;
  // Taken out before the sign-up runs, so one confirmed code can't create two members.
  world.signUps.delete(token);
  world.confirmedPhones.add(to);
  const member = signUp(world, waiting.details, waiting.referral);
  // They lead on what brought the member here, on the first home page.
  member.referredLinkParams = waiting.linkParams;
  return member;
}

function reasonOf(error: unknown): string {
  if (error instanceof Refusal) return error.message;
  // Only a refusal has words meant for a visitor. Anything else leaves the `catch` block that
  // called this.
  throw error;
}

type Greeting = Awaited<ReturnType<typeof greet>>;

/** Either the session is open, or one more step comes before it. */
function goOn(c: Call, greeting: Greeting): Response | Promise<Response> {
  if ('accessToken' in greeting) {
    // Names the two tokens one by one, so other fields of the greeting stay out of the address.
    const { accessToken, refreshToken } = greeting;
    return goBack(c, { accessToken, refreshToken });
  }
  // Here the greeting holds a token for the next step: `2fa` asks for a code, any other message
  // for a new password.
  const { token, msg } = greeting;
  const to = whereTo(requireProof(worldOf(c), token));
  return c.html(
    msg === '2fa'
      ? codePage({ query: queryOf(c), token, to })
      : newPasswordPage({ query: queryOf(c), token }),
  );
}

/** Whoever gets this address is signed in: it goes to the app's own scheme, or to a page on this computer. */
function goBack(c: Call, result: Record<string, string>): Response | Promise<Response> {
  const { state, returnTo, origin = '' } = c.req.query();
  const url = `zelto://?${new URLSearchParams(state ? { ...result, state } : result)}`;
  // A 303 makes the browser follow with a GET, also after a posted form.
  if (returnTo !== 'web') return new Response(null, { status: 303, headers: { location: url } });
  // Has to come before the page is built, since that page posts the address, tokens included, to
  // this origin.
  if (!isLocalOrigin(origin)) throw new Refusal(400, 'This page may not receive a sign-in.');
  return c.html(returnPage({ type: 'zelto-portal-return', url }, origin));
}
