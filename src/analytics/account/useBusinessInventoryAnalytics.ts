import { logEvent } from '../logEvent';
import type { ValueOf } from '../ownNames';
import { AnalyticsElementType, buildClickEventParams } from '../uiEvent';
import { AccountEventName } from './accountNames';
import { InventoryElementName, PublicProfileScreenName } from './profileEvents';

const { PublicProfileBusinessScreen, PublicProfileBusinessInventoryScreen } = PublicProfileScreenName;

const logClick =
  (screen: ValueOf<typeof PublicProfileScreenName>, element: ValueOf<typeof InventoryElementName>) =>
  (sellerId: string | number) =>
    logEvent(AccountEventName.PublicProfile, {
      ...buildClickEventParams(screen, element, AnalyticsElementType.Button),
      seller_id: String(sellerId),
    });

const analytics = {
  logBrowseInventoryClick: logClick(PublicProfileBusinessScreen, InventoryElementName.BrowseAllInventory),
  logSearchBoxClick: logClick(PublicProfileBusinessInventoryScreen, InventoryElementName.SearchAllListings),
  logInventorySearch: logClick(
    PublicProfileBusinessInventoryScreen,
    InventoryElementName.SearchAllListingsPerformed,
  ),
};

/** What people look for among all that a business sells. */
export const useBusinessInventoryAnalytics = () => analytics;
