import { reloadAppAsync } from 'expo';

/** Starts the app's script anew, from what is stored. */
export const reloadApp = (): Promise<void> => reloadAppAsync();
