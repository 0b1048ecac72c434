import { logBrazeContentCardClicked, logBrazeContentCardImpression } from '@/analytics/braze';
import { BrowseEventNames, ContentCardElementName } from '@/analytics/contentCardNames';
import { logEvent } from '@/analytics/logEvent';
import { AnalyticsActionType } from '@/analytics/uiEvent';
import type { MarketingCard } from '@/platform/services/marketing';
import type { DiscardReport } from './isContentCardValid';

const LONGEST = 100;

const shorten = (text: string | undefined) => text?.slice(0, LONGEST);

/** Content card reports; cards that never reach a screen are reported without one. */
export function contentCardAnalytics(screenName?: string) {
  const place = { screen_name: screenName, element_name: ContentCardElementName.ContentCard };

  const describe = (card: MarketingCard, action?: AnalyticsActionType) => ({
    ...place,
    action_type: action,
    content_card_id: shorten(card.id),
    action_path: shorten(card.url),
    type: card.type,
    title: card.title,
    ...card.extras,
  });
  const discard: DiscardReport = (reason, card, value) =>
    logEvent(BrowseEventNames.ContentCardDiscarded, {
      ...place,
      title: card?.title,
      action_path: shorten(card?.url),
      content_card_id: shorten(card?.id),
      reason,
      reason_value: shorten(value),
    });

  return {
    trackContentCardImpression: (card: MarketingCard) => {
      logEvent(BrowseEventNames.ContentCardEvent, describe(card, AnalyticsActionType.Show));
      logBrazeContentCardImpression(card.id);
    },
    trackContentCardClick: (card: MarketingCard) => {
      logEvent(BrowseEventNames.ContentCardEvent, describe(card, AnalyticsActionType.Click));
      logBrazeContentCardClicked(card.id);
    },
    trackDiscardedContentCard: discard,
    trackContentCardWithNoWeightInRankGroup: (card: MarketingCard) =>
      logEvent(BrowseEventNames.ContentCardEvent, {
        ...describe(card),
        description: 'Content Card has no weight in rank group',
      }),
  };
}
