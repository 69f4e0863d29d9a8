import type { ErrorCode } from './refusal.ts';

/** Something that goes wrong on request. */
export interface Fault {
  /** The request's path, a GraphQL operation's name, "payment" for whatever pays next, or "*" for any request. */
  on: string;
  /** How many requests it still meets. */
  times: number;
  /** Milliseconds before anything happens. */
  delay?: number;
  /** Nothing happens before its `release`. */
  held?: boolean;
  /** It is carried out at once, and the answer waits for `release`: by then it may tell how things were. */
  late?: boolean;
  /** Answer this status. */
  status?: number;
  /** Answer this refusal, as the backend itself would. */
  code?: ErrorCode;
  /** The request is carried out first; without a status or code the connection then breaks. */
  happened?: boolean;
  /** The answer says that it did not succeed, without an error: nothing is carried out. */
  refused?: boolean;
  /** The request is carried out, and the answer holds nothing of it. */
  empty?: boolean;
}

const payments = ['purchaseGiftCard', 'purchaseVirtualCard', 'depositCashBalance', 'withdrawMoney'];

function meets({ on }: Fault, path: string, operation = ''): boolean {
  return on === '*' || on === path || on === operation || (on === 'payment' && payments.includes(operation));
}

export class Faults {
  #waiting: Fault[] = [];
  #held: (() => void)[] = [];
  #watchers: (() => void)[] = [];

  add(fault: Fault): void {
    this.#waiting.push({ ...fault });
  }

  list(): readonly Fault[] {
    return this.#waiting;
  }

  clear(): void {
    this.#waiting = [];
  }

  /** The oldest fault that is meant for this request, used up by one. */
  take(path: string, operation: string | undefined): Fault | undefined {
    const fault = this.#waiting.find((waiting) => meets(waiting, path, operation));
    if (!fault) return undefined;
    fault.times -= 1;
    if (fault.times <= 0) this.#waiting = this.#waiting.filter((other) => other !== fault);
    return fault;
  }

  /** Keeps a request until it is released. */
  hold(): Promise<void> {
    for (const tell of this.#watchers.splice(0)) tell();
    return new Promise((resolve) => this.#held.push(resolve));
  }

  /** Waits until a request is held. */
  async arrival(): Promise<void> {
    if (this.#held.length === 0) await new Promise<void>((resolve) => this.#watchers.push(resolve));
  }

  /** Lets the request go on that has waited longest. */
  release(): void {
    this.#held.shift()?.();
  }

  releaseAll(): void {
    while (this.#held.length > 0) this.release();
  }
}
