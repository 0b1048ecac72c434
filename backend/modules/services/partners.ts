import type { RequestContext } from '../../context';
import type { Answered } from '../../graphql/resolvers';
import { pictureAddress } from '../../pictures/pictureAddress';
import { pictureName } from '../../pictures/pictureName';
import { seededRandom } from '../../seededRandom';
import { findZipcode, placeName } from '../location/geocoder';
import { describeQuote, describeRating } from './describeService';
import { PARTNERS } from './seeds/partners';
import { REVIEWS } from './seeds/reviews';
import type { PartnerSeed } from './seeds/seed';
import { findServiceCategoryNamed } from './serviceCategories';

export interface Partner extends PartnerSeed {
  id: string;
  categoryId: string;
}

export const partners: readonly Partner[] = PARTNERS.map((seed, index) => ({
  ...seed,
  id: `partner-${index + 1}`,
  categoryId: findServiceCategoryNamed(seed.category).id,
}));

export const PARTNER_PAGE = '/partner/services';

export function describePartner(
  partner: Partner,
  context: RequestContext,
): Answered<'ModularFeedThumbtackService'> {
  const { origin } = context;
  const place = findZipcode(partner.zipcode);
  const businessLocation = place && placeName(place);
  const [topReview, ...reviews] = reviewsOf(partner, context);
  const picture = pictureName(partner.emoji, 'sky', 'close');
  return {
    id: partner.id,
    businessName: partner.name,
    businessLocation,
    categoryName: findServiceCategoryNamed(partner.category).displayName,
    description: partner.about,
    location: businessLocation,
    imageUrl: pictureAddress(origin, picture, { width: 480, height: 480 }),
    yearsInBusiness: partner.years,
    numberOfHires: partner.hires,
    numberOfEmployees: partner.staff,
    hasBackgroundCheck: partner.isChecked,
    licenseVerified: partner.isLicensed,
    isTopPro: partner.isTopPro,
    rating: describeRating(partner.stars),
    numReviews: partner.reviewed ?? 0,
    serviceReviews: reviews,
    featuredReview: topReview?.text,
    pills: (partner.pills ?? []).map((label) => ({ key: label.toLowerCase(), label })),
    responseTimeHours: partner.answersInHours,
    quote: partner.from ? describeQuote(partner.from[0], undefined, partner.from[1]) : null,
    additionalDetails: detailsOf(partner, businessLocation),
    iframeUrl: `${origin}${PARTNER_PAGE}/${partner.id}`,
  };
}

const detailsOf = ({ hires, staff, years, hours, isChecked }: Partner, location?: string) =>
  [
    hires ? { key: 'numHires', label: `Hired ${hires} times` } : [],
    isChecked ? { key: 'hasBackgroundCheck', label: 'Background checked' } : [],
    staff ? { key: 'numOfEmployees', label: `${staff} employees` } : [],
    years
      ? { key: 'yearsInBusiness', label: years === 1 ? '1 year in business' : `${years} years in business` }
      : [],
    hours ? { key: 'openingHours', label: `Open ${hours}` } : [],
    location ? { key: 'businessLocation', label: location } : [],
  ].flat();

/** Reviews of a firm: the same ones at every start, in another order for each firm. */
function reviewsOf({ id, category, stars, reviewed }: Partner, { world }: RequestContext) {
  if (!reviewed || !stars) return [];
  const random = seededRandom(id);
  const authors = world.people
    .all()
    .filter(({ account, passwordHash }) => !passwordHash && account !== 'system');
  return [...(REVIEWS[category] ?? [])]
    .map((text) => ({ text, rank: random() }))
    .sort((a, b) => a.rank - b.rank)
    .map(({ text }, index) => ({
      text,
      author: authors[Math.floor(random() * authors.length)]?.name ?? '',
      rating: Math.min(5, Math.round(stars + random() - 0.3)),
      createdDate: new Date(world.clock.ago({ days: 9 + 31 * index })).toISOString(),
    }));
}
