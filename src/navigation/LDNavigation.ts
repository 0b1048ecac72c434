import { type NavigationAction, StackActions } from '@react-navigation/native';
import { LdAnalyticsDebug } from '@/data/errors/LdAnalyticsDebug';
import type { AddressBook } from './links/AddressBook';
import { openDeepLink } from './links/openDeepLink';
import { openExternalUrl } from './links/openExternalUrl';
import { isForeignWebAddress, websiteFallback } from './links/webAddresses';
import { navigationRef } from './navigationRef';
import { NavigationLock } from './router/NavigationLock';
import {
  LD_NAVIGATION_ACTIONPATHS_SCHEME,
  LD_NAVIGATION_ROUTES_SCHEME,
  RouteTable,
} from './router/RouteTable';
import type {
  Breadcrumb,
  NavigationOptions,
  NavigationPayload,
  PathHandler,
  RouteProps,
  WebPage,
} from './router/types';
import { CoreRoute, WebViewRoute } from './routes/core';
import type { RouteArguments } from './routes/route';
import { convertUrlStringToLDUrl } from './url/convertUrlStringToLDUrl';
import type { LDUrl } from './url/LDUrlUtilities';

/** Route list entry of an action path that leaves finding the screens to the address book. */
export const SKIP_PATH = 'SKIP_PATH';

/** Pages that refuse to work inside another app. */
export const LD_FORCED_EXTERNAL_BROWSER_PATHS = ['/shipping/kyc4/', '/payments/identity/kyc4/'];

const container = navigationRef;
const lock = new NavigationLock(() => container.isReady());
let table = new RouteTable();
let addresses: AddressBook | undefined;

container.addListener('ready', () => lock.runWaiting());

/** Empties the route table. `openRoute` makes the handlers of the routes that aren't added one by one. */
function start(addressBook: AddressBook, openRoute?: (route: string) => PathHandler) {
  addresses = addressBook;
  table = new RouteTable(openRoute);
  table.addScheme(LD_NAVIGATION_ROUTES_SCHEME);
}

const addScheme = (name: string, fallbackSchemes?: readonly string[]) => {
  table.addScheme(name, fallbackSchemes);
};

const addPaths = (scheme: string, patterns: readonly string[], breadcrumbs: readonly Breadcrumb[]) =>
  table.addPaths(scheme, patterns, breadcrumbs);

const addRoute = (route: string, handler: PathHandler) =>
  table.addPaths(LD_NAVIGATION_ROUTES_SCHEME, [route], [{ route, handler }]);

/** Leads a path to routes that have been added before, outermost first, or to the address book's screens. */
function addActionPath(pattern: string, routes: readonly string[]) {
  const breadcrumbs = routes.map((route) => {
    const handler = route === SKIP_PATH ? deepLinkHandler : table.route(route)?.breadcrumbs[0]?.handler;
    if (!handler) throw new Error(`Failed to find handler for ${route}`);
    return { route, handler };
  });
  table.addPaths(LD_NAVIGATION_ACTIONPATHS_SCHEME, [pattern], breadcrumbs);
}

const deepLinkHandler: PathHandler = async (_, { details }) =>
  Boolean(details.metaData.isDeepLink || (addresses && openDeepLink(container, details.url, addresses)));

/** Opens a screen by its route name. Like every move it is dropped while another one runs, and never rejects. */
function navigateToRoute<Name extends string>(
  route: Name,
  ...opening: [...props: RouteArguments<Name>, options?: NavigationOptions]
): Promise<void>;
function navigateToRoute(route: string, props?: object, options?: NavigationOptions) {
  const url = { protocol: `${LD_NAVIGATION_ROUTES_SCHEME}:`, hostname: '', pathname: route, queryParams: {} };
  return navigateToURL(url, props, options);
}

/** Opens the screen for a path or address, such as the server sends, or else the website's page for it. */
async function navigateToActionPath(path: string, options?: NavigationOptions): Promise<void> {
  const text = path.includes('://')
    ? path
    : `${LD_NAVIGATION_ACTIONPATHS_SCHEME}:///${path.replace(/^\//, '')}`;
  const url = convertUrlStringToLDUrl(text);
  if (isForeignWebAddress(url)) {
    // Only our own hosts' paths open screens: another site's "/jobs" isn't ours.
    await underLock(options, async () =>
      openWebPage({ source: { uri: path }, ...options?.webViewFallbackProps }),
    );
  } else {
    const webViewFallbackProps = { ...websiteFallback(url), ...options?.webViewFallbackProps };
    await navigateToURL(url, undefined, { ...options, webViewFallbackProps });
  }
}

const navigateToURL = (url: LDUrl | string, props?: object, options?: NavigationOptions): Promise<void> =>
  underLock(options, () =>
    navigate(typeof url === 'string' ? convertUrlStringToLDUrl(url) : url, { ...props }, { ...options }),
  );

/** Runs a move unless another one holds the lock. One that changed nothing gives the lock back at once. */
async function underLock(
  options: NavigationOptions | undefined,
  move: () => Promise<boolean>,
): Promise<void> {
  if (!container.isReady()) return lock.performWhenAvailable(() => underLock(options, move));
  const token = lock.acquire(options?.lockContext);
  if (!token) return;
  try {
    if (await move()) return;
  } catch (error) {
    LdAnalyticsDebug.logJSError(error, 'Navigation failed');
  }
  lock.release(token);
}

/**
 * Finds the screens of an address. The route table names them, the outermost first, each with the handler that opens it;
 * those that are on top already are left out. What no handler takes opens as a page of the website, if it has one.
 */
async function navigate(url: LDUrl, props: RouteProps, options: NavigationOptions): Promise<boolean> {
  const scheme = url.protocol.replace(':', '') || LD_NAVIGATION_ACTIONPATHS_SCHEME;
  if (!table.has(scheme)) return false;

  for (const { path, breadcrumbs } of table.candidates(scheme, url.pathname)) {
    const pathParams = path.test(url.pathname);
    if (!pathParams) continue;
    const payload: NavigationPayload = {
      details: {
        url,
        matchDetails: { path: path.path, scheme },
        metaData: { ...options, lockContext: lock.current },
      },
      props: { ...pathParams, ...url.queryParams, ...props },
    };
    const missing = breadcrumbs.slice(lastOnScreen(breadcrumbs, payload.props) + 1);
    let isHandled = missing.length === 0;
    for (const { handler } of missing) isHandled = await handler(container, payload);
    if (isHandled) return true;
  }
  const { source, title } = options.webViewFallbackProps ?? {};
  return source?.uri ? openFallback(url, { source, title }) : false;
}

/** A screen counts as the one asked for only with the same parameters: another error is another dialog. */
function lastOnScreen(breadcrumbs: readonly Breadcrumb[], props: RouteProps): number {
  const top = container.getRootState()?.routes.at(-1);
  const shown: RouteProps = { ...(top?.params && 'props' in top.params ? (top.params.props as object) : {}) };
  const isSame = Object.keys({ ...shown, ...props }).every((key) => shown[key] === props[key]);
  return isSame ? breadcrumbs.findLastIndex(({ route }) => route === top?.name) : -1;
}

async function openFallback(url: LDUrl, page: WebPage): Promise<boolean> {
  LdAnalyticsDebug.logInfo(`LDNavigation :: falling back to web on navigation route: ${page.source.uri}`);
  if (!LD_FORCED_EXTERNAL_BROWSER_PATHS.includes(url.pathname)) return openWebPage(page);
  await openExternalUrl(page.source.uri);
  return false;
}

function openWebPage({ source, title }: WebPage): true {
  if (container.isReady()) container.navigate(WebViewRoute.WebView, { url: source.uri, title });
  return true;
}

type StackOperationCallback = (lockContext: string) => void;

function stackOperation(callback: StackOperationCallback | undefined, operation: () => void) {
  const token = container.isReady() && lock.acquire();
  if (!token) return;
  operation();
  callback?.(token);
}

/** Goes back, or to Home from a screen that a link opened alone. */
const goBack = (callback?: StackOperationCallback) =>
  stackOperation(callback, () => {
    if (container.canGoBack()) container.goBack();
    else container.navigate(CoreRoute.RootBottomTab, { screen: CoreRoute.HomeStackNavigator });
  });

const resetToHome = (callback?: StackOperationCallback) =>
  stackOperation(callback, () =>
    container.resetRoot({ index: 0, routes: [{ name: CoreRoute.RootBottomTab }] }),
  );

const popToTop = (callback?: StackOperationCallback) =>
  stackOperation(callback, () => container.dispatch(StackActions.popToTop()));

/** Closes the topmost screen or whole flow of the root stack, or several of them. */
function popRootNavigator(callback?: StackOperationCallback, count = 1) {
  const state = container.getRootState();
  if (!state?.index) return;
  // Popped by count, not by name: a screen above one of the same name would only swap its parameters.
  const pop = StackActions.pop(Math.min(count, state.index));
  stackOperation(callback, () => container.dispatch({ ...pop, target: state.key }));
}

/** The root stack's screen that many places below the top. */
function getPreviousRoute(count = 1) {
  const state = container.getRootState();
  return state?.routes[state.index - count];
}

/** Resumes a move that a guard interrupted. */
const redirectUsingNewNavigation = (payload: object) =>
  container.dispatch({ type: 'NAVIGATE', payload } satisfies NavigationAction);

/** For whatever follows another move, a closed dialog or a closed sheet: runs as soon as the router is free. */
const performWhenAvailable = (action: () => void) => lock.performWhenAvailable(action);

/** The app-wide router. A move asked for while another one runs is dropped; see `performWhenAvailable`. */
export const LDNavigation = {
  start,
  addScheme,
  addPaths,
  addRoute,
  addActionPath,
  navigateToRoute,
  navigateToActionPath,
  navigateToURL,
  goBack,
  resetToHome,
  popToTop,
  popRootNavigator,
  getPreviousRoute,
  performWhenAvailable,
  openExternalUrl,
  redirectUsingNewNavigation,
};
