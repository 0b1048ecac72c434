import type { ListingDraft } from '@/domain/selling/draft/ListingDraft';
import { ListingCondition } from '@/graphql/generated/schema';

/** Another category has other attributes, and other words for the condition. */
export const changeCategory = (categoryId: string | undefined): Partial<ListingDraft> => ({
  categoryId,
  dynamicAttributes: {},
  condition: ListingCondition.Used,
});
