import type { ServiceReviewInput } from '@/graphql/generated/schema';
import type { GoogleReview, GoogleReviews } from '@/platform/services/googleBusiness';

const MOST = 5;

const STAR_RATING_MAP: Partial<Record<string, number>> = { ONE: 1, TWO: 2, THREE: 3, FOUR: 4, FIVE: 5 };

export const getStars = ({ starRating = '' }: GoogleReview) => STAR_RATING_MAP[starRating];

/** Reviews with a text, the newest first. */
export const getLatestFiveReviewsWithText = ({ reviews = [], ...totals }: GoogleReviews) => ({
  ...totals,
  reviews: reviews
    .filter(({ comment }) => comment?.trim())
    .sort((a, b) => (b.createTime ?? '').localeCompare(a.createTime ?? ''))
    .slice(0, MOST),
});

/** Reviews as a service keeps them. */
export const transformGoogleReviews = (reviews: readonly GoogleReview[] = []): ServiceReviewInput[] =>
  reviews.map((review) => ({
    author: review.reviewer?.displayName,
    profileImage: review.reviewer?.profilePhotoUrl,
    rating: getStars(review),
    text: review.comment,
    createdDate: review.createTime,
  }));
