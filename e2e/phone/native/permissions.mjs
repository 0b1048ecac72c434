/** What the person lets the app do: all that it asks for, if the build may ask. */
import { answers } from './answers.mjs';
import { emit } from './engine.mjs';

const { host } = globalThis;
const { android, ios } = host.build;
const granted = host.kept.get('granted');

export const isGranted = (permission) => granted.has(permission);

const pause = (time) => new Promise((resolve) => void setTimeout(resolve, time));

/** The system's question takes the app out of the foreground. */
const askPerson = async (permissions) => {
  emit('appStateDidChange', { app_state: host.os === 'android' ? 'background' : 'inactive' });
  await pause(50);
  for (const permission of permissions) granted.add(permission);
  emit('appStateDidChange', { app_state: 'active' });
};

const all = async (permissions, find) =>
  Object.fromEntries(await Promise.all(permissions.map(async (name) => [name, await find(name)])));

/** Android refuses what the manifest lacks, and asks nobody. */
const onAndroid = () => {
  const check = async (name) => (isGranted(name) ? 'granted' : 'denied');
  const requestMultiple = async (names) => {
    const open = names.filter((name) => android.permissions.has(name) && !isGranted(name));
    if (open.length) await askPerson(open);
    return all(names, async (name) => (isGranted(name) ? 'granted' : 'blocked'));
  };
  return {
    check,
    requestMultiple,
    checkMultiple: (names) => all(names, check),
    request: async (name) => (await requestMultiple([name]))[name],
  };
};

/** An iPhone knows nothing of a permission whose code isn't built in, and ends an app that says no reason for it. */
const onIphone = () => {
  const check = async (name) => {
    if (!ios.permissions.has(name)) return 'unavailable';
    return isGranted(name) ? 'granted' : 'denied';
  };
  const notifications = async () => ({
    status: isGranted('notifications') ? 'granted' : 'denied',
    settings: {},
  });
  return {
    check,
    request: async (name) => {
      const missing = ios.permissions.get(name)?.find((key) => !ios.infoPlist[key]);
      if (missing) host.report('An exception that ends the app', `The build has no text for ${missing}`);
      else if ((await check(name)) === 'denied') await askPerson([name]);
      return check(name);
    },
    checkNotifications: notifications,
    requestNotifications: async () => {
      if (!isGranted('notifications')) await askPerson(['notifications']);
      return notifications();
    },
    checkLocationAccuracy: async () => 'full',
  };
};

export const permissions = answers(host.os === 'android' ? onAndroid() : onIphone());
