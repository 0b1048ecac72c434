/** Browsers start the app with an address, such as /?source=e2e&shouldShowLocationPicker=false. */
export const launchProperties: Readonly<Record<string, string>> = Object.fromEntries(
  new URLSearchParams(globalThis.location?.search),
);
