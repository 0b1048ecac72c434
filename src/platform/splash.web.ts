/** A browser starts with the page itself. */
export const splash = {
  keep: (): void => undefined,
  hide: (): void => undefined,
};
