/** What the person has let the app do, and what they have refused. */
import { answers } from './answers.mjs';
import { later } from './engine.mjs';
import { askForPermission, changeAppState, isInFront } from './foreground.mjs';

const { host } = globalThis;
const { android, ios } = host.build;
const isAndroid = host.os === 'android';
const granted = host.kept.get('granted');
/** By permission: how often. */
const refusals = host.kept.get('refusals');

export const isGranted = (permission) => granted.has(permission);

const countRefusals = (permission) => refusals.get(permission) ?? 0;

const ask = (permissions) =>
  askForPermission(`May the app use ${permissions.join(', ')}?`, (isAllowed) => {
    for (const permission of permissions) {
      if (isAllowed) granted.add(permission);
      else refusals.set(permission, countRefusals(permission) + 1);
    }
  });

const all = async (permissions, find) =>
  Object.fromEntries(await Promise.all(permissions.map(async (name) => [name, await find(name)])));

/** Android asks twice. After that, and where the manifest lacks a permission, it refuses without a word. */
const onAndroid = () => {
  const check = async (name) => (isGranted(name) ? 'granted' : 'denied');
  const shouldShowRequestRationale = async (name) => !isGranted(name) && countRefusals(name) === 1;
  const refuseSilently = async () => {
    changeAppState('background');
    await new Promise((resolve) => void later(resolve, 50));
    changeAppState('active');
  };
  const requestMultiple = async (names) => {
    const missing = names.filter((name) => !isGranted(name));
    const open = missing.filter((name) => android.permissions.has(name) && countRefusals(name) < 2);
    if (open.length) await ask(open);
    else if (missing.length) await refuseSilently();
    return all(names, async (name) => {
      if (isGranted(name)) return 'granted';
      return (await shouldShowRequestRationale(name)) ? 'denied' : 'blocked';
    });
  };
  return {
    check,
    requestMultiple,
    shouldShowRequestRationale,
    checkMultiple: (names) => all(names, check),
    request: async (name) => (await requestMultiple([name]))[name],
  };
};

/**
 * An iPhone asks once. It knows nothing of a permission whose code isn't built in, and ends an app that says no reason
 * for it.
 */
const onIphone = () => {
  const statusOf = (name) => {
    if (isGranted(name)) return 'granted';
    return countRefusals(name) ? 'blocked' : 'denied';
  };
  const check = async (name) => (ios.permissions.has(name) ? statusOf(name) : 'unavailable');
  const notifications = async () => ({ status: statusOf('notifications'), settings: {} });
  return {
    check,
    request: async (name) => {
      const missing = ios.permissions.get(name)?.find((key) => !ios.infoPlist[key]);
      if (missing) host.report('An exception that ends the app', `The build has no text for ${missing}`);
      else if ((await check(name)) === 'denied') await ask([name]);
      return check(name);
    },
    checkNotifications: notifications,
    requestNotifications: async () => {
      if (statusOf('notifications') === 'denied') await ask(['notifications']);
      return notifications();
    },
    checkLocationAccuracy: async () => 'full',
  };
};

export const permissions = answers(isAndroid ? onAndroid() : onIphone());

/** As Expo's packages put it. On Android they know only of refusals that they have asked for themselves. */
export const describe = (permission) => {
  const isRefused = !isAndroid && countRefusals(permission) > 0;
  const status = isRefused ? 'denied' : 'undetermined';
  const isAllowed = isGranted(permission);
  return {
    ...{ status: isAllowed ? 'granted' : status, granted: isAllowed },
    ...{ canAskAgain: !isRefused, expires: 'never' },
  };
};

const TRACKING = 'the id for ads';

/** iPhones ask, and only while the app is in front. On Android the package itself answers that nobody has to be asked. */
export const tracking = answers({
  getPermissionsAsync: async () => {
    if (!ios.infoPlist.NSUserTrackingUsageDescription)
      host.report(
        'An exception that ends the app',
        'The build has no text for NSUserTrackingUsageDescription',
      );
    return describe(TRACKING);
  },
  requestPermissionsAsync: async () => {
    if (isInFront() && describe(TRACKING).status === 'undetermined') await ask([TRACKING]);
    return describe(TRACKING);
  },
  getAdvertisingIdAsync: async () =>
    isAndroid || isGranted(TRACKING)
      ? 'cdda802e-fb9c-47ad-9866-0794d394c912'
      : '00000000-0000-0000-0000-000000000000',
});
