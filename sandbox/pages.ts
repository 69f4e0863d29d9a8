/*
 * Collects the routes that a browser opens directly: the control page and its files, images from
 * the assets folder, uploaded pictures, invitation addresses and optionally the built app.
 * Handlers run in the order they are registered, so the catch-all routes of the app come last.
 */
import { join } from 'node:path';
import { serveStatic } from '@hono/node-server/serve-static';
import { Hono } from 'hono';
import { sandboxFolder } from './folder.ts';
import type { Env } from './http/env.ts';
import { findReferral } from './world/accounts.ts';
import { addressWith, invitation } from './world/links.ts';

/** What a browser opens: the sandbox's page, an invitation's address and, if it was given, the built app. */
export function pages(web: string | undefined) {
  const routes = new Hono<Env>();
  const outside = serveStatic<Env>({ path: join(sandboxFolder, 'page/index.html') });

  routes.get('/sandbox', outside);
  routes.get(
    '/sandbox/page/*',
    serveStatic({ root: sandboxFolder, rewriteRequestPath: (path) => path.replace('/sandbox', '') }),
  );
  for (const folder of ['actions', 'bonuses', 'faces', 'fonts', 'shops', 'stories', 'wallet-cards']) {
    routes.get(
      `/sandbox/${folder}/*`,
      serveStatic({
        root: join(sandboxFolder, '../assets'),
        // `/sandbox/fonts/a.ttf` is looked up as `/fonts/a.ttf` below the assets folder.
        rewriteRequestPath: (path) => path.replace('/sandbox', ''),
      }),
    );
  }

  routes.get('/sandbox/pictures/:id', (c) => {
    const picture = c.get('sandbox').world.pictures.get(c.req.param('id'));
    if (!picture) return c.notFound();
    return c.body(picture.bytes, 200, { 'content-type': picture.type });
  });

  routes.get('/invite/:code', (c) => {
    const { world, appUrl } = c.get('sandbox');
    const link = findReferral(world, { code: c.req.param('code') });
    const { origin } = new URL(c.req.url);
    // An unknown code gives no parameters, and the visitor then lands in the app without an
    // invitation instead of on an error.
    const params = link && invitation(world, link, origin, c.req.query('ERId'));
    return c.redirect(params ? addressWith(appUrl, params) : appUrl);
  });

  if (web) {
    // Paths that match no built file get the app's index page, so its own routes open directly.
    // Those below `/api/` and `/sandbox/` are passed on instead of being answered with HTML.
    const isPage = (path: string) => !path.startsWith('/api/') && !path.startsWith('/sandbox/');
    routes.get('*', serveStatic({ root: web }));
    routes.get('*', async (c, next) =>
      isPage(c.req.path) ? serveStatic<Env>({ path: join(web, 'index.html') })(c, next) : next(),
    );
  } else {
    routes.get('/', outside);
  }
  return routes;
}
