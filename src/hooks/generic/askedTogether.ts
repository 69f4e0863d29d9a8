import { isByItself } from '@/api/byItself';
import { ofSession } from '@/api/sessionState';

/** Whoever asks the same meanwhile, such as several parts of a page that opens, shares the answer that is on its way. */
export function askedTogether<Question extends unknown[], Answer>(
  ask: (...question: Question) => Promise<Answer>,
): (...question: Question) => Promise<Answer> {
  const running = ofSession(() => new Map<string, Promise<Answer>>());
  return (...question) => {
    const own = running();
    // Of what nobody has asked for a failure is not told.
    const key = JSON.stringify([isByItself(), question]);
    const answer = own.get(key) ?? ask(...question).finally(() => own.delete(key));
    own.set(key, answer);
    return answer;
  };
}
