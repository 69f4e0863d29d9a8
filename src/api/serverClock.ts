/** Between the phone's clock and the server's. Nothing until an answer has told the time. */
let ahead: number | undefined;

/** Every answer of the backend says when it was written, cut to the second. So the time below is never ahead of the server's. */
export function setServerClock(answer: Response): void {
  const written = Date.parse(answer.headers.get('date') ?? '');
  if (written) ahead = written - Date.now();
}

/**
 * What happened on the server is compared with this: the phone's own clock may be days off, and be set meanwhile. `untold` is
 * what counts before any answer.
 */
export const serverNow = (untold = Date.now()): number => (ahead === undefined ? untold : Date.now() + ahead);
