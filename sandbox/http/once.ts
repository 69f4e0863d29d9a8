import { createHash } from 'node:crypto';
import { Refusal, refuse } from '../refusal.ts';
import type { Answer } from '../world/keyedRequests.ts';
import { refusalAnswer } from './answers.ts';
import { bodyText, type Call, type Middleware, requireMember } from './env.ts';
import { askedFor } from './requestText.ts';

/** A key counts for one member. Before the sign-in it counts for the credential that the request carries. */
const senderOf = (c: Call) =>
  requireMember(c).then(
    ({ member }) => member.userId,
    () => c.req.header('authorization'),
  );

/** Enough to tell two requests apart. The request itself may hold a PIN or a card number. */
const fingerprint = (text: string) => createHash('sha256').update(text).digest('base64');

/**
 * A request with an `Idempotency-Key` is carried out once: a repeat, also one that comes while the first is still
 * running, gets the first one's answer. What must not happen twice is refused without a key.
 */
export const carryOutOnce: Middleware = async (c, next) => {
  const asked = askedFor(c.req.method, c.req.path, await bodyText(c));
  const key = c.req.header('idempotency-key');
  if (!key) {
    if (asked.isSentOnce) throw new Refusal(400, 'This request needs an Idempotency-Key.');
    return next();
  }

  const request = fingerprint(asked.text);
  const { keyedRequests } = c.get('sandbox').world;
  const id = `${await senderOf(c)} ${key}`;
  for (let earlier = keyedRequests.get(id); earlier; earlier = keyedRequests.get(id)) {
    if (earlier.request !== request) {
      c.res = refusalAnswer(c.req.path, refuse('G-0010'));
      return;
    }
    const answer = await earlier.answer;
    if (answer) {
      const headers = { 'content-type': 'application/json' };
      return new Response(answer.text, { status: answer.status, headers });
    }
  }

  // A refused payment moved nothing, so its key may be used again. A refused PIN or code has used up a try.
  const refusalCounts = asked.isSentOnce && !asked.isMovement;
  const { promise, resolve } = Promise.withResolvers<Answer | undefined>();
  keyedRequests.set(id, { request, answer: promise });
  let answer: Answer | undefined;
  try {
    await next();
    const text = await c.res.clone().text();
    const isRefused = !c.res.ok || text.includes('"errors":[');
    if (refusalCounts || !isRefused) answer = { status: c.res.status, text };
  } finally {
    if (!answer) keyedRequests.delete(id);
    resolve(answer);
  }
};
