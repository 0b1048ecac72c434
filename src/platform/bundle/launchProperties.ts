/** What the app was started with, besides what the phone hands to its root component. */
export const launchProperties: Readonly<Record<string, string>> = {};
