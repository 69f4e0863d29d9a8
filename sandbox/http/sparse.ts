import type { Middleware } from './env.ts';

/**
 * The services promise no milliseconds in a time, and no list where there is nothing in it. The app meets neither here, so that it
 * cannot come to rely on them.
 */
export const answerSparsely: Middleware = async (c, next) => {
  await next();
  if (!c.res.headers.get('content-type')?.includes('json')) return;
  const text = await c.res.text();
  const sparse = text
    .replace(/("\d{4}-\d\d-\d\dT\d\d:\d\d:\d\d)\.\d+Z"/g, '$1Z"')
    // Quotes within a text are escaped.
    .replace(/(?<!\\)":\[\]/g, '":null');
  const { status, headers } = c.res;
  headers.delete('content-length');
  c.res = undefined;
  c.res = new Response(sparse === '[]' ? 'null' : sparse, { status, headers });
};
