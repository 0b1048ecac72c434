/** Rejects when the answer doesn't come in time. */
export async function withinTime<Result>(
  answer: Promise<Result>,
  milliseconds: number,
  tooLate = new Error('The answer took too long'),
): Promise<Result> {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const limit = new Promise<never>((_, reject) => {
    timer = setTimeout(reject, milliseconds, tooLate);
  });
  try {
    return await Promise.race([answer, limit]);
  } finally {
    clearTimeout(timer);
  }
}
