import { getWebsiteUrl } from '@/config/environment';
import { forceExperiments } from '@/config/experiments/experimentClient';
import {
  hashExperimentationDeviceId,
  hashExperimentationUserId,
} from '@/config/experiments/hashExperimentationId';
import { http } from '@/platform/http';
import { selectUserId } from './slices/auth';
import { selectEnvironment } from './slices/core';
import { selectDeviceId } from './slices/device';
import { store } from './store';

const readUserId = () => String(selectUserId(store.getState()) ?? '');

/**
 * Asks for the groups of this device and its user anew; `ownValues` go before theirs. Without an answer they keep
 * those that they have.
 */
export async function refreshExperimentUser(ownValues = {}) {
  const state = store.getState();
  const userId = readUserId();
  const [userID, deviceID] = await Promise.all([
    hashExperimentationUserId(userId),
    hashExperimentationDeviceId(selectDeviceId(state) ?? ''),
  ]);
  const { data } = await http.post(`${getWebsiteUrl(selectEnvironment(state))}/v1/initialize`, {
    userID,
    deviceID,
  });
  // Others may have signed in meanwhile, and a server without this service answers with a page.
  if (userId === readUserId() && typeof data === 'object' && data)
    forceExperiments({ ...data, ...ownValues });
}
