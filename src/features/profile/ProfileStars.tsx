import { ProfileRatings } from '@/domain/listing/ProfileRatings';
import { getUsersReview, userHasGoogleReviews } from '@/kit/native/profile/userReviews';
import type { PublicProfile } from './PublicProfile';

/** Stars that a person or business has on average. */
export function ProfileStars({ profile }: { profile: PublicProfile }) {
  const { average, count } = getUsersReview(profile);
  return (
    <ProfileRatings
      total={count}
      rating={average}
      variant={userHasGoogleReviews(profile) ? 'google' : 'lindora'}
    />
  );
}
