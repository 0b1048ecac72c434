import { DELIVERY_FLAGS_FILTER_NAME, DeliveryMethodOption } from '@/config/searchParameters';
import { notFound } from '../../errors';
import type { BackendModule } from '../../module';
import type { World } from '../../world';
import { cutKeyword } from '../feed/searchRequest';
import { jobs } from '../jobs/jobs';
import { suggestJobs } from '../jobs/suggestJobs';
import { isNear } from '../listings/isNear';
import { isForSale } from '../listings/listing';
import { listings } from '../listings/listings';
import { isHiddenFrom } from '../relations/relations';
import { relevance } from './relevance';
import { describeAlert, isForSimilarItems, searchAlerts } from './searchAlerts';
import { suggestTerms } from './suggestions';

const POPULAR_TERMS = [
  'bike',
  'sofa',
  'lamp',
  'guitar',
  'dining table',
  'camera',
  'tent',
  'stroller',
  'records',
  'desk',
  'skis',
  'mirror',
];

export const searchModule: BackendModule = {
  name: 'search',
  resolvers: {
    Query: {
      suggestions: (_, { prefix, deliveryParam, vertical }, { world, caller }) => {
        if (vertical === 'JOBS')
          return { prefix, suggestions: suggestJobs(cutKeyword(prefix), jobs(world).open(caller)) };
        const onOffer = listings(world)
          .all()
          .filter((listing) => isForSale(listing) && !isHiddenFrom(caller, listing.sellerId, world))
          .filter(
            ({ shippingPrice }) =>
              deliveryParam !== DeliveryMethodOption.Shipping || shippingPrice !== undefined,
          );
        return {
          prefix,
          suggestions: vertical
            ? []
            : suggestTerms(cutKeyword(prefix), onOffer).map((label) => toSuggestion(label, deliveryParam)),
        };
      },
      /** Popular searches, only those that find something near the place. */
      recentlySearchedNearYou: (_, { input }, { world }) => {
        const near = listings(world)
          .all()
          .filter((listing) => isForSale(listing) && isNear(listing, input.zipcode));
        return {
          terms: POPULAR_TERMS.filter((term) => near.some((listing) => relevance(listing, term) > 0)),
        };
      },
      searchAlerts: (_, __, context) => {
        const { id } = context.requireUser();
        return {
          alerts: searchAlerts(context.world)
            .of(id)
            .map((alert) => describeAlert(alert, context.world)),
        };
      },
      /** The record is the same whichever of its ids the listing was asked for with. */
      similarListingAlert: (_, { listingId }, { world, requireUser }) => {
        const { id } = findListing(listingId, world);
        const alert = searchAlerts(world).findForItem(requireUser().id, id);
        return { id: String(id), alertId: alert?.id ?? null };
      },
    },
    Mutation: {
      createSearchAlert: (_, { searchParams }, { world, requireUser }) => {
        const alerts = searchAlerts(world);
        const { id } = requireUser();
        if (!isForSimilarItems(searchParams)) return alerts.create(id, searchParams);
        const listingId = searchParams.find(({ key }) => key === 'listingId')?.value ?? '';
        return alerts.createForItem(id, findListing(listingId, world).id, searchParams);
      },
      deleteSearchAlert: (_, { id }, context) => {
        searchAlerts(context.world).delete(context.requireUser().id, id);
        return id;
      },
    },
  },
};

function findListing(id: string, world: World) {
  const listing = listings(world).find(id);
  if (!listing) throw notFound("This item doesn't exist.");
  return listing;
}

function toSuggestion(label: string, delivery: string | null | undefined) {
  const query = new URLSearchParams({
    q: label,
    ...(delivery && { [DELIVERY_FLAGS_FILTER_NAME]: delivery }),
  });
  return { type: 'search', label, actionPath: `search?${query}` };
}
