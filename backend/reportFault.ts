/** A fault of the backend itself, for the developer at the terminal. Callers only learn that something went wrong. */
export function reportFault(error: unknown) {
  process.stderr.write(`${error instanceof Error ? error.stack : String(error)}\n`);
}
