import type { RequestContext } from '../../context';
import { json } from '../../http/respond';
import type { Route } from '../../module';
import { providers } from '../sign-in/providers';

interface Business {
  id: string;
  title: string;
  reviews: readonly Review[];
}

interface Review {
  name: string;
  stars: 'THREE' | 'FOUR' | 'FIVE';
  comment?: string;
  days: number;
}

const BUSINESSES: readonly Business[] = [
  {
    id: 'tutoring',
    title: 'Maya’s Math Help',
    reviews: [
      { name: 'Ellen Moss', stars: 'FIVE', days: 310, comment: 'From D to B in one winter.' },
      {
        name: 'Pete Alvarez',
        stars: 'FIVE',
        days: 12,
        comment: 'My son asks when she comes again. For math!',
      },
      { name: 'Jo Lindqvist', stars: 'FOUR', days: 95 },
      { name: 'Amir K.', stars: 'FIVE', days: 47, comment: 'Patient, funny, and always on time.' },
      {
        name: 'Carol Dent',
        stars: 'THREE',
        days: 200,
        comment: 'Good, but hard to get a date before exams.',
      },
      { name: 'Teddy Ross', stars: 'FIVE', days: 3, comment: 'I passed. I did not expect to write this.' },
      { name: 'Hana Sato', stars: 'FIVE', days: 150 },
      { name: 'Luis Prado', stars: 'FOUR', days: 70, comment: 'Explains it until you explain it back.' },
    ],
  },
  {
    id: 'summer-school',
    title: 'Lake Summer School',
    reviews: [
      { name: 'Nils B.', stars: 'FIVE', days: 30 },
      { name: 'Greta V.', stars: 'FOUR', days: 61 },
    ],
  },
  { id: 'study-room', title: 'The Study Room', reviews: [] },
];

const PATH = '/google-business';
const ACCOUNT = 'accounts/maya';

const refused = () => json({ error: { code: 401, status: 'UNAUTHENTICATED' } }, 401);

/** Which of the provider's people asks; one of them has a token that has run out. */
function findAsking(request: Request, { world }: RequestContext) {
  const token = request.headers.get('authorization')?.replace(/^Bearer /, '') ?? '';
  const identity = providers(world).identityOf(token)?.id;
  return identity === 'sam' ? undefined : identity;
}

/** What Google knows of a business. The app asks with the token of who has signed in there. */
export const googleBusiness: readonly Route[] = [
  {
    method: 'GET',
    path: `${PATH}/v1/accounts`,
    handle: (request, _params, context) => {
      const asking = findAsking(request, context);
      return asking ? json({ accounts: [{ name: `accounts/${asking}` }] }) : refused();
    },
  },
  {
    method: 'GET',
    path: `${PATH}/v1/accounts/:account/locations`,
    handle: (request, { account }, context) => {
      if (findAsking(request, context) !== account) return refused();
      if (`accounts/${account}` !== ACCOUNT) return json({});
      return json({ locations: BUSINESSES.map(({ id, title }) => ({ name: `locations/${id}`, title })) });
    },
  },
  {
    method: 'GET',
    path: `${PATH}/v4/accounts/:account/locations/:location/reviews`,
    handle: (request, { account, location }, context) => {
      if (findAsking(request, context) !== account) return refused();
      const business = BUSINESSES.find(({ id }) => id === location);
      if (!business?.reviews.length) return json({});
      return json(describeReviews(business, context));
    },
  },
];

const STARS = { THREE: 3, FOUR: 4, FIVE: 5 };

const describeReviews = ({ id, reviews }: Business, { world }: RequestContext) => ({
  reviews: reviews.map(({ name, stars, comment, days }, index) => ({
    name: `${ACCOUNT}/locations/${id}/reviews/${index + 1}`,
    reviewer: { displayName: name },
    starRating: stars,
    comment,
    createTime: new Date(world.clock.ago({ days })).toISOString(),
  })),
  averageRating: reviews.reduce((sum, { stars }) => sum + STARS[stars], 0) / reviews.length,
  totalReviewCount: reviews.length,
});
