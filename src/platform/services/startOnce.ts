/** Starts something once for the whole run. What has failed is started again the next time. */
export function startOnce(start: () => Promise<unknown>) {
  let starting: Promise<unknown> | undefined;
  return () => {
    starting ??= start().catch((error) => {
      starting = undefined;
      throw error;
    });
    return starting;
  };
}
