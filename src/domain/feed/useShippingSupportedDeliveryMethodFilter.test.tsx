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
import { useApplyFilters } from '../filters/apply/useApplyFilters';
import { useProvideFeed } from './FeedContext';
import { FeedProvider } from './FeedProvider';
import { useEnforceUnsupportedShippingLocations } from './useShippingSupportedDeliveryMethodFilter';

const server = installFakeServer();
const client = createClient({ openScreen: async () => {}, onForbidden: () => {} });

let applyFilters = () => {};

function Feed() {
  useEnforceUnsupportedShippingLocations();
  const { updateSearchParams } = useProvideFeed();
  applyFilters = useApplyFilters({ onFilterApply: updateSearchParams }).applyFilters;
  return null;
}

const move = (adminArea: string, zipcode: string) =>
  act(async () => store.dispatch(setSearchLocation({ lat: 1, lon: 1, adminArea, zipcode })));

const asked = () => JSON.stringify(server.sent('GetModularFeed').at(-1)?.variables);
const forPickup = `{"key":"${DELIVERY_FLAGS_FILTER_NAME}","value":"pickup"}`;

test('around a place to which nothing is shipped a feed looks for pickup, for as long as people look there', async () => {
  const option = (value: string, isDefault = false) => ({
    label: value,
    value,
    isDefault,
    isSelected: asked().includes(`"value":"${value}"`),
  });
  server.handlers.GetModularFeed = () => {
    const delivery = {
      __typename: 'ModularFeedSelectionListFilter',
      targetName: DELIVERY_FLAGS_FILTER_NAME,
      options: [option('pickup_shipping', true), option('pickup')],
    };
    return answerQuery(GetModularFeedDocument, { modularFeed: { filters: [delivery] } }, { input: {} });
  };
  await move('Illinois', '62701');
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
  // Whoever applies filters there has still not chosen pickup.
  await act(async () => applyFilters());
  expect(store.getState().feedFilters).toEqual({ default: {} });
  await move('Illinois', '62701');
  await waitFor(() => expect(asked()).not.toContain(forPickup));
});
