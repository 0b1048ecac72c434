import {
  createContext,
  type PropsWithChildren,
  startTransition,
  useEffect,
  useEffectEvent,
  useState,
} from 'react';
import { useStore } from 'react-redux';
import { logEvent } from '@/analytics/logEvent';
import { logError } from '@/platform/debugLog';
import { useAuthUserId } from '@/state/session/session';
import { type AuthTokens, selectAuthTokens, selectUserId } from '@/state/slices/auth';
import { setInstrumentationUserId } from '@/state/slices/instrumentation';
import type { RootState } from '@/state/store';

export type Settings = { userId?: string };

export const DEFAULT_SETTINGS_STATE: Settings = {};

type SettingsOperations = {
  /** Both setters change the record in memory only. */
  setSetting: <Key extends keyof Settings>(key: Key, value: Settings[Key]) => void;
  setSettings: (changes: Partial<Settings>) => void;
  reloadSettings: () => Promise<void>;
};

export const SettingsContext = createContext<readonly [Settings, SettingsOperations] | undefined>(undefined);

type SettingsProviderProps = PropsWithChildren<{
  loadSettings: (tokens: AuthTokens, userId: string | undefined) => Promise<Settings>;
}>;

/** Draws nothing below it before the first record is there; a failed load gives the defaults. */
export function SettingsProvider({ loadSettings, children }: SettingsProviderProps) {
  const [settings, setSettings] = useState<Settings>();
  const store = useStore<RootState>();
  const userId = useAuthUserId();

  const reloadSettings = async () => {
    const requestedFor = selectUserId(store.getState());
    const start = Date.now();
    try {
      const loaded = await loadSettings(selectAuthTokens(store.getState()), requestedFor);
      // Another user has signed in by now, and their own load is under way.
      if (selectUserId(store.getState()) !== requestedFor) return;
      logEvent('load_settings', { load_settings_elapsed_time: (Date.now() - start) / 1000 });
      // Everything is drawn for the first time now. As a transition, it leaves frames and presses their turn.
      startTransition(() => setSettings(loaded));
    } catch (error) {
      logError(error, 'Settings');
      setSettings((current) => current ?? DEFAULT_SETTINGS_STATE);
    }
  };

  const load = useEffectEvent(reloadSettings);
  useEffect(() => void load(), [userId, loadSettings]);

  useEffect(() => {
    store.dispatch(setInstrumentationUserId(settings?.userId));
  }, [settings, store]);

  if (!settings) return null;
  const changeSettings = (changes: Partial<Settings>) => setSettings({ ...settings, ...changes });
  const operations: SettingsOperations = {
    setSetting: (key, value) => changeSettings({ [key]: value }),
    setSettings: changeSettings,
    reloadSettings,
  };
  return <SettingsContext value={[settings, operations]}>{children}</SettingsContext>;
}
