import { useEffect, useEffectEvent, useRef } from 'react';
import { useListingDraft } from '@/domain/selling/draft/ListingDraftContext';
import { useListingFlowState } from '@/domain/selling/draft/ListingFlowStateContext';
import { useAppState } from '@/platform/device/appState';
import { useDraftLoadingState } from '../flow/PostFlowDraftLoadingContext';
import { saveDraft } from './storedDraft';

const SAVE_AFTER = 500;

/** Stores a new post while it is written, so that it is there again after leaving, a reload or a crash. */
export function useKeepUnfinishedPost() {
  const { draft } = useListingDraft();
  const { kind, isPostComplete } = useListingFlowState().flowState;
  const { postFlowReady } = useDraftLoadingState();
  const isActive = useAppState() === 'active';
  const isBegun = Boolean(draft.coverPhotoOriginal || draft.title || draft.postDescription);
  const isUnfinished = postFlowReady && kind === 'new' && !isPostComplete;
  const storedId = useRef<string>(undefined);

  const save = useEffectEvent(() => {
    // An emptied post is stored as well: what was taken out of it would be back the next time.
    if (!isUnfinished || !(isBegun || storedId.current === draft.postSessionId)) return;
    storedId.current = draft.postSessionId;
    // Nobody is told of a failure: the draft on the screen stays.
    saveDraft(draft).catch(() => undefined);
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
