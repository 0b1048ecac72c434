import type { RequestContext } from '../../context';
import type { Answered } from '../../graphql/resolvers';
import { pictureAddress } from '../../pictures/pictureAddress';
import { findZipcode, placeName } from '../location/geocoder';
import { findServiceCategory, QUOTE_RATES } from './serviceCategories';
import { daysLeftOf, expiryOf, type ServicePost, type ServiceState, stateOf } from './servicePost';

const STATE_LABELS: Readonly<Record<ServiceState, string>> = {
  ACTIVE: 'Active',
  PENDING: 'In review',
  REJECTED: 'Not approved',
  EXPIRED: 'Expired',
};

export const describeRating = (value: number | undefined): Answered<'ServiceRating'> | null =>
  value
    ? {
        key: 'average',
        value,
        formatted: value.toFixed(1),
        label: value >= 4.7 ? 'Excellent' : value >= 4.3 ? 'Very good' : '',
      }
    : null;

const dollars = (amount: number) => `$${Number.isInteger(amount) ? amount : amount.toFixed(2)}`;

export function describeQuote(
  from?: number,
  to?: number,
  costUnit?: string,
): Answered<'ServiceQuote'> | null {
  if (!from) return null;
  const unit = costUnit ? `/${costUnit}` : '';
  return {
    startingCost: from,
    endingCost: to,
    costUnit,
    label: to ? `${dollars(from)} to ${dollars(to)}${unit}` : `Starting at ${dollars(from)}${unit}`,
  };
}

const quoteOf = ({ quoteMinCents, quoteMaxCents, quoteRate }: ServicePost) => {
  const unit = QUOTE_RATES.find(({ id }) => id === quoteRate)?.unitCost;
  const quote = describeQuote((quoteMinCents ?? 0) / 100, quoteMaxCents && quoteMaxCents / 100, unit);
  return quote && { ...quote, rate: quoteRate };
};

const dateText = (time: number) => new Date(time).toLocaleDateString('en-US', { dateStyle: 'medium' });

/** Fields of a service that customers and the owner see alike. */
function describeContent(post: ServicePost, { origin, world }: RequestContext) {
  const place = findZipcode(post.zipcode);
  const businessLocation = place && placeName(place);
  const yearsInBusiness = post.yearFounded && new Date(world.clock.now()).getFullYear() - post.yearFounded;
  const details = [
    yearsInBusiness ? { key: 'yearsInBusiness', label: `${yearsInBusiness} years in business` } : [],
    businessLocation ? { key: 'businessLocation', label: `Serves ${businessLocation}` } : [],
  ];
  return {
    id: post.id,
    businessName: post.businessName,
    businessLocation,
    categoryName: findServiceCategory(post.categoryId)?.displayName,
    description: post.introduction,
    location: post.zipcode,
    imageUrl: post.picture && pictureAddress(origin, post.picture, { width: 480, height: 480 }),
    yearsInBusiness,
    rating: describeRating(post.rating),
    numReviews: post.numReviews,
    serviceReviews: post.reviews,
    reviewsSource: post.areFromGoogle ? ('google' as const) : null,
    pills: [{ key: 'neighbor', label: 'On Lindora' }],
    quote: quoteOf(post),
    additionalDetails: details.flat(),
    projectImages: [],
  };
}

export const describeInHouse = (
  post: ServicePost,
  context: RequestContext,
): Answered<'ModularFeedInHouseService'> => ({
  ...describeContent(post, context),
  ownerId: post.ownerId,
  featuredReview: post.reviews[0]?.text,
});

/** A service as its owner manages it. */
export function describeOwn(post: ServicePost, context: RequestContext): Answered<'ServicePost'> {
  const { world } = context;
  const state = stateOf(post, world);
  return {
    ...describeContent(post, context),
    userId: post.ownerId,
    categoryId: post.categoryId,
    yearFounded: post.yearFounded,
    status: { value: state, label: STATE_LABELS[state] },
    actions: state === 'EXPIRED' ? ['REPOST', 'EDIT'] : ['EDIT'],
    createdDate: dateText(post.created),
    updatedDate: dateText(post.updated),
    expirationDate: dateText(expiryOf(post)),
    lastRepostedDate: post.reposted ? dateText(post.reposted) : null,
    daysLeft: daysLeftOf(post, world),
  };
}
