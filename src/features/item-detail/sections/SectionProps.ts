import type { ListingDetailFragment } from '@/graphql/generated/listing-detail';

/** Props of sections that are shown only once the whole item is here. */
export interface SectionProps {
  listing: ListingDetailFragment;
}
