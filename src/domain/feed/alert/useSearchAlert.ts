import { logBrazeEvent } from '@/analytics/braze';
import { LDAnalyticsSavedSearch } from '@/analytics/search/LDAnalyticsSavedSearch';
import type { LDSavedSearchElementName } from '@/analytics/search/searchNames';
import { AnalyticsActionType, AnalyticsElementType } from '@/analytics/uiEvent';
import { GraphGQLErrorParser } from '@/data/errors/GraphGQLErrorParser';
import { orderSearchParams } from '@/data/searchParams';
import { SEARCH_ALERT_CONFLICT_ERROR_MESSAGE, TEMP_ID } from '@/domain/alerts/searchAlertConstants';
import { useAfterSignIn } from '@/domain/alerts/useAfterSignIn';
import { FeedQueryDecisionType } from '@/graphql/generated/schema';
import {
  useCreateSearchAlertMutation,
  useDeleteSearchAlertByIdMutation,
} from '@/graphql/generated/search-alerts';
import { useStableCallback } from '@/kit/core/hooks/useStableCallback';
import { useScreen } from '@/kit/native/LDScreenProvider';
import { useProvideFeed } from '../FeedContext';
import { isJobsFeedContentType } from '../searchParams';
import { useUpdateSearchAlertInCachedFeed } from './useUpdateSearchAlertInCachedFeed';

/**
 * Sets and removes the alert for what the surrounding feed was searched for. The feed shows it at once, and goes back
 * if the server refuses.
 */
export function useSearchAlert() {
  const { screenName } = useScreen();
  const feed = useProvideFeed();
  const { searchParams, searchSuggestion, feedContentType, searchAlertId, searchAlertCount = 0 } = feed;
  const afterSignIn = useAfterSignIn();
  const { cacheUpdater, readAlertId } = useUpdateSearchAlertInCachedFeed();
  const [createAlert, { loading: isCreating }] = useCreateSearchAlertMutation();
  const [deleteAlert, { loading: isDeleting }] = useDeleteSearchAlertByIdMutation();

  function logClick(elementName: LDSavedSearchElementName | undefined) {
    if (!elementName) return;
    LDAnalyticsSavedSearch.trackButtonClick({ screenName, elementName });
    logBrazeEvent('save_search_UI_event', {
      screen_name: screenName,
      action_type: AnalyticsActionType.Click,
      element_name: elementName,
      element_type: AnalyticsElementType.Button,
    });
  }

  /** The keyword that the results are for, which isn't always what was typed. */
  function findKeyword() {
    const isCorrected = searchSuggestion?.decisionType === FeedQueryDecisionType.SuggestedQuery;
    const keyword = isCorrected ? searchSuggestion.suggestedQuery : feed.query;
    return isJobsFeedContentType(feedContentType) ? keyword || searchParams.q : keyword;
  }

  async function create(elementName?: LDSavedSearchElementName) {
    logClick(elementName);
    logBrazeEvent('search_alert_created', { screen_name: screenName });
    try {
      const { data } = await createAlert({
        variables: { searchParams: orderSearchParams({ ...searchParams, q: findKeyword() }) },
        optimisticResponse: { createSearchAlert: TEMP_ID },
        update: cacheUpdater(false, searchAlertCount + 1),
      });
      if (!data?.createSearchAlert) throw new Error('The server has set no alert for this search');
    } catch (error) {
      const { title } = GraphGQLErrorParser(error);
      if (title === SEARCH_ALERT_CONFLICT_ERROR_MESSAGE) feed.refetch().catch(() => undefined);
      throw error;
    }
  }

  return {
    /** Loading: a request is running, here or in another control of the same feed, so presses wait. */
    loading: isCreating || isDeleting || searchAlertId === TEMP_ID,

    /** Sets the alert, after the sign-in where it's missing. Rejects when there is no alert in the end. */
    saveSearchAlert: useStableCallback((elementName?: LDSavedSearchElementName) =>
      afterSignIn(() => create(elementName)),
    ),

    /** Removes the alert, also one that was set elsewhere. Rejects if there is none. */
    removeSearchAlert: useStableCallback(async (elementName?: LDSavedSearchElementName) => {
      logClick(elementName);
      if (!readAlertId()) await feed.refetch();
      const id = readAlertId();
      if (!id) throw new Error('The server knows no alert for this search');
      await deleteAlert({
        variables: { id, source: feedContentType },
        optimisticResponse: { deleteSearchAlert: '' },
        update: cacheUpdater(true, Math.max(0, searchAlertCount - 1)),
      });
    }),
  };
}
