import { useState } from 'react';
import { getDomain, getHostName } from '@/navigation/url/domains';
import { internalLindoraHostNames } from '@/navigation/url/internalHosts';
import { logError } from '@/platform/debugLog';
import { linking } from '@/platform/other-apps/linking';
import type { PageRequest, WebPageState } from '@/platform/other-apps/WebView';
import { useAddCookieForWebview } from '../useAddCookieForWebview';
import { WebPage } from '../WebPage';
import type { LDWebViewProps } from './getWebviewProps';
import { useWebViewContext } from './LDWebViewAPI';

/**
 * Pages of the marketplace with the app's headers, inside an `LDWebViewAPI`. The headers carry the session: they go
 * over https to the marketplace's own hosts alone, also where pages of others are shown.
 */
export function LDWebView({
  source,
  title,
  baseUrl,
  requestHeaders,
  hostNameRequestHeaderBlackList = [],
  urlWhitelist = [getDomain(baseUrl) ?? ''],
}: LDWebViewProps) {
  const context = useWebViewContext();
  const [asked, setAsked] = useState(source.uri);
  const mayLoad = useAddCookieForWebview({ url: source.uri });

  const shouldHandleRequest = (url: string) => {
    const domain = getDomain(url);
    return !domain || urlWhitelist.includes(domain);
  };
  const takesHeaders = (url: string) =>
    /^https:/i.test(url) &&
    internalLindoraHostNames.includes(getDomain(url) ?? '') &&
    !hostNameRequestHeaderBlackList.includes(getHostName(url));

  function handleOnShouldStartLoadWithRequest({ url, isTopFrame, isLink }: PageRequest) {
    if (!isTopFrame) return true;
    if (!url) return false;
    if (!shouldHandleRequest(url)) {
      linking.open(url).catch((error) => logError(error, 'A link out of a web view'));
      return false;
    }
    // Pages that a link opens get no headers from the view, so it is asked for them anew.
    if (!isLink || !takesHeaders(url) || url === asked) return true;
    setAsked(url);
    return false;
  }

  function handleNavigationStateChange(state: WebPageState) {
    context.setUri(state.url);
    if (!shouldHandleRequest(state.url)) return;
    if (!title && state.title) context.setTitle(state.title);
    context.setInternalRequest(state);
  }

  if (!mayLoad) return null;
  return (
    <WebPage
      ref={context.setWebview}
      source={{ uri: asked, headers: takesHeaders(asked) ? requestHeaders : undefined }}
      title={context.title ?? ''}
      sharesCookies
      onShouldStartLoad={handleOnShouldStartLoadWithRequest}
      onStateChange={handleNavigationStateChange}
    />
  );
}
