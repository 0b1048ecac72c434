import { ApolloProvider } from '@apollo/client/react';
import { act, render, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { DELIVERY_FLAGS_FILTER_NAME } from '@/config/searchParameters';
import { createClient } from '@/data/createClient';
import { answerQuery } from '@/data/testing/answerQuery';
import { installFakeServer } from '@/data/testing/fakeServer';
import { GetModularFeedDocument } from '@/graphql/generated/feed';
import { setSearchLocation } from '@/state/slices/search';
import { store } from '@/state/store';
import { FeedProvider } from './FeedProvider';
import { useEnforceUnsupportedShippingLocations } from './useShippingSupportedDeliveryMethodFilter';

const server = installFakeServer();
const client = createClient({ openScreen: async () => {}, onForbidden: () => {} });

function Feed() {
  useEnforceUnsupportedShippingLocations();
  return null;
}

const move = (adminArea: string, zipcode: string) =>
  act(async () => store.dispatch(setSearchLocation({ lat: 1, lon: 1, adminArea, zipcode })));

const asked = () => JSON.stringify(server.sent('GetModularFeed').at(-1)?.variables);
const forPickup = `{"key":"${DELIVERY_FLAGS_FILTER_NAME}","value":"pickup"}`;

test('around a place to which nothing is shipped a feed looks for pickup, for as long as people look there', async () => {
  const delivery = {
    __typename: 'ModularFeedSelectionListFilter',
    targetName: DELIVERY_FLAGS_FILTER_NAME,
    options: [],
  };
  server.handlers.GetModularFeed = () =>
    answerQuery(GetModularFeedDocument, { modularFeed: { filters: [delivery] } }, { input: {} });
  await move('Illinois', '62701');
  const chosen = store.getState().feedFilters;
  render(
    <Provider store={store}>
      <ApolloProvider client={client}>
        <FeedProvider>
          <Feed />
        </FeedProvider>
      </ApolloProvider>
    </Provider>,
  );
  await waitFor(() => expect(server.sent('GetModularFeed')).toHaveLength(1));
  expect(asked()).not.toContain(forPickup);
  await move('hawaii', '96801');
  await waitFor(() => expect(asked()).toContain(forPickup));
  expect(store.getState().feedFilters).toEqual(chosen);
  await move('Illinois', '62701');
  await waitFor(() => expect(asked()).not.toContain(forPickup));
});
