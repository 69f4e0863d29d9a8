/*
 * Builds the list of proofs that the member still owes or has handed in, from the backend's
 * pending actions and the member's bank cards. Email comes first, then the document, then the
 * cards. What a press does is handed in by the caller, so the steps themselves neither navigate
 * nor send requests.
 */
import type { PaymentMethod } from '@/store/records/funding';
import { colors } from '@/theme/colors';
import { bankCardProcessorEnumToName } from '@/utils/cardNetworks';
import { joinNames } from '@/utils/names';
import { maskedDigits } from '@/utils/text';
import type { usePendingUserActions } from '../members/usePendingUserActions';

/**
 * Derived from the hook's return value, so a change there reaches these rules through the
 * compiler.
 */
export type PendingUserAction = NonNullable<
  ReturnType<typeof usePendingUserActions>['pendingUserActions']
>[number];

/** How far a step has come. */
export interface StepBadge {
  text: string;
  color: string;
  showRightActionIcon: boolean;
  hasBackground?: boolean;
}

const submitted: StepBadge = {
  text: 'SUBMITTED',
  color: colors.black_100,
  showRightActionIcon: false,
  hasBackground: true,
};
const resubmit: StepBadge = { text: 'Re-Submit', color: colors.black_100, showRightActionIcon: true };
const cardFailed: StepBadge = { text: 'Failed', color: colors.black_100, showRightActionIcon: true };
const cardPending: StepBadge = { text: 'Pending', color: colors.black_200, showRightActionIcon: true };

/** One thing that the member has to prove. */
export interface PendingVerificationAction {
  optionKey: string;
  subtitle: string;
  rightElement?: StepBadge;
  /** Missing where there is nothing left to do. */
  onPress?: () => void;
}

interface Ways {
  verifyEmail: () => void;
  verifyDocument: () => void;
  verifyCard: (bankCard: PaymentMethod) => void;
  askSupport: () => void;
}

function cardStep(bankCard: PaymentMethod, { verifyCard, askSupport }: Ways): PendingVerificationAction {
  const { bankCardId, cardProcesser, lastFourDigits } = bankCard;
  const step = {
    optionKey: bankCardId ?? '',
    subtitle: joinNames(
      'Verify',
      bankCardProcessorEnumToName[cardProcesser ?? ''] ?? 'card',
      maskedDigits(lastFourDigits),
    ),
  };
  // Tested before the charges: a failed card leads to support even if a verification had begun.
  if (bankCard.bankCardStatus === 'FAILED') return { ...step, rightElement: cardFailed, onPress: askSupport };
  // A missing list and an empty one both mean not begun: the step then has no badge, but can be
  // pressed either way.
  const hasBegun = !!bankCard.bankChargeVerificationsByBankCardIdList?.length;
  return { ...step, rightElement: hasBegun ? cardPending : undefined, onPress: () => verifyCard(bankCard) };
}

/** One that is open counts more than those from before, which the backend may name first. */
const actionFor = (actions: readonly PendingUserAction[], itemType: string) => {
  const own = actions.filter((action) => action.itemType === itemType);
  // With a COMPLETED action followed by a PENDING one, the second is taken; with none pending, the
  // first. Undefined when there is none of this type, and the step is left out.
  return own.find(({ status }) => status === 'PENDING') ?? own[0];
};

/** What the backend waits for, as steps in the order in which the member takes them. */
export function verificationSteps(
  actions: readonly PendingUserAction[],
  bankCards: PaymentMethod[],
  ways: Ways,
): PendingVerificationAction[] {
  const steps: PendingVerificationAction[] = [];

  // The email step keeps its onPress even when submitted, unlike the document step below.
  const email = actionFor(actions, 'EMAIL');
  if (email) {
    steps.push({
      optionKey: 'email_verification',
      subtitle: 'Verify Your Email',
      rightElement: email.status === 'COMPLETED' ? submitted : undefined,
      onPress: ways.verifyEmail,
    });
  }

  const document = actionFor(actions, 'GOVERNMENT_ID');
  if (document) {
    const isOpen = document.status === 'PENDING';
    // Asks for a new upload only while the action is open. A COMPLETED one shows as submitted
    // instead, and any other status gets neither badge nor onPress.
    const badge = isOpen && document.actionType === 'RE_UPLOAD' ? resubmit : undefined;
    steps.push({
      optionKey: 'document_verification',
      subtitle: 'Verify Your ID',
      rightElement: document.status === 'COMPLETED' ? submitted : badge,
      onPress: isOpen ? ways.verifyDocument : undefined,
    });
  }

  // Cards do not go through actionFor, since several may be waiting at once. They keep the
  // backend's order, the action's status is not looked at, and an action whose card is not among
  // bankCards is skipped.
  for (const { itemType, itemId } of actions) {
    const bankCard = itemType === 'BANK_CARD' && bankCards.find(({ bankCardId }) => bankCardId === itemId);
    if (bankCard) steps.push(cardStep(bankCard, ways));
  }
  return steps;
}
