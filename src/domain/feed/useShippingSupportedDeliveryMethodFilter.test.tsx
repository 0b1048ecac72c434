import { ApolloProvider } from '@apollo/client/react';
import { act, render, waitFor } from '@testing-library/react-native';
import { IntlProvider } from 'react-intl';
import { Provider } from 'react-redux';
import { DELIVERY_FLAGS_FILTER_NAME, DeliveryMethodOption } from '@/config/searchParameters';
import { createClient } from '@/data/createClient';
import { answerQuery } from '@/data/testing/answerQuery';
import { installFakeServer } from '@/data/testing/fakeServer';
import { GetModularFeedDocument } from '@/graphql/generated/feed';
import { setSearchLocation } from '@/state/slices/search';
import { store } from '@/state/store';
import { useApplyFilters } from '../filters/apply/useApplyFilters';
import { getDeliveryFlagsKVP } from '../filters/getDeliveryFlagsKVP';
import { useDistanceAndDeliveryMethodDisplayText } from '../filters/useDistanceAndDeliveryMethodDisplayText';
import { useProvideFeed } from './FeedContext';
import { FeedProvider } from './FeedProvider';
import { useEnforceUnsupportedShippingLocations } from './useShippingSupportedDeliveryMethodFilter';

const server = installFakeServer();
const client = createClient({ openScreen: async () => {}, onForbidden: () => {} });

let feed: ReturnType<typeof useFeed>;

function useFeed() {
  useEnforceUnsupportedShippingLocations();
  const { updateSearchParams } = useProvideFeed();
  return {
    choose: (option: DeliveryMethodOption) => updateSearchParams(getDeliveryFlagsKVP(option)),
    apply: useApplyFilters({ onFilterApply: updateSearchParams }).applyFilters,
    inForce: useDistanceAndDeliveryMethodDisplayText({}).selectedDeliveryFlagsValue,
  };
}

function Feed() {
  feed = useFeed();
  return null;
}

const move = (adminArea: string, zipcode: string) =>
  act(async () => store.dispatch(setSearchLocation({ lat: 1, lon: 1, adminArea, zipcode })));

/** The delivery in the last request, unless it was the usual one. */
const asked = () =>
  /"key":"delivery","value":"(\w+)"/.exec(JSON.stringify(server.sent('GetModularFeed').at(-1)) ?? '')?.[1];

const { Pickup, PickupShipping, Shipping } = DeliveryMethodOption;

test.each([
  ['the usual', PickupShipping, undefined],
  ['shipping', Shipping, Shipping],
])('around a place without shipping a feed looks for pickup, then for %s again', async (_, choice, own) => {
  const option = (value: string) => ({
    label: value,
    value,
    isDefault: value === PickupShipping,
    isSelected: value === (asked() ?? PickupShipping),
  });
  server.handlers.GetModularFeed = () => {
    const delivery = {
      __typename: 'ModularFeedSelectionListFilter',
      targetName: DELIVERY_FLAGS_FILTER_NAME,
      options: [option(PickupShipping), option(Pickup), option(Shipping)],
    };
    return answerQuery(GetModularFeedDocument, { modularFeed: { filters: [delivery] } }, { input: {} });
  };
  await move('Illinois', '62701');
  render(
    <Provider store={store}>
      <ApolloProvider client={client}>
        <IntlProvider locale="en">
          <FeedProvider>
            <Feed />
          </FeedProvider>
        </IntlProvider>
      </ApolloProvider>
    </Provider>,
  );
  await act(async () => feed.choose(choice));
  await waitFor(() => expect(feed.inForce).toBe(own));
  expect(asked() ?? PickupShipping).toBe(choice);

  await move('hawaii', '96801');
  await waitFor(() => expect(asked()).toBe(Pickup));
  expect(feed.inForce).toBe(Pickup);
  // Whoever applies filters there has still not chosen pickup.
  await act(async () => feed.apply());
  expect(store.getState().feedFilters.default?.[DELIVERY_FLAGS_FILTER_NAME]).toBe(own);

  await move('Illinois', '62701');
  await waitFor(() => expect(asked() ?? PickupShipping).toBe(choice));
  expect(feed.inForce).toBe(own);
});
