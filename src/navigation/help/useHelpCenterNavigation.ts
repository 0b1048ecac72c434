import type { HelpArticleId, HelpSectionId } from '@/config/HelpArticleId';
import { useWebsiteUrl } from '@/state/environment';
import { useWebViewNavigation } from '../useWebViewNavigation';
import { getHelpCenterUrl } from './getHelpCenterUrl';

/** Opens pages of the help centre inside the app. */
export function useHelpCenterNavigation() {
  const base = getHelpCenterUrl(useWebsiteUrl());
  const { navigateToWebView } = useWebViewNavigation();
  return {
    navigateToHelpCenter: () => navigateToWebView({ url: base }),
    navigateToHelpCommunityForum: () => navigateToWebView({ url: `${base}/community/topics` }),
    /** Opens a help article; the anchor is the id of a heading in it. */
    navigateToHelpArticle: (id: HelpArticleId, anchor?: string) =>
      navigateToWebView({ url: `${base}/articles/${id}${anchor ? `#${anchor}` : ''}` }),
    navigateToHelpSection: (id: HelpSectionId) => navigateToWebView({ url: `${base}/sections/${id}` }),
  };
}
