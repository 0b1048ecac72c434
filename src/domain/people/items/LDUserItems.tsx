import {
  PUBLIC_PROFILE_USER_ITEMS_QUERY,
  type PublicProfileUserItemsQuery,
} from '@/graphql/generated/profiles';
import { ItemGrid } from './ItemGrid';
import { useItemPages } from './useItemPages';

interface LDUserItemsProps {
  userId: string | number;
  onClickItem?: (item: NonNullable<PublicProfileUserItemsQuery['userItems']>[number]) => void;
}

/** What somebody sells, as photos. */
export const LDUserItems = ({ userId, onClickItem }: LDUserItemsProps) => (
  <ItemGrid pages={useItemPages(PUBLIC_PROFILE_USER_ITEMS_QUERY, Number(userId))} onClickItem={onClickItem} />
);
