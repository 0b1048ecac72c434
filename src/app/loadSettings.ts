import { loadEnvironment } from '@/state/environment';
import { loadRemoteConfig } from '@/state/remoteConfig/loadRemoteConfig';
import type { AuthTokens } from '@/state/slices/auth';
import type { Settings } from './providers/SettingsProvider';

/** The screens don't wait for the remote configuration: until it is there, its defaults hold. */
export const loadSettings = async (_tokens: AuthTokens, userId: string | undefined): Promise<Settings> => {
  loadRemoteConfig(loadEnvironment());
  return { userId };
};
