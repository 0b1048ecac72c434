import { render, screen, userEvent } from '@testing-library/react-native';
import { IntlProvider } from 'react-intl';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { layOutAt } from '@/kit/testing/layOutAt';
import { type ItemFacts, ItemInfo } from './ItemInfo';

const metrics = {
  frame: { x: 0, y: 0, width: 390, height: 844 },
  insets: { top: 0, right: 0, bottom: 0, left: 0 },
};

const show = (facts: Partial<ItemFacts>) =>
  render(
    <IntlProvider locale="en">
      <SafeAreaProvider initialMetrics={metrics}>
        <ItemInfo item={{ title: 'Road bike', price: '$420', ...facts }} />
      </SafeAreaProvider>
    </IntlProvider>,
  );

const daysAgo = (days: number) => new Date(Date.now() - days * 86_400_000).toISOString();

test.each<[string, Partial<ItemFacts>]>([
  ['Posted 3 days ago in Springfield', { postedAt: daysAgo(3), location: 'Springfield' }],
  ['Posted 3 days ago', { postedAt: daysAgo(3) }],
  ['Posted in Springfield', { location: 'Springfield' }],
  [
    'Last updated 2 days ago in Springfield',
    { postedAt: daysAgo(9), lastEdited: daysAgo(2), location: 'Springfield' },
  ],
  ['Free shipping', { shippingAvailable: true, shippingRate: 0 }],
  ['Free shipping', { shippingAvailable: true, shippingRate: 12, freeShipping: true }],
  ['Ships for $7.50', { shippingAvailable: true, shippingRate: 7.5 }],
  ['Ships for $1,234.50', { shippingAvailable: true, shippingRate: 1234.5 }],
  ['Call for details', { callForPrice: true }],
])('%s', (text, facts) => {
  show(facts);
  expect(screen.getByText(text)).toBeOnTheScreen();
});

test('tells nothing that is not so', () => {
  show({ callForPrice: true, freeShipping: true, categories: [] });
  for (const text of ['$420', 'Free shipping', /Posted/, /Condition/]) {
    expect(screen.queryByText(text)).toBeNull();
  }
  expect(screen.queryByLabelText(/Listed in/)).toBeNull();
});

test('explains a good deal when asked, and reports each press', async () => {
  layOutAt(16, 300, 120, 32);
  const onGoodDealBadgePress = jest.fn();
  show({ goodDealBadge: true, onGoodDealBadgePress });
  const badge = screen.getByRole('button', { name: 'Good Deal' });
  await userEvent.setup().press(badge);
  expect(screen.getByText(/Based on similar listings/, { includeHiddenElements: true })).toBeOnTheScreen();
  await userEvent.setup().press(screen.getByRole('button', { name: 'Good Deal' }));
  expect(screen.queryByText(/Based on similar listings/, { includeHiddenElements: true })).toBeNull();
  expect(onGoodDealBadgePress).toHaveBeenCalledTimes(2);
});
