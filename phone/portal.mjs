/** The sign-in portal's pages in the phone's browser. Node's own fetch is gone: the phone has taken its place. */
import http from 'node:http';

export const login = 'ada@zelto.test';

/** Signs in there, and answers the address with which the browser comes back to the app: none while the member closes it. */
export const createPortal = (sandbox, browser) => async (address) => {
  browser.address = address;
  if (browser.isClosed || !address.includes('/portal')) return undefined;
  const query = address.slice(address.indexOf('?'));
  const send = (path, fields) =>
    new Promise((resolve, reject) => {
      const headers = { 'content-type': 'application/x-www-form-urlencoded' };
      const options = { method: 'POST', headers, agent: false };
      const request = http.request(`${sandbox.url}${path}${query}`, options, (answer) => {
        let text = '';
        answer.setEncoding('utf8').on('data', (part) => {
          text += part;
        });
        answer.on('end', () => resolve({ text, to: answer.headers.location }));
      });
      request.on('error', reject).end(String(new URLSearchParams(fields)));
    });
  const { text, to } = await send('/portal/sign-in', { login, password: 'sandbox1' });
  const [, token] = /name="token" value="([^"]+)"/.exec(text) ?? [];
  return token ? (await send('/portal/code', { token, code: await sandbox.lastCode() })).to : to;
};
