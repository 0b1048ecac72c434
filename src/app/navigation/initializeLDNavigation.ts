import { APP_AUTHORITY } from '@/config/environment';
import { asksForSignIn } from '@/frame/screenTable';
import { LDNavigation, SKIP_PATH } from '@/navigation/LDNavigation';
import { mappedPaths } from '@/navigation/links/getStateFromPath';
import { generateAuthPathHandler, generatePathHandler } from '@/navigation/pathHandler';
import { LD_NAVIGATION_ACTIONPATHS_SCHEME } from '@/navigation/router/RouteTable';
import type { PathHandler } from '@/navigation/router/types';
import { CoreRoute, WebViewRoute } from '@/navigation/routes/core';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import { linking } from '@/platform/other-apps/linking';
import { storeReview } from '@/platform/other-apps/storeReview';
import { addresses, rootScreens } from './screens/rootScreens';

const { PostStack, PostStackShadowForModalPostFlowTab, CloseWebview, AppStoreReview } = LDNavigableRoute;

/** Paths of the screens that take their parameters from the router. All others stand in the address book. */
const routePaths: Record<string, string> = {
  'payments/identity/kyc1': LDNavigableRoute.KYC1,
  'payments/identity/kyc2': LDNavigableRoute.KYC2,
  'payments/identity/kyc3': LDNavigableRoute.KYC3,
  'shipping/returns/:returnId/buyer': LDNavigableRoute.InspectListing,
  'shipping/returns/:returnId/seller': LDNavigableRoute.BuyerRequestedRefund,
  '/brisko': CoreRoute.RootBottomTab,
};

const closeWebView: PathHandler = async (container) => {
  if (container.getCurrentRoute()?.name === WebViewRoute.WebView) container.goBack();
  return true;
};

const askForStoreReview: PathHandler = async () => {
  await storeReview.request();
  return true;
};

const openNotificationSettings: PathHandler = async () => {
  await linking.openNotificationSettings();
  return true;
};

const DELIVERY_STEP = 3;

const editShipping: PathHandler = (container, payload) =>
  generateAuthPathHandler(PostStack, 'push')(container, {
    ...payload,
    props: { ...payload.props, editAtStep: DELIVERY_STEP, toggleShippingOn: true },
  });

/** A path whose screen isn't part of this build is left to the website. */
const isBuilt = (route: string) =>
  Object.keys(rootScreens).some((root) => `${route}/`.startsWith(`${root}/`));

function addActionPaths() {
  const addressPaths = [...addresses.byRoute.values()].flatMap(({ path, alias = [] }) =>
    [path ?? [], alias].flat(),
  );
  for (const path of [...addressPaths, ...mappedPaths]) LDNavigation.addActionPath(path, [SKIP_PATH]);

  for (const [path, route] of Object.entries(routePaths)) {
    if (isBuilt(route)) LDNavigation.addActionPath(path, [route]);
  }
  const addPath = (path: string, route: string, handler: PathHandler) =>
    LDNavigation.addPaths(LD_NAVIGATION_ACTIONPATHS_SCHEME, [path], [{ route, handler }]);
  if (isBuilt(PostStack)) addPath('/item/:listingId/edit/shipping', PostStack, editShipping);
  addPath('/device-notification-settings', 'settings', openNotificationSettings);
  for (const link of [CloseWebview, AppStoreReview]) LDNavigation.addActionPath(link, [link]);
}

/** Fills the router. Its guards read the session at each move, so once is enough. */
export function initializeLDNavigation() {
  LDNavigation.start(addresses, (route) =>
    asksForSignIn(route, rootScreens) ? generateAuthPathHandler(route) : generatePathHandler(route),
  );
  LDNavigation.addRoute(PostStackShadowForModalPostFlowTab, generateAuthPathHandler(PostStack));
  LDNavigation.addRoute(CloseWebview, closeWebView);
  LDNavigation.addRoute(AppStoreReview, askForStoreReview);

  addActionPaths();
  for (const scheme of ['https', 'http', 'rivurederu', 'ldapp', ...APP_AUTHORITY]) {
    LDNavigation.addScheme(scheme, [LD_NAVIGATION_ACTIONPATHS_SCHEME]);
  }
}
