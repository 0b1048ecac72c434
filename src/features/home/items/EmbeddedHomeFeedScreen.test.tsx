import { screen, userEvent } from '@testing-library/react-native';
import { DeliveryMethodOption } from '@/config/searchParameters';
import {
  UnifiedHomeScreenProvider,
  useUnifiedHomeScreenContext,
} from '@/domain/search/UnifiedHomeScreenContext';
import { openScreen, server } from '@/domain/testing/openScreen';
import { GetModularFeedDocument } from '@/graphql/generated/feed';
import { LDNavigation } from '@/navigation/LDNavigation';
import { setSearchLocation } from '@/state/slices/search';
import { store } from '@/state/store';
import { EmbeddedHomeFeedScreen } from './EmbeddedHomeFeedScreen';

const selection = (targetName: string, value: string, label = value, isDefault = false) => ({
  __typename: 'ModularFeedSelectionListFilter' as const,
  targetName,
  options: [{ value, label, isDefault, isSelected: true }],
});

let refs: ReturnType<typeof useUnifiedHomeScreenContext>;
function Bar() {
  refs = useUnifiedHomeScreenContext();
  return null;
}
const Page = () => (
  <UnifiedHomeScreenProvider>
    <Bar />
    <EmbeddedHomeFeedScreen />
  </UnifiedHomeScreenProvider>
);

test.each([
  [DeliveryMethodOption.Pickup, 'pickup only'],
  [DeliveryMethodOption.Shipping, 'Nationwide, shipping only'],
])(
  'the feed says where it looks, for %s, and tells the bar what it is asked with',
  async (delivery, suffix) => {
    const navigate = jest.spyOn(LDNavigation, 'navigateToRoute').mockResolvedValue();
    store.dispatch(setSearchLocation({ lat: 39.8, lon: -89.6, locationName: 'Springfield, IL' }));
    const filters = [selection('distance', '10', '10 miles'), selection('delivery', delivery)];
    server.answer(GetModularFeedDocument, { modularFeed: { filters } });
    await openScreen(Page);

    expect(await screen.findByText(suffix)).toBeOnTheScreen();
    expect(screen.getByText('(10mi)')).toBeOnTheScreen();
    expect(refs.forSaleFeedProviderRef.current?.searchParams).toMatchObject({ lat: '39.8' });
    await userEvent.setup().press(screen.getByRole('button', { name: /For you:/ }));
    expect(navigate.mock.lastCall?.[0]).toBe('/filters-stack/filters-location');
  },
);
