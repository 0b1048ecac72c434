import { LDDateFormatter } from '@/config/format/LDDateFormatter';
import { readDay } from '@/config/format/readDay';
import type { SellerKind } from '@/domain/listing/getAvatarBadge';
import type { ItemSellerRowProps } from '@/domain/listing/ItemSellerRow';
import type { ProfileRatingsProps } from '@/domain/listing/ProfileRatings';
import type { ListingDetailFragment } from '@/graphql/generated/listing-detail';
import { UserSellerType } from '@/graphql/generated/schema';

export type SellerProfile = NonNullable<NonNullable<ListingDetailFragment['owner']>['profile']>;

/** Kind of seller, by the first mark that they have earned. */
function getSellerKind(profile: SellerProfile): SellerKind {
  const { sellerType, isBusinessAccount, isCertaloVerified, notActive } = profile;
  if (sellerType === UserSellerType.Premium && isBusinessAccount) return 'premiumBusiness';
  if (sellerType === UserSellerType.Premium && isCertaloVerified) return 'premiumCertalo';
  if (sellerType && sellerType !== UserSellerType.Consumer) return sellerType;
  if (isCertaloVerified) return 'certalo';
  return notActive ? 'deactivated' : UserSellerType.Consumer;
}

/** Car dealers are rated outside the marketplace, which tells only their average. */
function getRatings({ isAutosDealer, reviews, ratingSummary }: SellerProfile): ProfileRatingsProps {
  if (!isAutosDealer) {
    return { total: ratingSummary?.count ?? 0, rating: ratingSummary?.average ?? 0, variant: 'lindora' };
  }
  const average = reviews?.[0]?.average ?? 0;
  return { total: average, rating: average, variant: reviews?.[0] ? 'google' : 'lindora' };
}

export const getSellerRow = (profile: SellerProfile): ItemSellerRowProps => ({
  name: profile.name ?? '',
  variant: getSellerKind(profile),
  avatarSrc: profile.avatars?.squareImage,
  verification: { certalo: profile.isCertaloVerified },
  joined: LDDateFormatter.formatToMonthAndYear(readDay(profile.dateJoined)),
  lastActive: profile.lastActive,
  RatingsProps: getRatings(profile),
});
