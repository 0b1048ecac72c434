import { useNRTAnalytics } from '@/analytics/live-events/useNRTAnalytics';
import { PostFlowScreenName } from '@/analytics/post-flow/postFlowNames';
import { AnalyticsToggleValues } from '@/analytics/uiEvent';
import { translateAnalyticsUIDomain } from '@/data/errors/translateAnalyticsUIDomain';
import type { ClientRecommendation, PhoenixItem } from './PhoenixItem';
import {
  PhoenixPostFlowElementNames as Element,
  type PhoenixPostFlowFallbackReason,
  PhoenixPostFlowScreenNames,
  PhoenixPostFlowFallbackReasons as Reason,
} from './phoenixNames';
import { phoenixTrackers } from './phoenixTrackers';

/** What a live event tells of one advice: how it came, and what has become of it. */
const translateAnalyticsContentRecommendationsDomain = (
  advice: ClientRecommendation,
  content: string,
  isGivenUp: boolean,
) => ({
  id: advice.recommendationId,
  request_id: advice.recommendationRequestId,
  type: advice.recommendationType,
  timestamp: advice.recommendationTimestamp,
  metadata: advice.recommendationMetadata,
  signature: advice.recommendationSignature,
  server_render_time_ms: advice.recommendationServerRenderTime,
  client_render_time_ms: advice.recommendationClientRenderTime,
  client_request_timestamp: advice.recommendationClientRequestTimestamp,
  recommended_content: advice.recommendedContent,
  content,
  is_accepted: !isGivenUp && content === advice.recommendedContent,
});

function getContentRecommendations(item: PhoenixItem, isGivenUp: boolean) {
  const advised = [
    [item.titleCR, item.title],
    [item.descriptionCR, item.description],
    [item.categoryCR, item.categoryId],
    [item.priceCR, item.price],
  ] as const;
  return Object.fromEntries(
    advised.flatMap(([advice, content]) =>
      advice
        ? [
            [
              advice.recommendationType,
              translateAnalyticsContentRecommendationsDomain(advice, content, isGivenUp),
            ],
          ]
        : [],
    ),
  );
}

/** The reports of posting camera first. The server learns from them what became of its advice. */
export function usePhoenixAnalytics() {
  const { logEvent } = useNRTAnalytics();

  function send(
    outcome: 'Posted' | 'Aborted' | 'Fallback',
    item: PhoenixItem,
    screenName: string,
    extra = {},
  ) {
    const cover = item.images[0]?.square.uploaded;
    logEvent({
      type: `com.lindora.client.posting.ProductListing${outcome}Event`,
      version: '0.1',
      content_recommendations: getContentRecommendations(item, outcome !== 'Posted'),
      ...extra,
      post_session_id: item.postflowSessionId,
      recommendation_input_image_url: cover?.location ?? '',
      recommendation_input_image_uuid: cover?.uuid ?? '',
      ui: translateAnalyticsUIDomain(screenName),
    });
  }

  function sendFallbackEvent(item: PhoenixItem, screenName: string, reason: PhoenixPostFlowFallbackReason) {
    send('Fallback', item, screenName);
    phoenixTrackers.trackPhoenixUIClickEvent(Element.Fallback, {
      fallback_reason: reason,
      category_id: item.categoryId,
      screen_name: screenName,
    });
  }

  return {
    ...phoenixTrackers,
    sendPostedEvent: (item: PhoenixItem, screenName: string, listingId: string | null | undefined) =>
      send('Posted', item, screenName, { posted_listing_id: listingId }),
    sendAbortEvent: (item: PhoenixItem, screenName: string) => send('Aborted', item, screenName),
    sendFallbackEvent,
    /** `item` is what would be lost: a question follows, which reports the fallback itself. */
    sendBetaButtonToggledEvent(item: PhoenixItem | undefined, hasValidDraft: boolean, isOn: boolean) {
      const { PostFlowScreen } = PhoenixPostFlowScreenNames;
      if (isOn && item && !hasValidDraft) sendFallbackEvent(item, PostFlowScreen, Reason.BetaToggle);
      phoenixTrackers.trackPhoenixUIClickEvent(Element.BetaToggle, {
        screen_name: isOn ? PostFlowScreenName.PostItem1_Photo : PostFlowScreen,
        fallback_reason: Reason.BetaToggle,
        toggle_value: isOn ? AnalyticsToggleValues.Off : AnalyticsToggleValues.On,
      });
    },
  };
}
