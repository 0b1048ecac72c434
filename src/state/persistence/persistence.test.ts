import { asyncStore } from '@/platform/storage/asyncStore';
import { reduxStorage } from '@/platform/storage/fastStore';
import { keychain } from '@/platform/storage/keychain';
import { login, logout, refreshTokens, setUser } from '../slices/auth';
import { setDealsAlertsEnabled } from '../slices/deals';
import { setDeviceLocation } from '../slices/device';
import { type LocalMessage, saveDraftMessage, saveFailedMessage, saveLocalMessage } from '../slices/messages';
import { addNetworkRequest, throttleNetwork } from '../slices/network';

const tokens = { jwtToken: 'a.jwt', refreshToken: 'a.refresh', djangoToken: 'a.session' };

/** A new run of the app over what the runs before have stored. One that ends early has stored no record. */
async function start({ endsEarly = false } = {}) {
  jest.resetModules();
  if (endsEarly) {
    const { SecureStorage } = jest.requireActual('../storage/secureStorage');
    const { fastRecordStorage } = jest.requireActual('../storage/fastRecordStorage');
    for (const storage of [SecureStorage, fastRecordStorage]) {
      jest.spyOn(storage, 'setItem').mockReturnValue(new Promise(() => {}));
    }
  }
  const { store, reduxPersistor } = jest.requireActual<typeof import('../store')>('../store');
  await new Promise<void>((resolve) => {
    const check = () => reduxPersistor.getState().bootstrapped && resolve();
    reduxPersistor.subscribe(check);
    check();
  });
  const writeRecords = () => reduxPersistor.flush();
  if (!endsEarly) await writeRecords();
  return { store, writeRecords };
}

/** The next run finds an item that it can't read. */
const failOnce = (storage: 'keychain' | 'asyncStore', key: string) => {
  const room = storage === 'keychain' ? sessionStorage : localStorage;
  const read = jest.spyOn(room, 'getItem').mockImplementation((name) => {
    if (name.endsWith(key)) throw new Error('The storage is locked');
    return Reflect.apply(Object.getPrototypeOf(room).getItem, room, [name]);
  });
  return () => read.mockRestore();
};

const storeJson = (key: string, value: unknown) => asyncStore.setItem(key, JSON.stringify(value));

/** A record as it is stored: JSON texts within a JSON text. */
const record = (members: Record<string, unknown>) =>
  JSON.stringify(
    Object.fromEntries(Object.entries(members).map(([key, value]) => [key, JSON.stringify(value)])),
  );

beforeEach(() => {
  localStorage.clear();
  sessionStorage.clear();
});

test('keeps session, device and choices over a restart, each in its place', async () => {
  const first = await start();
  first.store.dispatch(login(tokens));
  first.store.dispatch(setUser({ id: '7' }));
  first.store.dispatch(setDealsAlertsEnabled(true));
  first.store.dispatch(throttleNetwork('error'));
  first.store.dispatch(addNetworkRequest({ status: 'success' }));
  await first.writeRecords();

  const state = (await start()).store.getState();
  expect(state.auth).toMatchObject({ tokens });
  expect(state.auth.user).toBeUndefined();
  expect(state.device.id).toBe(first.store.getState().device.id);
  expect(state.deals.dealsAlertsEnabled).toBe(true);
  expect(state.network).toMatchObject({ throttle: 'error', networkRequests: [] });

  const fastStore = reduxStorage.getAllKeys().map((key) => reduxStorage.getString(key));
  expect(fastStore.join()).toContain('dealsAlertsEnabled');
  expect(fastStore.join()).not.toContain('jwt');
});

test('a session and its end are stored at once: the app may be closed in the next moment', async () => {
  const { store } = await start();
  const stored = () => sessionStorage.getItem('keychain/persist:auth');
  store.dispatch(login(tokens));
  expect(stored()).toContain('a.refresh');
  store.dispatch(refreshTokens({ ...tokens, refreshToken: 'b.refresh' }));
  expect(stored()).toContain('b.refresh');
  store.dispatch(logout());
  expect(stored()).not.toContain('refresh');
});

test('a choice is stored once its owner leaves the app', async () => {
  const { store } = await start();
  const { setAppState } = jest.requireActual('@/platform/device/appStateSource.web');
  store.dispatch(setDealsAlertsEnabled(true));
  const stored = () => reduxStorage.getString('persist:root');
  expect(stored()).not.toContain('dealsAlertsEnabled\\":true');
  setAppState('background');
  expect(stored()).toContain('dealsAlertsEnabled\\":true');
});

test('keeps what somebody wrote over a restart, until they log out', async () => {
  const message = (id: string) => ({ id, text: `Message ${id}` }) as LocalMessage;
  const first = await start();
  first.store.dispatch(saveDraftMessage({ discussionId: '1/7', value: 'Is it still' }));
  first.store.dispatch(saveFailedMessage({ discussionId: '1/7', value: message('a') }));
  first.store.dispatch(saveLocalMessage({ discussionId: '1/7', value: message('b') }));
  await first.writeRecords();

  const second = await start();
  expect(second.store.getState().messages).toMatchObject({
    draftMessages: { '1/7': 'Is it still' },
    failedMessages: { '1/7': [message('a'), message('b')] },
    localMessages: {},
  });
  second.store.dispatch(logout());
  await second.writeRecords();
  expect((await start()).store.getState().messages).toMatchObject({ draftMessages: {}, failedMessages: {} });
});

test('a keychain that can not be read for once signs nobody out', async () => {
  const first = await start();
  first.store.dispatch(login(tokens));
  await first.writeRecords();
  const { id } = first.store.getState().device;

  const unlock = failOnce('keychain', 'persist:auth');
  const locked = await start();
  unlock();
  expect(locked.store.getState().auth.tokens).toEqual({});
  locked.store.dispatch(setDeviceLocation({ latitude: 1, longitude: 2 }));
  await locked.writeRecords();

  const next = await start();
  expect(next.store.getState()).toMatchObject({ auth: { tokens }, device: { id } });
});

test('who signs in while the keychain record is unread stays signed in, and out after their log-out', async () => {
  const first = await start();
  first.store.dispatch(login(tokens));
  await first.writeRecords();

  const unlock = failOnce('keychain', 'persist:auth');
  const locked = await start();
  unlock();
  locked.store.dispatch(login({ jwtToken: 'b.jwt' }));
  await locked.writeRecords();
  expect((await start()).store.getState().auth.tokens).toEqual({ jwtToken: 'b.jwt' });

  locked.store.dispatch(logout());
  await locked.writeRecords();
  expect((await start()).store.getState().auth.tokens).toEqual({});
});

test('whoever installs the app anew finds nobody signed in, and none of their messages', async () => {
  const first = await start();
  first.store.dispatch(login(tokens));
  first.store.dispatch(saveDraftMessage({ discussionId: '1/7', value: 'Is it still' }));
  await first.writeRecords();
  await keychain.set('refreshtoken', 'older.refresh');
  await keychain.set('DEVICE_ID_KEY', 'the-device');
  await keychain.set('of a package', 'stays');

  // The phone deletes the app with its files, not with its keychain.
  localStorage.clear();
  const second = await start();
  expect(second.store.getState()).toMatchObject({
    auth: { tokens: {} },
    messages: { draftMessages: {} },
    device: { id: 'the-device' },
  });
  expect(await keychain.get('of a package')).toBe('stays');

  second.store.dispatch(login(tokens));
  await second.writeRecords();
  reduxStorage.clearAll();
  expect((await start()).store.getState().auth.tokens).toEqual(tokens);
});

test('members that are null begin anew', async () => {
  await keychain.set('persist:auth', record({ tokens: null, _persist: { version: 1, rehydrated: true } }));
  reduxStorage.set('persist:ads', record({ advertisingInfo: null, doNotSellMyData: true }));
  const { auth, ads } = (await start()).store.getState();
  expect(auth.tokens).toEqual({});
  expect(ads).toMatchObject({ doNotSellMyData: true, advertisingInfo: { isLimitAdTrackingEnabled: false } });
});

describe('after an upgrade', () => {
  test.each([false, true])(
    'takes over what older versions kept elsewhere (the first run ends early: %s)',
    async (endsEarly) => {
      await keychain.set('jwtToken', 'old.jwt');
      await keychain.set('refreshtoken', 'old.refresh');
      await keychain.set('DEVICE_ID_KEY', 'old-device');
      await storeJson('settings.environment', 'staging');
      await storeJson('user_search_location', { lat: 47, lon: -122 });
      await storeJson('HAS_LAUNCHED_STORAGE_KEY', true);
      await storeJson('ld_preferred_color_theme_id', 'dark');
      await storeJson('ADS_PREFERENCES', { optOutCCPA: true, optOutPPID: true });
      await asyncStore.setItem(
        'persist:root',
        record({ deals: { dealsAlertsEnabled: true }, ads: { doNotSellMyData: true } }),
      );
      reduxStorage.set('persist:root', record({ ads: { doNotSellMyData: false } }));

      if (endsEarly) await start({ endsEarly });
      const { store } = await start();
      expect(store.getState()).toMatchObject({
        auth: { tokens: { jwtToken: 'old.jwt', refreshToken: 'old.refresh' } },
        device: { id: 'old-device' },
        core: { environment: 'staging' },
        search: { location: { lat: 47, lon: -122 } },
        onboarding: { isFirstLaunch: false, steps: {} },
        theme: { mode: 'dark' },
        deals: { dealsAlertsEnabled: true },
        ads: { doNotSellMyData: false, doNotUsePPID: true },
      });
      expect(await keychain.get('jwtToken')).toBeNull();
      expect(await asyncStore.getAllKeys()).toEqual(['ADS_PREFERENCES']);

      await asyncStore.setItem('persist:root', record({ deals: { dealsAlertsEnabled: false } }));
      expect((await start()).store.getState().deals.dealsAlertsEnabled).toBe(true);
    },
  );

  test('a choice that can not be read for once is taken over by the next start', async () => {
    await storeJson('ADS_PREFERENCES', { optOutCCPA: true });
    const unlock = failOnce('asyncStore', 'ADS_PREFERENCES');
    await start();
    unlock();
    expect((await start()).store.getState().ads.doNotSellMyData).toBe(true);
  });

  test('damaged members of an older record are left empty', async () => {
    await asyncStore.setItem('persist:navigation', '{"verticalsEnabled":"{jobs"}');
    expect((await start()).store.getState().navigation.verticalsEnabled).toEqual({});
  });
});

test('only the first run after an installation is the first launch', async () => {
  expect((await start()).store.getState().onboarding.isFirstLaunch).toBe(true);
  const second = await start();
  expect(second.store.getState().onboarding.isFirstLaunch).toBe(false);
});
