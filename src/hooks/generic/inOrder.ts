import { currentSession } from '@/api/sessionState';

/**
 * Sends one request after the other: of two quick taps the backend must hear the last one last. Whatever a former
 * member still waits for holds nobody up, and what they had in mind after it is not sent.
 */
export function inOrder() {
  let queue = { session: currentSession(), latest: Promise.resolve() as Promise<unknown> };

  return <Answer>(send: () => Promise<Answer>): Promise<Answer | undefined> => {
    const session = currentSession();
    if (queue.session !== session) queue = { session, latest: Promise.resolve() };
    const answer = queue.latest.then(() => (session === currentSession() ? send() : undefined));
    queue.latest = answer.catch(() => {});
    return answer;
  };
}
