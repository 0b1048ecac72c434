/** Where this app is served, for a browser that holds it. */
export const ownAddress: string | undefined = undefined;
