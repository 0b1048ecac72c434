import { Ratings } from '@/kit/core/content/Ratings';

export interface ProfileRatingsProps {
  /** How many people have rated. */
  total: number;
  /** The average, up to 5. */
  rating: number;
  /** Who has collected the ratings. Others than our own come without their number. */
  variant: 'lindora' | 'google';
}

/** Stars say something only once somebody has given them. */
export const ProfileRatings = ({ total, rating, variant }: ProfileRatingsProps) =>
  total > 0 && <Ratings rating={rating} total={variant === 'google' ? undefined : total} />;
