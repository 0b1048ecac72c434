import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { getGraphQLUrl } from '@/config/environment';
import { openScreen, server } from '@/domain/testing/openScreen';
import { LogoutDocument } from '@/graphql/generated/session';
import { CoreRoute } from '@/navigation/routes/core';
import { getNetInfoState } from '@/platform/network/network';
import { clipboard } from '@/platform/other-apps/clipboard';
import { openAlert, pressAlertButton } from '@/platform/screen/alert.web';
import { pressBack } from '@/platform/screen/back.web';
import { asyncStore } from '@/platform/storage/asyncStore';
import { reduxStorage } from '@/platform/storage/fastStore';
import { selectHasAuthTokens } from '@/state/slices/auth';
import { selectEnvironment, setEnvironment } from '@/state/slices/core';
import { selectShowDeveloperSettings, toggleDeveloperSettings } from '@/state/slices/devSettings';
import { selectNetworkThrottle, throttleNetwork } from '@/state/slices/network';
import { store } from '@/state/store';
import { DevSettingsNavigator } from './DevSettingsNavigator';

jest.mock('@/platform/bundle/buildConfig', () => ({
  Config: {
    BACKEND_SERVER_TYPE: 'development',
    LOCAL_BACKEND_URL: 'http://localhost:1',
    LOCAL_STAGING_URL: 'http://localhost:2',
    SHOW_SERVER_MENU: 'true',
  },
}));

/** Screens would still be on their way when the test looks at them. */
jest.mock('react-native-reanimated', () => ({
  ...jest.requireActual('react-native-reanimated'),
  useReducedMotion: () => true,
}));

const press = (name: string | RegExp, role = 'button') => fireEvent.press(screen.getByRole(role, { name }));

async function openMenu(options: Parameters<typeof openScreen>[1] = {}) {
  await openScreen(DevSettingsNavigator, options);
  press('Developer Settings');
  await screen.findByRole('heading', { name: 'Developer Settings' });
}

const openPage = async (name: string) => {
  await openMenu();
  await act(async () => press(name));
  await screen.findByRole('heading', { name });
};

afterEach(() => {
  if (selectShowDeveloperSettings(store.getState())) store.dispatch(toggleDeveloperSettings());
  store.dispatch(throttleNetwork('none'));
  store.dispatch(setEnvironment('development'));
});

test('the back key leads through the sheet and then closes it', async () => {
  await openPage('Network');
  const back = () =>
    act(async () => {
      pressBack();
    });
  await back();
  expect(selectShowDeveloperSettings(store.getState())).toBe(true);
  await back();
  expect(selectShowDeveloperSettings(store.getState())).toBe(false);
  expect(screen.queryByRole('heading', { name: 'Developer Settings' })).not.toBeOnTheScreen();
});

test('a sheet that opens again where it was left has a way back, too', async () => {
  await openPage('Network');
  const toggle = () => act(async () => void store.dispatch(toggleDeveloperSettings()));
  await toggle();
  await toggle();
  await act(async () => void pressBack());
  expect(selectShowDeveloperSettings(store.getState())).toBe(true);
  expect(await screen.findByRole('heading', { name: 'Developer Settings' })).toBeOnTheScreen();
});

test('a simulated network holds until it is switched off, and the menu warns of it', async () => {
  await openPage('Network');
  press('Simulate no connection', 'switch');
  expect(getNetInfoState()?.isConnected).toBe(false);
  press('Simulate no connection', 'switch');
  expect(getNetInfoState()?.isConnected).toBe(true);

  press('Slow - Causes a crash', 'radio');
  expect(selectNetworkThrottle(store.getState())).toBe('none');
  press('No Internet Connection', 'radio');
  press('Back');
  expect(await screen.findByText(/Network throttling: /)).toHaveTextContent(/no-internet/);
});

describe('another environment', () => {
  const choose = async (name: RegExp) => {
    press('Server settings');
    fireEvent.press(await screen.findByRole('radio', { name }));
    press('Save');
    await act(async () => pressAlertButton('Yes'));
  };

  test.each(['answers', 'is down'])('gets no session of the old one, whose server %s', async (state) => {
    const toldBy: string[] = [];
    if (state === 'answers') {
      server.answer(LogoutDocument, () => {
        toldBy.push(getGraphQLUrl(selectEnvironment(store.getState())));
        return {};
      });
    }
    await openMenu({ user: {}, leadsTo: [CoreRoute.RootBottomTab] });
    await choose(/Staging/);
    await waitFor(() => expect(selectEnvironment(store.getState())).toBe('staging'));
    expect(selectHasAuthTokens(store.getState())).toBe(false);
    expect(toldBy).toEqual(state === 'answers' ? ['http://localhost:1/graphql'] : []);
  });

  test('can be the same one, and nothing happens', async () => {
    await openMenu({ user: {}, leadsTo: [CoreRoute.RootBottomTab] });
    await choose(/Development/);
    expect(selectHasAuthTokens(store.getState())).toBe(true);
    expect(screen.getByRole('heading', { name: 'Developer Settings' })).toBeOnTheScreen();
  });

  test('is offered only if this build knows its server', async () => {
    await openPage('Server settings');
    expect(screen.getByRole('radio', { name: /ProdBeta/ })).toBeDisabled();
  });
});

test('what is stored can be read, replaced and deleted', async () => {
  await asyncStore.setItem('greeting', '{"text":"{\\"to\\":42}"}');
  await asyncStore.setItem('long', 'x'.repeat(1001));
  reduxStorage.set('greeting', 'plain');
  jest.spyOn(clipboard, 'getText').mockResolvedValue('pasted');
  await openPage('Storage');

  const [row] = await screen.findAllByRole('button', { name: 'greeting' });
  if (row) fireEvent.press(row);
  expect(screen.getByText(/"to": 42/)).toBeOnTheScreen();
  press('Paste');
  await act(async () => pressAlertButton('Continue'));
  expect(await screen.findByText('"pasted"')).toBeOnTheScreen();
  press('Delete');
  await act(async () => pressAlertButton('Continue'));
  await waitFor(async () => expect(await asyncStore.getItem('greeting')).toBeNull());
  expect(reduxStorage.getString('greeting')).toBe('plain');

  press('long');
  expect(screen.getByText('Value is too long to display')).toBeOnTheScreen();
  press('Delete all of AsyncStorage');
  expect(openAlert()?.message).toBe('AsyncStorage');
  await act(async () => pressAlertButton('Continue'));
  expect(await asyncStore.getAllKeys()).toEqual([]);
});
