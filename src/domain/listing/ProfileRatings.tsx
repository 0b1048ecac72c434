import { Ratings } from '@/kit/core/content/Ratings';

export interface ProfileRatingsProps {
  /** How many people have rated. */
  total: number;
  /** The average rating, up to 5. */
  rating: number;
  /** Source of the ratings. Others than our own come without their number. */
  variant: 'lindora' | 'google';
}

/** Rating stars say something only once somebody has given them. */
export const ProfileRatings = ({ total, rating, variant }: ProfileRatingsProps) =>
  total > 0 && <Ratings rating={rating} total={variant === 'google' ? undefined : total} />;
