import { type PropsWithChildren, useState } from 'react';
import type { AlertType } from '@/graphql/generated/schema';
import { InboxStateContext } from './InboxStateContext';
import { createInboxRows } from './inboxRows';
import { type InboxFilters, useInboxDataHandler } from './useInboxDataHandler';
import { useInboxDisplayOptions } from './useInboxDisplayOptions';

type InboxStateProviderProps = PropsWithChildren<{
  inboxType: AlertType;
  inboxFilters?: InboxFilters;
}>;

/** Holds the list of one screen and what is chosen in it. */
export function InboxStateProvider({ inboxType, inboxFilters, children }: InboxStateProviderProps) {
  const { inboxDisplayOptions, updateDisplayOption, takeBackLastChange } = useInboxDisplayOptions(inboxType);
  const [isEditing, setIsEditing] = useState(false);
  const { data, error, refetch, refresh, isRefreshing } = useInboxDataHandler({
    type: inboxType,
    filters: inboxFilters,
    options: inboxDisplayOptions,
    isEditing,
    onChangeFailed: takeBackLastChange,
  });
  const [selectedAlertIds, setSelectedAlertIds] = useState<readonly string[]>([]);

  const inbox = data?.inboxAlerts ?? undefined;
  // The group switch moves with the press, not with the server's answer.
  const inboxGroupOptions = (inbox?.groupOptions ?? []).map((option) => ({
    ...option,
    isSelected: option.optionKey === inboxDisplayOptions?.groupOption,
  }));
  const inboxSortOptions = inbox?.sortOptions ?? [];

  return (
    <InboxStateContext
      value={{
        inboxRows: inbox && createInboxRows(inbox),
        inboxPinnedAlerts: inbox?.pinnedAlerts ?? undefined,
        inboxInitialLoading: !data && !error,
        inboxError: error,
        refetchInbox: refetch,
        isRefreshing,
        refreshInbox: refresh,
        isEditing,
        setIsEditing: (next) => {
          setIsEditing(next);
          setSelectedAlertIds([]);
        },
        selectedAlertIds,
        setSelectedAlertIds,
        inboxGroupOptions,
        inboxSortOptions,
        selectedGroupOption: inboxGroupOptions.find(({ isSelected }) => isSelected),
        selectedSortOption: inboxSortOptions.find(({ isSelected }) => isSelected),
        updateDisplayOption,
      }}
    >
      {children}
    </InboxStateContext>
  );
}
