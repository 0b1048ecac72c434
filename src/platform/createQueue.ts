/** Runs actions one after the other. One that fails tells its own caller, and the next one runs all the same. */
export function createQueue() {
  let last: Promise<unknown> = Promise.resolve();
  return <Result>(action: () => Promise<Result>): Promise<Result> => {
    const result = last.then(action);
    last = result.catch(() => undefined);
    return result;
  };
}
