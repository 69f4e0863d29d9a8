import { Refusal } from '../refusal.ts';
import type { Answer } from '../world/keyedRequests.ts';
import { bodyText, type Middleware, requireMember } from './env.ts';

/**
 * A request with an `Idempotency-Key` is carried out once: a repeat, also one that comes while the first is still
 * running, gets the first one's answer. A refused request moved nothing, so its key may be used again.
 */
export const carryOutOnce: Middleware = async (c, next) => {
  const key = c.req.header('idempotency-key');
  if (!key) return next();

  const { keyedRequests } = c.get('sandbox').world;
  const { member } = await requireMember(c);
  const id = `${member.userId} ${key}`;
  const request = `${c.req.path} ${await bodyText(c)}`;

  for (let earlier = keyedRequests.get(id); earlier; earlier = keyedRequests.get(id)) {
    if (earlier.request !== request) throw new Refusal(422, 'This key belongs to another request.');
    const answer = await earlier.answer;
    if (answer) {
      const headers = { 'content-type': 'application/json' };
      return new Response(answer.text, { status: answer.status, headers });
    }
  }

  const { promise, resolve } = Promise.withResolvers<Answer | undefined>();
  keyedRequests.set(id, { request, answer: promise });
  let answer: Answer | undefined;
  try {
    await next();
    const text = await c.res.clone().text();
    if (c.res.ok && !text.includes('"errors":[')) answer = { status: c.res.status, text };
  } finally {
    if (!answer) keyedRequests.delete(id);
    resolve(answer);
  }
};
