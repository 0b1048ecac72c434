import { useApolloClient } from '@apollo/client/react';
import { useRef, useState } from 'react';
import { LDPostFlowAnalyticsStep2 } from '@/analytics/post-flow/LDPostFlowAnalyticsStep2';
import { categoryIdMatchesPrefix, isCarsAndTrucks } from '@/config/categories/categoryRules';
import type { Categorization, ListingDraft } from '@/domain/selling/draft/ListingDraft';
import { useListingDraft } from '@/domain/selling/draft/ListingDraftContext';
import { useListingFlowState } from '@/domain/selling/draft/ListingFlowStateContext';
import { GET_AUTO_CATEGORIZATION } from '@/graphql/generated/auto-categorization';
import { AutoCategorizationAction } from '@/graphql/generated/schema';
import { useAutosData } from '../vehicle/AutosDataProvider';

/** The seller waits for the answer, but not for ever. */
const LONGEST_WAIT = 8000;

const { Enforce, Suggest, SuggestAndSelect } = AutoCategorizationAction;

/** Whether the answer changes the draft. A suggestion that only repeats itself doesn't undo the seller's choice. */
export function isCategorizationApplied(
  { action, categoryId }: Categorization,
  { categoryId: current, cachedAutocategorization: before }: ListingDraft,
  isEditing: boolean,
) {
  if (!categoryId || categoryIdMatchesPrefix(current, categoryId)) return false;
  if (action === Enforce) return true;
  const isSuggestion = action === Suggest || action === SuggestAndSelect;
  const isNew = !current || !before || before.categorization?.categoryId !== categoryId;
  return isSuggestion && isNew && !isEditing;
}

const withinTime = <Result>(answer: Promise<Result>) =>
  Promise.race([
    answer,
    new Promise<never>((_, reject) => {
      setTimeout(() => reject(new Error('The category took too long')), LONGEST_WAIT);
    }),
  ]);

/** Asks the server for the category that fits the title. */
export function useAutoCategorization() {
  const client = useApolloClient();
  const { draft, updateDraft } = useListingDraft();
  const { flowState, updateFlowState } = useListingFlowState();
  const { isYearMakeModelValid } = useAutosData();
  const [autoCategorizing, setAutoCategorizing] = useState(false);
  const isRunning = useRef(false);

  async function readAttributes({ categoryId, categoryAttributeMap }: Categorization) {
    const attributes = Object.fromEntries(
      (categoryAttributeMap ?? []).map(({ attributeName, attributeValue }) => [
        attributeName,
        attributeValue,
      ]),
    );
    if (!isCarsAndTrucks(categoryId)) return { dynamicAttributes: attributes };
    const single = (name: string) => (attributes[name]?.length === 1 ? attributes[name]?.[0] : undefined);
    const vehicle = { year: single('year'), make: single('make'), model: single('model') };
    return (await isYearMakeModelValid(vehicle))
      ? { vehicleDetails: { ...vehicle, ...draft.vehicleDetails } }
      : {};
  }

  async function apply(title: string, categorization: Categorization | undefined) {
    updateDraft({ cachedAutocategorization: { title, categorization } });
    // A new title frees the category that another one called for.
    updateFlowState({ autoCategory: categorization });
    if (!categorization) return;
    const isApplied = isCategorizationApplied(categorization, draft, flowState.kind === 'edit');
    const { categoryId = null, action } = categorization;
    LDPostFlowAnalyticsStep2.trackAutoCategorizationEvent(
      categoryId ?? undefined,
      action ?? '',
      title,
      draft.listingId,
      isApplied,
    );
    if (isApplied) {
      updateDraft({ categoryId: categoryId ?? undefined, ...(await readAttributes(categorization)) });
    }
  }

  /** Never rejects: the seller can choose a category all the same. */
  async function autoCategorizeDraft() {
    if (isRunning.current) return;
    isRunning.current = true;
    setAutoCategorizing(true);
    const { title = '', postSessionId } = draft;
    try {
      const { data } = await withinTime(
        client.query({ query: GET_AUTO_CATEGORIZATION, variables: { title, postSessionId } }),
      );
      await apply(title, data?.autoCategorizeListing ?? undefined);
    } catch {
      await apply(title, undefined);
    }
    isRunning.current = false;
    setAutoCategorizing(false);
  }

  return { autoCategorizeDraft, autoCategorizing };
}
