import { StackActions } from '@react-navigation/native';
import type { ShareContent } from './LDShare';
import { navigationRef } from './navigationRef';
import { CoreRoute, WebViewRoute } from './routes/core';

export interface WebViewParams {
  url: string;
  /** Stands in the header until a page of another site is shown. */
  title?: string;
  hasNavigationButtons?: boolean;
  hasReloadButton?: boolean;
  shareContent?: ShareContent;
  /** In place of going back. */
  onClose?: () => void;
}

function navigateToWebView(params: WebViewParams, { replace = false } = {}) {
  const isAboveTabs = navigationRef.getRootState()?.routes.at(-1)?.name !== CoreRoute.RootBottomTab;
  // What lies in the tabs can't be replaced: the tabs would go with it.
  if (replace && isAboveTabs) navigationRef.dispatch(StackActions.replace(WebViewRoute.WebView, params));
  else navigationRef.navigate(WebViewRoute.WebView, params);
}

const operations = { navigateToWebView };

/** Opens a page inside the app. */
export const useWebViewNavigation = () => operations;
