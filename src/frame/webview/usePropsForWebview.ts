import { useState } from 'react';
import { getDomain } from '@/navigation/url/domains';
import { internalLindoraHostNames } from '@/navigation/url/internalHosts';
import type { WebPageState } from '@/platform/other-apps/WebView';

/** What the header and footer tell of the shown page. */
export function usePropsForWebview(givenTitle?: string) {
  const [page, setPage] = useState({
    title: givenTitle,
    isSecureUrl: true,
    canGoBack: false,
    canGoForward: false,
  });

  function handleNavigationStateChange({ url, title, canGoBack, canGoForward }: WebPageState) {
    const domain = getDomain(url);
    if (!domain) return;
    // Titles of other sites aren't shown, only their domain: what a page calls itself proves nothing.
    const isOwn = internalLindoraHostNames.includes(domain);
    setPage((shown) => ({
      title: isOwn ? (givenTitle ? shown.title : title) : domain,
      isSecureUrl: url.startsWith('https:'),
      canGoBack,
      canGoForward,
    }));
  }

  return { ...page, handleNavigationStateChange };
}
