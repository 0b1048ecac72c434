/** The outline of the first screen, which public/index.html paints before any code of the app has arrived. */
export const splash = {
  keep: (): void => undefined,
  hide: (): void => globalThis.document?.getElementById('splash')?.remove(),
};
