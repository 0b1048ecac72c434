import type { ListingDetailFragment } from '@/graphql/generated/listing-detail';

/** For what stands on the page only once the whole item is here. */
export interface SectionProps {
  listing: ListingDetailFragment;
}
