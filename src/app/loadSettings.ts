import { loadEnvironment } from '@/state/environment';
import { loadRemoteConfig } from '@/state/remoteConfig/loadRemoteConfig';
import type { AuthTokens } from '@/state/slices/auth';
import type { Settings } from './providers/SettingsProvider';

/** The remote configuration belongs to the first load: what is drawn first may already ask for it. */
export const loadSettings = async (_tokens: AuthTokens, userId: string | undefined): Promise<Settings> => {
  await loadRemoteConfig(loadEnvironment());
  return { userId };
};
