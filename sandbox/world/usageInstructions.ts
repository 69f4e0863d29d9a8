/*
 * Builds the payment instructions for a merchant's gift card, one block for each channel in which
 * it can be used. Both blocks are put together on every call, and the merchant's type picks which
 * are returned.
 */
import type {
  InstructionEntry,
  UsageInstruction,
} from '../../packages/backend-constants/src/giftCardAnswer.ts';
import type { Merchant } from './merchants.ts';

/**
 * Three texts come out with the orders 3, 2, 1, so whoever shows them must sort by `order` and not
 * rely on the position.
 */
const entries = (type: string, texts: string[]): InstructionEntry[] =>
  // The app puts them in their order.
  texts.map((text, index) => ({ type, order: index + 1, text, imageUrl: null })).reverse();

/** How a shop takes its gift cards, by where one pays. */
export function usageInstructionsOf({ name, type }: Merchant, host: string): UsageInstruction[] {
  const inStore = {
    channel: 'In store',
    video: {
      hasVideo: true,
      title: 'Paying in a store',
      imageUrl: null,
      videoUrl: `${host}/sandbox/stories/how-to-pay/in-store.mp4`,
    },
    note: 'Have the card open before it is your turn.',
    steps: entries('STEP', [
      `Tell the cashier that you pay with a ${name} gift card.`,
      'Show the barcode, or read out the number and the PIN.',
      'Update your balance here, so that you know what is left.',
    ]),
    troubleshoot: entries('TROUBLESHOOT', [
      'Make the screen brighter and expand the barcode.',
      'Ask the cashier to type in the number.',
    ]),
  };
  const online = {
    channel: 'Online',
    video: null,
    note: null,
    steps: entries('STEP', [
      'Copy the gift card number.',
      `At ${name}’s checkout, paste it into the gift card field, and the PIN where one is asked for.`,
    ]),
    troubleshoot: null,
  };
  if (type === 'PHYSICAL') return [inStore];
  // Whatever is neither "PHYSICAL" nor "ONLINE" gets both blocks, the store first.
  return type === 'ONLINE' ? [online] : [inStore, online];
}
