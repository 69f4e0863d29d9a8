import { Hono } from 'hono';
import { streamSSE } from 'hono/streaming';
import type { OutsideEvent } from './events.ts';
import { type Env, fieldsOf, worldOf } from './http/env.ts';
import { Refusal } from './refusal.ts';
import { resetSandbox } from './sandbox.ts';
import { findByLogin, type Member } from './world/members.ts';
import { endAllSessions, openSession } from './world/sessions.ts';
import type { World } from './world/world.ts';

/** What a test or a person asks of the sandbox itself. No part of the backend that the app knows. */
export function controls() {
  const routes = new Hono<Env>();

  routes.post('/reset', (c) => {
    resetSandbox(c.get('sandbox'));
    return c.json({});
  });

  routes.get('/faults', (c) => c.json(c.get('sandbox').faults.list()));
  routes.post('/faults', async (c) => {
    const fault = await fieldsOf(c);
    if (typeof fault.on !== 'string') throw new Refusal(400, 'A fault needs "on".');
    c.get('sandbox').faults.add({ times: 1, ...fault, on: fault.on });
    return c.json({});
  });
  routes.delete('/faults', (c) => {
    c.get('sandbox').faults.clear();
    return c.json({});
  });

  routes.get('/requests', (c) => c.json(c.get('sandbox').requests));
  routes.delete('/requests', (c) => {
    c.get('sandbox').requests.length = 0;
    return c.json({});
  });

  routes.get('/outbox', (c) => c.json(worldOf(c).outbox));

  routes.patch('/settings', async (c) => {
    Object.assign(worldOf(c).settings, await fieldsOf(c));
    return c.json(worldOf(c).settings);
  });

  /** Signs a member in without the app: for tests that begin signed in. */
  routes.post('/sessions', async (c) => {
    const { login, deviceId = '' } = await fieldsOf(c);
    const member = requireLogin(worldOf(c), login);
    const tokens = await openSession(worldOf(c), member, String(deviceId));
    return c.json({ userId: member.userId, accountId: member.accountId, ...tokens });
  });

  routes.post('/sessions/revoke', async (c) => {
    endAllSessions(requireLogin(worldOf(c), (await fieldsOf(c)).login));
    return c.json({});
  });

  /** Changes facts about a member: {login, changes: {trustStatus: "FAIL"}}. */
  routes.patch('/members', async (c) => {
    const { login, changes } = await fieldsOf(c);
    return c.json(Object.assign(requireLogin(worldOf(c), login), changes));
  });

  routes.post('/events', async (c) =>
    c.json({ heardBy: c.get('sandbox').events.emit((await fieldsOf(c)) as OutsideEvent) }),
  );
  routes.get('/events', (c) =>
    streamSSE(c, async (stream) => {
      const stop = c.get('sandbox').events.listen((event) => {
        void stream.writeSSE({ data: JSON.stringify(event) });
      });
      stream.onAbort(stop);
      // The first line tells the browser that the stream is open.
      while (!stream.aborted) {
        await stream.write(': here\n\n');
        await stream.sleep(15_000);
      }
    }),
  );

  return routes;
}

function requireLogin(world: World, login: unknown): Member {
  const member = findByLogin(world, String(login));
  if (!member) throw new Refusal(404, `No member ${login}.`);
  return member;
}
