import { type PropsWithChildren, useEffect, useState } from 'react';
import { LDPostFlowAnalyticsController } from '@/analytics/post-flow/LDPostFlowAnalyticsController';
import { buildDefaultListingDraft } from '@/domain/selling/draft/buildDefaultListingDraft';
import type { ListingDraft } from '@/domain/selling/draft/ListingDraft';
import { LDListingDraftContext } from '@/domain/selling/draft/ListingDraftContext';
import { AutoCategorizationAction } from '@/graphql/generated/schema';
import { useBeforeFocus } from '@/navigation/useBeforeFocus';

/** Holds what the seller enters, as long as the flow is open. */
export function PostFlowListingDraftProvider({ children }: PropsWithChildren) {
  const [draft, setDraft] = useState(buildDefaultListingDraft);
  const { postSessionId, categoryId, cachedAutocategorization } = draft;
  const isEnforced = cachedAutocategorization?.categorization?.action === AutoCategorizationAction.Enforce;

  // Told while drawing: the screens below report their first events before any effect runs here.
  LDPostFlowAnalyticsController.setPostFlowSessionId(postSessionId);
  useEffect(() => LDPostFlowAnalyticsController.setCategoryId(categoryId), [categoryId]);
  useEffect(() => LDPostFlowAnalyticsController.setCategorizationEnforced(isEnforced), [isEnforced]);
  useBeforeFocus(() => {
    LDPostFlowAnalyticsController.setPostFlowSessionId(postSessionId);
    LDPostFlowAnalyticsController.setCategoryId(categoryId);
    LDPostFlowAnalyticsController.setCategorizationEnforced(isEnforced);
  });

  const updateDraft = (changes: Partial<ListingDraft>) => setDraft((latest) => ({ ...latest, ...changes }));

  return <LDListingDraftContext value={{ draft, updateDraft }}>{children}</LDListingDraftContext>;
}
