import { openSettings } from 'react-native-permissions';
import { pressAlertButton } from '../screen/alert.web';
import { clipboard } from './clipboard';
import { linking } from './linking';
import { openShareSheet } from './share';

const copy = jest.spyOn(clipboard, 'setText').mockResolvedValue(undefined);
const openPage = jest.fn();
Object.assign(globalThis, { open: openPage });

const mockAnswers = { requestNotifications: jest.fn(), hasAsked: jest.fn() };
jest.mock('../permissions/permissionService', () => ({ permissionService: mockAnswers }));
jest.mock('react-native-permissions', () => ({ openSettings: jest.fn() }));

beforeEach(() => jest.clearAllMocks());

test.each([true, false])('notifications are asked for before the settings open: %s', async (hasAsked) => {
  mockAnswers.requestNotifications.mockResolvedValue('denied');
  mockAnswers.hasAsked.mockReturnValue(hasAsked);
  // The phone's own file; tests otherwise get the browser's.
  const onPhone = jest.requireActual<typeof import('./linking')>('./linking.ts');
  await onPhone.linking.openNotificationSettings();
  expect(mockAnswers.requestNotifications).toHaveBeenCalledTimes(1);
  expect(openSettings).toHaveBeenCalledTimes(hasAsked ? 0 : 1);
});

test.each([
  ['ios', undefined, null],
  ['ios', 'ldapp://chat/8', 'ldapp://chat/8'],
  ['android', undefined, 'ldapp://chat/7'],
])('on %s, an app that is drawn anew for the link %s opens %s', async (system, link, later) => {
  jest.doMock('../device/os', () => ({ OS: system }));
  jest.resetModules();
  const { Linking } = jest.requireActual<typeof import('react-native')>('react-native');
  jest.spyOn(Linking, 'getInitialURL').mockResolvedValue('ldapp://chat/7');
  const onPhone = jest.requireActual<typeof import('./linking')>('./linking.ts').linking;
  await expect(onPhone.getInitialUrl()).resolves.toBe('ldapp://chat/7');
  onPhone.noteReopening(link);
  await expect(onPhone.getInitialUrl()).resolves.toBe(later);
});

test.each([
  ['tel:+1%20555%20123', '+1 555 123'],
  ['mailto:a@b.test?subject=Cook%20%26%20baker&body=Hi%3F', 'a@b.test\n\nCook & baker\n\nHi?'],
])("what goes to the phone's own apps can be copied: %s", async (url, text) => {
  const opened = linking.open(url);
  pressAlertButton('Copy');
  await opened;
  expect(copy).toHaveBeenCalledWith(text);
});

test('pages open outside, without access to the app', async () => {
  await linking.open('https://example.com/a');
  expect(openPage).toHaveBeenCalledWith('https://example.com/a', '_blank', 'noopener');
});

test('the app’s own addresses lead into it', async () => {
  const assign = jest.fn();
  Object.assign(globalThis, { location: { assign } });
  await linking.open('ldapp://chat/7');
  expect(assign).toHaveBeenCalledWith('/chat/7');
});

test.each(['javascript:alert(1)', 'data:text/html,x', 'unknown:thing', 'no address'])(
  'refuses %s',
  async (url) => {
    await expect(linking.canOpen(url)).resolves.toBe(false);
    await expect(linking.open(url)).rejects.toThrow('No app opens');
    expect(openPage).not.toHaveBeenCalled();
  },
);

test('sharing without a share sheet offers to copy, and leaving it is no success', async () => {
  const shared = openShareSheet({ title: 'A bike', text: 'Look https://lindora.test/1' });
  pressAlertButton('Copy');
  await expect(shared).resolves.toEqual({ success: true });
  expect(copy).toHaveBeenCalledWith('Look https://lindora.test/1');

  const left = openShareSheet({ text: 'Look' });
  pressAlertButton('Close');
  await expect(left).resolves.toEqual({ success: false });
});
