import { createContext, useContext } from 'react';

export interface DraftLoadingState {
  isLoadingItemToEdit: boolean;
  failedToLoadItemError?: Error;
}

export const DEFAULT_DRAFT_LOADING_STATE: DraftLoadingState = { isLoadingItemToEdit: false };

export const PostFlowDraftLoadingContext = createContext(DEFAULT_DRAFT_LOADING_STATE);

export function useDraftLoadingState() {
  const { isLoadingItemToEdit, failedToLoadItemError } = useContext(PostFlowDraftLoadingContext);
  return {
    isLoadingItemToEdit,
    failedToLoadItemError,
    postFlowReady: !isLoadingItemToEdit && !failedToLoadItemError,
  };
}
