import { logBrazeEvent } from '@/analytics/braze';
import { logEvent } from '@/analytics/logEvent';
import { AnalyticsActionType, AnalyticsElementType } from '@/analytics/uiEvent';
import type { LocalNewsFragment } from '@/graphql/generated/news';
import { LocalNewsRoute } from '@/navigation/routes/localNews';
import {
  LocalNewsBrazeEventNames,
  LocalNewsElementNames,
  LocalNewsFirebaseEventNames,
} from './localNewsNames';

const { Click, Scroll, Show } = AnalyticsActionType;
const { Button, Screen, Tile } = AnalyticsElementType;

const buildBaseParams = (
  actionType: AnalyticsActionType,
  elementName: string,
  elementType: AnalyticsElementType,
  screenName: string = LocalNewsRoute.LocalNewsFeed,
) => ({
  action_type: actionType,
  element_name: elementName,
  element_type: elementType,
  screen_name: screenName,
});

const buildTileParams = (article: LocalNewsFragment) => ({
  article_id: article.id,
  topics: article.topics?.join(',') ?? '',
  categories: article.categories?.join(',') ?? '',
  score: article.score,
  sentiment_positive: article.sentimentPositive,
  sentiment_negative: article.sentimentNegative,
  sentiment_neutral: article.sentimentNeutral,
  source_city: article.sourceCity,
});

const logUIEvent = (base: ReturnType<typeof buildBaseParams>, article?: LocalNewsFragment) =>
  logEvent(LocalNewsFirebaseEventNames.LocalNewsUI, { ...base, ...(article && buildTileParams(article)) });

const feed = buildBaseParams(Show, LocalNewsElementNames.LocalNewsFeed, Screen);

const analytics = {
  logUserHasLocalNewsFeed: () => logBrazeEvent(LocalNewsBrazeEventNames.UserHasLocalNewsFeed, feed),
  logUserViewedLocalNewsFeed: () => logUIEvent(feed),
  logArticleViewInFeed: (article: LocalNewsFragment) =>
    logUIEvent(buildBaseParams(Show, LocalNewsElementNames.LocalNewsFeedTile, Tile), article),
  logArticleClick: (article: LocalNewsFragment) =>
    logUIEvent(buildBaseParams(Click, LocalNewsElementNames.LocalNewsFeedTile, Tile), article),
  logUserScrolledNewsWebView: (article: LocalNewsFragment) =>
    logUIEvent(
      buildBaseParams(
        Scroll,
        LocalNewsElementNames.LocalNewsWebview,
        Screen,
        LocalNewsRoute.LocalNewsWebView,
      ),
      article,
    ),
  /** Reports which thumb was pressed, be it to vote or to take the vote back. */
  logArticleInteraction: (article: LocalNewsFragment, actionType: AnalyticsActionType, screenName?: string) =>
    logUIEvent(
      buildBaseParams(actionType, LocalNewsElementNames.LocalNewsVoting, Button, screenName),
      article,
    ),
};

/** What people do with the news of their area. */
export const useLocalNewsAnalytics = () => analytics;
