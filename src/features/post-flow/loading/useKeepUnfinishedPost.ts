import { useEffect, useEffectEvent } from 'react';
import { useListingDraft } from '@/domain/selling/draft/ListingDraftContext';
import { useListingFlowState } from '@/domain/selling/draft/ListingFlowStateContext';
import { useAppState } from '@/platform/appState';
import { useDraftLoadingState } from '../flow/PostFlowDraftLoadingContext';

const SAVE_AFTER = 500;

/** Stores a new post while it is written, so that it is there again after leaving, a reload or a crash. */
export function useKeepUnfinishedPost() {
  const { draft, saveDraftToDisk } = useListingDraft();
  const { flowState } = useListingFlowState();
  const { postFlowReady } = useDraftLoadingState();
  const isActive = useAppState() === 'active';
  const isWorthIt = Boolean(draft.coverPhotoOriginal || draft.title);
  const isUnfinished =
    postFlowReady && flowState.isEditing === false && !flowState.isPostComplete && isWorthIt;

  const save = useEffectEvent(() => {
    if (isUnfinished) saveDraftToDisk();
  });
  useEffect(() => {
    const timer = setTimeout(save, SAVE_AFTER);
    return () => clearTimeout(timer);
  }, [draft]);
  useEffect(() => {
    if (!isActive) save();
  }, [isActive]);
  useEffect(() => () => save(), []);
}
