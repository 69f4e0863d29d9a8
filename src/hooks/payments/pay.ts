import { type MovementKind, movementText } from '@zelto/backend-constants/sentOnce';
import { currentSession, requireSession } from '@/api/sessionState';
import { NotPaidAgain } from '@/errors';
import { NavigationService } from '@/navigation/NavigationService';
import type { AvailableTransactionType, FundingSourceOption, PaymentMethod } from '@/store/records/funding';
import { endPaid, type IsOwn, named, removePages } from '../app/closePages';
import { noteSent } from '../app/useUnfinished';
import { withPinToken } from '../security/withPinToken';
import { type NativePayment, payOnDevice } from './devicePay';
import { endReviews, notePages, settleEarlierMovements } from './earlierMovements';
import { deviceMarks, type PaymentCredential, paymentCredential } from './paymentCredential';
import { requireLine } from './requireLine';
import { beginPayment } from './runningPayments';
import { type DecidedFields, type MovementContext, sendMovement } from './sendMovement';
import { getDeviceCollector } from './useBTClient';

/** The movements that a funding source pays, with the kind of transaction for which the member chose it. */
const chargedAs = {
  depositCashBalance: 'DEPOSIT',
  purchaseGiftCard: 'GIFT_CARD',
  purchaseVirtualCard: 'VIRTUAL_CARD',
} as const satisfies { [Kind in MovementKind]?: AvailableTransactionType };

type ChargedKind = keyof typeof chargedAs;
const isCharged = (kind: MovementKind): kind is ChargedKind => Object.hasOwn(chargedAs, kind);

/** What the phone's own pay sheet says when it pays. */
export interface PaySheet extends NativePayment {
  /** Dollars of the member's balance that pay first. */
  balance?: number;
}

interface Charge {
  /** What pays. The balance is a source too; null when none is chosen, which is refused. */
  source: FundingSourceOption | PaymentMethod | null;
  sheet: PaySheet;
}

/** The fields that `pay` fills in. */
type FilledIn = keyof PaymentCredential | keyof Awaited<ReturnType<typeof deviceMarks>> | 'token';

export type Payment<Kind extends MovementKind, Input extends object, Answer> = {
  /** What is paid, and all else that the request says but for what pays and what proves it. */
  input: Omit<Input, Kind extends ChargedKind ? FilledIn : 'token'>;
  /** Sends the request with exactly this input and context. Called again when the server wants a newer PIN. */
  send: (input: Input, context: MovementContext) => Promise<Answer>;
  /**
   * What this takes the place of, by the id that its own answer gave. It ends last, once nothing of the member's is missing:
   * whoever turns back before keeps it. When `end` rejects, nothing is paid.
   */
  replaces?: { id: string; end: () => Promise<void> };
  /** The pages on which it is made. They end once the member has learnt that it was made already, now or later. */
  pages?: IsOwn;
} & (Kind extends ChargedKind ? Charge : { source?: never; sheet?: never });

/**
 * The one road on which a member's money moves: what pays (the phone's pay sheet included), the marks for the fraud checks, a
 * PIN that counts, and a stored key under which it happens once.
 *
 *     const { data } = await pay('purchaseGiftCard', {
 *       source: fundingSourceInUse,
 *       sheet: { merchant: { name: 'Harbor Coffee' }, value: 25 },
 *       input: { value: 25, offerId, seatId },
 *       send: (input: Input, context) => graphqlClient.mutate({ mutation, variables: { input }, context }),
 *     }, token);
 *
 * `source` and `sheet` are there only where a source pays. `token` is what the gate has proven; without it the last proof
 * counts while it is young, else the member types the PIN. Whoever has paid already and never heard so is told before.
 * Rejects when nothing was paid, when nobody knows, and when the member has gone: the client has told the member what there
 * is to tell.
 */
export async function pay<
  Kind extends MovementKind,
  Input extends DecidedFields<Kind, Input>,
  Answer extends object,
>(kind: Kind, payment: Payment<Kind, Input, Answer>, token?: string | null): Promise<Answer> {
  const session = currentSession();
  const { source = null, sheet, input, send, replaces, pages = () => false } = payment;
  requireLine();
  // From now on nobody else tells of what was paid before.
  const endPayment = beginPayment();
  notePages(kind, input, pages);
  const endSent = noteSent(pages);
  // Once, however often the server wants a newer PIN after that.
  let ending: Promise<void> | undefined;
  try {
    await settleEarlierMovements(kind, input, replaces?.id);
    const charge = sheet && isCharged(kind) ? await chargeFields(chargedAs[kind], { source, sheet }) : {};
    requireSession(session);
    const answer = await withPinToken(async (proof) => {
      ending ??= replaces?.end();
      await ending;
      requireSession(session);
      const complete = { ...charge, ...input, token: proof } as unknown as Input;
      return sendMovement(kind, complete, (context) => send(complete, context));
    }, token);
    requireSession(session);
    return answer;
  } catch (error) {
    if (error instanceof NotPaidAgain && session === currentSession()) {
      if (error.isStillOpen) removePages(NavigationService, named(pages, 'TransferConfirmation'));
      else {
        endPaid(pages);
        endReviews(kind, movementText(kind, { ...input }), sheet?.merchant?.name);
      }
    }
    throw error;
  } finally {
    endSent();
    endPayment();
  }
}

async function chargeFields(type: (typeof chargedAs)[ChargedKind], { source, sheet }: Charge) {
  const { balance, ...payment } = sheet;
  const credential = await paymentCredential(source, type, () => payOnDevice(payment, balance));
  return { ...credential, ...(await deviceMarks(getDeviceCollector)) };
}
