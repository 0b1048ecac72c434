import { ItemSellerRow } from '@/domain/listing/ItemSellerRow';
import type { ListingDetailFragment } from '@/graphql/generated/listing-detail';
import { getSellerRow } from '../sellerProfile';

export interface ItemDetailSellerProfileProps {
  listing: Pick<ListingDetailFragment, 'owner'>;
}

export const ItemDetailSellerProfile = ({ listing: { owner } }: ItemDetailSellerProfileProps) =>
  owner?.profile && <ItemSellerRow {...getSellerRow(owner.profile)} truncateName />;
