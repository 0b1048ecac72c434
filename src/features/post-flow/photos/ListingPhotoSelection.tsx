import { useListingDraft } from '@/domain/selling/draft/ListingDraftContext';
import { LDFlex } from '@/kit/native/LDFlex';
import { NoPhotoSelected } from './NoPhotoSelected';
import { PhotoSelectionWithPhotos } from './PhotoSelectionWithPhotos';

export function ListingPhotoSelection({ baseTestID }: { baseTestID: string }) {
  const { draft } = useListingDraft();
  return (
    <LDFlex direction="column">
      {draft.coverPhotoOriginal ? (
        <PhotoSelectionWithPhotos baseTestID={baseTestID} />
      ) : (
        <NoPhotoSelected baseTestID={baseTestID} />
      )}
    </LDFlex>
  );
}
