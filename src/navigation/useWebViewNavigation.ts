import { StackActions } from '@react-navigation/native';
import type { ShareContent } from './LDShare';
import { navigationRef } from './navigationRef';
import { CoreRoute, WebViewRoute } from './routes/core';

export interface WebViewParams {
  url: string;
  /** Title in the header until a page of another site is shown. */
  title?: string;
  hasNavigationButtons?: boolean;
  hasReloadButton?: boolean;
  shareContent?: ShareContent;
  /** Called in place of going back when the page is closed. */
  onClose?: () => void;
}

function navigateToWebView(params: WebViewParams, { replace = false } = {}) {
  const isAboveTabs = navigationRef.getRootState()?.routes.at(-1)?.name !== CoreRoute.RootBottomTab;
  // The tabs can't be replaced by a page: everything in them would go too.
  if (replace && isAboveTabs) navigationRef.dispatch(StackActions.replace(WebViewRoute.WebView, params));
  else navigationRef.navigate(WebViewRoute.WebView, params);
}

const operations = { navigateToWebView };

/** Opens a page inside the app. */
export const useWebViewNavigation = () => operations;
