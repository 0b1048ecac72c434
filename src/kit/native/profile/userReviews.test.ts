import { getUsersReview } from './userReviews';

const ratingSummary = { average: 4.8, count: 12 };
const own = { average: 4.8, count: 12 };
const google = { average: 4.5, count: 4.5 };
const reviews = [{ average: 4.5 }, { average: 1 }];

it.each([
  ['nobody', undefined, { average: 0, count: 0 }],
  ['somebody new', { ratingSummary: null }, { average: 0, count: 0 }],
  ['a person', { ratingSummary, reviews }, own],
  ['a car dealer', { ratingSummary, reviews, isAutosDealer: true }, google],
  ['a dealer without reviews', { ratingSummary, reviews: [], isAutosDealer: true }, own],
  ['a business', { ratingSummary, reviews, isBusinessAccount: true }, google],
  ['a business without an average', { ratingSummary, reviews: [{}], isBusinessAccount: true }, own],
])('shows the stars of %s', (_, profile, review) => {
  expect(getUsersReview(profile)).toEqual(review);
});
