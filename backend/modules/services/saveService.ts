import type { ServiceFormValuesInput } from '@/graphql/generated/schema';
import type { RequestContext } from '../../context';
import { refusal } from '../../errors';
import { uploadedPicture } from '../../pictures/pictureAddress';
import { uploads } from '../../pictures/uploads';
import { requireCleared } from './purchaseReview';
import { type ServicePost, stateOf } from './servicePost';
import { findOwnPost, nextServiceId, servicePosts } from './servicePosts';

/** Services are checked for this long before others see them. */
const CHECK_SECONDS = 10;
const MOST_REVIEWS = 5;

const REPEATED_WITHIN = { minutes: 10 };

/** An answer can get lost: who sends the same again within some minutes has posted once. */
export function createService(values: ServiceFormValuesInput, context: RequestContext): ServicePost {
  requireCleared(context);
  const { world, requireUser } = context;
  const caller = requireUser();
  const posts = servicePosts(world);
  const content = readContent(values);
  const same = [...posts.values()].find(
    (post) =>
      post.ownerId === caller.id &&
      post.created > world.clock.ago(REPEATED_WITHIN) &&
      post.businessName === content.businessName &&
      post.introduction === content.introduction,
  );
  if (same) return same;
  const now = world.clock.now();
  const post: ServicePost = {
    ...content,
    id: nextServiceId(world),
    ownerId: caller.id,
    picture: takePhoto(values, context) ?? caller.picture,
    created: now,
    updated: now,
    checked: world.clock.fromNow({ seconds: CHECK_SECONDS }),
    isRejected: false,
  };
  posts.set(post.id, post);
  return post;
}

/** The values replace the service: what is left out is gone, only the photo stays. */
export function updateService(id: string, values: ServiceFormValuesInput, context: RequestContext) {
  const { world, requireUser } = context;
  const post = findOwnPost(id, requireUser().id, world);
  const changed: ServicePost = {
    ...post,
    ...readContent(values),
    picture: takePhoto(values, context) ?? post.picture,
    updated: world.clock.now(),
    checked: world.clock.fromNow({ seconds: CHECK_SECONDS }),
    isRejected: false,
  };
  servicePosts(world).set(id, changed);
  return changed;
}

export function repostService(id: string, context: RequestContext) {
  requireCleared(context);
  const { world, requireUser } = context;
  const post = findOwnPost(id, requireUser().id, world);
  // An answer can get lost: who asks again within some minutes has posted it again already.
  if (post.reposted && post.reposted > world.clock.ago(REPEATED_WITHIN)) return post;
  if (stateOf(post, world) !== 'EXPIRED') {
    throw refusal({
      code: 'NOT_EXPIRED',
      title: 'Not expired yet',
      message: 'You can post this service again once it has expired.',
    });
  }
  const reposted = { ...post, reposted: world.clock.now() };
  servicePosts(world).set(id, reposted);
  return reposted;
}

const readContent = (values: ServiceFormValuesInput) => ({
  businessName: values.businessName ?? '',
  introduction: values.introduction ?? '',
  categoryId: values.categoryId ?? '',
  zipcode: values.location ?? '',
  yearFounded: values.yearFounded ?? undefined,
  quoteMinCents: values.quoteMinCents ?? undefined,
  quoteMaxCents: values.quoteMaxCents ?? undefined,
  quoteRate: values.quoteRate ?? undefined,
  reviews: (values.reviews ?? []).slice(0, MOST_REVIEWS).map((review) => ({
    author: review.author ?? '',
    rating: review.rating ?? undefined,
    text: review.text ?? '',
    createdDate: review.createdDate ?? '',
    profileImage: review.profileImage ?? undefined,
  })),
  numReviews: values.numReviews ?? 0,
  rating: values.rating ?? undefined,
  areFromGoogle: values.reviewsSource === 'google',
});

/** The new photo of a business is also that of its owner's profile. */
function takePhoto({ servicePhotoId }: ServiceFormValuesInput, { world, requireUser }: RequestContext) {
  if (!servicePhotoId) return undefined;
  const caller = requireUser();
  uploads(world).use(servicePhotoId, caller.id);
  caller.picture = uploadedPicture(servicePhotoId);
  return caller.picture;
}
