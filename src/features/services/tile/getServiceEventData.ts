import { ServicesScreenNames } from '../analytics/servicesNames';
import type { ServiceTileEventData } from '../analytics/useServicesAnalytics';
import type { ServiceSource } from '../ServiceSource';
import { getServiceTags } from './getServiceTags';
import type { Service } from './Service';

interface ShownService {
  service: Service;
  source: ServiceSource;
  index: number;
  serviceCategory?: string;
  userSearchId?: string;
}

/** What events tell of a provider in a feed. */
export const getServiceEventData = ({
  service,
  source,
  index,
  serviceCategory,
  userSearchId,
}: ShownService): ServiceTileEventData => ({
  screenName: ServicesScreenNames.ServicesBrowse,
  serviceId: service.id,
  serviceCategory,
  tilePosition: index,
  topTag: service.pills?.[0]?.label ?? undefined,
  rating: service.rating?.formatted ?? undefined,
  totalReviews: service.numReviews ?? undefined,
  bottomTag: getServiceTags(service).join(','),
  price: service.quote?.startingCost?.toString(),
  serviceTitle: service.businessName ?? undefined,
  provider: source,
  userSearchId,
});
