import { useMyListingsData } from './data/MyListingsDataContext';
import { MyListingsEditActions } from './edit/MyListingsEditActions';
import { useMyListingsEdit } from './edit/MyListingsEditProvider';
import { MyListingsFilters } from './MyListingsFilters';

/** Search and filters or, while somebody chooses among the listings, what can be done with the chosen ones. */
export function MyListingsToolbar({ testId }: { testId: string }) {
  const { listings, isArchived } = useMyListingsData();
  const { isEditing } = useMyListingsEdit();
  return isEditing ? (
    <MyListingsEditActions listings={listings} isArchived={isArchived} />
  ) : (
    <MyListingsFilters testId={`${testId}.MyListingsFilters`} />
  );
}
