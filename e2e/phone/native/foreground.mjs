/** What lies over the app, or has taken its place: questions and forms of the system, and other apps. */
import { show } from './dialogs.mjs';
import { emit, holdTimers, later } from './engine.mjs';

const isAndroid = globalThis.host.os === 'android';

let state = 'active';

export const isInFront = () => state === 'active';

export const changeAppState = (next) => {
  state = next;
  emit('appStateDidChange', { app_state: next });
  // Android calls none of an app's timers while something covers it.
  if (isAndroid) holdTimers(next !== 'active');
};

const ask = (title) =>
  new Promise((resolve) => {
    const answer = (isYes) => [isYes ? 'yes' : 'no', () => resolve(isYes)];
    show([title], [answer(true), answer(false)]);
  });

/**
 * Opens a form of the system, and answers whether the person went through with it. Android draws these as apps of their
 * own, iPhones within the app.
 */
export const openForm = async (title) => {
  if (!isAndroid) return ask(title);
  changeAppState('background');
  const isDone = await ask(title);
  changeAppState('active');
  return isDone;
};

/** `keep` hears the answer first. Android tells the app of it once that is in front again, an iPhone before. */
export const askForPermission = async (title, keep) => {
  changeAppState(isAndroid ? 'background' : 'inactive');
  keep(await ask(title));
  if (isAndroid) changeAppState('active');
  else later(changeAppState, 300, 'active');
};
