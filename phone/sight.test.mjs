/*
 * Lays out small pages for a phone of 375 by 667 points and checks which faults `lookAt` tells of
 * them. The builders nest nodes into a page; `faultsOf` commits it to a platform's manager and
 * hands that phone to `lookAt`, whose map has the messages as keys. The phones and the tag counter
 * are shared by all tests, so the phones have to be set up before any node is made.
 */
import assert from 'node:assert/strict';
import test from 'node:test';
import { installFabric } from './fabric.mjs';
import { lookAt } from './sight.mjs';

const screen = { width: 375, height: 667, scale: 2, fontScale: 1 };
const edges = { top: 20, bottom: 0 };
const white = 0xffffffff;
const phones = {};
for (const platform of ['ios', 'android']) {
  const fabric = installFabric({ platform, screen, edges, guard: (work) => work(), lead() {} });
  // The global is read straight after its own install, before the next round of the loop installs
  // the other platform.
  phones[platform] = { ...fabric, platform, screen, edges, manager: globalThis.nativeFabricUIManager };
}
/**
 * Nodes for both platforms come from the iOS manager; only the commit in `faultsOf` picks the
 * platform.
 */
const { createNode, appendChild } = phones.ios.manager;
/**
 * Counted up before use, so views start at 2 and each has a tag of its own, by which `lookAt`
 * tells scrollers apart.
 */
let last = 1;

const create = (name, props, children = []) => {
  last += 1;
  const view = createNode(last, name, 1, props, {});
  for (const child of children) appendChild(view, child);
  return view;
};
const view = (props, ...children) => create('RCTView', props, children);
const text = (words, props) =>
  create('RCTText', { fontFamily: 'Area-Semibold', fontSize: 14, lineHeight: 18, ...props }, [
    create('RCTRawText', { text: words }),
  ]);
/**
 * `lookAt` measures how far a list moves by the scroll view's last child, hence the content view
 * in between.
 */
const scroll = (props, ...children) =>
  create('RCTScrollView', { flexGrow: 1, flexShrink: 1, ...props }, [
    create('RCTScrollContentView', {}, children),
  ]);
/**
 * Opaque white has a density of 1, above the 0.9 from which a layer hides texts.
 */
const button = (words, props) => view({ height: 45, backgroundColor: white, ...props }, text(words));
const rows = (count) => Array.from({ length: count }, (_, row) => text(`Row ${row}`, { height: 40 }));

/** What is told of a page below the status bar. */
function faultsOf(platform, children, isOwn = () => false) {
  const { manager, ...phone } = phones[platform];
  // The page has 667 − 40 = 627 points of height: after a view of 630 a button starts at 670,
  // below the foot.
  manager.completeRoot(1, [view({ flex: 1, paddingTop: 40 }, ...children)]);
  return [...lookAt(phone, isOwn).keys()];
}

/**
 * Counts as meant whole by its full stop after more than three words, even where `isOwn` says no.
 */
const sentence = 'We will charge this account once your transfer has been completed.';

// In the last case 20 rows of 40 move up by 800 − 627 = 173 at most: Row 19 gets from 800 to 627,
// still under the button that starts at 622.
for (const [what, fault, ...children] of [
  ['a box that is too low', /^"Harbor" is cut/, view({ height: 12, overflow: 'hidden' }, text('Harbor'))],
  [
    'a text that is given too little height',
    /needs a height of 36, and has 18/,
    text(sentence, { height: 18 }),
  ],
  [
    'a line that is lower than its letters',
    /needs a height of 34, and has 16/,
    text('Ég', { fontSize: 30, lineHeight: 16 }),
  ],
  ['a box that is too narrow', /broken within a word/, view({ width: 30 }, text('Transactions'))],
  ['a sentence on one line', /ends in dots/, text(sentence, { numberOfLines: 1 })],
  ['an amount on one line', /ends in dots/, text('$12,345.67', { width: 50, numberOfLines: 1 })],
  ['a place left of the page', /is cut/, text('Harbor', { marginLeft: -20 })],
  ['two texts in one place', /"Beach" lies over "Harbor"/, text('Harbor'), text('Beach', { marginTop: -12 })],
  ['a button over a text', /"Harbor" lies under/, text('Harbor'), button('Pay', { marginTop: -10 })],
  ['a page that is too long', /"Pay" stands below the foot/, view({ height: 630 }), button('Pay')],
  [
    'the end of a list below a button',
    /"Row 19" lies under/,
    scroll({}, ...rows(20)),
    button('Pay', { marginTop: -45 }),
  ],
]) {
  test(`tells of ${what}`, () => {
    const faults = faultsOf('ios', children);
    assert.equal(faults.length, 1, faults.join());
    assert.match(faults[0], fault);
  });
}

test('tells of the app’s own words that end in dots, and lets a name do so', () => {
  // Built anew for each call, so that no node is put into two pages.
  const name = () => [text('Saltwhistle Fish House', { width: 80, numberOfLines: 1 })];
  assert.deepEqual(faultsOf('ios', name()), []);
  assert.equal(faultsOf('ios', name(), () => true).length, 1);
});

test('says nothing of what can be scrolled to, is folded away, runs through its window or waits beside the page', () => {
  for (const platform of ['ios', 'android']) {
    // The empty 45 points after the rows let Row 19 rise clear of the button, which is as high.
    const children = [
      view({ height: 0, overflow: 'hidden' }, text('Folded')),
      view(
        { height: 20, overflow: 'hidden' },
        view({ width: 2000, transform: [{ translateX: -30 }] }, text('Running')),
      ),
      view({ position: 'absolute', width: 375, transform: [{ translateX: 375 }] }, text('Drawer')),
      scroll({ flexGrow: 0 }, view({ width: 900, alignItems: 'flex-end' }, text('Further on'))),
      scroll({}, ...rows(20), view({ height: 45 })),
      button('Pay', { marginTop: -45 }),
    ];
    assert.deepEqual(faultsOf(platform, children), []);
  }
});
