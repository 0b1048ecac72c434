import { useListingDraft } from '@/domain/selling/draft/ListingDraftContext';

/** Value of one attribute in the draft. */
export function useAttributeValue(attributeName: string) {
  const { draft, updateDraft } = useListingDraft();
  return {
    values: [draft.dynamicAttributes[attributeName] ?? []].flat(),
    setValues: (values: string[]) =>
      updateDraft({ dynamicAttributes: { ...draft.dynamicAttributes, [attributeName]: values } }),
  };
}
