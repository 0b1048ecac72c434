import { act, fireEvent, screen, userEvent, waitFor } from '@testing-library/react-native';
import { FeedContentType } from '@/config/FeedContentType';
import type { SearchParams, SearchParamUpdates } from '@/domain/feed/searchParams';
import { FilterViewContext } from '@/domain/filters/FilterViewProvider';
import { type Filter, FilterType } from '@/domain/filters/filter';
import { LocationPickerType } from '@/domain/location/picker/LocationPickerType';
import { openScreen, routerIsFree, server } from '@/domain/testing/openScreen';
import { GetCategoryTaxonomyDocument } from '@/graphql/generated/app';
import { FilterRoute } from '@/navigation/routes/search';
import { setSearchLocation } from '@/state/slices/search';
import { store } from '@/state/store';
import { FeedFilterNavigator } from './FeedFilterNavigator';

const option = (value: string, label: string, flags: object = {}) => ({ value, label, ...flags });
const byDefault = { selected: true, defaultSelected: true };

const filters: Filter[] = [
  {
    type: FilterType.FilterList,
    id: 'delivery',
    title: 'Delivery method',
    options: [option('pickup_shipping', 'Both', byDefault), option('shipping', 'Shipping')],
  },
  {
    type: FilterType.FilterSlider,
    id: 'distance',
    title: 'Distance',
    options: [option('5', '5 miles'), option('50', '50 miles', byDefault)],
  },
  {
    type: FilterType.FilterList,
    id: 'sort',
    title: 'Sort by',
    options: [option('best', 'Best match', byDefault), option('newest', 'Newest first')],
  },
  {
    type: FilterType.FilterNumericRange,
    id: 'price',
    title: 'Price',
    units: '$',
    minimumOption: { id: 'price_min', label: 'Minimum' },
    maximumOption: { id: 'price_max', label: 'Maximum', value: '80' },
  },
  {
    type: FilterType.FilterList,
    id: 'condition',
    title: 'Condition',
    multiSelect: true,
    options: [option('NEW', 'New'), option('USED', 'Used')],
  },
];

const Sheet = () => (
  <FilterViewContext
    value={{ filters, setFilters: () => {}, viewHeight: 'fullHeight', setViewHeight: () => {} }}
  >
    <FeedFilterNavigator />
  </FilterViewContext>
);

const apply = jest.fn<void, [SearchParamUpdates]>();
beforeEach(() => {
  apply.mockClear();
  server.answer(GetCategoryTaxonomyDocument, {
    getTaxonomy: { children: [{ id: '5', label: 'Cars', children: [{ id: '5.1', label: 'Trucks' }] }] },
  });
});

/** Opens a screen of the sheet as a feed does. */
const open = (route: string, props: object = {}, searchParams: SearchParams = {}) =>
  openScreen(Sheet, {
    route: FilterRoute.FiltersStack as string,
    params: {
      screen: route,
      params: {
        props: { feedContentType: FeedContentType.Default, onFilterApply: apply, searchParams, ...props },
      },
    },
  });

async function press(name: string | RegExp, role: 'button' | 'radio' | 'checkbox' = 'button') {
  await userEvent.setup().press(screen.getByRole(role, { name }));
  // The router drops what is pressed while it still moves.
  await routerIsFree();
}
const sent = () => JSON.parse(JSON.stringify(apply.mock.calls.map(([params]) => params)));
const isGone = () => waitFor(() => expect(screen.getByText(/^Home /)).toBeOnTheScreen());

const usual = { delivery: 'pickup_shipping' };

test('filters are chosen one after the other, and reach the feed together', async () => {
  await open(FilterRoute.AllFilters);
  expect(screen.queryByRole('button', { name: /^Distance/ })).toBeNull();
  await press(/^Condition/);
  await press('Used', 'checkbox');
  await press('New', 'checkbox');
  await press('Apply');
  await press(/^Sort by/);
  await press('Newest first', 'radio');
  expect(apply).not.toHaveBeenCalled();
  await press('See listings');
  expect(sent()).toEqual([{ ...usual, sort: 'newest', price_max: '80', condition: 'USED,NEW' }]);
  await isGone();
});

test('a price is kept as it is typed, cents included', async () => {
  await open(FilterRoute.SingleFilter, { filterId: 'price', isShortCut: true });
  for (const text of ['12.', '12.5', '12.50']) {
    fireEvent.changeText(screen.getByLabelText('Minimum'), text);
    expect(screen.getByLabelText('Minimum')).toHaveDisplayValue(`$${text}`);
  }
  await press('Apply');
  expect(sent()).toEqual([{ ...usual, price_min: '12.5', price_max: '80' }]);
});

test('a price can have a maximum alone', async () => {
  await open(FilterRoute.SingleFilter, { filterId: 'price', isShortCut: true });
  fireEvent.changeText(screen.getByLabelText('Maximum'), '10000');
  await press('Apply');
  expect(sent()).toEqual([{ ...usual, price_max: '10000' }]);
});

test('a range that is none is not applied in part', async () => {
  await open(FilterRoute.SingleFilter, { filterId: 'price', isShortCut: true });
  fireEvent.changeText(screen.getByLabelText('Minimum'), '100');
  expect(screen.getByRole('button', { name: 'Apply' })).toBeDisabled();
  fireEvent.changeText(screen.getByLabelText('Maximum'), '200');
  await press('Apply');
  expect(sent()).toEqual([{ ...usual, price_min: '100', price_max: '200' }]);
});

test('what is left by "Back" has not been chosen', async () => {
  await open(FilterRoute.AllFilters);
  await press(/^Condition/);
  await press('Used', 'checkbox');
  await press('Back');
  await press('See listings');
  expect(sent()).toEqual([{ ...usual, price_max: '80' }]);
});

test('filters are taken back one by one or all at once', async () => {
  await open(FilterRoute.AllFilters);
  await press(/^Price/);
  await press('Reset');
  expect(screen.getByLabelText('Maximum')).toHaveDisplayValue('');
  await press('Back');
  expect(await screen.findByRole('button', { name: /Up to \$80/ })).toBeOnTheScreen();
  await press('Reset');
  expect(screen.queryByText('Up to $80')).toBeNull();
  await press('See listings');
  expect(sent()).toEqual([usual]);
});

test.each([
  ['Used', 'checkbox', FilterRoute.SingleFilter, { filterId: 'condition' }],
  ['Shipping', 'radio', FilterRoute.FiltersLocation, {}],
] as const)('"%s" can be taken back before it is applied', async (name, role, route, props) => {
  await open(route, { ...props, isShortCut: true });
  await press(name, role);
  expect(screen.getByRole(role, { name })).toBeChecked();
  await press('Reset');
  expect(screen.getByRole(role, { name })).not.toBeChecked();
  await press('Apply');
  expect(sent()).toEqual([{ ...usual, price_max: '80' }]);
});

test('an order is chosen with one press, also the one that stands', async () => {
  await open(FilterRoute.SingleFilter, { filterId: 'sort', isShortCut: true });
  await press('Best match', 'radio');
  await isGone();
  expect(sent()).toEqual([{ ...usual, price_max: '80' }]);
});

describe('the category of a keyword search', () => {
  const categoryInfo = { categoryId: '5.1', categoryName: 'Trucks', isForcedCategory: true };

  test('is changed at once, while the sheet stays', async () => {
    await open(FilterRoute.AllFilters, { categoryInfo }, { q: 'ford' });
    await press(/Cars > Trucks/);
    await press('View all');
    expect(sent()).toEqual([{ ...usual, price_max: '80', cid: '5' }]);
    expect(await screen.findByRole('button', { name: /Cars$/ })).toBeOnTheScreen();
  });

  test('goes with all filters, and the server doesn’t choose it again', async () => {
    await open(FilterRoute.AllFilters, { categoryInfo }, { q: 'ford' });
    await press('Reset');
    const skipped = { SKIP_FORCED_CATEGORY: 'true', SOURCE: 'SKIP_FORCED_CATEGORY' };
    expect(sent()).toEqual([{ ...usual, ...skipped }]);
    expect(screen.getByRole('button', { name: /All categories/ })).toBeOnTheScreen();
  });
});

test('what is shipped has no distance, unless nothing is shipped to the place', async () => {
  const distance = () => screen.queryByRole('adjustable', { name: 'Distance' });
  await open(FilterRoute.FiltersLocation, { isShortCut: true });
  expect(distance()).toBeOnTheScreen();
  await press('Shipping', 'radio');
  expect(distance()).toBeNull();

  act(() => store.dispatch(setSearchLocation({ lat: 21.3, lon: -157.8, zipcode: '96815', adminArea: 'hi' })));
  expect(screen.getByRole('button', { name: /96815/ })).toBeOnTheScreen();
  expect(screen.queryByRole('radio')).toBeNull();
  expect(distance()).toBeOnTheScreen();
  await press('Apply');
  expect(sent()).toEqual([{ delivery: 'shipping', price_max: '80' }]);
});

test.each([
  [FilterRoute.AllFilters, {}, 'Filters'],
  [FilterRoute.SingleFilter, { filterId: 'price' }, 'Price'],
  [
    FilterRoute.LocationPicker,
    { pickerType: LocationPickerType.Search, screenName: 'Place', resultCallback: () => {} },
    'Search location',
  ],
])('the sheet that opens with %s introduces itself by its page', async (route, props, name) => {
  await open(route, props);
  expect(screen.getByLabelText(name)).toBeOnTheScreen();
});

test('a sheet without a feed, as after a reload, closes', async () => {
  await openScreen(Sheet, { route: FilterRoute.FiltersStack as string });
  await isGone();
});
