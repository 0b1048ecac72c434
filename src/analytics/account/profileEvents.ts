import { ownNames, type ValueOf } from '../ownNames';

export const PublicProfileScreenName = ownNames(
  'PublicProfileBusinessScreen',
  'PublicProfileBusinessInventoryScreen',
  'PublicProfileAutosDealerInventoryScreen',
);

export const InventoryElementName = ownNames(
  'BrowseAllInventory',
  'SearchAllListings',
  'SearchAllListingsPerformed',
);

export const BusinessProfileElementNames = ownNames(
  'AboutUsSeeMore',
  'BusinessWebsite',
  'ViewAllInventory',
  'SeeMoreReviews',
  'Hours',
  'Address',
);
export type BusinessProfileElementNames = ValueOf<typeof BusinessProfileElementNames>;
