import { Ratings } from '@/kit/core/content/Ratings';

export interface LDStarRatingProps {
  /** Up to 5. Fractions fill a part of a star. */
  rating: number;
  baseTestID?: string;
}

/** Stars to look at; people give theirs elsewhere. */
export const LDStarRating = ({ rating, baseTestID = 'ucl' }: LDStarRatingProps) => (
  <Ratings rating={rating} testId={`${baseTestID}.star-rating`} />
);
