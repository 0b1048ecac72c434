import { useRoute } from '@react-navigation/native';
import { logBrazeEvent } from '@/analytics/braze';
import { logEvent } from '@/analytics/logEvent';
import { AnalyticsActionType, AnalyticsElementType, buildUIEventParams } from '@/analytics/uiEvent';
import { ServiceSource } from '../ServiceSource';
import {
  ServicesBrazeEventNames as BrazeEvent,
  ServicesElementNames as Element,
  ServicesEventTypes,
  ServicesScreenNames,
} from './servicesNames';

const LONGEST_TITLE = 99;

const { Click, Show } = AnalyticsActionType;
const { Button, Screen, Tile } = AnalyticsElementType;

interface ServiceParams {
  screenName?: string;
  serviceId?: string;
  serviceCategory?: string;
  serviceTitle?: string;
  provider?: ServiceSource;
  userSearchId?: string;
}

export interface ServiceTileEventData extends ServiceParams {
  tilePosition?: number;
  topTag?: string;
  rating?: string;
  totalReviews?: number;
  /** Tags of the provider, with commas between them. */
  bottomTag?: string;
  price?: string;
  searchId?: string;
}

const tileParams = (data: ServiceTileEventData, action: AnalyticsActionType) => ({
  ...buildUIEventParams(data.screenName, Element.ServiceTile, Tile, action),
  bottom_tag: data.bottomTag,
  feed_tile_position: data.tilePosition,
  num_reviews: data.totalReviews,
  price: data.price,
  rating: data.rating,
  search_id: data.searchId,
  user_search_id: data.userSearchId,
  service_category: data.serviceCategory,
  service_id: data.serviceId,
  top_tag: data.topTag,
  provider: data.provider ?? ServiceSource.Thumbtack,
  title: data.serviceTitle?.slice(0, LONGEST_TITLE),
});

const categoryParams = (category: string, action: AnalyticsActionType) => ({
  ...buildUIEventParams(ServicesScreenNames.ServicesCategories, Element.ServiceCategory, Button, action),
  service_category: category,
});

const logServicesEvent = (params: Parameters<typeof logEvent>[1]) =>
  logEvent(ServicesEventTypes.ServicesUIEvent, params);

const logLanding = (screenName: string, element: string) =>
  logBrazeEvent(
    BrazeEvent.ServicesLandingScreenImpression,
    buildUIEventParams(screenName, element, Screen, Show),
  );

/** Analytics of what people do among services. Marketing hears of clicks and landings. */
export function useServicesAnalytics() {
  const { name: routeName } = useRoute();
  return {
    trackServicesTileClick(data: ServiceTileEventData) {
      const params = tileParams(data, Click);
      logServicesEvent(params);
      logBrazeEvent(BrazeEvent.ServicesTileClick, params);
    },
    trackServicesTileImpression: (data: ServiceTileEventData) => logServicesEvent(tileParams(data, Show)),
    trackServicesCategoryClick(category: string) {
      const params = categoryParams(category, Click);
      logServicesEvent(params);
      logBrazeEvent(BrazeEvent.ServicesCategoryClick, params);
    },
    trackServicesCategoryImpression: (category: string) => logServicesEvent(categoryParams(category, Show)),
    trackServicesEditListingClick: () =>
      logServicesEvent(buildUIEventParams(routeName, Element.EditButton, Button, Click)),
    trackServicesLandingScreenImpression: (screenName: string) =>
      logLanding(screenName, Element.ServicesLandingScreen),
    trackServicesMyListingsScreenImpression: () => logLanding(routeName, Element.ServicesMyListingsScreen),
    trackServicesOpenClick({ serviceTitle, userSearchId, ...data }: ServiceParams) {
      const params = {
        ...buildUIEventParams(data.screenName, Element.GetAQuoteButton, Button, Click),
        service_category: data.serviceCategory,
        service_id: data.serviceId,
        provider: data.provider ?? ServiceSource.Thumbtack,
      };
      logServicesEvent({
        ...params,
        title: serviceTitle?.slice(0, LONGEST_TITLE),
        user_search_id: userSearchId,
      });
      logBrazeEvent(BrazeEvent.ServicesOpenClick, { ...params, title: serviceTitle });
    },
  };
}
