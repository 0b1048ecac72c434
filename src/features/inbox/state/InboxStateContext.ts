import { createContext, useContext } from 'react';
import type * as Schema from '@/graphql/generated/schema';
import type { InboxAlert, InboxRow } from './inboxRows';
import type { InboxDisplayOptions } from './useInboxDisplayOptions';

export type InboxOption = Pick<Schema.InboxOption, 'optionKey' | 'label' | 'isSelected'>;

export interface InboxState {
  /** In the order of the list, without the pinned ones. Absent until they are known. */
  inboxRows?: readonly InboxRow[];
  inboxPinnedAlerts?: readonly InboxAlert[];
  /** True until the first load has ended; rows may be there before. */
  inboxInitialLoading: boolean;
  /** Why the last load failed. */
  inboxError?: unknown;
  /** Loads the list again. Asked during a load, it does so afterwards. Its promise rejects if it fails. */
  refetchInbox: () => Promise<void>;
  isRefreshing: boolean;
  /** The same for who asks for it himself: he sees that it runs, and why it fails. */
  refreshInbox: () => void;

  isEditing: boolean;
  /** Begins or ends the choice of rows, in either case with none chosen. */
  setIsEditing: (isEditing: boolean) => void;
  selectedAlertIds: readonly string[];
  setSelectedAlertIds: (alertIds: readonly string[]) => void;

  inboxGroupOptions: readonly InboxOption[];
  inboxSortOptions: readonly InboxOption[];
  /** Present while the list is grouped. */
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
