import { useListingFlowState } from '@/domain/selling/draft/ListingFlowStateContext';
import { photoDirectoryOf } from '@/domain/selling/draft/photoDirectory';
import { selectSessionUserId } from '@/state/session/sessionUserId';
import { useAppSelector } from '@/state/store';

/** The folder for the photos of the posting that is open. */
export function usePhotoDirectory() {
  const { kind } = useListingFlowState().flowState;
  return photoDirectoryOf(kind, useAppSelector(selectSessionUserId) ?? '');
}
