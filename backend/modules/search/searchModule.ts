import { DELIVERY_FLAGS_FILTER_NAME, DeliveryMethodOption } from '@/config/searchParameters';
import type { SearchParam } from '@/graphql/generated/schema';
import type { RequestContext } from '../../context';
import type { BackendModule } from '../../module';
import { isForSale } from '../listings/listing';
import { listings } from '../listings/listings';
import { describeAlert, searchAlerts } from './searchAlerts';
import { suggestTerms } from './suggestions';

interface SuggestionsArgs {
  prefix: string;
  deliveryParam?: string | null;
  /** Other kinds of searches bring their own suggestions. */
  vertical?: string | null;
}

export const searchModule: BackendModule = {
  name: 'search',
  resolvers: {
    Query: {
      suggestions: (
        _: unknown,
        { prefix, deliveryParam, vertical }: SuggestionsArgs,
        { world }: RequestContext,
      ) => {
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
            : suggestTerms(prefix, onOffer).map((label) => toSuggestion(label, deliveryParam)),
        };
      },
      searchAlerts: (_: unknown, __: unknown, context: RequestContext) => {
        const { id } = context.requireUser();
        return { alerts: searchAlerts(context.world).of(id).map(describeAlert) };
      },
    },
    Mutation: {
      createSearchAlert: (
        _: unknown,
        { searchParams }: { searchParams: SearchParam[] },
        context: RequestContext,
      ) => searchAlerts(context.world).create(context.requireUser().id, searchParams),
      deleteSearchAlert: (_: unknown, { id }: { id: string }, context: RequestContext) => {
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
