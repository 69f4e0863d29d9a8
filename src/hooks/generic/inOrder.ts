import { ofSession } from '@/api/sessionState';

/**
 * Sends one request after the other: of two quick taps the backend must hear the last one last. Whatever a former
 * member still waits for holds nobody up, and what they had in mind after it is not sent.
 */
export function inOrder() {
  const queue = ofSession(() => ({ latest: Promise.resolve() as Promise<unknown> }));

  return <Answer>(send: () => Promise<Answer>): Promise<Answer | undefined> => {
    const own = queue();
    const answer = own.latest.then(() => (own === queue() ? send() : undefined));
    own.latest = answer.catch(() => {});
    return answer;
  };
}
