import type { ListingDetailFragment } from '@/graphql/generated/listing-detail';
import { ListingCondition, ListingState, UserSellerType } from '@/graphql/generated/schema';

type SellerProfile = NonNullable<NonNullable<ListingDetailFragment['owner']>['profile']>;

const profile: SellerProfile = {
  __typename: 'UserProfile',
  userId: 105,
  name: 'Olivia Reed',
  sellerType: UserSellerType.Consumer,
  dateJoined: '2021-10-05',
  lastActive: 'Active today',
  notActive: false,
  clickToCallEnabled: false,
  isAutosDealer: false,
  isBusinessAccount: false,
  isCertaloVerified: false,
  isPremium: false,
  isSubPrimeDealer: false,
  websiteLink: null,
  avatars: null,
  avatarBadges: null,
  ratingSummary: { __typename: 'RatingSummary', average: 4.9, count: 87 },
  reviews: [],
  businessInfo: null,
  profileFeatures: null,
};

const image = (url: string) => ({ __typename: 'Image' as const, url, width: 800, height: 800 });

const createPhoto = (name: string) => ({
  __typename: 'ListingPhoto' as const,
  uuid: name,
  detail: image(`https://pictures.test/${name}/detail`),
  detailFull: image(`https://pictures.test/${name}/full`),
  detailSquare: image(`https://pictures.test/${name}/square`),
  list: image(`https://pictures.test/${name}/list`),
  squareSmall: image(`https://pictures.test/${name}/small`),
});

/** For an item that can be sent. */
export const shipped = {
  buyItNowEnabled: false,
  canShipToBuyer: true,
  estimatedDeliveryDateEnd: null,
  estimatedDeliveryDateStart: null,
  isFreeShipping: false,
  localPickupEnabled: true,
  sellerPaysShipping: false,
  shippingEnabled: true,
  shippingPrice: '9',
  shippingType: 'shipping',
  showAsShipped: false,
  showBuyNow: false,
};

interface Changes extends Partial<Omit<ListingDetailFragment, 'owner'>> {
  seller?: Partial<SellerProfile>;
}

/** A clock for sale, as the server describes it. */
export const createListing = ({ seller, ...changes }: Changes = {}): ListingDetailFragment => ({
  __typename: 'Listing',
  id: '1001',
  listingId: 'mantel-clock-1001',
  ownerId: 105,
  title: 'Mantel clock',
  description: 'Chimes on the hour.',
  price: '85',
  originalPrice: null,
  formattedPrice: '$85',
  formattedOriginalPrice: null,
  showOriginalPrice: false,
  showCallForPrice: false,
  isFirmOnPrice: false,
  isGoodDeal: false,
  condition: ListingCondition.Used,
  conditionText: 'USED',
  conditionDisplayText: 'Used',
  state: ListingState.Listed,
  isOwnItem: false,
  isSold: false,
  isUnlisted: false,
  isRemoved: false,
  saved: false,
  postDate: null,
  lastEdited: null,
  availabilityConfirmedAt: null,
  isAutosPost: false,
  isLocal: true,
  isMerchantItem: false,
  photos: [createPhoto('front'), createPhoto('back')],
  listingCategory: {
    __typename: 'ListingCategory',
    id: '12.1',
    categoryV2: {
      __typename: 'CategoryV2',
      id: '12.1',
      name: 'Clocks',
      l1Id: '12',
      l1Name: 'Antiques',
      l2Id: '12.1',
      l2Name: 'Clocks',
      l3Id: null,
      l3Name: null,
    },
    categoryAttributeMap: [],
  },
  vehicleAttributes: null,
  locationDetails: {
    __typename: 'ListingLocation',
    latitude: '39.8',
    longitude: '-89.6',
    locationName: 'Springfield, IL',
    zipcode: '62704',
  },
  fulfillmentDetails: null,
  owner: { __typename: 'User', id: 105, profile: { ...profile, ...seller } },
  ...changes,
});
