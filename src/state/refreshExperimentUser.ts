import { getExperimentationEnvironment, getWebsiteUrl } from '@/config/environment';
import { forceExperiments, onExposure, setGroups } from '@/config/experiments/experimentClient';
import { experiments, gates } from '@/config/experiments/experiments';
import {
  hashExperimentationDeviceId,
  hashExperimentationUserId,
} from '@/config/experiments/hashExperimentationId';
import { http } from '@/platform/network/http';
import { connectionTo } from '@/platform/services/connectionTo';
import { selectUserId } from './slices/auth';
import { selectEnvironment } from './slices/core';
import { selectDeviceId } from './slices/device';
import { store } from './store';

const readUserId = () => String(selectUserId(store.getState()) ?? '');

type ExperimentUser = { userID: string; deviceID: string };

/** A person's groups, as the experiment service has them. */
async function askService(user: ExperimentUser, environment: string) {
  const { statsig } = await import('@/platform/services/vendors/statsig');
  await statsig.identify(user, getExperimentationEnvironment(environment));
  return () => {
    setGroups(statsig.read(Object.keys(experiments), Object.keys(gates)));
    onExposure(statsig.meet);
  };
}

/** What this run of the app was launched with. It goes before every answer of the local backend, also after a log-in. */
let launchValues: Parameters<typeof forceExperiments>[0] = {};

export function launchWithExperiments(values: typeof launchValues) {
  launchValues = values;
  forceExperiments(values);
}

/** The local backend answers with all values of the groups that developers have put the device into. */
async function askBackend(user: ExperimentUser, environment: string) {
  const { data } = await http.post(`${getWebsiteUrl(environment)}/v1/initialize`, user);
  // Servers without the experiment service answer with a web page.
  return () => typeof data === 'object' && data && forceExperiments({ ...data, ...launchValues });
}

/** Asks for the groups of this device and its user anew. Without an answer they keep those that they have. */
export async function refreshExperimentUser() {
  const state = store.getState();
  const environment = selectEnvironment(state);
  const userId = readUserId();
  const [userID, deviceID] = await Promise.all([
    hashExperimentationUserId(userId),
    hashExperimentationDeviceId(selectDeviceId(state) ?? ''),
  ]);
  const user = { userID, deviceID };
  const isConnected = connectionTo('statsig') === 'vendor';
  const takeOver = isConnected ? await askService(user, environment) : await askBackend(user, environment);
  // Another user may have signed in meanwhile.
  if (userId === readUserId()) takeOver();
}
