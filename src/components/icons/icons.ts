/*
 * Builds the app's drawings from their shapes, sorts them into families, and joins the families
 * into one flat table for lookup by name. Each call of `family` makes new components, once, when
 * the module loads. `drawings` holds only what can be rendered as a component; the pictures in
 * `fullColor` and `wallet` are image sources and join only in `icons`. The order matters: a family
 * has to stand above whatever reads it, and in the flat table a later family wins over an earlier
 * one.
 */
import { colors } from '@/theme/colors';
import { drawing, type IconDrawing } from './Drawing';
import type { ShapeName } from './shapes';

/** Drawings that go by the name of their shape. */
function family<Name extends ShapeName>(...names: Name[]) {
  // `Object.fromEntries` forgets which keys it was given; the cast brings them back, so a misspelt
  // member fails the type check.
  return Object.fromEntries(names.map((name) => [name, drawing(name)])) as Record<Name, IconDrawing>;
}

export const actions = family('MoreHorizontal', 'PlayFilled');

/**
 * `Timer` is also in `otherIcons`. The two are separate components of the same shape, and by name
 * alone the later one is found.
 */
export const expressiveIcons = family('ColumnBuilding', 'DoorWings', 'Timer');

/**
 * Has to stand above `navigation`, which takes `InfoOutline` from here while the module loads.
 */
export const libraryIcons = family('DebitCard', 'InfoOutline', 'Lock', 'Play', 'PlayCircleFilled');

/**
 * `Info` is the very component of `InfoOutline` under a second name. `QuestionWhite` has the shape
 * of `Question` but falls back on white instead of the ground's text colour; a colour given as a
 * property or in the style still wins.
 */
export const navigation = {
  ...family(
    'ArrowDown',
    'ArrowLeft',
    'ArrowRight',
    'ArrowUp',
    'Check',
    'ChevronDown',
    'ChevronRight',
    'ChevronSharpRight',
    'ChevronUp',
    'CircleChevronRight',
    'Close',
    'Plus',
    'QRCode',
    'Question',
  ),
  Info: libraryIcons.InfoOutline,
  QuestionWhite: drawing('Question', colors.quarla.functional.white),
};

export const securityAndPrivacy = family('CircularLockSmile', 'CloseEye', 'Eye');

/**
 * `WarpedCheck` is also what `Icon` draws for a name that no family holds, so it cannot be removed
 * from here alone.
 */
export const status = family(
  'AlertFilled',
  'AlertTriangle',
  'AlertTriangleOutline',
  'Bell',
  'Cancel',
  'CheckmarkCircle2',
  'Circle',
  'HeartFill',
  'HeartOutline',
  'Pin',
  'RadioButtonOn',
  'Umbrella',
  'WarpedCheck',
  'XCircle',
);

/** The tab bar's icons, plain and filled. */
export const primary = family(
  'Dove',
  'DoveFill',
  'Inbox',
  'InboxFill',
  'Maximize',
  'MaximizeFill',
  'Search',
  'SearchFill',
  'Smiley',
  'SmileyFill',
  'Starlight',
  'StarlightDark',
);

/** Pictures, not drawings: sources for an image view. */
export const fullColor = {
  Cherries: require('../../../assets/images/quarla/icons/full-color/cherries.png') as number,
  CoinAngle: require('../../../assets/images/quarla/icons/full-color/coin-angle.png') as number,
  CoinDelete: require('../../../assets/images/quarla/icons/full-color/coin-delete.png') as number,
  Heart: require('../../../assets/images/quarla/icons/full-color/heart.png') as number,
};

export const socialIcons = family('Apple', 'CoinPerson', 'PaperPlane', 'PaperPlaneFill');

/** Pictures, not drawings: sources for an image view. */
export const wallet = {
  BigCoin: require('../../../assets/images/quarla/icons/wallet/big-coin.png') as number,
  GiftCard: require('../../../assets/images/quarla/icons/wallet/gift-card.png') as number,
};

export const otherIcons = family('Expand', 'Timer');

export const virtualCardIcons = family('ApplePay', 'ApplePayBorder', 'CoinWithStar', 'GPay', 'GPayBorder');

/**
 * Spread in this order, `Timer` ends up as the one from `otherIcons`. A new name that another
 * family already has would replace that one without an error.
 */
const drawings = {
  ...actions,
  ...expressiveIcons,
  ...libraryIcons,
  ...navigation,
  ...securityAndPrivacy,
  ...status,
  ...primary,
  ...socialIcons,
  ...otherIcons,
  ...virtualCardIcons,
};

/**
 * Lets `drawingByName` index the table after `hasOwn` has shown that the name is a key.
 */
type DrawingName = keyof typeof drawings;

/** The drawing of that name in any family. */
export const drawingByName = (name: string): IconDrawing | undefined =>
  Object.hasOwn(drawings, name) ? drawings[name as DrawingName] : undefined;

/** The icon index, by family (`icons.navigation.Close`) and by name alone (`icons.Close`). */
export const icons = {
  actions,
  expressiveIcons,
  libraryIcons,
  navigation,
  securityAndPrivacy,
  status,
  primary,
  fullColor,
  socialIcons,
  wallet,
  otherIcons,
  virtualCardIcons,
  ...drawings,
  ...fullColor,
  ...wallet,
};
