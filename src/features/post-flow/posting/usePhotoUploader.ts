import { useState } from 'react';
import { LdAnalyticsDebug } from '@/data/errors/LdAnalyticsDebug';
import { PhotoUploader } from '@/domain/photos/PhotoUploader';
import { useStartPhotoUploads } from '@/domain/photos/useStartPhotoUploads';
import type { ListingDraft } from '@/domain/selling/draft/ListingDraft';
import { useListingDraft } from '@/domain/selling/draft/ListingDraftContext';
import { useListingFlowState } from '@/domain/selling/draft/ListingFlowStateContext';
import { useStableCallback } from '@/kit/core/hooks/useStableCallback';
import { usePostFlowSteps } from '../flow/PostFlowNavigationContext';

export type DraftPhotos = Pick<ListingDraft, 'coverPhotoSquare' | 'coverPhotoOriginal' | 'photos'>;

const isPhoto = <Photo>(photo: Photo | undefined): photo is Photo => photo !== undefined;

/** One uploader for the whole flow: photos go out while the seller is on the later steps. */
export function usePhotoUploader() {
  const startUploads = useStartPhotoUploads();
  const { draft } = useListingDraft();
  const { flowState } = useListingFlowState();
  const { screenIndex } = usePostFlowSteps();
  // The uploader outlives the draft with which the flow begins.
  const log = useStableCallback((message: string) =>
    LdAnalyticsDebug.logPhotoLifecycleEvent({
      message,
      step: String(screenIndex),
      flow_session_id: draft.postSessionId,
      is_editing: flowState.kind === 'edit',
    }),
  );
  const [uploader] = useState(() => new PhotoUploader(startUploads, log));

  /** The photos with their ids, once all have been tried. Those without one couldn't be sent. */
  async function uploadPhotos({ coverPhotoSquare, coverPhotoOriginal, photos = [] }: DraftPhotos) {
    const all = [coverPhotoSquare, coverPhotoOriginal, ...photos].filter(isPhoto);
    const names = new Map([
      [coverPhotoSquare, 'cover photo'],
      [coverPhotoOriginal, 'cover original photo'],
    ]);
    const ids = await uploader.upload(all.map((photo) => ({ ...photo, name: names.get(photo) })));
    const withId = new Map(all.map((photo, index) => [photo, { ...photo, uuid: ids[index] }]));
    return {
      isComplete: ids.every(Boolean),
      photos: {
        coverPhotoSquare: coverPhotoSquare && withId.get(coverPhotoSquare),
        coverPhotoOriginal: coverPhotoOriginal && withId.get(coverPhotoOriginal),
        photos: photos.map((photo) => withId.get(photo) ?? photo),
      },
    };
  }

  return { uploadPhotos };
}
