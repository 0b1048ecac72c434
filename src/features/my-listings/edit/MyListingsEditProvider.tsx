import { createContext, type PropsWithChildren, useContext, useState } from 'react';

interface Selected {
  /** The listing id. */
  id: string;
}

interface Editable {
  listingId: string;
}

interface MyListingsEdit {
  isEditing: boolean;
  selectedListings: readonly Selected[];
  toggleEditMode: () => void;
  /** Forgets what was ticked: the next action must not take it along. */
  endEditMode: () => void;
  handleSelectListing: (listing: Editable) => void;
  handleClearListing: (listing: Editable) => void;
  /** Ticks these and no others. */
  selectListings: (listingIds: readonly string[]) => void;
}

const ignore = () => undefined;

const MyListingsEditContext = createContext<MyListingsEdit>({
  isEditing: false,
  selectedListings: [],
  toggleEditMode: ignore,
  endEditMode: ignore,
  handleSelectListing: ignore,
  handleClearListing: ignore,
  selectListings: ignore,
});

/** Whether the seller chooses among their listings, and which are ticked. */
export const useMyListingsEdit = () => useContext(MyListingsEditContext);

export function MyListingsEditProvider({ children }: PropsWithChildren) {
  const [isEditing, setIsEditing] = useState(false);
  const [selectedIds, setSelectedIds] = useState<readonly string[]>([]);
  const endEditMode = () => {
    setIsEditing(false);
    setSelectedIds([]);
  };
  const without = (ids: readonly string[], { listingId }: Editable) => ids.filter((id) => id !== listingId);

  return (
    <MyListingsEditContext
      value={{
        isEditing,
        selectedListings: selectedIds.map((id) => ({ id })),
        toggleEditMode: () => (isEditing ? endEditMode() : setIsEditing(true)),
        endEditMode,
        handleSelectListing: (listing) =>
          setSelectedIds((ids) => [...without(ids, listing), listing.listingId]),
        handleClearListing: (listing) => setSelectedIds((ids) => without(ids, listing)),
        selectListings: setSelectedIds,
      }}
    >
      {children}
    </MyListingsEditContext>
  );
}
