import { notFound } from '../../errors';
import { pictureName } from '../../pictures/pictureName';
import { type World, worldState } from '../../world';
import { POSTS } from './seeds/posts';
import type { PostSeed, ReviewSeed } from './seeds/seed';
import { findServiceCategoryNamed } from './serviceCategories';
import type { ServicePost } from './servicePost';

const FIRST_ID = 5001;
const DAY = 86_400_000;

/** All that people of the town offer, by id. */
export const servicePosts = worldState(
  (world) =>
    new Map(
      POSTS.map((seed, index) => seedPost(seed, String(FIRST_ID + index), world)).map((post) => [
        post.id,
        post,
      ]),
    ),
  'servicePosts',
);

export const nextServiceId = (world: World) => String(FIRST_ID + servicePosts(world).size);

export function findOwnPost(id: string, ownerId: number, world: World): ServicePost {
  const post = servicePosts(world).get(id);
  if (post?.ownerId !== ownerId) throw notFound('This service is no longer yours to change.');
  return post;
}

function seedPost(seed: PostSeed, id: string, { people, clock }: World): ServicePost {
  const owner = people.named(seed.owner);
  const reviews = seed.reviews ?? [];
  const created = clock.ago({ days: seed.days });
  return {
    id,
    ownerId: owner.id,
    businessName: seed.name,
    introduction: seed.about,
    categoryId: findServiceCategoryNamed(seed.category).id,
    zipcode: owner.zipcode,
    yearFounded: seed.founded,
    quoteMinCents: seed.from && seed.from * 100,
    quoteMaxCents: seed.to && seed.to * 100,
    quoteRate: seed.rate,
    picture: pictureName(seed.emoji, 'mint', 'close'),
    reviews: reviews.map((review) => ({
      author: review.author,
      rating: review.stars,
      text: review.text,
      createdDate: new Date(clock.ago({ days: review.days })).toISOString(),
    })),
    numReviews: reviews.length,
    rating: averageOf(reviews),
    areFromGoogle: reviews.length > 0,
    created,
    updated: created,
    reposted: seed.repostedDays && clock.ago({ days: seed.repostedDays }),
    // Pending services stay so for a year, so that developers can look at them for long.
    checked: seed.state === 'pending' ? created + 365 * DAY : created,
    isRejected: seed.state === 'rejected',
  };
}

const averageOf = (reviews: readonly ReviewSeed[]) =>
  reviews.length > 0 ? reviews.reduce((sum, { stars }) => sum + stars, 0) / reviews.length : undefined;
