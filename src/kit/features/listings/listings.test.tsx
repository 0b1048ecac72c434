import { fireEvent, render, screen } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { IntlProvider } from 'react-intl';
import { outOfSight } from '@/kit/core/Hidden';
import { CategoriesMenuList } from './CategoriesMenuList';
import { FilterPill } from './FilterPill';
import { ItemShippingDetail } from './ItemShippingDetail';
import { ListingItem, type ListingItemContent } from './ListingItem';

const draw = (element: ReactElement) => render(<IntlProvider locale="en">{element}</IntlProvider>);
const onClick = jest.fn();
beforeEach(() => jest.clearAllMocks());

const table = { title: 'Table', price: '$9', location: 'Town', image: {} };

it.each<[Partial<ListingItemContent>, string, string[]]>([
  [{ promoted: true, sold: true, freeShipping: true }, 'Promoted', ['Promoted', 'Sold', 'Free Shipping!']],
  [{ shippingAvailable: true, freeShipping: true }, 'Free Shipping!', ['Free Shipping!']],
  [{ shippingAvailable: true, sold: true }, 'Shipping', ['Sold']],
  [{ sold: true }, 'Sold', ['Sold']],
])('says of a tile with %j "%s", and shows %j', (flags, said, shown) => {
  draw(<ListingItem item={{ ...table, ...flags }} inView showContent onClick={onClick} />);
  expect(screen.getByRole('link', { name: `Table $9  in Town ${said}` })).toBeOnTheScreen();
  expect(screen.getAllByText(/Promoted|Sold|Shipping/).map(({ props }) => props.children)).toEqual(shown);
});

it('tells no price that is told only on the phone', () => {
  draw(<ListingItem item={{ ...table, callForDetails: true }} inView showContent onClick={onClick} />);
  expect(screen.getByRole('link', { name: /Call for details/ })).toBeOnTheScreen();
  expect(screen.queryByText('$9')).toBeNull();
});

it.each([
  [7.5, 'Ships for $7.50'],
  [0, 'Free shipping'],
])('names the price of a parcel for %d', (shippingPrice, text) => {
  draw(<ItemShippingDetail shippingPrice={shippingPrice} estimatedDeliveryDate={{}} />);
  expect(screen.getByText(text)).toBeOnTheScreen();
  expect(screen.queryByText('Estimated delivery date')).toBeNull();
});

it('hands back the whole filter that is taken away', () => {
  const filter = { label: 'Under $9', id: 'price' };
  draw(<FilterPill filter={filter} onRemove={onClick} />);
  fireEvent.press(screen.getByRole('button', { name: 'Remove Filter Under $9' }));
  expect(onClick).toHaveBeenCalledWith(filter);
});

it('puts the chosen category on top, and shows the last ones on request', () => {
  const names = ['A', 'B', 'C', 'D', 'E'];
  const children = names.map((id) => ({ id, label: id, level: 2, active: id === 'C' }));
  const category = { id: 'all', label: 'All', level: 1, children };
  draw(<CategoriesMenuList dense category={category} onClick={onClick} testId="menu" />);
  const shown = () => screen.getAllByTestId(/^menuItem_Filter/).map(({ props }) => props.testID.slice(16));
  // Screen readers find them all at once, and are told so.
  expect(shown()).toEqual(['all', 'C', 'A', 'B', 'D', 'E']);
  expect(screen.getByTestId('menu.more')).toHaveStyle(outOfSight);
  const more = screen.getByRole('button', { name: 'Show more' });
  expect(more).toHaveProp('accessibilityHint', expect.stringMatching(/^All content is available/));
  fireEvent.press(more);
  expect(screen.getByTestId('menu.more')).not.toHaveStyle(outOfSight);
  fireEvent.press(screen.getByRole('button', { name: 'E' }));
  expect(onClick).toHaveBeenCalledWith(children[4]);
});
