import { FeedContentType } from '@/config/FeedContentType';
import { useSearchPerformedAnalytics } from '@/domain/search/analytics/useSearchPerformedAnalytics';
import type { ChatMessageFragment } from '@/graphql/generated/chat';
import { LDNavigation } from '@/navigation/LDNavigation';
import { openLink } from '@/navigation/openLink';
import { LDUrlUtilities } from '@/navigation/url/LDUrlUtilities';
import { randomUUID } from '@/platform/device/random';
import { useDiscussionData } from '../discussion/DiscussionDataContext';

type Context = NonNullable<NonNullable<ChatMessageFragment['metadata']>['systemMessageContext']>;
type SystemAction = NonNullable<Context['actions']>[number];

/** The button that leads from a sold item to similar ones; the backend names it so. */
export const SOLD_ITEM_CTA_TEXT = 'Search for similar items';

/** Does what the buttons in the marketplace's notices promise. */
export function useSystemActions() {
  const { listing } = useDiscussionData();
  const { trackSimilarItemsSearch } = useSearchPerformedAnalytics('SimilarItems', FeedContentType.Default);

  function openSimilarItems(actionPath: string) {
    const userSearchId = randomUUID();
    trackSimilarItemsSearch(listing?.id ?? '', actionPath, userSearchId);
    LDNavigation.navigateToActionPath(LDUrlUtilities.appendQueryParams(actionPath, { userSearchId }));
  }

  return {
    openSystemAction({ actionPath, actionText, externalURL }: SystemAction) {
      if (actionPath && actionText === SOLD_ITEM_CTA_TEXT) openSimilarItems(actionPath);
      else if (actionPath) LDNavigation.navigateToActionPath(actionPath);
      else if (externalURL) openLink(externalURL, { otherSites: 'browser' });
    },
  };
}
