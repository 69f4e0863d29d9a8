import type { PaymentState } from '@/store/slices/payment';
import { store } from '@/store/store';
import { within } from '@/utils/within';
import { type Change, changeOrThrow } from '../generic/change';
import { loadFundingSources } from './loadFundingSources';

interface SourceChange<Value> {
  /** What is changed, such as 'nickname/17'. `withSavedChange` goes by it, and by the value: true removes a source. */
  of: string;
  to: Value;
  send: Change<Value>['send'];
  /** What a wallet that has just been loaded says of it. */
  found: (wallet: PaymentState) => Value | undefined;
}

/** The client asks for the wallet again and again, for up to a minute, while the member waits to hear how it went. */
const PATIENCE_MS = 10_000;

/** Changes one of the member's funding sources. Rejects with the cause unless that holds; the wallet then tells what does. */
export const changeSource = <Value>({ of, to, send, found }: SourceChange<Value>): Promise<void> =>
  changeOrThrow<Value>({
    of: `source/${of}`,
    to,
    send,
    ask: async () =>
      (await within(PATIENCE_MS, loadFundingSources())) ? found(store.getState().payment) : undefined,
    // The pages show what the wallet holds.
    show: () => {},
    isShownLater: true,
  });
