/** Where this app is served. Tests run without a page. */
export const ownAddress: string | undefined = globalThis.location?.origin;
