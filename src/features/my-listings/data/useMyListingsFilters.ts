import { useState } from 'react';
import { type MessageDescriptor, useIntl } from 'react-intl';
import type { SearchParamUpdates } from '@/domain/feed/searchParams';
import type { FilterGroup } from '@/domain/filters/bar/filterGroup';
import { FilterType, type ListFilter } from '@/domain/filters/filter';
import type { SearchParam } from '@/graphql/generated/schema';
import {
  MyListingsFilterStatusOptions,
  MyListingsPostDateOptions,
  MyListingsFilters as Name,
} from './filterNames';
import { filterTitles, postDateLabels, statusLabels } from './filters.messages';

const defaults = {
  [Name.Status]: MyListingsFilterStatusOptions.ForSale as string,
  [Name.PostDate]: MyListingsPostDateOptions.All as string,
};
type Choice = typeof defaults;

/** What the seller has chosen of their own listings. Both parameters are always sent. */
export function useMyListingsFilters() {
  const { formatMessage } = useIntl();
  const [choice, setChoice] = useState<Choice>(defaults);

  function describe(
    id: keyof Choice,
    title: MessageDescriptor,
    labels: Record<string, MessageDescriptor>,
    /** Says more on the button than the default choice does. */
    defaultShortcut?: MessageDescriptor,
  ): ListFilter {
    const chosen = labels[choice[id]];
    const shortcut = (choice[id] === defaults[id] && defaultShortcut) || chosen || title;
    return {
      type: FilterType.FilterList,
      id,
      title: formatMessage(title),
      shortcut: { label: formatMessage(shortcut), rank: 0 },
      options: Object.entries(labels).map(([value, label]) => ({
        value,
        label: formatMessage(label),
        selected: value === choice[id],
        defaultSelected: value === defaults[id],
      })),
    };
  }

  const filters: readonly FilterGroup[] = [
    [describe(Name.Status, filterTitles.status, statusLabels)],
    [describe(Name.PostDate, filterTitles.postDate, postDateLabels, filterTitles.postDate)],
  ];

  return {
    filters,
    searchParams: Object.entries(choice).map(([key, value]): SearchParam => ({ key, value })),
    /** A filter without a value goes back to its default, one that isn't named stays. */
    onApply: (selection: SearchParamUpdates) =>
      setChoice((current) => ({
        [Name.Status]: choose(Name.Status, selection, current),
        [Name.PostDate]: choose(Name.PostDate, selection, current),
      })),
    onReset: () => setChoice(defaults),
  };
}

const choose = (name: keyof Choice, selection: SearchParamUpdates, current: Choice) =>
  name in selection ? selection[name] || defaults[name] : current[name];

export const isArchivedStatus = (filters: readonly FilterGroup[]) =>
  filters
    .flat()
    .some(
      (filter) =>
        filter.id === Name.Status &&
        filter.type === FilterType.FilterList &&
        filter.options.some(
          ({ value, selected }) => selected && value === MyListingsFilterStatusOptions.Archived,
        ),
    );

/** Whether the parameters narrow the list. The archive is a list of its own: it can be empty without being narrowed. */
export const getHasFiltersApplied = (params: readonly SearchParam[]) =>
  params.some(
    ({ key, value }) =>
      (key === Name.Query && Boolean(value)) || (key === Name.PostDate && value !== defaults[Name.PostDate]),
  );
