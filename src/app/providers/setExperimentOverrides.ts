import { print } from 'graphql';
import { getGraphQLUrl } from '@/config/environment';
import { hashExperimentationDeviceId } from '@/config/experiments/hashExperimentationId';
import { ForceBucketForStatsigExperimentDocument } from '@/graphql/generated/experiments';
import { http } from '@/platform/network/http';
import { launchWithExperiments, refreshExperimentUser } from '@/state/refreshExperimentUser';
import { selectEnvironment } from '@/state/slices/core';
import { selectDeviceId } from '@/state/slices/device';
import { store } from '@/state/store';

interface LocalOverride {
  experimentId: string;
  params: Record<string, unknown>;
}

interface BackendOverride {
  experimentId: string;
  groupId: string;
}

/** Command lines carry names and texts in percent-encoding. */
const decode = (params: LocalOverride['params']) =>
  Object.fromEntries(
    Object.entries(params).map(([key, value]) => [
      decodeURIComponent(key),
      typeof value === 'string' ? decodeURIComponent(value) : value,
    ]),
  );

const query = print(ForceBucketForStatsigExperimentDocument);

async function makeRequest(url: string, hashedId: string, override: BackendOverride) {
  const { data } = await http.post(url, { query, variables: { input: { ...override, hashedId } } });
  const [error] = (data as { errors?: { message: string }[] }).errors ?? [];
  if (error) throw new Error(`GQL Error for ${query}: ${error.message}`);
}

/** Puts this device into the given groups on the backend. */
export async function overrideExperiments(environment: string, overrides: readonly BackendOverride[]) {
  const hashedId = await hashExperimentationDeviceId(selectDeviceId(store.getState()) ?? '');
  const url = getGraphQLUrl(environment);
  await Promise.all(overrides.map((override) => makeRequest(url, hashedId, override)));
}

/** Launchers hand on JSON. Values for this device alone go before those of the groups that it is put into. */
export async function setExperimentOverrides({
  experimentOverrides,
  backendControlledExperimentOverrides,
}: Record<string, unknown>) {
  const local: readonly LocalOverride[] = experimentOverrides ? JSON.parse(String(experimentOverrides)) : [];
  const values = Object.fromEntries(local.map(({ experimentId, params }) => [experimentId, decode(params)]));
  if (local.length > 0) launchWithExperiments(values);

  if (!backendControlledExperimentOverrides) return;
  const groups: readonly BackendOverride[] = JSON.parse(String(backendControlledExperimentOverrides));
  await overrideExperiments(selectEnvironment(store.getState()), groups);
  await refreshExperimentUser();
}
