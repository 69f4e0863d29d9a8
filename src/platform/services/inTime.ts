/** What the work answers, or a failure when that takes too long. The work itself goes on. */
export async function inTime<Answer>(work: Promise<Answer>, milliseconds: number, failure: string) {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const late = new Promise<never>((_, reject) => {
    timer = setTimeout(() => reject(new Error(failure)), milliseconds);
  });
  try {
    return await Promise.race([work, late]);
  } finally {
    clearTimeout(timer);
  }
}
