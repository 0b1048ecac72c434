import { useMyListingsData } from '../data/MyListingsDataContext';
import { useMyListingsEdit } from './MyListingsEditProvider';

/** Whether listings can be ticked. Also without any left: somebody who is choosing must be able to stop. */
export function useCanEditListings(): boolean {
  const { listings } = useMyListingsData();
  const { isEditing } = useMyListingsEdit();
  return listings.length > 0 || isEditing;
}
