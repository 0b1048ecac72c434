import { linking } from '../other-apps/linking';
import { pushNotifications } from '../other-apps/pushNotifications';

// The phone's own file; tests otherwise get the browser's.
const { splash } = jest.requireActual<typeof import('./splash')>('./splash.ts');

test.each([
  ['by hand', null, undefined, true],
  ['by a link', 'ldapp://messages', undefined, false],
  ['by a notification', null, { url: 'ldapp://messages' }, false],
  ['by a notification that leads nowhere', null, {}, true],
])('an app that was opened %s begins with Home, or not', async (_, link, notification, expected) => {
  jest.spyOn(linking, 'getInitialUrl').mockResolvedValue(link);
  jest.spyOn(pushNotifications, 'getLaunchNotification').mockReturnValue(notification);
  expect(await splash.coversHome()).toBe(expected);
});
