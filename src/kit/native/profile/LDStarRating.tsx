import { Ratings } from '@/kit/core/content/Ratings';

export interface LDStarRatingProps {
  /** Up to 5. Fractions fill a part of a star. */
  rating: number;
  baseTestID?: string;
}

/** Rating shown as stars; people can't rate with it. */
export const LDStarRating = ({ rating, baseTestID = 'ucl' }: LDStarRatingProps) => (
  <Ratings rating={rating} testId={`${baseTestID}.star-rating`} />
);
