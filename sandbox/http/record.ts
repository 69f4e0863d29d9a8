import { MOST_KEPT_REQUESTS, operationOf, parseBody, type RecordedRequest } from '../recorder.ts';
import { bodyText, type Middleware } from './env.ts';

/** What a log may show of a card on its way to the vault. */
const withoutCard = (body: unknown) =>
  typeof body === 'string'
    ? body.replace(/(cc_number=)\d*(\d{4})/, '$1…$2').replace(/(cc_cvv=)\d+/, '$1…')
    : body;

export const recordRequests: Middleware = async (c, next) => {
  const { requests } = c.get('sandbox');
  const body = withoutCard(parseBody(await bodyText(c)));
  const request: RecordedRequest = {
    at: new Date().toISOString(),
    method: c.req.method,
    path: c.req.path,
    query: c.req.query(),
    headers: c.req.header(),
    body,
    operation: operationOf(c.req.path, body),
  };
  requests.push(request);
  if (requests.length > MOST_KEPT_REQUESTS) requests.shift();
  await next();
  request.status = c.res.status;
};
