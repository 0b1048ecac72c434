import { createContext, useContext } from 'react';
import type * as Schema from '@/graphql/generated/schema';
import type { InboxAlert, InboxRow } from './inboxRows';
import type { InboxDisplayOptions } from './useInboxDisplayOptions';

export type InboxOption = Pick<Schema.InboxOption, 'optionKey' | 'label' | 'isSelected'>;

export interface InboxState {
  /** Rows in the order of the list, without the pinned ones. Absent until they are known. */
  inboxRows?: readonly InboxRow[];
  inboxPinnedAlerts?: readonly InboxAlert[];
  /** True until there is a list, or an error. */
  inboxInitialLoading: boolean;
  /** Why there is no list. */
  inboxError?: unknown;
  /** Loads the list again. Asked during a load, it does so afterwards. Never rejects. */
  refetchInbox: () => Promise<void>;
  isRefreshing: boolean;
  /** Loads the list again for people who ask for it: they see that it runs, and why it fails. */
  refreshInbox: () => void;

  isEditing: boolean;
  /** Begins or ends the choice of rows, in either case with none chosen. */
  setIsEditing: (isEditing: boolean) => void;
  selectedAlertIds: readonly string[];
  setSelectedAlertIds: (alertIds: readonly string[]) => void;

  inboxGroupOptions: readonly InboxOption[];
  inboxSortOptions: readonly InboxOption[];
  /** How the list is grouped; absent while it isn't. */
  selectedGroupOption?: InboxOption;
  selectedSortOption?: InboxOption;
  updateDisplayOption: (name: keyof InboxDisplayOptions, value: string | undefined) => void;
}

export const InboxStateContext = createContext<InboxState>({
  inboxInitialLoading: true,
  refetchInbox: async () => {},
  isRefreshing: false,
  refreshInbox: () => {},
  isEditing: false,
  setIsEditing: () => {},
  selectedAlertIds: [],
  setSelectedAlertIds: () => {},
  inboxGroupOptions: [],
  inboxSortOptions: [],
  updateDisplayOption: () => {},
});

export const useInboxState = () => useContext(InboxStateContext);
