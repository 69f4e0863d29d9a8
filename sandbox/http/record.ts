import { MOST_KEPT_REQUESTS, operationOf, parseBody, type RecordedRequest, recordOf } from '../recorder.ts';
import { bodyText, type Middleware } from './env.ts';

/** What proves who a member is: nobody may read it afterwards. */
const identityProofs = ['last4SSN', 'idImage', 'selfieImage', 'picture'];

/** A request as a log may show it. */
function withoutSecrets(body: unknown) {
  if (typeof body === 'string') {
    return body.replace(/(cc_number=)\d*(\d{4})/, '$1…$2').replace(/(cc_cvv=)\d+/, '$1…');
  }
  const secret = identityProofs.filter((name) => recordOf(body)[name]);
  if (secret.length === 0) return body;
  return { ...recordOf(body), ...Object.fromEntries(secret.map((name) => [name, '…'])) };
}

export const recordRequests: Middleware = async (c, next) => {
  const { requests } = c.get('sandbox');
  const body = withoutSecrets(parseBody(await bodyText(c)));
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
  if (request.status >= 400) {
    const answer = await c.res
      .clone()
      .json()
      .catch(() => undefined);
    request.reason = answer?.errors?.[0]?.message ?? answer?.msg;
  }
};
