import {
  CONDITION_FILTER_NAME,
  DEFAULT_DELIVERY_METHOD_OPTION,
  DELIVERY_FLAGS_FILTER_NAME,
  DeliveryMethodOption,
  DISTANCE_FILTER_NAME,
  MAXIMUM_PRICE,
  MINIMUM_PRICE,
  PRICE_FILTER_NAME,
  SORT_FILTER_NAME,
} from '@/config/searchParameters';
import { CONDITIONS } from '../listings/conditions';
import { DEFAULT_DISTANCE, DISTANCES, type SearchRequest, SORT_ORDERS } from './searchRequest';

const DELIVERIES: Record<DeliveryMethodOption, string> = {
  [DeliveryMethodOption.PickupShipping]: 'Pickup and shipping',
  [DeliveryMethodOption.Pickup]: 'Local pickup',
  [DeliveryMethodOption.Shipping]: 'Shipping',
};

const HIGHEST_PRICE = 1_000_000;

/** What a feed can be narrowed by, with the choices of this request marked. */
export function describeFilters(request: SearchRequest) {
  return [
    selectionList({
      targetName: DELIVERY_FLAGS_FILTER_NAME,
      title: 'Delivery method',
      labels: DELIVERIES,
      defaults: [DEFAULT_DELIVERY_METHOD_OPTION],
      selected: [request.delivery],
    }),
    selectionList({
      targetName: DISTANCE_FILTER_NAME,
      type: 'SLIDER',
      title: 'Distance',
      labels: Object.fromEntries(DISTANCES.map((miles) => [miles, `${miles} miles`])),
      defaults: [String(DEFAULT_DISTANCE)],
      selected: [String(request.miles)],
    }),
    selectionList({
      targetName: SORT_FILTER_NAME,
      title: 'Sort by',
      shortcut: { shortcutLabel: 'Sort', shortcutRank: 1 },
      labels: SORT_ORDERS,
      defaults: ['best'],
      selected: [request.sort],
    }),
    {
      __typename: 'ModularFeedNumericRangeFilter' as const,
      type: 'NUMERIC_RANGE',
      targetName: PRICE_FILTER_NAME,
      title: 'Price',
      shortcutLabel: 'Price',
      shortcutRank: 2,
      lowerBound: bound(MINIMUM_PRICE, 'Minimum', 0, request.minimumPrice),
      upperBound: bound(MAXIMUM_PRICE, 'Maximum', HIGHEST_PRICE, request.maximumPrice),
    },
    selectionList({
      targetName: CONDITION_FILTER_NAME,
      type: 'MULTI_SELECTION_LIST',
      title: 'Condition',
      shortcut: { shortcutLabel: 'Condition', shortcutRank: 3 },
      labels: CONDITIONS,
      defaults: [],
      selected: request.conditions,
    }),
  ];
}

interface SelectionList {
  targetName: string;
  type?: string;
  title: string;
  shortcut?: { shortcutLabel: string; shortcutRank: number };
  labels: Readonly<Record<string, string>>;
  defaults: readonly string[];
  selected: readonly string[];
}

function selectionList({
  type = 'SELECTION_LIST',
  shortcut,
  labels,
  defaults,
  selected,
  ...filter
}: SelectionList) {
  return {
    __typename: 'ModularFeedSelectionListFilter' as const,
    ...filter,
    ...shortcut,
    type,
    selectedValue: selected.join(','),
    showSelectAll: false,
    options: Object.entries(labels).map(([value, label]) => ({
      value,
      label,
      isDefault: defaults.includes(value),
      isSelected: selected.includes(value),
    })),
  };
}

const bound = (targetName: string, label: string, limit: number, value: number | undefined) => ({
  targetName,
  label,
  placeholderText: label,
  limit: String(limit),
  value: value === undefined ? null : String(value),
});
