/** Runs the work, and then `end`, however the work ends. In a function of its own: no hook that has `finally` is compiled. */
export async function endAfter<Answer>(work: () => Promise<Answer>, end: () => void): Promise<Answer> {
  try {
    return await work();
  } finally {
    end();
  }
}
