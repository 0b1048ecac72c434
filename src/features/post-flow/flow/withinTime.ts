/** The seller waits for an answer, but not for ever. */
const LONGEST_WAIT = 8000;

/** Rejects when the answer doesn't come in time. */
export async function withinTime<Result>(answer: Promise<Result>): Promise<Result> {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const tooLate = new Promise<never>((_, reject) => {
    timer = setTimeout(() => reject(new Error('The answer took too long')), LONGEST_WAIT);
  });
  try {
    return await Promise.race([answer, tooLate]);
  } finally {
    clearTimeout(timer);
  }
}
