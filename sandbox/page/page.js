/**
 * Runs the sandbox's control page in the browser. Every 1.5 seconds `refresh` fetches one state
 * from the server and redraws the lists and choices from it. The forms go the other way:
 * `onSubmit` hands a form's fields to an action, which sends them through `call` and returns a
 * sentence for `note` to show, after which the state is fetched again. Because the redrawing goes
 * on while somebody is using the page, the fill functions leave alone whatever has not changed or
 * is already filled.
 */
const byId = (id) => document.getElementById(id);

/**
 * The answer is parsed before its status is looked at, because a refusal carries its explanation
 * as `message` in the JSON. That text becomes the thrown error, which `onSubmit` shows as a note.
 * Without a `body` argument the request is sent without one.
 */
async function call(method, path, body) {
  const answer = await fetch(`/sandbox${path}`, {
    method,
    headers: { 'content-type': 'application/json' },
    body: body && JSON.stringify(body),
  });
  const result = await answer.json();
  if (!answer.ok) throw new Error(result.message);
  return result;
}

let noteTimer;
function note(text) {
  byId('note').textContent = text;
  // A timer left over from an earlier note would blank the new one before its four seconds are up.
  clearTimeout(noteTimer);
  noteTimer = setTimeout(() => note(''), 4000);
}

/** Shows the list anew only when it changed, so that a selection or a focus in it stays. */
function fill(id, items, build) {
  const list = byId(id);
  // The items are compared as JSON with the text kept on the element, so equal data in fresh
  // objects counts as unchanged. What `build` makes of them is not compared.
  const content = JSON.stringify(items);
  if (list.dataset.content === content) return;
  list.dataset.content = content;
  list.replaceChildren(...items.map(build));
}

/** For choices that stay as they are. */
function fillOnce(selector, items, build = (name) => new Option(name)) {
  const select = document.querySelector(selector);
  // A mark on the element decides, not the number of its options, so options that already stand in
  // the list neither prevent the filling nor get lost.
  if (select.dataset.filled) return;
  select.dataset.filled = 'yes';
  select.append(...items.map(build));
}

function element(tag, props, ...children) {
  // Sets properties rather than attributes, which is why handlers such as `onclick` can be passed
  // as functions. The children are appended afterwards, since setting `textContent` later would
  // remove them.
  const made = Object.assign(document.createElement(tag), props);
  made.append(...children);
  return made;
}

const time = (at) => new Date(at).toLocaleTimeString();

function showMessage({ code, to, text, at }) {
  return element(
    'li',
    {},
    element('strong', { textContent: code ?? '✉' }),
    element('div', { textContent: `${to} · ${time(at)}` }),
    element('span', { textContent: text }),
  );
}

function showMember({ name, login, phoneNumber, goodFor }) {
  return element(
    'li',
    {},
    element('b', { textContent: name }),
    element('code', { textContent: login }),
    element('span', { textContent: phoneNumber }),
    element('span', { textContent: goodFor }),
    element('button', {
      type: 'button',
      className: 'quiet',
      textContent: 'Sign in',
      ariaLabel: `Sign in as ${name}`,
      onclick: () => openAppAs(login),
    }),
  );
}

async function openAppAs(login) {
  // The window is opened before anything is awaited, because browsers tend to block one that no
  // longer follows directly from a click. It stays blank until the server knows who signs in next;
  // loading the app sooner could let it ask too early.
  const app = window.open('about:blank');
  await call('POST', '/next-sign-in', { login });
  app.location = byId('app').href;
  note('“Continue” in the app lets this member in.');
}

function showTestCard({ number, goodFor }) {
  return element(
    'li',
    {},
    element('code', { textContent: number }),
    element('span', { textContent: goodFor }),
  );
}

function showHold({ login, card, amount }) {
  const text = `${card}, ${login}`;
  return element(
    'li',
    {},
    element('b', { textContent: `$${amount.toFixed(2)}` }),
    element('span', { textContent: text }),
  );
}

/**
 * A request still under way has no status: it is shown with “…” and is not marked as failed, since
 * the comparison with 400 is then false. Operation and reason take up room only when they are
 * there.
 */
function showRequest({ at, method, path, operation, status, reason }) {
  return element('li', {
    className: status >= 400 ? 'failed' : '',
    textContent: `${time(at)}  ${status ?? '…'}  ${method} ${path}${operation ? `  ${operation}` : ''}${reason ? `  ${reason}` : ''}`,
  });
}

/**
 * Everything besides `on` and `times` is gathered and printed as JSON. With `on` as payment,
 * `times` as 2 and a code of X, the line reads `payment, 2 ×: {"code":"X"}`.
 */
function showFault({ on, times, ...what }) {
  return element('li', { textContent: `${on}, ${times} ×: ${JSON.stringify(what)}` });
}

async function refresh() {
  const state = await call('GET', '/state');
  byId('app').href = state.appUrl;
  byId('password').textContent = state.password;
  byId('lastFour').textContent = state.lastFour;
  byId('listeners').textContent =
    state.listeners === 0
      ? 'No app is listening.'
      : `${state.listeners} running ${state.listeners === 1 ? 'app listens' : 'apps listen'}.`;
  fill('outbox', state.outbox, showMessage);
  fill('members', state.members, showMember);
  fill('requests', state.requests, showRequest);
  fill('testCards', state.testCards, showTestCard);
  fill('statement', state.statement, showHold);
  byId('noHolds').hidden = state.statement.length > 0;
  fill('faults', state.faults, showFault);
  byId('clearFaults').hidden = state.faults.length === 0;
  // Suggests the targets of recent requests, by operation name or else by path. The set drops
  // repetitions and keeps the order of first appearance; `payment` is offered even before any
  // request has come in.
  const seen = [...new Set(state.requests.map(({ operation, path }) => operation ?? path))];
  fill('recent', ['payment', ...seen], (value) => element('option', { value }));
  for (const select of document.querySelectorAll('select[name=login]')) {
    // Filled only while empty, because replacing the options in every round would undo the
    // member's selection.
    if (select.options.length === 0) {
      select.append(...state.members.map(({ name, login }) => new Option(name, login)));
    }
  }
  for (const select of document.querySelectorAll('[data-accounts]')) {
    if (select.options.length > 0) continue;
    // The empty value is falsy, so the push form leaves `accountId` out of its message when this
    // is chosen.
    select.append(new Option('not told', ''));
    select.append(...state.accounts.map(({ name, accountId }) => new Option(name, accountId)));
  }
  const what = document.querySelector('[name=what]');
  if (!what.dataset.codes) {
    what.dataset.codes = 'shown';
    // Each option's value is itself JSON, which the fault form parses and merges into its request.
    what.append(
      ...state.errorCodes.map((code) => new Option(`Refused with ${code}`, JSON.stringify({ code }))),
    );
  }
  const events = document.querySelector('[name=eventName]');
  if (events.options.length === 0) events.append(...state.eventNames.map((name) => new Option(name)));
  fill('liveCards', state.liveCards, ({ virtualCardId, name }) => new Option(name, virtualCardId));
  fill('openParties', state.parties, ({ exclusiveRateId, name, startDate, endDate }) => {
    // A party that has started is labelled with the day it ends, one still to come with the day it
    // starts.
    const isOn = new Date(startDate) < new Date();
    const date = new Date(isOn ? endDate : startDate).toLocaleDateString();
    return new Option(`${name}, ${isOn ? 'until' : 'from'} ${date}`, exclusiveRateId);
  });
  fillOnce('[name=shop]', state.shops);
  fillOnce('[name=currency]', state.currencies);
  fillOnce('[name=reason]', state.declineReasons, (reason) => new Option(`declines: ${reason}`, reason));
  // `querySelector` stops at the first match in the page, so the list in this form needs a
  // selector of its own.
  fillOnce('#spend [name=shop]', state.shops);
  fillOnce('[name=name]', state.challenges, ({ name, displayName }) => new Option(displayName, name));
  const lifetime = document.querySelector('[name=accessTokenSeconds]');
  // Shown as a placeholder and not as a value, so the field stays empty until somebody types, and
  // an empty field changes nothing.
  lifetime.placeholder = state.settings.accessTokenSeconds;
}

/**
 * Binds a form to an action. The fields arrive as strings, and an unticked checkbox does not
 * arrive at all, so actions convert what they need. The state is fetched again only after the
 * action succeeds; if either step throws, the error's message becomes the note.
 */
function onSubmit(id, act) {
  byId(id).addEventListener('submit', async (event) => {
    event.preventDefault();
    const fields = Object.fromEntries(new FormData(event.target));
    try {
      note(await act(fields));
      await refresh();
    } catch (error) {
      note(error.message);
    }
  });
}

const heard = ({ heardBy }) =>
  heardBy === 0 ? 'No app was listening.' : `Sent to ${heardBy} running app${heardBy === 1 ? '' : 's'}.`;

onSubmit('push', async ({ title, body, screen, accountId, picture, opened }) => {
  const data = { title, body };
  if (screen) data.screen = screen;
  if (accountId) data.accountId = accountId;
  // A full address, since the receiving app cannot resolve a path relative to this page.
  if (picture) data.image = `${location.origin}/sandbox/page/picture.png`;
  const message = { data, notification: { title, body } };
  return heard(await call('POST', '/events', { type: 'push', message, opened: Boolean(opened) }));
});

onSubmit('link', async (fields) => {
  const result = await call('POST', '/links', fields);
  Object.assign(byId('linkAddress'), { href: result.url, hidden: false });
  return heard(result);
});

onSubmit('expire', async ({ login }) => {
  await call('POST', '/invitations/expire', { login });
  return 'This member’s invitation has expired.';
});

onSubmit('fault', async ({ on, what, times }) => {
  // The chosen JSON is spread beside the other fields: `times` of "2" and `what` of `{"code":"X"}`
  // send a numeric 2 and a `code` of X.
  await call('POST', '/faults', { on, times: Number(times), ...JSON.parse(what) });
  return 'It will.';
});

onSubmit('lifetime', async ({ accessTokenSeconds }) => {
  if (accessTokenSeconds) {
    await call('PATCH', '/settings', { accessTokenSeconds: Number(accessTokenSeconds) });
  }
  return 'The next tokens live that long.';
});

onSubmit('readsBehind', async ({ seconds }) => {
  // The form speaks of seconds and the setting of milliseconds, so 3 becomes 3000. An empty field
  // counts as 0, which ends the delay.
  await call('PATCH', '/settings', { readsBehindMs: Number(seconds) * 1000 });
  return Number(seconds) ? `Answers are ${seconds} seconds behind.` : 'Answers are up to date.';
});

onSubmit('revoke', async ({ login }) => {
  await call('POST', '/sessions/revoke', { login });
  return 'The next refresh signs this member out.';
});

onSubmit('cardPayment', async ({ amount, fromBalance, ...fields }) => {
  // An empty `fromBalance` spreads to nothing and is left out, whereas a typed 0 is a non-empty
  // string and is sent as the number 0. A declined payment is an ordinary answer with a reason,
  // not an error.
  const { approved, reason } = await call('POST', '/card-payments', {
    ...fields,
    amount: Number(amount),
    ...(fromBalance && { fromBalance: Number(fromBalance) }),
  });
  return approved ? 'Paid.' : `Declined: ${reason}.`;
});

onSubmit('runOut', async () => {
  await call('POST', '/one-time-cards/run-out');
  return 'Every one-time card that was not used has expired.';
});

onSubmit('breakBanks', async ({ login }) => {
  await call('POST', '/bank-link/break', { login });
  return 'The next refresh asks this member to sign in at the bank again.';
});

onSubmit('party', async (fields) => {
  await call('POST', '/parties', fields);
  return 'The app shows it when it next loads the parties.';
});

onSubmit('pendingAction', async (fields) => {
  await call('POST', '/pending-actions', fields);
  return 'The home page shows it when it next loads.';
});

onSubmit('challenge', async (fields) => {
  await call('POST', '/challenges', fields);
  return 'The app shows it when it next loads the challenges.';
});

onSubmit('spend', async ({ login, shop, dollars }) => {
  await call('POST', '/purchases', { login, shop, dollars: Number(dollars) });
  return 'Bought, on some other phone.';
});

onSubmit('identityCheck', async ({ login, finding }) => {
  await call('POST', '/gifts', { login, gifts: { identityCheck: { finding: finding || null } } });
  return 'The next check of this member begins anew.';
});

byId('clearFaults').addEventListener('click', () => call('DELETE', '/faults').then(refresh));
byId('reset').addEventListener('click', async () => {
  await call('POST', '/reset');
  note('The world is as it was at the start.');
  await refresh();
});

function showLinkFields() {
  const kind = document.querySelector('[name=kind]').value;
  for (const field of document.querySelectorAll('[data-for]')) {
    // `data-for` holds the kinds a field belongs to, parted by spaces, so one field can serve
    // several.
    field.hidden = !field.dataset.for.split(' ').includes(kind);
  }
}
document.querySelector('[name=kind]').addEventListener('change', showLinkFields);
// Run once by hand, as no change event fires for the kind selected at the start.
showLinkFields();

async function keepRefreshing() {
  try {
    await refresh();
  } catch {
    byId('listeners').textContent = 'The sandbox has stopped.';
  }
  // Set only after a round has ended, so slow rounds cannot overlap. It also follows a failure,
  // which lets the page recover once the server answers again.
  setTimeout(keepRefreshing, 1500);
}
keepRefreshing();
