/*
 * Renders the HTML of each portal step on the server and puts the same frame around all of them. A
 * route picks the step and passes its data; the form posts back with the same query string, so the
 * address and, in later steps, a hidden token are what tie the steps together. Text goes through
 * the `html` tag, which escapes it, while `raw` is kept for the stylesheet and the values inside
 * the script. The last page has no form: its script hands the result to the window that opened it.
 */
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { html, raw } from 'hono/html';
import { sandboxFolder } from '../folder.ts';

/**
 * Read once, while the module loads: a missing stylesheet stops the import, and an edited one
 * shows only after the module is loaded again.
 */
const style = readFileSync(join(sandboxFolder, 'portal/style.css'), 'utf8');

type Html = ReturnType<typeof html>;

/** The frame of the pages that a member visits outside the app. `owner` is whose page it is. */
export function page(title: string, content: Html, owner = 'zelto') {
  // The tag escapes plain strings such as the title but leaves content that it built itself as it
  // is. The stylesheet needs `raw`, because browsers do not decode entities inside a style
  // element, and an escaped quote would break its rules.
  return html`<!doctype html>
    <html lang="en">
      <head>
        <meta charset="utf-8" />
        <meta name="viewport" content="width=device-width, initial-scale=1, viewport-fit=cover" />
        <title>${title}</title>
        <link rel="icon" href="data:," />
        <link rel="stylesheet" href="/sandbox/page/common.css" />
        <style>${raw(style)}</style>
      </head>
      <body>
        <main>
          <div class="logo">${owner}</div>
          ${content}
        </main>
      </body>
    </html>`;
}

/** `query` is the one with which the app opened the portal: every step carries it on. */
export interface Step {
  /**
   * Either empty or with its leading question mark, as `URL.search` gives it, so the pages append
   * it straight to a path.
   */
  query: string;
  error?: string;
  /**
   * Keyed by the names of the inputs. The password inputs take nothing from here, so a password
   * has to be typed again after a failure.
   */
  values?: Record<string, string>;
}

const alert = (error?: string) => (error ? html`<div class="error" role="alert">${error}</div>` : '');

export const signInPage = ({ query, error, values = {} }: Step) =>
  page(
    'Log in to Zelto',
    html`<h1>Good to see you.</h1>
      <form method="post" action="/portal/sign-in${query}">
        ${alert(error)}
        <label>Email or phone
          <input name="login" value="${values.login ?? ''}" autocomplete="username" autocapitalize="none" required />
        </label>
        <label>Password
          <input name="password" type="password" autocomplete="current-password" required />
        </label>
        <button>Log in</button>
        <p class="switch"><a href="/portal/password${query}">Forgot your password?</a></p>
      </form>
      <div class="card">
        <a class="button quiet" href="/portal/apple${query}">Sign in with Apple</a>
        <a class="button quiet" href="/portal/password${query}">Use my password in the app</a>
      </div>
      <p class="switch">New to Zelto? <a href="/portal/sign-up${query}">Create an account</a></p>`,
  );

/**
 * With an inviter the refer code field is left out, so the posted form has no `referralCode` at
 * all; without one, an untouched field arrives as an empty string. The sign-up route relies on
 * this difference. The checkbox has no name: the browser insists on the tick but sends nothing of
 * it.
 */
export const signUpPage = ({ query, error, values = {}, inviter }: Step & { inviter?: string }) =>
  page(
    'Join Zelto',
    html`<h1>Spend and earn, together.</h1>
      ${inviter ? html`<p>${inviter} invited you.</p>` : ''}
      <form method="post" action="/portal/sign-up${query}">
        ${alert(error)}
        <div class="pair">
          <label>First name
            <input name="firstName" value="${values.firstName ?? ''}" autocomplete="given-name" required />
          </label>
          <label>Last name
            <input name="lastName" value="${values.lastName ?? ''}" autocomplete="family-name" required />
          </label>
        </div>
        <label>Email
          <input name="emailAddress" type="email" value="${values.emailAddress ?? ''}" autocomplete="email" required />
        </label>
        <label>Mobile number
          <input name="phoneNumber" type="tel" value="${values.phoneNumber ?? ''}" autocomplete="tel" required />
        </label>
        <label>Date of birth
          <input name="dateOfBirth" type="date" value="${values.dateOfBirth ?? ''}" autocomplete="bday" required />
        </label>
        <label>Password, at least 6 characters
          <input name="password" type="password" minlength="6" autocomplete="new-password" required />
        </label>
        ${
          inviter
            ? ''
            : html`<label>Refer code, if you have one
              <input name="referralCode" value="${values.referralCode ?? ''}" autocapitalize="characters" />
            </label>`
        }
        <label class="agree"><input type="checkbox" required /> I have read and accept the member terms</label>
        <button>Create my account</button>
      </form>
      <p class="switch">Already a member? <a href="/portal${query}">Log in</a></p>`,
  );

/**
 * The hidden token names the proof that the code is checked against, so a page shown again after a
 * wrong code must carry the same one. `to` is printed as given: the caller decides how much of it
 * to reveal.
 */
export const codePage = ({ query, error, token, to }: Step & { token: string; to: string }) =>
  page(
    'Enter your code',
    html`<h1>Enter your 6-&NoBreak;digit code.</h1>
      <p>We sent it to ${to}.</p>
      <form method="post" action="/portal/code${query}">
        ${alert(error)}
        <input type="hidden" name="token" value="${token}" />
        <label>Code
          <input name="code" inputmode="numeric" pattern="[0-9]{6}" maxlength="6" autocomplete="one-time-code" required />
        </label>
        <button>Continue</button>
      </form>
      <p class="switch"><a href="/portal${query}">Start again</a></p>`,
  );

/**
 * Takes no error, because the route answers a refused password with the sign-in page instead of
 * this one.
 */
export const newPasswordPage = ({ query, token }: { query: string; token: string }) =>
  page(
    'Set a new password',
    html`<h1>Set your new password.</h1>
      <p>It needs at least 6 characters.</p>
      <form method="post" action="/portal/new-password${query}">
        <input type="hidden" name="token" value="${token}" />
        <label>New password
          <input name="password" type="password" minlength="6" autocomplete="new-password" required />
        </label>
        <button>Save and log in</button>
      </form>`,
  );

/** Hands the app its result and closes. In a browser nothing catches `zelto://`, so the page that opened this one is told the address. */
export const returnPage = (message: { type: string; [field: string]: string }, origin: string) => {
  const safe = (value: unknown) => raw(JSON.stringify(value).replaceAll('<', '\\u003c'));
  // A popup has an opener, a frame only a parent. The browser delivers the message only if that
  // window has the given origin, and it has to be posted before the window closes.
  return page(
    'Back to Zelto',
    html`<h1>You’re all set.</h1>
      <p>You can close this page and go back to the app.</p>
      <script>
        (window.opener ?? window.parent).postMessage(${safe(message)}, ${safe(origin)});
        window.close();
      </script>`,
  );
};
