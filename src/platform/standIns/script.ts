/**
 * Holds the queued answers of each facility, taken oldest first, and a log of calls to outside
 * services. Both live in memory until `clearScript` empties them.
 */
export interface Call {
  facility: string;
  call: string;
  args: unknown[];
}

const answers = new Map<string, string[]>();
const calls: Call[] = [];
const CALLS_KEPT = 500;

export function scriptNext(facility: string, answer: string) {
  answers.set(facility, [...(answers.get(facility) ?? []), answer]);
}

export function takeScripted(facility: string): string | undefined {
  return answers.get(facility)?.shift();
}

/** Notes what an outside service was told, so that a journey can look at it. */
export function record(facility: string, call: string, ...args: unknown[]) {
  calls.push({ facility, call, args });
  // The oldest call makes room, so the 501st entry pushes out the first.
  if (calls.length > CALLS_KEPT) calls.shift();
}

export function recorded(facility?: string): Call[] {
  // A new array, which a later `clearScript` does not empty.
  return calls.filter((call) => facility === undefined || call.facility === facility);
}

export function clearScript() {
  answers.clear();
  calls.length = 0;
}
