/*
 * Serves the merchant directory, the rates an account earns there and the state of its
 * missed-earnings link. The directory itself is the same for everyone, while rates and link are
 * looked up by the session's account. Both posts read their ids through textsOf, but only the
 * directory can do without them.
 */
import { Hono } from 'hono';
import { type Env, fieldsOf, requireMember, worldOf } from '../http/env.ts';
import { refuse } from '../refusal.ts';
import { merchantRates } from '../world/merchantRates.ts';
import { findMerchant, logoUrl, type Merchant, merchants as shops } from '../world/merchants.ts';

/**
 * A longer list is refused as a whole and not cut down to this many.
 */
const MOST_RATES = 40;

/** The rate service has never heard of these. */
const withoutRates = ['Paper Lighthouse'];

/**
 * Anything but a list gives undefined, which means that no ids were named. Entries become text, so
 * the number 12 matches the id '12'.
 */
const textsOf = (value: unknown) => (Array.isArray(value) ? value.map(String) : undefined);

/** The merchant directory and what each member earns there. */
export function merchants() {
  const routes = new Hono<Env>();

  /** Named merchants, or a page of those whose name holds the keyword. */
  routes.post('/merchant/data', async (c) => {
    await requireMember(c);
    const { merchantsIds, limit = 20, offset = 0, keyword = '' } = await fieldsOf(c);
    const ids = textsOf(merchantsIds);
    const wanted = String(keyword).trim().toLowerCase();
    // Ids win over the keyword when both are sent. An empty keyword is part of every name and so
    // finds all shops.
    const found = shops.filter(({ merchantId, name }) =>
      ids ? ids.includes(merchantId) : name.toLowerCase().includes(wanted),
    );
    // Paging applies to the keyword search only: offset 20 with limit 20 gives the 21st to the
    // 40th match. total_count is taken before the cut.
    const from = Number(offset);
    const host = new URL(c.req.url).origin;
    return c.json({
      merchants: (ids ? found : found.slice(from, from + Number(limit))).map((merchant) => ({
        merchantId: merchant.merchantId,
        name: merchant.name,
        logoUrl: logoUrl(host, merchant),
        rank: merchant.rank,
      })),
      total_count: found.length,
    });
  });

  routes.post('/merchant/rates', async (c) => {
    const { session } = await requireMember(c);
    const ids = textsOf((await fieldsOf(c)).merchantsIds);
    if (!ids || ids.length > MOST_RATES) throw refuse('ARG-0001');
    // Unknown ids and shops without rates drop out silently, so the answer can be shorter than the
    // request. Readers cannot match the two by position.
    const known = ids
      .map(findMerchant)
      .filter((merchant): merchant is Merchant => !!merchant && !withoutRates.includes(merchant.name));
    const host = new URL(c.req.url).origin;
    return c.json(known.map((merchant) => merchantRates(worldOf(c), session.accountId, merchant, host)));
  });

  routes.get('/user/missed-earnings/link-status', async (c) => {
    const { session } = await requireMember(c);
    const link = worldOf(c).missedEarningsLinks.get(session.accountId);
    return c.json({
      had_missed_earnings_linked: !!link,
      has_active_missed_earnings_link: !!link?.isActive,
    });
  });

  return routes;
}
