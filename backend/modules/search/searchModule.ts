import { DELIVERY_FLAGS_FILTER_NAME, DeliveryMethodOption } from '@/config/searchParameters';
import type { BackendModule } from '../../module';
import { cutKeyword } from '../feed/searchRequest';
import { isForSale } from '../listings/listing';
import { listings } from '../listings/listings';
import { describeAlert, searchAlerts } from './searchAlerts';
import { suggestTerms } from './suggestions';

export const searchModule: BackendModule = {
  name: 'search',
  resolvers: {
    Query: {
      suggestions: (_, { prefix, deliveryParam, vertical }, { world }) => {
        const onOffer = listings(world)
          .all()
          .filter((listing) => isForSale(listing))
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
      searchAlerts: (_, __, context) => {
        const { id } = context.requireUser();
        return { alerts: searchAlerts(context.world).of(id).map(describeAlert) };
      },
    },
    Mutation: {
      createSearchAlert: (_, { searchParams }, context) =>
        searchAlerts(context.world).create(context.requireUser().id, searchParams),
      deleteSearchAlert: (_, { id }, context) => {
        searchAlerts(context.world).delete(context.requireUser().id, id);
        return id;
      },
    },
  },
};

function toSuggestion(label: string, delivery: string | null | undefined) {
  const query = new URLSearchParams({
    q: label,
    ...(delivery && { [DELIVERY_FLAGS_FILTER_NAME]: delivery }),
  });
  return { type: 'search', label, actionPath: `search?${query}` };
}
