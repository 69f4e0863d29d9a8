/** What a member does on the phone, one part after the other. */
import { isDeepStrictEqual } from 'node:util';
import { seedId } from '../sandbox/world/ids.ts';
import { calls, expected } from './adapters.mjs';
import { createPortal, login } from './portal.mjs';

/** Pages in another navigator than the main one. */
const navigators = {
  DrawerNavStack: 'drawerRoutes',
  TabHome: 'homeRoutes',
  TabMaximize: 'maximizeRoutes',
  TabParty: 'partyRoutes',
  TabPay: 'shopRoutes',
  Wallet: 'walletRoutes',
  SocialStack: 'socialRoutes',
};

/** The member allows nothing, and the phone asks no more. */
function refuse(answers) {
  const no = () => ({ status: 'denied', granted: false, canAskAgain: false, expires: 'never' });
  const questions = {
    ExpoNotificationPermissionsModule: [''],
    ExpoContactsNext: [''],
    ExponentImagePicker: ['Camera', 'MediaLibrary'],
    ExpoLocation: ['Foreground', 'Background'],
  };
  for (const [module, kinds] of Object.entries(questions)) {
    answers[module] ??= {};
    for (const kind of kinds) {
      answers[module][`get${kind}PermissionsAsync`] = no;
      answers[module][`request${kind}PermissionsAsync`] = no;
    }
  }
  if (answers.PermissionsAndroid) {
    answers.PermissionsAndroid = {
      checkPermission: async () => false,
      requestPermission: async () => 'never_ask_again',
      requestMultiplePermissions: async (names) =>
        Object.fromEntries(names.map((name) => [name, 'never_ask_again'])),
    };
  }
  answers.ExpoLocation.getCurrentPositionAsync = () => Promise.reject(new Error('Not authorized'));
}

/** Links may open these as they are, so they need nothing. Each comes with what opens it. */
function linkedPages(own) {
  const { navigate } = own('NavigationService', 'navigate');
  const pages = new Map();
  for (const [navigator, table] of [['', 'mainRoutes'], ...Object.entries(navigators)]) {
    for (const { name, fromLinks } of own(table, 'map')) {
      if (fromLinks === 'never' || pages.has(name)) continue;
      const inside = { screen: name, params: {}, initial: false };
      pages.set(name, () => (navigator ? navigate(navigator, inside) : navigate(name)));
    }
  }
  return pages;
}

/** What comes after the app has ended, each in a process of its own. */
export const laterStarts = {
  async 'second start'({ phone, see }) {
    phone.open();
    await see('Home');
  },
  /** A phone that is busy with the start tells the link late. */
  async 'start by a link'({ phone, platform, see }) {
    phone.answers[platform === 'ios' ? 'LinkingManager' : 'IntentAndroid'].getInitialURL = async () => {
      await phone.wait(400);
      return 'zizavuvu://p2p_transaction?p2pTransactionId=1';
    };
    phone.open();
    await see('We could not load this transfer.');
  },
  async 'start without a network'({ phone, see }) {
    phone.answers.RNCNetInfo.getCurrentState = async () => ({ type: 'none', isConnected: false });
    phone.open();
    await see('We could not load this. Please check your connection.');
    // The app has begun to listen only now, and hears first how things stand.
    await phone.wait(300);
    phone.line.isCut = false;
    phone.tell('netInfo.networkStatusDidChange', {
      type: 'wifi',
      isConnected: true,
      isInternetReachable: true,
    });
    await see('Earn now, spend later');
  },
  async refusals({ phone, platform, own, press, see, until }) {
    refuse(phone.answers);
    phone.open();
    await see('Home');
    // An iPhone tells at once that it asks no more, Android only whoever asks.
    if (platform === 'android') {
      own('NavigationService', 'navigate').navigate('InviteContacts');
      await press('Okay');
    }
    const settings = () => phone.opened.pop() === 'settings';
    const denied = () => phone.alerts.pop()?.alert.message === 'Access to camera has been denied';
    for (const [page, button, isTold] of [
      ['InviteContacts', 'Allow', settings],
      ['FindFriends', 'Sync your contacts', settings],
      ['EnablePushNotifications', 'Enable notifications', settings],
      ['IDTypeSelection', 'Passport', denied],
    ]) {
      own('NavigationService', 'navigate').navigate(page);
      await press(button);
      await until(isTold, () => `"${button}" leads nowhere once the phone asks no more.`);
    }
  },
  /** Android leaves the page open behind the app, and whoever fetched their code finishes it there. */
  async 'signing in after a look at the app'({ phone, sandbox, browser, press, see, until }) {
    browser.isClosed = true;
    phone.open();
    await press('Continue');
    const left = await until(
      () => browser.address,
      () => 'No page to sign in opens.',
    );
    await see('Continue');
    phone.tell('url', { url: await createPortal(sandbox, {})(left) });
    await see('Home');
  },
  /** Any app can send such an address while the portal is open, with the tokens of its own account. */
  async 'a stranger’s answer to the sign-in page'({ phone, sandbox, press, see, until }) {
    const { accessToken, refreshToken } = await sandbox.signIn('ben@zelto.test');
    let page;
    phone.answers.ExpoWebBrowser.openBrowserAsync = (address) => {
      page = address;
      const url = `zelto://?accessToken=${accessToken}&refreshToken=${refreshToken}`;
      globalThis.setTimeout(() => phone.tell('url', { url }), 0);
      return { type: 'opened' };
    };
    phone.open();
    await press('Continue');
    const { alert, answer } = await until(
      () => phone.alerts.pop(),
      () => 'Nobody is asked whose account it is.',
    );
    if (alert?.title !== 'Log in as Ben Okafor?') throw new Error(`Nobody is asked, but: ${alert?.title}`);
    answer('buttonClicked', alert.buttonNegative === 'Not me' ? -2 : -1);
    await phone.wait(1000);
    await see('Continue');
    // The page's own answer still counts.
    phone.tell('url', { url: await createPortal(sandbox, {})(page) });
    await see('Ada Moreno');
  },
  /** The keychain outlives the app there. */
  async 'the next installation'({ phone, see }) {
    phone.open();
    await see('Your money on max');
  },
  /** Whoever is new comes back from the portal to sign in with Apple. */
  async 'sign-up'({ phone, sandbox, press, see, go, note }) {
    phone.answers.ExpoWebBrowser.openAuthSessionAsync = (address) => {
      const state = new URL(address).searchParams.get('state');
      return { type: 'success', url: `zelto://?loginWithPassword=true&loginWithApple=true&state=${state}` };
    };
    phone.open();
    await press('Continue');
    await phone.type(await see('Phone number'), '2135550155');
    await phone.type(await go('Next', 'Code of 6 digits'), await sandbox.lastCode('+12135550155'));
    await phone.type(await go('Next', 'Email address'), 'avery@zelto.test');
    await phone.type(await go('Next', 'First Name'), 'Avery');
    await phone.type(await go('Next', 'Last Name'), 'Ames');
    await go('Next', 'Enter your birthday');
    await phone.settle();
    const wheel = phone.views().findLast(({ props }) => props.snapToInterval);
    if (await phone.fling(wheel, 600)) note('The wheel of the years jumps back while it turns.');
    await press('1990');
    await go('Next', 'Skip');
    await go('Skip', 'I have read and accept');
    await press('I have read and accept');
    await see('Home');
  },
};

export const parts = {
  async 'first screen'({ phone, see }) {
    phone.open();
    await see('Your money on max');
  },
  async 'closing the sign-in page'({ phone, browser, press, until }) {
    browser.isClosed = true;
    await press('Continue');
    await until(
      () => browser.address,
      () => 'No page to sign in opens.',
    );
    // What the app makes of it.
    await phone.wait(1000);
    browser.isClosed = false;
  },
  async 'signing in'({ phone, sandbox, press, see, judgeCursor }) {
    const bankAccounts = [{ dollars: 500, accountName: 'Smart Access Checking' }];
    await sandbox.give(login, {
      cash: 12_345.67,
      bankAccounts,
      bankCards: [{ lastFourDigits: '4242' }],
      purchases: {},
    });
    await phone.wait(300);
    await press('Continue');
    for (const tab of ['Home', 'Discover', 'Parties', 'Maximize']) await see(tab);
    await phone.settle();
    await judgeCursor();
  },
  async 'away and back'({ phone, platform, see }) {
    for (const app_state of ['inactive', 'background', 'active']) {
      phone.tell('appStateDidChange', { app_state });
      await phone.wait(300);
    }
    phone.tell('url', { url: 'zizavuvu://p2p_transaction' });
    await phone.wait(500);
    if (platform === 'android') phone.tell('hardwareBackPress');
    phone.tell('networkStatusDidChange', {});
    await phone.wait(500);
    await see('Home');
  },
  async 'the parties on offer'({ go, press, perceive }) {
    await go('Parties', 'Earn more together');
    await perceive();
    await press('Home');
  },
  /** React Native's own handler shows it to developers. From members it would take the app. */
  async 'an error that nobody catches'({ phone, see }) {
    if (globalThis.__DEV__) return;
    let isCrash = false;
    phone.answers.NativeRNFBTurboCrashlytics.recordErrorPromise = async () => {
      isCrash = true;
    };
    globalThis.setTimeout(() => {
      throw new Error('A press went wrong.');
    }, 0);
    await phone.wait(100);
    await see('Home');
    if (isCrash) throw new Error('The crash reporter counts it as a crash.');
  },
  async 'later starts'({ platform, sandbox, startAgain }) {
    startAgain('second start');
    startAgain('start by a link');
    startAgain('start without a network', { isCut: true });
    // The app may have told of the network's failures once it was back.
    await sandbox.forgetRequests();
    startAgain('refusals');
    if (platform === 'android') {
      startAgain('signing in after a look at the app', { disk: [], keychain: [] });
      startAgain('a stranger’s answer to the sign-in page', { disk: [], keychain: [] });
    } else startAgain('the next installation', { disk: [] });
    // Android has no Apple to sign in with.
    if (platform === 'ios') startAgain('sign-up', { disk: [], keychain: [] });
  },
  async purchase({ phone, platform, see, press, go, say, until }) {
    await press('Discover');
    await phone.type(await go('Search stores', 'Search a store'), 'Harbor Coffee');
    await phone.wait(1500);
    await go('Harbor Coffee', 'Purchase a gift card');
    await go('Purchase a gift card', 'Enter a gift card amount');
    for (const key of '25') await press(key);
    const key = await see('0');
    await go('Review', 'Confirm payment');
    // Android's screen reader may still be on the key.
    phone.click(key);
    await phone.wait(500);
    await see('$25.00');
    if (phone.find('$250.00')) throw new Error('A key below the sheet changes what is being confirmed.');
    if (platform === 'android') {
      phone.click(await see('Who can see this?'));
      phone.click(await see('Private'));
      await until(
        () => !phone.find('Private'),
        () => 'A window over the sheet takes no press of a screen reader.',
      );
    }
    await go('Confirm payment', '0 of 4 digits entered');
    for (const key of '1234') await press(key);
    await go('Set up later in Privacy & Security', 'Done');
    say(`    ${phone.texts().findLast((text) => /^6006/.test(text))}`);
  },
  /** Why it was declined comes in a window, over a page that has just come to the front. */
  async 'a declined payment'({ phone, sandbox, own, press, go }) {
    await sandbox.fault({ on: 'payment', code: 'BC-0004' });
    own('NavigationService', 'navigate').navigate('MerchantDetails', { merchantId: seedId('Harbor Coffee') });
    await go('Purchase a gift card', 'Enter a gift card amount');
    for (const key of '25') await press(key);
    await go('Review', 'Confirm payment');
    await go('Confirm payment', 'Your bank declined this transaction');
    await phone.wait(1000);
    // What the app has told its backend of it was asked for.
    await sandbox.forgetRequests();
  },
  async withdrawal({ own, press, go, decline }) {
    own('NavigationService', 'navigate').navigate('WithdrawLanding');
    await go('Smart Access Checking...', 'Enter your withdraw total');
    for (const key of '20') await press(key);
    await go('Review', 'Confirm withdrawal');
    // The PIN of the purchase still counts.
    await go('Confirm withdrawal', 'Transfer Initiated');
    await decline();
    await press('Continue');
  },
  /** The warning against paying twice is said to its end: a cursor that is sent elsewhere would cut it off. */
  async 'a payment without an answer'({ phone, sandbox, own, press, go, cursor }) {
    await sandbox.fault({ on: 'withdrawMoney', status: 503 });
    own('NavigationService', 'navigate').navigate('WithdrawLanding');
    await go('Smart Access Checking...', 'Enter your withdraw total');
    for (const key of '20') await press(key);
    await go('Review', 'Confirm withdrawal');
    await go('Confirm withdrawal', 'We couldn’t confirm this.');
    await phone.wait(2500);
    if (!/may have gone through/.test(cursor()))
      throw new Error(`A cursor that is led to "${cursor()}" cuts off the warning.`);
    // What the app has told its backend of it was asked for.
    await sandbox.forgetRequests();
  },
  async party({ phone, sandbox, own, press, go, until }) {
    const spent = { spendLimitCents: 10_000, ownSpentCents: 7000, spentCents: 20_000, crowd: 5 };
    const party = { shop: 'Sunday Skin', from: -1, to: 1, isJoined: false, tiers: [[9, 500]], ...spent };
    await sandbox.give(login, { parties: { skin: party } });
    own('NavigationService', 'navigate').navigate('Party', { partyId: seedId('skin') });
    await until(
      () => phone.isClockWhite(),
      () => 'Clock and battery are black on a dark page.',
    );
    await go('Join party', "You're in!");
    // By then the page below would have led a cursor to its heading.
    await phone.wait(1000);
    await press('Dismiss');
    await press('Buy $30');
    await go('Continue', 'Confirm payment');
    await go('Confirm payment', 'Online only');
  },
  async camera({ phone, own, see, go, press, until }) {
    const { navigate } = own('NavigationService', 'navigate');
    for (const [page, next] of [
      ['IDVerificationScreen', 'Continue to take selfie'],
      ['IDSelfieScreen', 'Got it'],
    ]) {
      navigate(page, { country: 'US', documentType: 'passport' });
      await see('Take photo');
      const camera = await until(
        () => phone.views().findLast(({ name }) => /ExpoCamera/.test(name)),
        () => 'The camera does not come.',
      );
      phone.emit(camera, 'topCameraReady');
      await go('Take photo', next);
    }
    await press('Got it');
  },
  async adapters({ phone, platform, own, at, fail }) {
    const wanted = expected(platform);
    for (const [name, method, ...rest] of calls) {
      const only = rest.at(-1)?.only;
      if (only && only !== platform) continue;
      at(`${name}.${method ?? ''}`);
      const adapter = own(name, method);
      const args = only ? rest.slice(0, -1) : rest;
      try {
        const answer = method ? adapter[method](...args) : adapter(...args);
        const said = await Promise.race([
          answer,
          phone.wait(5000).then(() => Promise.reject(new Error('No answer.'))),
        ]);
        const right = wanted[`${name}.${method}`];
        if (right && !isDeepStrictEqual(said, right)) throw new Error(`It answers ${JSON.stringify(said)}.`);
      } catch (error) {
        // What a build without keys, or this phone, says no to, it says in a sentence.
        if (!/^Error: (This build|The phone|Phones|Only https)/.test(String(error))) fail(error, false);
      }
    }
  },
  async pages({ phone, own, at, note, press, say, perceive, judgeCursor, hasField, judgeKeyboard }) {
    const { popToTop } = own('NavigationService', 'navigate');
    const pages = linkedPages(own);
    for (const [name, open] of pages) {
      at(`page ${name}`);
      open();
      await phone.settle();
      await perceive();
      await judgeCursor();
      if (hasField()) await judgeKeyboard();
      phone.swipe();
      if (phone.find('Whoops!')) {
        note('cannot be drawn');
        await press('Try again');
      }
      // The more pages are open, the longer each drawing takes.
      popToTop();
    }
    say(`    ${pages.size} pages`);
  },
  async 'signing out'({ own, go }) {
    own('NavigationService', 'navigate').navigate('Home');
    await go('Accounts', 'Log out');
    await go('Log out', 'Your money on max');
  },
};

/** These would end the session, or leave the app. */
const leavesApp = /^(log out|delete account|sign out)/i;

/** What takes minutes, and runs only when it is named. */
export const longParts = {
  /** Leads to the sheets, questions and pages that no link opens. Buttons of the same name are pressed once. */
  async 'every button'({ phone, own, at, say, buttons, perceive }) {
    const { popToTop } = own('NavigationService', 'navigate');
    const pressed = new Set();
    for (const [name, open] of linkedPages(own)) {
      const openAnew = async () => {
        popToTop();
        open();
        await phone.settle();
      };
      await openAnew();
      for (const button of buttons().filter((one) => !pressed.has(one) && !leavesApp.test(one))) {
        pressed.add(button);
        at(`page ${name}, "${button.slice(0, 40)}"`);
        await openAnew();
        const view = phone.find(button);
        if (!view) continue;
        await phone.press(view);
        // A sheet takes this long to slide in.
        await phone.wait(400);
        await phone.settle();
        await perceive();
      }
    }
    say(`    ${pressed.size} buttons`);
  },
};
