import { Hono } from 'hono';
import { html } from 'hono/html';

/** The pages of the web site that the app opens. Their real text is the site's own. */
const agreement = 'On Zelto’s web site the whole agreement stands here.';
const article = 'On Zelto’s web site the whole article stands here.';
const form = 'On Zelto’s web site the application form stands here.';
const pages: Record<string, [title: string, text: string]> = {
  'zelto-consumer-terms-of-use/': ['Member terms', agreement],
  'zelto-independent-promoter-terms/': ['Independent contractor agreement', agreement],
  'e-sign-consent/': ['E-Sign Consent agreement', agreement],
  'fine-print/': ['Terms of use', agreement],
  'ach-payments-terms-of-use/': ['ACH payments: terms of use', agreement],
  'wallet-account-agreement/': ['Wallet Account Agreement', agreement],
  'how-we-keep-you-secure/': [
    'How we keep you secure',
    'In Zelto’s help centre the whole article stands here.',
  ],
  'help/referral-royalties/': ['Referral royalties', article],
  'help/royalty-levels/': ['Royalty levels', article],
  'help/general/': ['All about Zelto', article],
  'kyb-application': ['Apply for a business account', form],
  'gift-card-code': ['Your payment code', 'On the shop’s own page the code to pay with stands here.'],
  'gift-card-balance': ['Check your balance', 'On the shop’s own page you would enter your gift card here.'],
  'prepaid-card': ['Your virtual debit card', 'The bank’s own page takes the digital token here.'],
  'shop-front': ['Welcome', 'Here stands the shop’s own web site.'],
  'us/form-a-company': ['Incorporate a business', form],
  'giveawayterms/': ['Giveaway: terms and conditions', agreement],
  'us/buy-more-earn-more/': ['Buy more, earn more', article],
  'us/sidekicks/': ['Your Zelto Sidekick', article],
};

export function site() {
  const routes = new Hono();
  for (const [path, [title, text]] of Object.entries(pages)) {
    routes.get(`/${path}`, (c) =>
      c.html(html`<!doctype html>
        <html lang="en">
          <meta charset="utf-8" />
          <meta name="viewport" content="width=device-width, initial-scale=1" />
          <title>${title}</title>
          <body style="margin: 24px; font: 16px/1.6 system-ui, sans-serif">
            <h1>${title}</h1>
            <p>${text}</p>
          </body>
        </html>`),
    );
  }
  return routes;
}
