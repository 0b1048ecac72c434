/** Pages of the web in the app, and the cookies that the app and they hold. */
import { answers } from './answers.mjs';
import { commands, fire, watch } from './fabric.mjs';
import { reach } from './network.mjs';

const { host } = globalThis;
const isIphone = host.os === 'ios';

const hostOf = (url) => /^\w+:\/\/([^/:]+)/.exec(url)[1];

/** Android has one store of cookies; on iPhones pages have one of their own. */
const [ofApp, ofPages] = ['app', isIphone ? 'pages' : 'app'].map((name) => {
  const cookies = host.kept.get('cookies');
  cookies[name] ??= new Map();
  return cookies[name];
});
const storeOf = (isForPages) => (isForPages ? ofPages : ofApp);

export const hasCookie = (name) =>
  [ofApp, ofPages].some((store) => [...store.values()].some((one) => one.name === name));

const CookieManager = answers({
  setCookie: async (url, cookie, isForPages) => {
    storeOf(isForPages).set(`${hostOf(url)} ${cookie.name}`, { ...cookie, host: hostOf(url) });
    return true;
  },
  clearByName: async (url, name, isForPages) => storeOf(isForPages).delete(`${hostOf(url)} ${name}`),
});

/** Phones send secure cookies over https only, also to a backend on the same desk. */
const headerFor = (url) =>
  [...ofPages.values()]
    .filter((cookie) => cookie.host === hostOf(url) && (!cookie.secure || url.startsWith('https:')))
    .map(({ name, value }) => `${name}=${value}`)
    .join('; ');

const copy = (from, to) => {
  for (const [key, cookie] of from) to.set(key, cookie);
};

const questions = new Map();

/** iPhones ask the app about every page, Android only about those that a page leads to. */
const mayLoad = (view, url) =>
  new Promise((resolve) => {
    if (!isIphone) return resolve(true);
    const lockIdentifier = questions.size + 1;
    questions.set(lockIdentifier, resolve);
    fire(view, 'topShouldStartLoadWithRequest', { url, lockIdentifier, isTopFrame: true });
  });

const readText = (html) =>
  html
    .replace(/<(style|script|head)[\s\S]*?<\/\1>/g, '')
    .replace(/<[^>]+>/g, '\n')
    .split('\n')
    .map((line) => line.trim())
    .filter(Boolean);

const load = async (view, { uri, headers }) => {
  const shares = isIphone && view.props.sharedCookiesEnabled;
  if (shares) copy(ofApp, ofPages);
  if (!(await mayLoad(view, uri))) return;
  const state = { url: uri, title: '', loading: false, canGoBack: false, canGoForward: false };
  fire(view, 'topLoadingStart', { ...state, loading: true });
  try {
    const answer = await reach(uri, { headers: { ...headers, cookie: headerFor(uri) } });
    if (!answer.ok) fire(view, 'topHttpError', { ...state, statusCode: answer.status });
    view.family.page = readText(await answer.text());
    if (shares) copy(ofPages, ofApp);
    fire(view, 'topLoadingFinish', state);
  } catch (error) {
    view.family.page = [];
    // Android calls a page finished that has failed.
    if (!isIphone) fire(view, 'topLoadingFinish', state);
    fire(view, 'topLoadingError', { ...state, code: isIphone ? -1009 : -2, description: error.message });
  }
};

commands.reload = (view) => load(view, view.props.newSource);

watch('RNCWebView', (view) => {
  const { newSource } = view.props;
  if (!newSource?.uri || view.family.address === newSource.uri) return;
  view.family.address = newSource.uri;
  load(view, newSource);
});

export const pageModules = {
  CookieManager,
  RNCWebViewModule: answers({
    shouldStartLoadWithLockIdentifier: (isAllowed, lockIdentifier) =>
      questions.get(lockIdentifier)(isAllowed),
  }),
};
