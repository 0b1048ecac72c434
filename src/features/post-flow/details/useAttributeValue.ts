import { useListingDraft } from '@/domain/selling/draft/ListingDraftContext';

/** What the draft holds of one attribute. */
export function useAttributeValue(attributeName: string) {
  const { draft, updateDraft } = useListingDraft();
  return {
    values: [draft.dynamicAttributes[attributeName] ?? []].flat(),
    setValues: (values: string[]) =>
      updateDraft({ dynamicAttributes: { ...draft.dynamicAttributes, [attributeName]: values } }),
  };
}
