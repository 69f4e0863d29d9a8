import { Hono } from 'hono';
import { html } from 'hono/html';

/** The pages of the web site that the app opens. Their real text is the site's own. */
const agreements = {
  'zelto-consumer-terms-of-use': 'Member terms',
  'zelto-independent-promoter-terms': 'Independent contractor agreement',
  'e-sign-consent': 'E-Sign Consent agreement',
};

export function site() {
  const routes = new Hono();
  for (const [path, title] of Object.entries(agreements)) {
    routes.get(`/${path}/`, (c) =>
      c.html(html`<!doctype html>
        <html lang="en">
          <meta charset="utf-8" />
          <meta name="viewport" content="width=device-width, initial-scale=1" />
          <title>${title}</title>
          <body style="margin: 24px; font: 16px/1.6 system-ui, sans-serif">
            <h1>${title}</h1>
            <p>On zelto’s web site the whole agreement stands here.</p>
          </body>
        </html>`),
    );
  }
  return routes;
}
