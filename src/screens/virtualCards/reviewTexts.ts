/*
 * Turns the reason why a card is withheld into the words, button label and icon to show for it.
 * The mapper looks the reason up in a table of functions, and each of these builds its copy
 * through one shared helper from the options handed in. Nothing is stored or run here, and a
 * caller must be ready for undefined when it passes a reason that the table lacks.
 */
import type { VirtualCardReviewType } from '@/constants/appEnums';

/** Why a member cannot have a one-time card now. */
export type ReviewNotice = VirtualCardReviewType | 'NO_ACCOUNTS';

interface ReviewCopy {
  title?: string;
  text: string;
  /** Nothing can be done but wait. */
  actionButtonText: string | null;
  /** The caller's own runs in its place. */
  action: null;
  /** Beside a short text above the title. */
  icon: { name: 'timer' | 'pause-circle'; text: string } | null;
}

/**
 * Both are optional because only two notices read them: IN_REVIEW takes the address and
 * CIP_VERIFICATION the limit type. The others ignore what they are given.
 */
interface Options {
  spendLimitType?: string;
  emailAddress?: string | null;
}

/**
 * An undefined title spreads nothing, so the result has no `title` key at all instead of one that
 * holds undefined.
 */
const notice = (
  title: string | undefined,
  text: string,
  actionButtonText: string | null,
  icon: ReviewCopy['icon'] = null,
): ReviewCopy => ({ ...(title && { title }), text, actionButtonText, action: null, icon });

/**
 * The Record type demands an entry for each ReviewNotice, so a new reason does not type-check
 * until it has its text.
 */
const notices: Record<ReviewNotice, (options: Options) => ReviewCopy> = {
  TERMS_AND_CONDITION: () =>
    notice(
      'Agree to the Zelto Authorized User Terms',
      'To start using 1-time cards, please agree to the Zelto Authorized User Terms and Patriot GLBA Policy.',
      'Agree to terms',
    ),
  // The whole sentence about being notified hangs on the address: null, undefined and an empty one
  // all end the text after "your account."
  IN_REVIEW: ({ emailAddress }) =>
    notice(
      'Your account is under review',
      `Our safety team is working hard to review \nyour account.${
        emailAddress ? ` Once your status is updated \nwe’ll notify you at ${emailAddress}` : ''
      }`,
      null,
      { name: 'timer', text: '1-3 business days' },
    ),
  IDENTITY_VERIFICATION: () =>
    notice(
      'Identity verification required',
      'To spend with 1-time cards, we need to get to know you better. This helps keep your account safe.',
      'Verify now',
    ),
  LOCKED_ACCOUNT: () =>
    notice(
      'Outstanding balance due',
      'There was an issue completing a past payment. To continue earning on Zelto, please contact support to pay the amount due.',
      'Chat with us',
    ),
  MFA_VERIFICATION: () =>
    notice(
      'Verification required',
      'To protect your account, please answer a simple security question.',
      'Verify now',
    ),
  // With 'daily' this reads "You've reached your daily spend limit." The default keeps the word
  // "undefined" out of the sentence.
  CIP_VERIFICATION: ({ spendLimitType = '' }) =>
    notice(
      'Update your experience',
      `You've reached your ${spendLimitType} spend limit. Please verify yourself to upgrade to a higher spend limit.`,
      'Upgrade',
    ),
  MAINTENANCE: () =>
    notice(
      '1-time cards will be back',
      "We're working hard to get 1-time cards live. In the meantime, browse stores to earn cashback with gift card offers.",
      'Browse stores',
      { name: 'pause-circle', text: 'Paused' },
    ),
  NO_VALID_ACCOUNTS: () =>
    notice(
      undefined,
      'It looks like all of your funding sources are unavailable for this offer. Please add a new one.',
      'See details',
    ),
  NO_ACCOUNTS: () =>
    notice(undefined, 'To make a transaction on Zelto, let’s add a funding source.', 'See details'),
  RELINK_BANK_ACCOUNT: () =>
    notice(
      'Please relink your bank',
      "We lost connection with your bank. It's a quick fix. Update your bank details by signing into your online banking.",
      'Relink',
    ),
  UNABLE_TO_CREATE_CARD: () =>
    notice(
      'Unable to create your card',
      'There was an issue resetting your 1-time card. Please try again. If this issue continues, please contact support.',
      'Try again',
    ),
};

/** What the card's page says in place of a card. Undefined for a type that this version does not know. */
export function reviewTypesMapper(type: string, options: Options = {}): ReviewCopy | undefined {
  // Looks at own keys only, so a type such as 'toString', which a plain lookup would find on the
  // prototype, gives undefined too. This check is what makes the cast sound.
  return Object.hasOwn(notices, type) ? notices[type as ReviewNotice](options) : undefined;
}
