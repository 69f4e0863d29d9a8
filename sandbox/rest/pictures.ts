/*
 * Takes one image from a signed-in member, keeps its bytes in the world and answers with the URL
 * that carries the new id.
 */
import { Hono } from 'hono';
import { type Env, requireMember, worldOf } from '../http/env.ts';
import { Refusal } from '../refusal.ts';
import { keepPicture } from '../world/pictures.ts';

/** Pictures that members upload. */
export function pictures() {
  const routes = new Hono<Env>();

  routes.post('/upload/image', async (c) => {
    await requireMember(c);
    // A body that cannot be parsed is treated like a form without the file, so both get the 400
    // below.
    const { file } = await c.req.parseBody().catch(() => ({ file: undefined }));
    if (!(file instanceof File)) throw new Refusal(400, 'A form with one file is missing.');
    const id = keepPicture(worldOf(c), new Uint8Array(await file.arrayBuffer()));
    return c.json({ serving_url: `${new URL(c.req.url).origin}/sandbox/pictures/${id}` });
  });

  return routes;
}
