import { DEFAULT_DELIVERY_METHOD_OPTION, DELIVERY_FLAGS_FILTER_NAME } from '@/config/searchParameters';
import type { Filter } from './filter';

/**
 * Shows what the person has chosen as the way of delivery. The server's answer shows what it was asked for, and that is
 * pickup around places to which nothing is shipped.
 */
export const selectDelivery = (
  filters: Filter[],
  choice: string = DEFAULT_DELIVERY_METHOD_OPTION,
): Filter[] =>
  filters.map((filter) =>
    filter.id === DELIVERY_FLAGS_FILTER_NAME &&
    'options' in filter &&
    filter.options.some(({ value }) => value === choice)
      ? {
          ...filter,
          options: filter.options.map((option) => ({ ...option, selected: option.value === choice })),
        }
      : filter,
  );
