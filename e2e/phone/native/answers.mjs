const { host } = globalThis;

/** What JavaScript itself asks of any object; a native module has none of it. */
const ofObjects = new Set(['then', 'toJSON', '$$typeof']);

const act = () => Promise.resolve(null);

/** A native module answers what is listed; its other functions only act, and have nothing to say. */
export const answers = (listed = {}, other = act) =>
  new Proxy(listed, {
    get: (_, name) =>
      name in listed || typeof name === 'symbol' || ofObjects.has(name) ? listed[name] : other,
  });

/** The modules of these names, written one after the other, that have nothing to say at all. */
export const silent = (names) => Object.fromEntries(names.match(/\w+/g).map((name) => [name, answers()]));

/** Parts of the tools for development, of older forms of Expo and of what the app doesn't use. */
const optional = new Set(
  `
    EXDevLauncher ExpoGo ExpoObserve ExpoOnsideModule ExpoUpdates FrameRateLogger NativeModulesProxy NativeUnimoduleProxy
    OnrampSdk PlatformLocalStorage RNC_AsyncSQLiteDBStorage RNEdgeToEdge RNRandomBytes
  `.match(/\w+/g),
);

export const findIn = (modules) => (name) => {
  if (name in modules) return modules[name];
  if (typeof name === 'string' && !optional.has(name)) {
    host.report("A native module that the app's builds lack", new Error(name).stack.slice('Error: '.length));
  }
  return null;
};
