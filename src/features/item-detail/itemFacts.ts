import { DAY_MS } from '@/config/format/durations';
import { formatWithCommas } from '@/config/format/numbers';
import { readInstant } from '@/config/format/readDate';
import type { ListingDetailFragment } from '@/graphql/generated/listing-detail';
import type { Listing, VehicleAttributes } from '@/graphql/generated/schema';
import type { ItemFacts } from './info/ItemInfo';
import type { ItemInfoVehicleDetailsProps } from './info/ItemInfoVehicleDetails';

/** A paid tile can bring up an old item, whose age would put people off. A limit of 0 hides no date. */
interface Promotion {
  isPromoted: boolean;
  daysLimit: number;
}

const timeOf = (date: string | null | undefined) => readInstant(date)?.getTime() ?? 0;

function getDates(listing: Partial<Listing>, { isPromoted, daysLimit }: Promotion) {
  const { postDate, lastEdited, availabilityConfirmedAt } = listing;
  const isConfirmedLater = timeOf(availabilityConfirmedAt) > timeOf(lastEdited);
  const isTooOld =
    isPromoted && daysLimit > 0 && Date.now() - timeOf(lastEdited ?? postDate) >= daysLimit * DAY_MS;
  return {
    postedAt: isTooOld ? undefined : postDate,
    lastEdited: isConfirmedLater ? availabilityConfirmedAt : lastEdited,
  };
}

function getCategories({ listingCategory }: Partial<Listing>) {
  const { id, l1Name, l2Name } = listingCategory?.categoryV2 ?? {};
  return id && l1Name ? [{ id, label: l2Name ? `${l1Name} - ${l2Name}` : l1Name }] : [];
}

/** What the page tells of an item at first sight; nothing while title or price are unknown. */
export function getItemFacts(listing: Partial<Listing>, promotion: Promotion): ItemFacts | undefined {
  const { title, price, fulfillmentDetails } = listing;
  if (!title || !price) return undefined;
  return {
    title,
    price: listing.formattedPrice,
    callForPrice: listing.showCallForPrice ?? false,
    originalPrice: listing.showOriginalPrice ? listing.formattedOriginalPrice : undefined,
    goodDealBadge: listing.isGoodDeal ?? false,
    shippingAvailable: fulfillmentDetails?.shippingEnabled ?? false,
    freeShipping: fulfillmentDetails?.isFreeShipping ?? false,
    shippingRate: Number(fulfillmentDetails?.shippingPrice ?? 0),
    location: listing.locationDetails?.locationName,
    condition: listing.conditionDisplayText,
    categories: getCategories(listing),
    ...getDates(listing, promotion),
  };
}

/** What the seller has told in the words of the category. Some of a vehicle's attributes have no words. */
export const getItemDetails = ({ listingCategory }: Pick<ListingDetailFragment, 'listingCategory'>) =>
  (listingCategory?.categoryAttributeMap ?? []).filter(
    ({ attributeUILabel, attributeValue }) => attributeUILabel && attributeValue?.length,
  );

/** The equipment that a seller has ticked, a comma between the entries. */
export const getVehicleOptions = (vehicle: Pick<VehicleAttributes, 'vehicleOptions'> | null | undefined) =>
  [...new Set(vehicle?.vehicleOptions?.split(',').map((option) => option.trim()))].filter(Boolean);

const withoutUnit = (text: string | null | undefined) => text?.replace(' miles/gallon', '');

/** Details that a car's page adds; empty without any. */
export function getVehicleDetails(vehicle: VehicleAttributes): ItemInfoVehicleDetailsProps {
  const miles = Number(vehicle.vehicleMiles?.replaceAll(',', ''));
  const city = vehicle.vehicleCityMpg || withoutUnit(vehicle.vehicleEpaCity);
  const highway = vehicle.vehicleHighwayMpg || withoutUnit(vehicle.vehicleEpaHighway);
  const tags = new Set(vehicle.vehicleFundamentals?.filter(Boolean));
  return {
    miles: miles ? formatWithCommas(miles) : undefined,
    mpg: city && highway ? `${city}/${highway}` : undefined,
    vin: vehicle.vehicleVin || undefined,
    tags: tags.size > 0 ? [...tags] : undefined,
  };
}

type Vehicle = NonNullable<ListingDetailFragment['vehicleAttributes']>;
type Car = { vehicleAttributes: Pick<Vehicle, 'vehicleExternalHistoryReport'> | null };

const MICRO_UNITS = 1_000_000;

/** What a company has found out about a car's past; nothing where nobody has looked. */
export function getItemVehicleHistoryPropsForListing({ vehicleAttributes }: Car) {
  const report = vehicleAttributes?.vehicleExternalHistoryReport;
  if (!report?.providerName) return undefined;
  const { providerName, imageUrl, issues, price, epochDate, reportUrl } = report;
  return {
    provider: { name: providerName, logoUrl: imageUrl },
    salvageRecord: issues?.includes('salvages') ?? false,
    accidents: issues?.includes('accidents') ? 1 : 0,
    price: (price?.microUnits ?? 0) / MICRO_UNITS,
    date: epochDate,
    url: reportUrl || undefined,
  };
}

export const shouldShowVehicleHistoryForListing = (listing: Car) =>
  getItemVehicleHistoryPropsForListing(listing) !== undefined;
