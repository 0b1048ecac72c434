import { useIntl } from 'react-intl';
import { formatMoney, MoneyTrimType } from '@/config/format/money';
import { getPriceDropDisplayStringForListing } from '@/data/transforms/getPriceDropDisplayStringForListing';
import type { ListingView } from '@/data/transforms/transformListingDetail';
import { getVehicleDetails } from '../itemFacts';
import type { ItemFacts } from './ItemInfo';
import type { ItemInfoVehicleDetailsProps } from './ItemInfoVehicleDetails';

function getCategories({ listingCategory }: ListingView) {
  const { l1Id, l1Name, l2Id, l2Name, l3Id, l3Name } = listingCategory?.categoryV2 ?? {};
  const levels = [
    [l1Id, l1Name],
    [l2Id, l2Name],
    [l3Id, l3Name],
  ] as const;
  return levels.flatMap(([id, label]) => (id && label ? [{ id: String(id), label }] : []));
}

/** An item's record as `ItemInfo` shows it, for pages other than the item's own. */
export function useItemInfoPropsForListing(listing: ListingView | undefined): { item: ItemFacts } {
  return {
    item: {
      title: listing?.title ?? '',
      price: formatMoney(listing?.price, MoneyTrimType.NoDoubleZeros),
      originalPrice: getPriceDropDisplayStringForListing(listing),
      callForPrice: listing?.isSubPrimeDealer,
      freeShipping: listing?.sellerPaysShipping,
      shippingAvailable: listing?.canShipToBuyer,
      shippingRate: listing?.shippingPrice,
      location: listing?.locationDetails?.locationName,
      postedAt: listing?.postDate,
      lastEdited: listing?.lastEdited,
      condition: listing?.conditionDisplayText,
      categories: listing && getCategories(listing),
    },
  };
}

/** The same for `ItemInfoVehicleDetails`; nothing for what is no car. */
export function useItemInfoVehicleDetailsPropsForListing(
  listing: ListingView | undefined,
): ItemInfoVehicleDetailsProps | undefined {
  const { formatNumber } = useIntl();
  const vehicle = listing?.isAutosListing ? listing.vehicleAttributes : undefined;
  if (!vehicle) return undefined;
  const miles = Number(vehicle.vehicleMiles?.replaceAll(',', '') ?? 0);
  return { ...getVehicleDetails(vehicle), miles: formatNumber(miles) };
}
