import { openInHomeTab } from '@/navigation/openInHomeTab';
import { ItemFeedRoute } from '@/navigation/routes/search';

const navigateToItemsSearchFeed = (userSearchId: string | undefined, params: object = {}) =>
  openInHomeTab(ItemFeedRoute.ItemsSearchFeed, { ...params, userSearchId });

/** Opens the results of a search for items. */
export const useItemFeedNavigation = () => ({ navigateToItemsSearchFeed });
