import { ofSession } from '@/api/sessionState';

/** Several parts of a page ask the same as it opens: they share the answer that is on its way. The next page asks anew. */
export function askedTogether<Question extends unknown[], Answer>(
  ask: (...question: Question) => Promise<Answer>,
): (...question: Question) => Promise<Answer> {
  const running = ofSession(() => new Map<string, Promise<Answer>>());
  return (...question) => {
    const own = running();
    const key = JSON.stringify(question);
    const answer = own.get(key) ?? ask(...question).finally(() => own.delete(key));
    own.set(key, answer);
    return answer;
  };
}
