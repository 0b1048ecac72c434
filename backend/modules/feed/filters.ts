import { isCategoryANonShippableCategory } from '@/config/categories/categoryRules';
import {
  CONDITION_FILTER_NAME,
  DEFAULT_DELIVERY_METHOD_OPTION,
  DELIVERY_FLAGS_FILTER_NAME,
  DeliveryMethodOption,
  DISTANCE_FILTER_NAME,
  PRICE_FILTER_NAME,
  SORT_FILTER_NAME,
} from '@/config/searchParameters';
import { CONDITIONS } from '../listings/conditions';
import { plainPrice } from '../listings/price';
import { numericRange, selectionList } from './filterFields';
import { DEFAULT_DISTANCE, DISTANCES, type SearchRequest, SORT_ORDERS } from './searchRequest';

const DELIVERIES: Record<DeliveryMethodOption, string> = {
  [DeliveryMethodOption.PickupShipping]: 'Pickup and shipping',
  [DeliveryMethodOption.Pickup]: 'Local pickup',
  [DeliveryMethodOption.Shipping]: 'Shipping',
};

/** What every feed can be narrowed by, with the choices of this request marked. */
export const describeFilters = (request: SearchRequest) => [
  ...(isCategoryANonShippableCategory(request.categoryId)
    ? []
    : [
        selectionList({
          targetName: DELIVERY_FLAGS_FILTER_NAME,
          title: 'Delivery method',
          options: Object.entries(DELIVERIES),
          defaults: [DEFAULT_DELIVERY_METHOD_OPTION],
          selected: [request.delivery],
        }),
      ]),
  selectionList({
    targetName: DISTANCE_FILTER_NAME,
    type: 'SLIDER',
    title: 'Distance',
    options: DISTANCES.map((miles) => [String(miles), `${miles} miles`]),
    defaults: [String(DEFAULT_DISTANCE)],
    selected: [String(request.miles)],
  }),
  selectionList({
    targetName: SORT_FILTER_NAME,
    title: 'Sort by',
    shortcut: { shortcutLabel: 'Sort', shortcutRank: 1 },
    options: Object.entries(SORT_ORDERS),
    defaults: ['best'],
    selected: [request.sort],
  }),
  numericRange({
    targetName: PRICE_FILTER_NAME,
    title: 'Price',
    shortcut: { shortcutLabel: 'Price', shortcutRank: 2 },
    minimum: request.minimumPrice,
    maximum: request.maximumPrice,
  }),
  selectionList({
    targetName: CONDITION_FILTER_NAME,
    type: 'MULTI_SELECTION_LIST',
    title: 'Condition',
    shortcut: { shortcutLabel: 'Condition', shortcutRank: 3 },
    options: Object.entries(CONDITIONS),
    selected: request.conditions,
  }),
];

/** The filters of a search in words, without its category. */
export function describeNarrowing(request: SearchRequest): string[] {
  const { minimumPrice, maximumPrice } = request;
  const chosen = describeFilters({ ...request, sort: 'best' }).flatMap((filter) =>
    'options' in filter
      ? filter.options
          .filter(({ isSelected, isDefault }) => isSelected && !isDefault)
          .map(({ label }) => label)
      : [],
  );
  return [
    ...chosen,
    ...(minimumPrice === undefined ? [] : [`From $${plainPrice(minimumPrice)}`]),
    ...(maximumPrice === undefined ? [] : [`Up to $${plainPrice(maximumPrice)}`]),
  ];
}
