import { createContext, useContext } from 'react';

export interface DraftLoadingState {
  isLoadingItemToEdit: boolean;
  failedToLoadItemError?: Error;
  /** Loads the listing again after a failure. */
  retry?: () => void;
}

export const DEFAULT_DRAFT_LOADING_STATE: DraftLoadingState = { isLoadingItemToEdit: false };

export const PostFlowDraftLoadingContext = createContext(DEFAULT_DRAFT_LOADING_STATE);

export function useDraftLoadingState() {
  const { isLoadingItemToEdit, failedToLoadItemError, retry } = useContext(PostFlowDraftLoadingContext);
  return {
    isLoadingItemToEdit,
    failedToLoadItemError,
    retry,
    postFlowReady: !isLoadingItemToEdit && !failedToLoadItemError,
  };
}
