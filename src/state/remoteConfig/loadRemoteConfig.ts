import { getGraphQLUrl } from '@/config/environment';
import { DEFAULT_REMOTE_CONFIG, type RemoteConfig, setRemoteConfig } from '@/config/remoteConfig';
import { http } from '@/platform/network/http';
import { deepMerge } from '../deepMerge';
import { getLdWebHeaders } from '../headers/getLdWebHeaders';
import { getItem, setItem } from '../storage/jsonStorage';

export const REMOTE_CONFIG_STORAGE_KEY = 'settings.remoteConfig';

const FRESH_FOR = 120_000;
const LONGEST_WAIT = 500;

const query = `query GetRemoteConfig {
  configs {
    analytics { nrtVesskinSampleRate sampleRate shouldLogSampledEvents }
    experiments { key value }
    featureFlags { key value }
  }
}`;

type Pairs<Value> = { key: string; value: Value }[] | null | undefined;

type Answer = {
  errors?: { message: string }[];
  data?: {
    configs?: {
      analytics?: Partial<RemoteConfig['analytics']> | null;
      experiments?: Pairs<string>;
      featureFlags?: Pairs<boolean>;
    } | null;
  };
};

type SavedConfig = { config: RemoteConfig; expiration: number };

const toRecord = <Value>(pairs: Pairs<Value>) =>
  Object.fromEntries((pairs ?? []).map(({ key, value }) => [key, value]));

async function fetchRemoteConfig(environment: string): Promise<RemoteConfig> {
  const { data } = await http.post(
    getGraphQLUrl(environment),
    { query },
    { headers: { Accept: 'application/json', ...getLdWebHeaders() } },
  );
  const { errors, data: answer } = data as Answer;
  if (errors?.[0]) throw new Error(`GQL Error: ${errors[0].message}`);

  // The log-in page of a public Wi-Fi answers as well, with success.
  if (!answer) throw new Error('The answer holds no configuration');

  const { analytics, experiments, featureFlags } = answer.configs ?? {};
  const config = deepMerge(DEFAULT_REMOTE_CONFIG, {
    analytics,
    experiments: toRecord(experiments),
    featureFlags: toRecord(featureFlags),
  });
  const saved: SavedConfig = { config, expiration: Date.now() + FRESH_FOR };
  setItem(REMOTE_CONFIG_STORAGE_KEY, saved).catch(() => {});
  return config;
}

/** Never holds the start back for more than half a second: a late answer serves the next start. */
async function chooseRemoteConfig(environment: string): Promise<RemoteConfig> {
  const saved = await getItem<SavedConfig>(REMOTE_CONFIG_STORAGE_KEY).catch(() => undefined);
  const left = saved ? saved.expiration - Date.now() : 0;
  // More is left only where the phone's clock was ahead when it was saved: it would stay fresh for as long.
  if (saved && left > 0 && left <= FRESH_FOR) return deepMerge(DEFAULT_REMOTE_CONFIG, saved.config);

  const fallback = saved?.config ?? DEFAULT_REMOTE_CONFIG;
  return new Promise((resolve) => {
    const timer = setTimeout(() => resolve(fallback), LONGEST_WAIT);
    fetchRemoteConfig(environment)
      .catch(() => fallback)
      .then((config) => {
        clearTimeout(timer);
        resolve(config);
      });
  });
}

export async function loadRemoteConfig(environment: string): Promise<RemoteConfig> {
  const config = await chooseRemoteConfig(environment);
  setRemoteConfig(config);
  return config;
}
