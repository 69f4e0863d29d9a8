/*
 * Lists the gallery's sections, each with its name, a line about it, whether it fills the screen,
 * and a lazy page. Nothing of a section is imported until its page is first rendered; then `load`
 * runs, and SectionPage shows a spinner while it waits and the error if it fails. The index, the
 * address and the tests all work from this list, so an entry added here appears in all three. The
 * name serves as key and address, and a lookup takes the first match, so it must be unique.
 */
import { type ComponentType, lazy } from 'react';

/** One page of the gallery. Its code is loaded when it opens, so a broken section leaves the others usable. */
function section(
  name: string,
  about: string,
  load: () => Promise<ComponentType>,
  /** It scrolls by itself, or not at all. */
  fillsScreen = false,
) {
  // `lazy` wants a module with a `default`, while the sections export by name, so the component is
  // wrapped: Colours becomes { default: Colours }. `lazy` keeps its first outcome: a section
  // opened again is not loaded again, and a failed load stays failed until the browser reloads. It
  // is called once for each entry, as the list is built; called while rendering, it would make a
  // new component type each time and the section would lose its state.
  return { name, about, fillsScreen, Page: lazy(async () => ({ default: await load() })) };
}

/** In the order of the index. `/gallery?section=Colours` opens one directly. */
export const sections = [
  section('Colours', 'The palette, and the scales of the first generation', async () => {
    // The path is written out in each entry, since bundlers read it there to split the section's
    // code off; one put together from the name could not be followed in the same way.
    return (await import('./sections/Colours')).Colours;
  }),
  section('Gradients', 'The 32 themes, each in its two directions', async () => {
    // Taking the export by its name lets the type checker notice when the section's component is
    // renamed.
    return (await import('./sections/Gradients')).Gradients;
  }),
  section('Text styles', 'All sizes and weights, with their short names', async () => {
    return (await import('./sections/TextStyles')).TextStyles;
  }),
  section('Icons', 'Own drawings, the icon font, published fonts', async () => {
    return (await import('./sections/Icons')).Icons;
  }),
  section('Pictures', 'By family', async () => (await import('./sections/Pictures')).Pictures),
  section('Gradient effects', 'Frames, text and the loading shimmer', async () => {
    return (await import('./sections/GradientEffects')).GradientEffects;
  }),
  section('Buttons', 'The current family: pills, circles, labels and steppers', async () => {
    return (await import('./sections/Buttons')).Buttons;
  }),
  section('Older buttons', 'The first generation, in 42 colour themes', async () => {
    return (await import('./sections/OlderButtons')).OlderButtons;
  }),
  section('Labels', 'Badges in theme and status colours', async () => {
    return (await import('./sections/Labels')).Labels;
  }),
  section('Avatars', 'Members, merchants and their initials', async () => {
    return (await import('./sections/Avatars')).Avatars;
  }),
  section('Progress', 'Bars and rings', async () => {
    return (await import('./sections/Progress')).Progress;
  }),
  section(
    'Chart and slider',
    'Areas with a marker that follows the finger, and a rolling figure',
    async () => {
      // Without the last argument the page goes into the gallery's own ScrollView, with its
      // padding. It needs a height from its contents then, as there is no fixed one for `flex: 1`
      // to fill.
      return (await import('./sections/Charts')).Charts;
    },
  ),
  section('Panels', 'Spinners, loaders, notices and check lists', async () => {
    return (await import('./sections/Panels')).Panels;
  }),
  section('Not known yet', 'A figure, a row, a list and a picture before they have come', async () => {
    return (await import('./sections/NotKnownYet')).NotKnownYet;
  }),
  section(
    'Moving money',
    'What plays while a payment is on its way',
    async () => (await import('./sections/MovingMoney')).MovingMoney,
    true,
  ),
  section('Pages', 'The page frame, cards, dividers and tabs', async () => {
    return (await import('./sections/Pages')).Pages;
  }),
  section(
    'Dark pages',
    'Bars, buttons, fields, sheets and lists where parties show them',
    async () => (await import('./sections/DarkPages')).DarkPages,
    true,
  ),
  section(
    'Scrolling page',
    'A long text under a fading header',
    async () => (await import('./sections/ScrollingPage')).ScrollingPage,
    true,
  ),
  section(
    'Long list',
    '5,000 rows that load page by page, empty, and offline',
    async () => (await import('./sections/LongList')).LongList,
    true,
  ),
  section('Rows', 'List rows and menu items', async () => (await import('./sections/Rows')).Rows),
  section('Cards', 'Banners, content cards and bank cards', async () => {
    return (await import('./sections/Cards')).Cards;
  }),
  section(
    'Challenges',
    'What they pay, how far they are, and the steps of the account set-up',
    async () => (await import('./sections/Challenges')).Challenges,
    true,
  ),
  section(
    'Payment card',
    'Hidden and shown, in every state, and on its way into the phone’s wallet',
    async () => {
      // The file need not be called like the section: 'Payment card' loads PaymentCards. Renaming
      // the file leaves the address alone, while renaming the section changes it.
      return (await import('./sections/PaymentCards')).PaymentCards;
    },
  ),
  section(
    'Profiles and posts',
    'Who somebody is, what they earned, and the picture they choose',
    async () => {
      return (await import('./sections/Social')).Social;
    },
  ),
  section('Stack of cards', 'Swiped to either side, one, three and loading', async () => {
    return (await import('./sections/CardStack')).CardStack;
  }),
  section(
    'Article',
    'A gradient head with a picture, under a bar that comes by scrolling',
    async () => (await import('./sections/Article')).Article,
    true,
  ),
  section(
    'Plain article',
    'A pale head, paragraphs and picture cards',
    async () => (await import('./sections/PlainArticle')).PlainArticle,
    true,
  ),
  section('Inputs', 'A form with errors, a one-time code, search', async () => {
    return (await import('./sections/Inputs')).Inputs;
  }),
  section(
    'Amounts',
    'An amount typed on the keypad',
    async () => (await import('./sections/Amounts')).Amounts,
    true,
  ),
  section(
    'Amounts under limits',
    'What members of the sandbox may move, and what explains it',
    async () => (await import('./sections/AmountLimits')).AmountLimits,
    true,
  ),
  section(
    'Funding sources',
    'Rows, badges, the balance beside them',
    async () => (await import('./sections/FundingSources')).FundingSources,
    true,
  ),
  section(
    'What may pay',
    'The funding sources of members of the sandbox, and what a payment costs',
    async () => (await import('./sections/PayingSources')).PayingSources,
    true,
  ),
  section(
    'Paying',
    'What pays under an amount, and the sheet that confirms it',
    async () => (await import('./sections/Paying')).Paying,
    true,
  ),
  section(
    'Pending actions',
    'What the backend asks of a member, and where a press leads',
    async () => (await import('./sections/PendingActions')).PendingActions,
    true,
  ),
  section('Widgets', 'Countdown, ticker, tabs, tags and notes', async () => {
    return (await import('./sections/Widgets')).Widgets;
  }),
  section(
    'Headers',
    'Navigation bars and page headers',
    async () => (await import('./sections/Headers')).Headers,
    true,
  ),
  section('Sheets', 'Everything that opens above a page', async () => {
    return (await import('./sections/Sheets')).Sheets;
  }),
  section(
    'Prompt sheets',
    'What the app-wide sheet asks the member for',
    async () => (await import('./sections/PromptSheets')).PromptSheets,
    true,
  ),
  section(
    'Alerts',
    'The banner at each level, the full-screen page',
    async () => (await import('./sections/Alerts')).Alerts,
    true,
  ),
  section('Tips and folds', 'Tooltips, a folding section, turning pages', async () => {
    return (await import('./sections/Tips')).Tips;
  }),
  section(
    'Stories, video and web pages',
    'What plays or loads over the whole screen',
    async () => (await import('./sections/Media')).Media,
    true,
  ),
];

/**
 * Derived from what `section` returns, so a field added there is known wherever sections are used.
 * `name` is a plain string in it, not a union of the names, so the compiler does not catch a
 * misspelt one.
 */
export type Section = (typeof sections)[number];
