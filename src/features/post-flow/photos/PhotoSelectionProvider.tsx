import { createContext, type PropsWithChildren, useContext, useState } from 'react';
import type { DraftPhoto } from '@/domain/selling/draft/ListingDraft';
import { useListingDraft } from '@/domain/selling/draft/ListingDraftContext';
import { listPhotos } from './arrangePhotos';

interface WorkingSelection {
  /** Photos from the picker and the camera, before they go into the draft. The cover comes first. */
  draftSelectedPhotos: readonly DraftPhoto[];
  setDraftSelectedPhotos: (photos: readonly DraftPhoto[]) => void;
}

const WorkingSelectionContext = createContext<WorkingSelection>({
  draftSelectedPhotos: [],
  setDraftSelectedPhotos: () => {},
});

export const useWorkingSelection = () => useContext(WorkingSelectionContext);

/** Picker and camera share one choice. It begins anew with each change of the draft's photos. */
export function PhotoSelectionProvider({ children }: PropsWithChildren) {
  const { draft } = useListingDraft();
  const committed = listPhotos(draft);
  const basis = committed.map(({ id, uri }) => `${id} ${uri}`).join();
  const [choice, setChoice] = useState<{ basis: string; photos: readonly DraftPhoto[] }>();
  return (
    <WorkingSelectionContext
      value={{
        draftSelectedPhotos: choice?.basis === basis ? choice.photos : committed,
        setDraftSelectedPhotos: (photos) => setChoice({ basis, photos }),
      }}
    >
      {children}
    </WorkingSelectionContext>
  );
}
