import type { GetMerchantProfileQuery, GetProfileQuery } from '@/graphql/generated/profile-view';
import { getProfileType, ProfileType } from './getProfileType';
import { transformProfileAvatars } from './transformProfileAvatars';
import { transformProfileBadges } from './transformProfileBadges';

type Profile = NonNullable<GetProfileQuery['profile']>;

export const transformReviews = (reviews: Profile['reviews']) =>
  (reviews ?? []).map(({ average, attributionIcon, readMoreUrl, title, userReviews }) => ({
    average,
    attributionIcon,
    readMoreUrl,
    title,
    userReviews: userReviews ?? [],
  }));

export const transformAvatarBadges = ({ avatarBadges }: Pick<Profile, 'avatarBadges'>) => ({
  primaryBadge: avatarBadges?.primaryBadge ?? undefined,
  secondaryBadge: avatarBadges?.secondaryBadge ?? undefined,
});

const unrated = { average: null, count: null };

/** A member's public profile; nothing for a member whom nobody may see. */
export function transformProfile(data: GetProfileQuery | null | undefined) {
  if (!data?.profile) return undefined;
  const { userId, ...profile } = data.profile;
  return {
    ...profile,
    id: String(userId),
    type: getProfileType(profile),
    compliments: profile.compliments ?? [],
    openingHours: profile.openingHours ?? [],
    profileFeatures: profile.profileFeatures ?? undefined,
    featureAttributes: profile.featureAttributes ?? {},
    c2cPhoneNumber: profile.c2cPhoneNumber ?? {},
    reviews: transformReviews(profile.reviews),
    badges: transformProfileBadges(profile.badges),
    relationships: data.relationships ?? { following: null, blocked: null },
    ratingSummary: profile.ratingSummary ?? unrated,
    avatars: transformProfileAvatars(profile),
    avatarBadges: transformAvatarBadges(profile),
  };
}

/** A store's public profile. */
export function transformMerchantProfile(data: GetMerchantProfileQuery | null | undefined) {
  if (!data?.profile) return undefined;
  const { id, storeName, description, emailAddress, phoneNumber, legacyUserOwner } = data.profile;
  return {
    id,
    type: ProfileType.Merchant,
    storeName,
    description,
    emailAddress,
    phoneNumber,
    legacyUserOwner,
    ratingSummary: data.profile.ratingSummary ?? unrated,
    publicLocationName: data.profile.publicLocationName,
    avatars: transformProfileAvatars(data.profile),
  };
}
