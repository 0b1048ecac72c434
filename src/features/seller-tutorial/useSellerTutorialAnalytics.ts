import { useRoute } from '@react-navigation/native';
import { logEvent } from '@/analytics/logEvent';
import { ONBOARDING_UI_EVENT, OnboardingAnalyticsElement } from '@/analytics/onboardingNames';
import { AnalyticsElementType, buildClickEventParams } from '@/analytics/uiEvent';
import type { HelpArticleId } from '@/config/HelpArticleId';

const { Button, Link } = AnalyticsElementType;
const { GetStarted, HelpArticle, ViewAllHelpArticles } = OnboardingAnalyticsElement;

export function useSellerTutorialAnalytics() {
  const { name } = useRoute();
  const logClick = (
    element: OnboardingAnalyticsElement,
    type: AnalyticsElementType,
    article?: Record<'query' | 'query_id', string>,
  ) => logEvent(ONBOARDING_UI_EVENT, { ...buildClickEventParams(name, element, type), ...article });
  return {
    trackGetStartedClicked: () => logClick(GetStarted, Button),
    trackHelpArticleClicked: (title: string, id: HelpArticleId) =>
      logClick(HelpArticle, Link, { query: title, query_id: String(id) }),
    trackViewAllHelpArticlesClicked: () => logClick(ViewAllHelpArticles, Button),
  };
}
