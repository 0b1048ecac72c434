import { useWebsiteUrl } from '@/state/environment';
import { useWebViewNavigation } from '../useWebViewNavigation';
import type { HelpArticleId, HelpSectionId } from './HelpArticleId';

/** The help centre signs people in through the website, which then sends them on to this path. */
const HELP_CENTER = '/support/sso?return_to=/hc/en-us';

/** Opens pages of the help centre inside the app. */
export function useHelpCenterNavigation() {
  const base = `${useWebsiteUrl()}${HELP_CENTER}`;
  const { navigateToWebView } = useWebViewNavigation();
  return {
    navigateToHelpCenter: () => navigateToWebView({ url: base }),
    navigateToHelpCommunityForum: () => navigateToWebView({ url: `${base}/community/topics` }),
    /** The anchor is the id of a heading in the article. */
    navigateToHelpArticle: (id: HelpArticleId, anchor?: string) =>
      navigateToWebView({ url: `${base}/articles/${id}${anchor ? `#${anchor}` : ''}` }),
    navigateToHelpSection: (id: HelpSectionId) => navigateToWebView({ url: `${base}/sections/${id}` }),
  };
}
