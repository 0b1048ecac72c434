import {
  MERCHANT_PROFILE_USER_ITEMS_QUERY,
  type MerchantPublicProfileUserItemsQuery,
} from '@/graphql/generated/merchant-owner';
import { ItemGrid } from './ItemGrid';
import { useItemPages } from './useItemPages';

interface LDMerchantItemsProps {
  legacyOwnerId: number;
  onClickItem?: (item: NonNullable<MerchantPublicProfileUserItemsQuery['userItems']>[number]) => void;
}

/** What a store sells. */
export const LDMerchantItems = ({ legacyOwnerId, onClickItem }: LDMerchantItemsProps) => (
  <ItemGrid
    pages={useItemPages(MERCHANT_PROFILE_USER_ITEMS_QUERY, legacyOwnerId)}
    onClickItem={onClickItem}
    withDetails
  />
);
