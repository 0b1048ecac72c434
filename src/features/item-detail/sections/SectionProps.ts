import type { ItemDetailAnalytics } from '@/domain/listing/useItemDetailAnalytics';
import type { ListingDetailFragment } from '@/graphql/generated/listing-detail';

export interface SectionProps {
  listing: ListingDetailFragment;
  analytics: ItemDetailAnalytics;
}
