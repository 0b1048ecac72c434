import { LogLevel, StatsigClient, type StorageProvider } from '@statsig/js-client';
import { Config } from '../../bundle/buildConfig';
import { experimentStorage } from '../../storage/fastStore';

/** Milliseconds that screens wait at most for their experiment groups. */
const PATIENCE_MS = 3000;

interface Person {
  /** Empty for people who aren't signed in. */
  userID: string;
  deviceID: string;
}

/** Phones have no storage that Statsig would find by itself. */
const storageProvider: StorageProvider = {
  isReady: () => true,
  isReadyResolver: () => null,
  getProviderName: () => 'experimentStorage',
  getItem: (key) => experimentStorage.getString(key) ?? null,
  setItem: (key, text) => experimentStorage.set(key, text),
  removeItem: (key) => experimentStorage.remove(key),
  getAllKeys: () => experimentStorage.getAllKeys(),
};

let client: StatsigClient | undefined;

const silently = { disableExposureLog: true };

/** Whether Statsig has an answer of its own. For all else it says "false" or nothing. */
const isKnown = ({ details }: { details: { reason: string } }) => details.reason.endsWith(':Recognized');

/** The groups that Statsig puts people into. */
export const statsig = {
  /** Rejects when neither Statsig nor its last answer for this person can be reached. */
  async identify({ userID, deviceID }: Person, tier: string) {
    const user = { userID, customIDs: { deviceID } };
    const options = { timeoutMs: PATIENCE_MS };
    const isFirst = !client;
    client ??= new StatsigClient(Config.STATSIG_CLIENT_KEY ?? '', user, {
      environment: { tier },
      storageProvider,
      logLevel: LogLevel.None,
      includeCurrentPageUrlWithEvents: false,
      loggingEnabled: 'always',
    });
    const { source } = await (isFirst
      ? client.initializeAsync(options)
      : client.updateUserAsync(user, options));
    if (source === 'NoValues') throw new Error('Statsig can’t be reached');
  },
  /** Only what Statsig knows of these names. */
  read(experimentNames: readonly string[], gateNames: readonly string[]) {
    const found = experimentNames.map((name) => client?.getExperiment(name, silently));
    const gates = gateNames.map((name) => client?.getFeatureGate(name, silently));
    return {
      experiments: Object.fromEntries(
        found.flatMap((experiment) =>
          experiment && isKnown(experiment) ? [[experiment.name, experiment.value]] : [],
        ),
      ),
      gates: Object.fromEntries(
        gates.flatMap((gate) => (gate && isKnown(gate) ? [[gate.name, gate.value]] : [])),
      ),
    };
  },
  /** Counts the person in. */
  meet: (name: string) => void client?.getExperiment(name),
};
