import { ApolloClient, ApolloLink, InMemoryCache, Observable } from '@apollo/client';
import { getMySellingListing } from './getMySellingListing';

test.each([
  ['lamp-7', 'MyOffersListingDashboardData', 'listingDashboardData', 'lamp-7'],
  ['7', 'MyOffersListingDashboardDataByItemId', 'fetchListingDashboardData', 7],
])('asks for %s as the kind of id it is', async (id, operation, field, listingId) => {
  const asked = jest.fn();
  const link = new ApolloLink(({ operationName, variables, getContext }) => {
    asked(operationName, variables, getContext().headers);
    return new Observable((observer) => {
      observer.next({ data: { [field]: { __typename: 'ListingDashboardData', listing: null } } });
      observer.complete();
    });
  });
  const client = new ApolloClient({ cache: new InMemoryCache(), link, devtools: { enabled: false } });
  const answer = await getMySellingListing(id, client, { headers: { 'x-from': 'test' } });
  expect(answer).toEqual({
    loading: false,
    error: undefined,
    data: expect.objectContaining({ listing: null }),
  });
  expect(asked).toHaveBeenCalledWith(operation, { listingId }, { 'x-from': 'test' });
});
