import { setTimeout as wait } from 'node:timers/promises';
import { operationOf, parseBody } from '../recorder.ts';
import { refuse } from '../refusal.ts';
import { refusalAnswer } from './answers.ts';
import { bodyText, type Middleware } from './env.ts';

/** Lets go wrong what a test or a person asked for. */
export const applyFaults: Middleware = async (c, next) => {
  const operation = operationOf(c.req.path, parseBody(await bodyText(c)));
  const { faults } = c.get('sandbox');
  const fault = faults.take(c.req.path, operation);
  if (!fault) return next();

  if (fault.delay) await wait(fault.delay);
  if (fault.held) await faults.hold();
  const answers = fault.status !== undefined || fault.code !== undefined;
  if (fault.happened || !answers) await next();
  if (fault.code) c.res = refusalAnswer(c.req.path, refuse(fault.code));
  else if (fault.status) c.res = Response.json({ message: 'Asked to fail.' }, { status: fault.status });
  else if (fault.empty) c.res = Response.json(operation ? { data: { [operation]: null } } : {});
  else if (fault.happened) c.env.incoming.socket.destroy();
};
