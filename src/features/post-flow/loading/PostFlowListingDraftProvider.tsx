import { type PropsWithChildren, useEffect, useState } from 'react';
import { LDPostFlowAnalyticsController } from '@/analytics/post-flow/LDPostFlowAnalyticsController';
import { buildDefaultListingDraft } from '@/domain/selling/draft/buildDefaultListingDraft';
import type { ListingDraft } from '@/domain/selling/draft/ListingDraft';
import { LDListingDraftContext } from '@/domain/selling/draft/ListingDraftContext';
import { clearPostFlowDraftDataFromDisk, savePostFlowDraftToDisk } from './storedDraft';

/** Holds what the seller enters, as long as the flow is open. */
export function PostFlowListingDraftProvider({ children }: PropsWithChildren) {
  const [draft, setDraft] = useState(buildDefaultListingDraft);
  const { postSessionId, categoryId } = draft;

  useEffect(() => LDPostFlowAnalyticsController.setPostFlowSessionId(postSessionId), [postSessionId]);
  useEffect(() => LDPostFlowAnalyticsController.setCategoryId(categoryId), [categoryId]);

  const updateDraft = (changes: Partial<ListingDraft>) => setDraft((latest) => ({ ...latest, ...changes }));

  const resetDraft = () => {
    setDraft(buildDefaultListingDraft());
    clearPostFlowDraftDataFromDisk().catch(() => undefined);
  };

  const saveDraftToDisk = (changed = draft) => {
    savePostFlowDraftToDisk(changed).catch(() => undefined);
  };

  return (
    <LDListingDraftContext
      value={{
        draft,
        updateDraft,
        asyncUpdateDraft: updateDraft,
        resetDraft,
        saveDraftToDisk,
        clearPostFlowDraftDataFromDisk,
      }}
    >
      {children}
    </LDListingDraftContext>
  );
}
