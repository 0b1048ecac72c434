import { useListingDraft } from '@/domain/selling/draft/ListingDraftContext';

/** What the draft holds of one attribute. */
export function useAttributeValue(attributeName: string) {
  const { draft, asyncUpdateDraft } = useListingDraft();
  return {
    values: [draft.dynamicAttributes[attributeName] ?? []].flat(),
    setValues: (values: string[]) =>
      asyncUpdateDraft({ dynamicAttributes: { ...draft.dynamicAttributes, [attributeName]: values } }),
  };
}
