import { LDNavigationSource } from '@/analytics/LDAnalyticsNavigation';
import { ItemSellerRow } from '@/domain/listing/ItemSellerRow';
import type { ListingDetailFragment } from '@/graphql/generated/listing-detail';
import { ButtonBase } from '@/kit/core/ButtonBase';
import { ItemDetailRoute } from '@/navigation/routes/itemDetail';
import { ProfileRoute } from '@/navigation/routes/people';
import { useStackNavigation } from '@/navigation/useStackNavigation';
import { getSellerRow } from '../sellerProfile';
import { useItemDetailAnalytics } from '../useItemDetailAnalytics';

export interface ItemDetailSellerProfileProps {
  listing: Pick<ListingDetailFragment, 'listingId' | 'owner'>;
}

/** Who sells the item, and the way to all that is known of them. */
export function ItemDetailSellerProfile({ listing: { listingId, owner } }: ItemDetailSellerProfileProps) {
  const navigation = useStackNavigation();
  const { logUserProfileClick } = useItemDetailAnalytics();
  if (!owner?.profile) return null;

  const openProfile = () => {
    logUserProfileClick();
    navigation.navigate(ProfileRoute.PublicProfile, {
      userId: String(owner.id),
      referrer: {
        screenName: ItemDetailRoute.ItemDetail,
        action: { type: LDNavigationSource.exploreItemsFromSeller },
        metadata: { itemId: listingId },
      },
    });
  };

  return (
    <ButtonBase onClick={openProfile}>
      <ItemSellerRow {...getSellerRow(owner.profile)} truncateName withChevron />
    </ButtonBase>
  );
}
