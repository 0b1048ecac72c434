import Braze from '@braze/react-native-sdk';
import appsFlyer from 'react-native-appsflyer';
import { onAppStateChange } from '../../device/appStateSource';
import { pushNotifications } from '../../other-apps/pushNotifications';
import { permissionService } from '../../permissions/permissionService';
import { appsFlyerAttribution } from './appsFlyer';
import { brazeMarketing } from './brazeMarketing';

jest.mock('@braze/react-native-sdk', () => ({
  __esModule: true,
  default: {
    Events: { CONTENT_CARDS_UPDATED: 'cards' },
    addListener: jest.fn(),
    getInitialPushPayload: jest.fn(),
    initialize: jest.fn(),
    registerPushToken: jest.fn(),
    requestContentCardsRefresh: jest.fn(),
  },
}));
jest.mock('../../device/appStateSource', () => ({ onAppStateChange: jest.fn() }));
jest.mock('react-native-appsflyer', () => ({
  __esModule: true,
  default: {
    getAppsFlyerUID: jest.fn(),
    initSdk: jest.fn(),
    setSharingFilterForPartners: jest.fn(),
    stop: jest.fn(),
  },
}));

const [[tellState = () => undefined] = []] = jest.mocked(onAppStateChange).mock.calls;

test('Braze learns how to reach a phone once notifications are allowed, and not twice', async () => {
  const check = jest.spyOn(permissionService, 'checkNotifications').mockResolvedValue('denied');
  const getToken = jest.spyOn(pushNotifications, 'getToken').mockResolvedValue('phone');
  const comeBack = async () => {
    tellState('active');
    await new Promise(process.nextTick);
  };
  await comeBack();
  expect(getToken).not.toHaveBeenCalled();
  check.mockResolvedValue('granted');
  getToken.mockRejectedValueOnce(new Error('no network'));
  for (let times = 0; times < 3; times++) await comeBack();
  expect(jest.mocked(Braze.registerPushToken).mock.calls).toEqual([['phone']]);
});

test.each([
  ['no message', null, null],
  ['a message without an address', { title: 'Hello' }, null],
  ['a message', { url: 'ldapp://messages' }, 'ldapp://messages'],
])('%s has opened the app', async (_name, message, url) => {
  jest.mocked(Braze.getInitialPushPayload).mockImplementation((answer) => answer(message as never));
  await expect(brazeMarketing.getInitialLink()).resolves.toBe(url);
});

test('messages are asked for as soon as somebody shows them, until they stop', () => {
  const [remove, listener] = [jest.fn(), jest.fn()];
  jest.mocked(Braze.addListener).mockReturnValue({ remove } as never);
  const stop = brazeMarketing.onContentCards(listener);
  expect(Braze.requestContentCardsRefresh).toHaveBeenCalled();
  const [[, hear = undefined] = []] = jest.mocked(Braze.addListener).mock.calls;
  hear?.({ cards: [{ id: '1' }] } as never);
  expect(listener).toHaveBeenCalledWith([{ id: '1' }]);
  stop();
  expect(remove).toHaveBeenCalled();
});

test('AppsFlyer sends again once it is started anew, and a start that fails is told', async () => {
  const options = { devKey: 'key', appId: '1', isDebug: false, onInstallConversionDataListener: false };
  (appsFlyer.initSdk as jest.Mock).mockRejectedValueOnce(new Error('No devKey found'));
  await expect(appsFlyerAttribution.start(options)).rejects.toThrow('devKey');
  await appsFlyerAttribution.stop();
  await appsFlyerAttribution.start(options);
  expect(jest.mocked(appsFlyer.stop).mock.calls).toEqual([[false], [true], [false]]);
});

test.each([
  [true, []],
  [false, ['all']],
])('partners hear of a person: %s', async (isAllowed, withheld) => {
  await appsFlyerAttribution.setSharing(isAllowed);
  expect(appsFlyer.setSharingFilterForPartners).toHaveBeenLastCalledWith(withheld);
});
