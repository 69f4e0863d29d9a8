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
  'authorized-user-terms/': ['Zelto Authorized User Terms', agreement],
  'patriot-glba-policy/': ['Patriot GLBA Policy', agreement],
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
  'privacy-policy/': ['Privacy policy', agreement],
  'commitment-to-privacy/': ['Our commitment to privacy', article],
  stacking: ['Stack your savings', article],
  'portal/': [
    'Marketing portal',
    'On Zelto’s web site members make their flyers, cards and landing pages here.',
  ],
  whatsapp: ['Join the group', 'On a phone this link opens the group’s invitation in WhatsApp.'],
};

/** A document of one page with one line on it. */
function pdf(line: string): string {
  const text = `BT /F1 18 Tf 40 120 Td (${line}) Tj ET`;
  const objects = [
    '<</Type/Catalog/Pages 2 0 R>>',
    '<</Type/Pages/Kids[3 0 R]/Count 1>>',
    '<</Type/Page/Parent 2 0 R/MediaBox[0 0 400 240]/Contents 4 0 R/Resources<</Font<</F1 5 0 R>>>>>>',
    `<</Length ${text.length}>>stream\n${text}\nendstream`,
    '<</Type/Font/Subtype/Type1/BaseFont/Helvetica>>',
  ];
  let file = '%PDF-1.4\n';
  const places = objects.map((object, index) => {
    const place = file.length;
    file += `${index + 1} 0 obj${object}endobj\n`;
    return `${String(place).padStart(10, '0')} 00000 n \n`;
  });
  const size = objects.length + 1;
  return `${file}xref\n0 ${size}\n0000000000 65535 f \n${places.join('')}trailer<</Size ${size}/Root 1 0 R>>\nstartxref\n${file.length}\n%%EOF`;
}

export function site() {
  const routes = new Hono();
  routes.get('/sales-kit.pdf', (c) =>
    c.body(pdf('The Zelto sales kit'), 200, { 'Content-Type': 'application/pdf' }),
  );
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
