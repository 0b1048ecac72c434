import { createContext, useContext } from 'react';

export interface SimilarItemsAlert {
  loading: boolean;
  /** The alert's id: null without an alert, absent while unknown, `TEMP_ID` while one is being set. */
  similarItemsAlertId?: string | null;
  saveSimilarItemsAlert: (options?: { isItemSaveAction?: boolean }) => void;
  removeSimilarItemsAlert: () => void;
  /** Hears whether the item is saved now, and in how many lists. */
  handleItemSaveStateChanged: (isSaved: boolean, savedListCount: number) => void;
}

export const SimilarItemsAlertContext = createContext<SimilarItemsAlert>({
  loading: false,
  saveSimilarItemsAlert: () => undefined,
  removeSimilarItemsAlert: () => undefined,
  handleItemSaveStateChanged: () => undefined,
});

/** The alert for items like the one on screen. */
export const useProvideSimilarItemsAlert = () => useContext(SimilarItemsAlertContext);
