import { useApolloClient } from '@apollo/client/react';
import { useRef, useState } from 'react';
import { LDPostFlowAnalyticsStep2 } from '@/analytics/post-flow/LDPostFlowAnalyticsStep2';
import { categoryIdMatchesPrefix, isCarsAndTrucks } from '@/config/categories/categoryRules';
import type { Categorization, ListingDraft } from '@/domain/selling/draft/ListingDraft';
import { useListingDraft } from '@/domain/selling/draft/ListingDraftContext';
import { useListingFlowState } from '@/domain/selling/draft/ListingFlowStateContext';
import { GET_AUTO_CATEGORIZATION } from '@/graphql/generated/auto-categorization';
import { AutoCategorizationAction } from '@/graphql/generated/schema';
import { withinTime } from '@/platform/withinTime';
import { LONGEST_WAIT } from '../flow/longestWait';
import { useAutosData } from '../vehicle/AutosDataProvider';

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

/** Asks the server for the category that fits the title. */
export function useAutoCategorization() {
  const client = useApolloClient();
  const { draft, updateDraft } = useListingDraft();
  const { flowState, updateFlowState } = useListingFlowState();
  const { isYearMakeModelValid } = useAutosData();
  const [autoCategorizing, setAutoCategorizing] = useState(false);
  const isRunning = useRef(false);

  /** Loads the details that the category brings along. The attributes of the one before don't fit it. */
  async function readDetails({
    categoryId,
    categoryAttributeMap,
  }: Categorization): Promise<Partial<ListingDraft>> {
    const attributes = Object.fromEntries(
      (categoryAttributeMap ?? []).map(({ attributeName, attributeValue }) => [
        attributeName ?? '',
        attributeValue ?? [],
      ]),
    );
    const category = { categoryId: categoryId ?? undefined, dynamicAttributes: {} };
    if (!isCarsAndTrucks(categoryId)) return { ...category, dynamicAttributes: attributes };
    const single = (name: string) => (attributes[name]?.length === 1 ? attributes[name]?.[0] : undefined);
    const vehicle = { year: single('year'), make: single('make'), model: single('model') };
    return (await isYearMakeModelValid(vehicle))
      ? { ...category, vehicleDetails: { ...vehicle, ...draft.vehicleDetails } }
      : category;
  }

  async function ask() {
    const { title = '', postSessionId } = draft;
    const { data } = await client.query({
      query: GET_AUTO_CATEGORIZATION,
      variables: { title, postSessionId },
    });
    const categorization = data?.autoCategorizeListing ?? undefined;
    const isApplied =
      categorization && isCategorizationApplied(categorization, draft, flowState.kind === 'edit');
    return { categorization, changes: isApplied && (await readDetails(categorization)) };
  }

  /** Never rejects: the seller can choose a category all the same. */
  async function autoCategorizeDraft() {
    if (isRunning.current) return;
    isRunning.current = true;
    setAutoCategorizing(true);
    const { title = '', listingId } = draft;
    const { categorization, changes } = await withinTime(ask(), LONGEST_WAIT).catch(() => ({
      categorization: undefined,
      changes: undefined,
    }));
    updateDraft({ cachedAutocategorization: { title, categorization }, ...changes });
    // A new title frees the category that another one called for.
    updateFlowState({ autoCategory: categorization });
    if (categorization) {
      const { categoryId, action } = categorization;
      LDPostFlowAnalyticsStep2.trackAutoCategorizationEvent(
        categoryId ?? undefined,
        action ?? '',
        title,
        listingId,
        Boolean(changes),
      );
    }
    isRunning.current = false;
    setAutoCategorizing(false);
  }

  return { autoCategorizeDraft, autoCategorizing };
}
