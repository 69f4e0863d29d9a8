/*
 * Plays an address service with three lookups: suggestions for typed text, the parts of a
 * suggested place and the parts of a whole address. The key is checked before any of them runs.
 */
import { Hono } from 'hono';
import type { Env } from '../http/env.ts';
import { geocode, placeDetails, suggestPlaces } from '../world/places.ts';

/** The outside service that completes addresses. It answers 200 to everything and tells failures by `status`. */
export function places() {
  const routes = new Hono<Env>();

  routes.use('/maps/*', async (c, next) => {
    // Read on each request. An empty variable falls back as well as an unset one, which ?? would
    // not do.
    const key = process.env.EXPO_PUBLIC_PLACES_KEY || 'sandbox-places';
    if (c.req.query('key') === key) return next();
    return c.json({ predictions: [], results: [], status: 'REQUEST_DENIED' });
  });

  routes.get('/maps/api/place/autocomplete/json', (c) => {
    const predictions = suggestPlaces(c.req.query('input') ?? '');
    return c.json({ predictions, status: predictions.length > 0 ? 'OK' : 'ZERO_RESULTS' });
  });
  routes.get('/maps/api/place/details/json', (c) => {
    const address_components = placeDetails(c.req.query('place_id'));
    // An unknown place gives NOT_FOUND without a result, whereas geocoding keeps an empty results
    // list beside its ZERO_RESULTS.
    return c.json(
      address_components ? { result: { address_components }, status: 'OK' } : { status: 'NOT_FOUND' },
    );
  });
  routes.get('/maps/api/geocode/json', (c) => {
    const address_components = geocode(c.req.query('address') ?? '');
    return c.json({
      results: address_components ? [{ address_components }] : [],
      status: address_components ? 'OK' : 'ZERO_RESULTS',
    });
  });

  return routes;
}
