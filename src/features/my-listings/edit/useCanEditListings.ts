import { useMyListingsData } from '../data/MyListingsDataContext';
import { useMyListingsEdit } from './MyListingsEditProvider';

/** Also when the last listing has just gone: somebody who is choosing must be able to stop. */
export function useCanEditListings(): boolean {
  const { listings } = useMyListingsData();
  const { isEditing } = useMyListingsEdit();
  return listings.length > 0 || isEditing;
}
