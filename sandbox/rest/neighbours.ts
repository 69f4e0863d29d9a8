/*
 * Plays two outside services: a content server under /api/v1 that tells member stories and usage
 * instructions, and a postal service that turns a ZIP code into a city and state. The content
 * routes sit behind a Basic credential check, and the postal route does not pass through it.
 * Answers come from the fixed tables here and from the merchant list, with image addresses built
 * on the host of the request.
 */
import { Hono } from 'hono';
import type { Env } from '../http/env.ts';
import { Refusal } from '../refusal.ts';
import { merchants } from '../world/merchants.ts';
import { usageInstructionsOf } from '../world/usageInstructions.ts';

/** Members whose story the content server tells. Only some of them won a giveaway. */
const stories: [name: string, amount: number, order: number, more?: object][] = [
  ['Ines', 1250, 3],
  ['Felix', 1000, 1],
  ['Greta', 500.5, 2],
  ['Bruno', 750, 4, { isActive: false }],
  ['Carla', 3200, 5, { showIn: ['home_page'] }],
];

/**
 * The extra fields are spread last so that they replace the defaults: the story with { isActive:
 * false } comes out inactive although true is set above. The list keeps the table's order, so
 * sorting by the order field is left to the reader.
 */
const featuredMembers = (host: string) =>
  stories.map(([name, amountEarned, order, more]) => ({
    name,
    description: 'Paid for a summer of coffee with what friends’ shopping brought in.',
    superpower: 'Never pays full price',
    thumbnailUrl: `${host}/sandbox/faces/${name.toLowerCase()}.jpg`,
    imageUrl: `${host}/sandbox/faces/${name.toLowerCase()}.jpg`,
    amountEarned,
    amountEarnedTimePeriod: 'Won last year',
    isActive: true,
    showIn: ['giveaway_page'],
    order,
    color: 'purple_100',
    youtubeUrl: 'https://zelto.test/video',
    websiteUrl: 'https://zelto.test/blog',
    facebookUrl: null,
    twitterUrl: '',
    instagramUrl: 'https://zelto.test/pictures',
    memberContent: [
      {
        iconName: 'chat_bubble',
        title: 'How it began',
        description: 'A friend sent an invitation for lunch.',
      },
      { iconName: 'cash', title: 'What it brings', description: 'Coffee for the whole summer.' },
    ],
    ...more,
  }));

/**
 * The ZIP codes that the postal service knows. Any other one is answered as invalid.
 */
const cities: Record<string, [city: string, state: string]> = {
  '10001': ['NEW YORK', 'NY'],
  '60601': ['CHICAGO', 'IL'],
  '90012': ['LOS ANGELES', 'CA'],
  '94103': ['SAN FRANCISCO', 'CA'],
};

/** The content server and the postal service, which are other people's hosts outside the sandbox. */
export function neighbours() {
  const routes = new Hono<Env>();

  // Hono runs handlers in the order they are registered, so this has to stay above the content
  // routes. A route placed before it would answer without the check.
  routes.use('/api/v1/*', async (c, next) => {
    // An empty variable counts as unset and falls back to the default. It is read at each request,
    // so a changed environment takes effect at once.
    const credential = process.env.EXPO_PUBLIC_CONTENT_CREDENTIAL || 'sandbox-content:sandbox-content';
    const expected = `Basic ${Buffer.from(credential).toString('base64')}`;
    if (c.req.header('authorization') !== expected) throw new Refusal(401, 'Unknown reader.');
    await next();
  });
  routes.get('/api/v1/featured-member', (c) => c.json(featuredMembers(new URL(c.req.url).origin)));
  routes.get('/api/v1/usage-instructions/offer/:offerId', (c) => {
    // A shop is found through any one of its offers. An offer that nobody has gives an empty list
    // and not an error.
    const merchant = merchants.find(({ offers }) =>
      offers.some(({ offerId }) => offerId === c.req.param('offerId')),
    );
    return c.json({
      usageInstructions: merchant ? usageInstructionsOf(merchant, new URL(c.req.url).origin) : [],
    });
  });

  routes.get('/ShippingAPI.dll', (c) => {
    // The XML is searched with a pattern and not parsed, so the tag must be written exactly like
    // this around five digits. A request without it takes the same path as an unknown ZIP code.
    const zip = /<Zip5>(\d{5})<\/Zip5>/.exec(c.req.query('XML') ?? '')?.[1] ?? '';
    const [city, state] = cities[zip] ?? [];
    const found = city
      ? `<Zip5>${zip}</Zip5><City>${city}</City><State>${state}</State>`
      : '<Error><Description>Invalid Zip Code.</Description></Error>';
    // The HTTP status is 200 even for an invalid ZIP code, so the reader has to look for the Error
    // element.
    return c.body(
      `<?xml version="1.0" encoding="UTF-8"?><CityStateLookupResponse><ZipCode ID="0">${found}</ZipCode></CityStateLookupResponse>`,
      200,
      { 'content-type': 'text/xml' },
    );
  });

  return routes;
}
