/** What React Native adds to the script engine before the app's script runs. */
const { host } = globalThis;

// Between a fault and the app's own code there may be many calls of packages.
Error.stackTraceLimit = 100;

/** Nothing catches an exception here on a phone. */
export const guard = (run) => {
  try {
    run();
  } catch (error) {
    host.report('An exception that ends the app', error?.stack ?? String(error));
  }
};

/** Timer of the native side, which goes on where the app's stand. */
export const later = (run, delay, ...args) => host.setTimeout(guard, delay, () => run(...args));

const timers = new Map();

let isHeld = false;
/** Timers that were due meanwhile. */
const held = new Map();

/** Lets the app's timers stand, or calls those that were due meanwhile, at the next frame. */
export const holdTimers = (isHolding) => {
  isHeld = isHolding;
  if (!isHeld) for (const [id, call] of held) later(() => held.delete(id) && call(), 16);
};

/** Timers are numbers on a phone. */
const add = (start, run, delay, args) => {
  const id = timers.size + 1;
  const call = () => (isHeld ? void held.set(id, call) : guard(() => run(...args)));
  timers.set(id, start(call, delay));
  return id;
};

const clear = (id) => {
  held.delete(id);
  host.clearTimeout(timers.get(id));
};

const callables = new Map();

/** A part of the app that the native side may call. */
export const callable = (name) => callables.get(name)?.();

export const emit = (event, payload) => guard(() => callable('RCTDeviceEventEmitter').emit(event, payload));

Object.assign(globalThis, {
  setTimeout: (run, delay, ...args) => add(host.setTimeout, run, delay, args),
  setInterval: (run, delay, ...args) => add(host.setInterval, run, delay, args),
  clearTimeout: clear,
  clearInterval: clear,
  requestAnimationFrame: (run) => setTimeout(() => run(host.now()), 16),
  cancelAnimationFrame: clear,
  nativePerformanceNow: host.now,
  HermesInternal: { hasPromise: () => true },
  RN$Bridgeless: true,
  RN$registerCallableModule: (name, load) => callables.set(name, load),
});
