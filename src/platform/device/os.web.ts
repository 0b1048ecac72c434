import type { OperatingSystem } from './os';

/** The browser build is the phone app: it draws and behaves as on Android 13. */
export const OS: OperatingSystem = 'android';

export const apiLevel = 33;
