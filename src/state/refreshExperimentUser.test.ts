import type * as client from '@/config/experiments/experimentClient';
import { experimentStorage } from '@/platform/storage/fastStore';
import type { refreshExperimentUser as refresh } from './refreshExperimentUser';

jest.mock('@/platform/services/connectionTo', () => ({ connectionTo: () => 'vendor' }));
jest.mock('@/platform/bundle/buildConfig', () => ({ Config: { STATSIG_CLIENT_KEY: 'client-key' } }));

jest.useFakeTimers();

/** The service's package sends what it has counted again and again, also after the last test, until somebody answers. */
afterAll(async () => {
  answer({ success: true });
  await jest.advanceTimersByTimeAsync(60_000);
});

const GROUP = 'services_-_local_news_mvp';
const GATE = 'local_event_post_flow';

let { experimentClient }: typeof client = { experimentClient: undefined } as never;
let refreshExperimentUser: typeof refresh;
let setGroups: typeof client.setGroups;

/** Starts the app anew, with what the start before has left on the device. */
function start() {
  const { fetch } = global;
  jest.isolateModules(() => {
    ({ experimentClient, setGroups } = require('@/config/experiments/experimentClient'));
    ({ refreshExperimentUser } = require('./refreshExperimentUser'));
  });
  // Expo has put its own in this place again.
  global.fetch = fetch;
}

/** Lets time pass until the answer is there: how much that takes depends on work that no clock counts. */
async function waitFor<Answer>(asking: Promise<Answer>) {
  let isOver = false;
  const end = () => {
    isOver = true;
  };
  asking.then(end, end);
  while (!isOver) await jest.advanceTimersByTimeAsync(1000);
  return asking;
}

const isOn = () => [
  experimentClient.getExperiment(GROUP).get('is_enabled'),
  experimentClient.checkGate(GATE),
];

function answer(values: object | undefined) {
  global.fetch = async () => {
    if (!values) throw new TypeError('Network request failed');
    return new Response(JSON.stringify(values));
  };
}

const evaluation = { rule_id: 'test', secondary_exposures: [] };
const groups = {
  has_updates: true,
  hash_used: 'none',
  time: 1,
  feature_gates: { [GATE]: { ...evaluation, name: GATE, value: true } },
  dynamic_configs: { [GROUP]: { ...evaluation, name: GROUP, value: { is_enabled: true } } },
  layer_configs: {},
};

test('a start without network ends the loading, with the values for everybody', async () => {
  experimentStorage.clearAll();
  answer(undefined);
  start();
  await expect(waitFor(refreshExperimentUser())).rejects.toThrow('can’t be reached');
  setGroups(undefined);
  expect(experimentClient.loadingStatus).toBe('Ready');
  expect(isOn()).toEqual([false, false]);
});

test('people see their groups once the service has answered, and at once from the next start on', async () => {
  experimentStorage.clearAll();
  answer(groups);
  start();
  expect(experimentClient.loadingStatus).toBe('Loading');
  expect(isOn()).toEqual([false, false]);
  await waitFor(refreshExperimentUser());
  expect(experimentClient.loadingStatus).toBe('Ready');
  expect(isOn()).toEqual([true, true]);
  expect(experimentClient.checkGate('ads_liveramp')).toBe(false);

  answer(undefined);
  start();
  expect(experimentClient.loadingStatus).toBe('Ready');
  expect(isOn()).toEqual([true, true]);
});
