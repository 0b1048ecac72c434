import { act, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { Provider } from 'react-redux';
import { useE2EContext } from '@/config/E2EContext';
import { experimentClient, forceExperiments } from '@/config/experiments/experimentClient';
import { Config } from '@/platform/bundle/buildConfig';
import { http } from '@/platform/network/http';
import { refreshExperimentUser } from '@/state/refreshExperimentUser';
import { clearOnboardingSteps, selectOnboardingSteps } from '@/state/slices/onboarding';
import { store } from '@/state/store';
import { E2EProvider } from './E2EProvider';

jest.mock('@/platform/bundle/buildConfig', () => ({
  Config: { BACKEND_SERVER_TYPE: 'development', LOCAL_BACKEND_URL: 'http://localhost:1' },
}));

const Home = () => <Text>{`Home, ads: ${useE2EContext().shouldShowInterstitialAd}`}</Text>;

const launch = (properties: Record<string, unknown>) => {
  render(
    <Provider store={store}>
      <E2EProvider initialProps={{ isColdStart: true, ...properties }}>
        <Home />
      </E2EProvider>
    </Provider>,
  );
};

const experimentOverrides = JSON.stringify([
  { experimentId: 'comms_p2p_chat', params: { 'public%5Fprofile_entry': false, inbox_entry: false } },
]);
const backendControlledExperimentOverrides = JSON.stringify([
  { experimentId: 'loop_community', groupId: 'Control' },
]);

afterEach(() => {
  jest.restoreAllMocks();
  store.dispatch(clearOnboardingSteps());
  forceExperiments({});
});

test.each([
  { name: 'people', source: undefined, server: 'development' },
  { name: 'a build for the public', source: 'e2e', server: 'production' },
])('$name: nothing is changed', ({ source, server }) => {
  jest.replaceProperty(Config, 'BACKEND_SERVER_TYPE', server);
  launch({
    source,
    shouldShowLocationPicker: 'false',
    shouldShowInterstitialAd: 'true',
    experimentOverrides,
  });
  expect(screen.getByText('Home, ads: undefined')).toBeOnTheScreen();
  expect(selectOnboardingSteps(store.getState())).toEqual({});
});

test('the screens wait for the groups that a run asks for', async () => {
  const post = jest.spyOn(http, 'post');
  let answer = (_: { status: number; data: unknown }): void => undefined;
  post.mockReturnValueOnce(new Promise((resolve) => (answer = resolve)));
  post.mockResolvedValueOnce({ status: 200, data: { loop_community: { isEnabled: false } } });
  launch({
    source: 'e2e',
    shouldShowLocationPicker: 'false',
    shouldShowInterstitialAd: 'false',
    experimentOverrides,
    backendControlledExperimentOverrides,
  });
  await act(async () => undefined);
  expect(screen.queryByText(/Home/)).not.toBeOnTheScreen();
  await act(async () => answer({ status: 200, data: { data: {} } }));

  expect(await screen.findByText('Home, ads: false')).toBeOnTheScreen();
  expect(post.mock.calls[0]).toEqual([
    'http://localhost:1/graphql',
    expect.objectContaining({
      variables: {
        input: { experimentId: 'loop_community', groupId: 'Control', hashedId: expect.any(String) },
      },
    }),
  ]);
  expect(selectOnboardingSteps(store.getState())).toMatchObject({ searchLocation: { completed: true } });
  const ownValues = { public_profile_entry: false, inbox_entry: false };
  expect(experimentClient.getExperiment('comms_p2p_chat').value).toMatchObject(ownValues);
  expect(experimentClient.getExperiment('loop_community').get('isEnabled')).toBe(false);

  // The developer menu asks again at each log-in.
  post.mockResolvedValueOnce({ status: 200, data: {} });
  await refreshExperimentUser();
  expect(experimentClient.getExperiment('comms_p2p_chat').value).toMatchObject(ownValues);
});

test.each([
  {
    name: 'a refused group',
    properties: { backendControlledExperimentOverrides },
    message: /^GQL Error for .*: No such group$/s,
  },
  { name: 'broken overrides', properties: { experimentOverrides: '[{' }, message: /JSON/ },
])('$name: the run sees why instead of the app', async ({ properties, message }) => {
  jest
    .spyOn(http, 'post')
    .mockResolvedValue({ status: 200, data: { errors: [{ message: 'No such group' }] } });
  launch({ source: 'e2e', ...properties });
  expect(await screen.findByText(message)).toBeOnTheScreen();
  expect(screen.queryByText(/Home/)).not.toBeOnTheScreen();
});
